export { type Complexion, face, outlines } from './face';
export { ListenRoleOperation, MakeUpProgress, ToolTouchMove } from './kit';
export { MakeUpLevel } from './make-up';
export { parlour } from './parlour';
export { brushOf, lipstickOf, puff, tool } from './tools';
