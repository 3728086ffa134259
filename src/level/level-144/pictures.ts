import catFace from 'noto:cat-face';
import coat from 'noto:coat';
import hat from 'noto:top-hat';
import type { Picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  silhouette,
  tint,
} from '../../look';

/** A coat on a stand, a cat on the coat, and a hat on the cat. */
export const stand = drawn(
  'stand',
  330,
  520,
  oval(165, 500, 110, 16, 'rgba(0,0,0,.15)'),
  line('M165 120V490M165 440L96 496M165 440L234 496', colours.wood, 18),
  line('M165 170Q70 176 34 120M165 170Q260 176 296 120', colours.wood, 16),
  circle(34, 114, 14, colours.wood) + circle(296, 114, 14, colours.wood),
  placed(coat, 165, 300, 290),
  placed(catFace, 165, 138, 150),
  placed(hat, 165, 52, 120),
);

/** Where the cat's eyes are in that picture, from its middle. */
export const EYES = { apart: 52, y: 118 };

export const monster: Picture = silhouette(stand, '#12163a');

/** What the cat's eyes make of a little light. */
export const eye = drawn('eye', 40, 44, oval(20, 22, 18, 20, '#ffe45c'), oval(20, 22, 5, 17, '#12163a'));

export const wallLamp = (isLit: boolean): Picture => {
  const colour = isLit ? '#ffd873' : '#4b5288';
  return drawn(
    'wall-lamp',
    170,
    150,
    box(72, 0, 26, 60, isLit ? colours.wood : '#3c4273', 8),
    shape('M46 34H124L166 130Q85 152 4 130Z', colour),
    shape('M46 34H74L58 140Q24 138 4 130Z', tint(colour, 0.25)),
    shape('M4 130Q85 152 166 130L162 120Q85 140 8 120Z', shade(colour)),
  );
};

/** What the lamp throws on wall and floor. */
export const light = drawn(
  'light',
  900,
  900,
  row(20, (i) => circle(450, 450, 450 - i * 20, 'rgba(255,240,180,.035)')),
);

/** The cord with its knob. Only the cord between its ends grows. */
export const cord: Picture = {
  ...drawn(
    'cord',
    96,
    82,
    line('M48 0V44', '#e8e2ff', 6),
    circle(48, 56, 24, shade(colours.go)),
    circle(48, 53, 23, colours.go),
    circle(40, 45, 6, tint(colours.go, 0.5)),
  ),
  borders: [0, 4, 0, 54],
};
