/** A view of the phone, as React has made it. A change gives another one with the same tag. */
export type View = {
  tag: number;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: whatever a view can be told
  props: Record<string, any>;
  children: View[];
  handle: object;
};

type Emit = (handle: object, event: string, payload: object) => void;

let shown: View[] = [];
let emit: Emit;
const parents = new Map<number, View>();

const changed = (view: View, props?: object, children = view.children): View => ({
  ...view,
  props: { ...view.props, ...props },
  children: [...children],
});

function join(view: View) {
  for (const child of view.children) {
    parents.set(child.tag, view);
    join(child);
  }
}

/** The half of React Native's renderer that phones have in C++. */
export const renderer = {
  createNode: (tag: number, name: string, _root: number, props: object, handle: object): View => ({
    tag,
    name,
    props: { ...props },
    children: [],
    handle,
  }),
  cloneNode: (view: View) => changed(view),
  cloneNodeWithNewChildren: (view: View) => changed(view, {}, []),
  cloneNodeWithNewProps: (view: View, props: object) => changed(view, props),
  cloneNodeWithNewChildrenAndProps: (view: View, props: object) => changed(view, props, []),
  createChildSet: (): View[] => [],
  appendChild: (parent: View, child: View) => void parent.children.push(child),
  appendChildToSet: (set: View[], child: View) => void set.push(child),
  completeRoot: (_root: number, set: View[]) => {
    shown = set;
    parents.clear();
    shown.forEach(join);
  },
  registerEventHandler: (handler: Emit) => {
    emit = handler;
  },
  dispatchCommand() {},
  setIsJSResponder() {},
  unstable_DefaultEventPriority: 0,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => 0,
};

export const parentOf = (view: View) => parents.get(view.tag);
export const tellView = (view: View, event: string, payload: object = {}) =>
  emit(view.handle, event, { target: view.tag, ...payload });

/** All views on the phone, a view before what is in it. */
export function shownViews(views = shown): View[] {
  return views.flatMap((view) => [view, ...shownViews(view.children)]);
}

/** The text in a view, with all that stands in other texts inside it. */
export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? view.props.text : view.children.map(textOf).join('');
