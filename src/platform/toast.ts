import { events } from '../engine';
import { ResPath } from '../frame/resPath';

/** Floats a short text over the game. */
export const showText = (text: string): void => events.emit(ResPath.UIFloatText, { text });
