/** One native view. React Native never changes one: it makes copies. */
type View = {
  tag: number;
  kind: string;
  props: Record<string, unknown>;
  children: View[];
  /** React's own mark, by which it knows whom an event is for. */
  instance: unknown;
};

type EventHandler = (instance: unknown, type: string, event: object) => void;

const SIZE = { width: 390, height: 844 };
const BOX = [0, 0, SIZE.width, SIZE.height] as const;
const NORMAL = 32;
const DISCRETE = 2;

/** Keeps the views that the app draws, and lets a test read and press them. Every view fills the screen. */
export class Screen {
  static readonly size = SIZE;

  private readonly roots = new Map<number, View[]>();
  private readonly measured = new Set<number>();
  private handleEvent: EventHandler = () => {};
  private priority = NORMAL;
  private typed = 0;

  /** By the picture that the system shows until the app takes it away. */
  isCovered = true;

  /** How often the app has drawn something since its start. */
  drawings = 0;

  /** What React Native draws with. */
  readonly manager = {
    createNode: (
      tag: number,
      kind: string,
      _root: number,
      props: object,
      instance: unknown,
    ): View => ({ tag, kind, props: { ...props }, children: [], instance }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({
      ...view,
      children: [...children],
    }),
    cloneNodeWithNewProps: (view: View, props: object): View => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...view.children],
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...changes: [View[], object] | [object]) => ({
      ...view,
      props: { ...view.props, ...changes.at(-1) },
      children: changes.length === 2 ? [...changes[0]] : [],
    }),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (root: number, views: View[]) => {
      this.drawings += 1;
      this.roots.set(root, views);
      this.tellSizes();
    },
    registerEventHandler: (handle: EventHandler) => {
      this.handleEvent = handle;
    },
    measure: (_view: View, tell: (...box: number[]) => void) => tell(...BOX, 0, 0),
    measureInWindow: (_view: View, tell: (...box: number[]) => void) => tell(...BOX),
    measureLayout: (_view: View, _in: View, _fail: unknown, tell: (...box: number[]) => void) =>
      tell(...BOX),
    getBoundingClientRect: () => BOX,
    configureNextLayoutAnimation: () => {},
    dispatchCommand: () => {},
    findNodeAtPoint: () => {},
    findShadowNodeByTag_DEPRECATED: () => null,
    sendAccessibilityEvent: () => {},
    setIsJSResponder: () => {},
    setNativeProps: () => {},
    unstable_DefaultEventPriority: NORMAL,
    unstable_DiscreteEventPriority: DISCRETE,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => this.priority,
  };

  /** By role and name, as a screen reader would. */
  find(name: string, role: string): View | undefined {
    if (this.isCovered) return undefined;
    return this.views(isHidden).find((view) => roleOf(view) === role && nameOf(view) === name);
  }

  /** Answers whether it could be: a control that isn't ready yet would lose the press. */
  press(name: string, role: string): boolean {
    const view = this.find(name, role);
    if (!view || !isReady(view)) return false;
    this.priority = DISCRETE;
    this.send(view, 'topClick');
    this.priority = NORMAL;
    return true;
  }

  /** Replaces what stands in a text field. */
  type(field: View, text: string): void {
    this.send(field, 'topChange', { text, eventCount: ++this.typed });
  }

  /** What a screen reader would find, line by line. */
  describe(): string {
    if (this.isCovered) return 'The system still covers the app.';
    return this.views(isHidden)
      .filter((view) => roleOf(view) && nameOf(view))
      .map((view) => `${roleOf(view)}: ${nameOf(view)}`)
      .join('\n');
  }

  private views(isLeftOut: (view: View) => boolean = () => false): View[] {
    const withInner = (view: View): View[] =>
      isLeftOut(view) ? [] : [view, ...view.children.flatMap(withInner)];
    return [...this.roots.values()].flat().flatMap(withInner);
  }

  private tellSizes() {
    for (const view of this.views()) {
      if (!view.props.onLayout || this.measured.has(view.tag)) continue;
      this.measured.add(view.tag);
      setTimeout(() => this.send(view, 'topLayout', { layout: { x: 0, y: 0, ...SIZE } }), 0);
    }
  }

  private send(view: View, type: string, event: object = {}) {
    this.handleEvent(view.instance, type, { target: view.tag, timestamp: Date.now(), ...event });
  }
}

/** Under a question or another screen: nobody finds it there, nor can press it. Each system has its own word. */
const isHidden = ({ props }: View): boolean =>
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

const isReady = ({ props }: View): boolean => {
  const { disabled, busy } = (props.accessibilityState ?? {}) as Record<string, unknown>;
  return !disabled && !busy;
};

const roleOf = ({ kind, props }: View) =>
  props.accessibilityRole ??
  props.role ??
  (kind === 'RCTText' ? 'text' : kind.includes('TextInput') ? 'textbox' : undefined);

const textOf = ({ kind, props, children }: View): string =>
  kind === 'RCTRawText'
    ? String(props.text)
    : children.map(textOf).join(kind === 'RCTText' ? '' : ' ');

const nameOf = (view: View) =>
  String(view.props.accessibilityLabel ?? textOf(view))
    .replaceAll(/\s+/g, ' ')
    .trim();
