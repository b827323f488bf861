import type { AccessibilityProps, AccessibilityRole } from 'react-native';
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

/** Screens have one heading of the first level, in their header bar. */
const DEFAULT_HEADING_LEVEL = 2;

/** A label counts only on an element with a role: `roleOfLabelled` is the one for those that have none. */
export function accessibilityProps<Props extends AccessibilityProps>(
  props: Props,
  roleOfLabelled: 'group' | 'img' | 'textbox' = 'group',
): Props {
  const {
    accessible: _accessible,
    accessibilityActions: _actions,
    accessibilityElementsHidden,
    accessibilityHint,
    accessibilityLabel,
    accessibilityLiveRegion,
    accessibilityRole,
    accessibilityState,
    accessibilityValue,
    accessibilityViewIsModal,
    importantForAccessibility,
    ...others
  } = props;

  const label = props['aria-label'] ?? (accessibilityLabel || undefined);
  const role =
    props.role ??
    toWebRole(accessibilityRole, accessibilityState) ??
    // Only this role is heard when the element comes together with its words.
    (accessibilityLiveRegion === 'assertive' ? 'alert' : undefined) ??
    (label ? roleOfLabelled : undefined);
  const isRange = role !== undefined && RANGE_ROLES.includes(role);
  const description = [isRange ? undefined : accessibilityValue?.text, accessibilityHint]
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
  };
  return { ...withoutAbsent(aria), ...withoutAbsent(others) } as Props;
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
