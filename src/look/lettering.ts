import type { Label, Properties } from '../engine';
import { colours, shade } from './colours';

// Styles for `label`: `label('title', '关卡选择', { y: 500, ...title })`.

interface Lettering {
  size: number;
  color: string;
  style?: Properties<Label>;
}

/** The question of a level: above the scene, at most two lines. On a dark backdrop it is light: `inkOn`. */
export const question: Lettering = { size: 50, color: colours.ink };
export const title: Lettering = { size: 46, color: colours.ink };
/** Everything that is read in passing. Never smaller. */
export const small: Lettering = { size: 34, color: colours.ink };
/** What a person says in a bubble. */
export const speech: Lettering = { size: 38, color: colours.ink };

const EDGE = 'rgba(92,40,6,.5)';
/** White letters on a bright button: a dark edge keeps them clear of its shine. */
export const onButton: Omit<Lettering, 'size'> = {
  color: colours.white,
  style: { outline: EDGE, outlineWidth: 2.5, shadow: EDGE },
};

/** White letters with a thick warm outline: praise, names of modes, the game's own name. */
export const bigWords = (size = 84, outline: string = shade(colours.go)): Lettering => ({
  size,
  color: colours.white,
  style: { outline, outlineWidth: Math.round(size * 0.14), bold: true },
});
