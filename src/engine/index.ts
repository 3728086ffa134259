export * from './audio';
export * from './builders';
export * from './button';
export { Change } from './changes';
export { clickLock } from './clickLock';
export * from './clip';
export { after, clock, STEP, type Timer } from './clock';
export * from './collision';
export * from './colour';
export { Component, type ComponentClass, component } from './component';
export * from './drawing';
export type { Easing } from './easing';
export { engine, find, onReset, randomNumber, randomOf } from './engine';
export { errors, guarded } from './errors';
export { type EventArguments, type EventHandler, type EventName, events } from './events';
export * from './geometry';
export {
  both,
  DeadEnd,
  drag,
  Hands,
  hold,
  type Move,
  middleOf,
  type Place,
  perform,
  provided,
  rub,
  spread,
  stroke,
  swipe,
  tap,
  wait,
  wipe,
} from './hands';
export * from './host';
export * from './label';
export { Layout, Widget } from './layout';
export { lettering } from './lettering';
export * from './mask';
export { type Gesture, motion } from './motion';
export { Node } from './node';
export { Particles } from './particles';
export type { Picture } from './picture';
export { NodePool } from './pool';
export {
  type ComponentData,
  type Filled,
  type Has,
  instantiate,
  NodeData,
  type NodeOptions,
  type NodeValues,
  node,
  type Parts,
  Prefab,
  type Properties,
  prefab,
  use,
} from './prefab';
export { ProgressBar } from './progressBar';
export { loadSoon, loadWanted, type ResourceKind, resources } from './resources';
export { RichText } from './richText';
export { Scratch } from './scratch';
export { DESIGN, screen, setWindowSize } from './screen';
export { ScrollView } from './scrollView';
export { fingertip, isNear, seenAt } from './sight';
export * from './sprite';
export { stillness } from './stillness';
export { type TextShelf, type TextStorage, textStorage } from './textStorage';
export { mapPicture, type Tile, TiledMap, type TileRows } from './tiledMap';
export { type Touch, touch } from './touch';
export { holdsPhone, isStill, turns } from './turns';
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
  type Step,
  scaleBy,
  sequence,
  set,
  show,
  stopAll,
  Tween,
  type TweenEnd,
  to,
  tween,
  tweenFor,
} from './tween';
