export * from './builders';
export * from './button';
export { Change } from './changes';
export { after, clock, STEP, type Timer } from './clock';
export * from './colour';
export { Component, type ComponentClass, component, componentClass } from './component';
export * from './drawing';
export { type Easing, easings } from './easing';
export { engine, find, onReset, onStep, type Phase, randomNumber, randomOf } from './engine';
export { errors, guarded } from './errors';
export { events } from './events';
export * from './geometry';
export * from './host';
export * from './label';
export { lettering } from './lettering';
export * from './mask';
export { Node } from './node';
export type { Picture } from './picture';
export {
  Binding,
  type ComponentData,
  instantiate,
  NodeData,
  type NodeOptions,
  type NodeValues,
  node,
  Prefab,
  type Properties,
  prefab,
  use,
} from './prefab';
export { resources } from './resources';
export { DESIGN, screen, setWindowSize } from './screen';
export * from './sprite';
export { type Touch, type TouchKind, touch } from './touch';
export {
  bezierTo,
  blink,
  by,
  call,
  delay,
  during,
  forever,
  hide,
  jumpBy,
  jumpTo,
  parallel,
  remove,
  repeat,
  rotateTo,
  scaleBy,
  sequence,
  set,
  show,
  type Step,
  stopAll,
  Tween,
  to,
  tween,
  tweenFor,
} from './tween';
