import type { AccessibilityActionEvent, AccessibilityProps, AccessibilityRole } from 'react-native';
import { describeInPage } from './describeInPage';

type AriaProps = Record<string, unknown> & { role?: string };

/** Roles that have another name in the browser; undefined where it has none. */
const WEB_ROLES: Partial<Record<AccessibilityRole, string | undefined>> = {
  adjustable: 'slider',
  header: 'heading',
  image: 'img',
  imagebutton: 'button',
  keyboardkey: undefined,
  none: 'presentation',
  summary: 'region',
  text: undefined,
  togglebutton: 'button',
};

const CHECKED_ROLES = ['checkbox', 'menuitemcheckbox', 'menuitemradio', 'radio', 'switch'];
const SELECTED_ROLES = ['gridcell', 'option', 'row', 'tab', 'treeitem'];
const EXPANDED_ROLES = [
  'button',
  'checkbox',
  'combobox',
  'link',
  'menuitem',
  'row',
  'switch',
  'tab',
];
const RANGE_ROLES = ['meter', 'progressbar', 'scrollbar', 'slider', 'spinbutton'];

/**
 * Phones offer the actions of a row in a menu of the screen reader. Here whatever can be pressed has a control of its
 * own, but for what a swipe removes: that goes with the key for it.
 */
const REMOVALS = ['remove', 'delete'];

type Actions = { onAccessibilityAction?: (event: AccessibilityActionEvent) => unknown };
type KeyEvent = Pick<KeyboardEvent, 'key' | 'target' | 'currentTarget' | 'preventDefault'>;

/** Screens have one heading of the first level, in their header bar. */
const DEFAULT_HEADING_LEVEL = 2;

/** A label counts only on an element with a role: `roleOfLabelled` is the one for those that have none. */
export function accessibilityProps<Props extends AccessibilityProps>(
  props: Props,
  roleOfLabelled: 'group' | 'img' | 'textbox' = 'group',
): Props {
  const {
    accessible: _accessible,
    accessibilityActions,
    accessibilityElementsHidden,
    accessibilityHint,
    accessibilityLabel,
    accessibilityLiveRegion,
    accessibilityRole,
    accessibilityState,
    accessibilityValue,
    accessibilityViewIsModal,
    importantForAccessibility,
    onAccessibilityAction,
    ...others
  } = props as Props & Actions;

  const label = props['aria-label'] ?? (accessibilityLabel || undefined);
  const role =
    props.role ??
    toWebRole(accessibilityRole, accessibilityState) ??
    // Only this role is heard when the element comes together with its words.
    (accessibilityLiveRegion === 'assertive' ? 'alert' : undefined) ??
    (label ? roleOfLabelled : undefined);
  const isRange = role !== undefined && RANGE_ROLES.includes(role);
  const removal = accessibilityActions?.find(({ name }) => REMOVALS.includes(name));
  const description = [
    isRange ? undefined : accessibilityValue?.text,
    accessibilityHint,
    removal && `${removal.label ?? ''} (Delete)`,
  ]
    .filter(Boolean)
    .join(', ');

  const aria: AriaProps = {
    role,
    'aria-label': label,
    'aria-level': role === 'heading' ? DEFAULT_HEADING_LEVEL : undefined,
    'aria-live': accessibilityLiveRegion === 'none' ? 'off' : accessibilityLiveRegion,
    'aria-modal': accessibilityViewIsModal,
    'aria-hidden':
      accessibilityElementsHidden ||
      importantForAccessibility === 'no-hide-descendants' ||
      undefined,
    'aria-describedby': description ? describeInPage(description) : undefined,
    ...toAriaState(role, accessibilityState),
    ...(isRange && {
      'aria-valuemin': accessibilityValue?.min,
      'aria-valuemax': accessibilityValue?.max,
      'aria-valuenow': accessibilityValue?.now,
      'aria-valuetext': accessibilityValue?.text,
    }),
    ...(removal && {
      'aria-keyshortcuts': 'Delete',
      onKeyDown: (event: KeyEvent) => {
        (others as { onKeyDown?: (event: KeyEvent) => void }).onKeyDown?.(event);
        // One of the two is on every keyboard.
        if (event.target !== event.currentTarget || !/^(Delete|Backspace)$/.test(event.key)) return;
        event.preventDefault();
        onAccessibilityAction?.({ nativeEvent: { actionName: removal.name } } as never);
      },
    }),
  };
  const { onKeyDown, ...attributes } = aria;
  return {
    ...withoutAbsent(attributes),
    ...withoutAbsent(others),
    ...withoutAbsent({ onKeyDown }),
  } as Props;
}

function toWebRole(
  role: AccessibilityRole | undefined,
  state: AccessibilityProps['accessibilityState'],
) {
  // Phones announce what unfolds as a spin button; in a browser that would promise a number.
  if (role === 'spinbutton' && state?.expanded !== undefined) return 'button';
  return role !== undefined && role in WEB_ROLES ? WEB_ROLES[role] : role;
}

function toAriaState(role = '', state: AccessibilityProps['accessibilityState'] = {}): AriaProps {
  const { busy, checked, disabled, expanded, selected } = state;
  const chosen = checked ?? selected;
  return {
    'aria-busy': busy,
    'aria-disabled': disabled || undefined,
    'aria-expanded': EXPANDED_ROLES.includes(role) ? expanded : undefined,
    ...(CHECKED_ROLES.includes(role)
      ? { 'aria-checked': chosen ?? false }
      : SELECTED_ROLES.includes(role)
        ? { 'aria-selected': chosen ?? false }
        : role === 'button'
          ? { 'aria-pressed': chosen }
          : { 'aria-current': chosen === true ? 'true' : undefined }),
  };
}

const withoutAbsent = (props: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined));
