export { handsOffAnswer } from './answer';
export { dialog, incomingCall, notice, onGlass } from './dialogs';
export { handsOff } from './scene';
export { SkyLadder } from './sky-ladder';
