export type { Complexion } from './face';
export { FourStrokes } from './four-strokes';
export { ListenRoleOperation, MakeUpProgress, ToolTouchMove } from './kit';
export { MakeUpLevel } from './make-up';
export { choice } from './panel';
export { parlour } from './parlour';
export { salon } from './salon';
export { AcneHandle, CreateBubble, DecorateSelect } from './steps';
