export { digitPad, enterNumber } from './digit-pad';
export { codeSlots, numberPad } from './keys';
export { TypedAnswer } from './typed-answer';
