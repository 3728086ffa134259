export { handsOffAnswer } from './answer';
export { dialog, incomingCall, notice, onGlass } from './dialogs';
export { HandsOff } from './level';
export { handsOff } from './scene';
export { LadderEvent, SkyLadder } from './sky-ladder';
