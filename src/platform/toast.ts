import { events } from '../engine';
import { ResPath } from '../frame/resPath';
import type { Text } from '../language/text';

/** Floats a short text over the game, which puts it into the player's language. */
export const showText = (text: Text): void => events.emit(ResPath.UIFloatText, { text: text.zh });
