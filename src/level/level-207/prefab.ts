/*
 * Sets up the flattened snowman, two suspects and the evidence for Level_207. One star pattern is
 * drawn both into the snow and under the second suspect's boot, and that match is the proof.
 * Suspects and answer buttons are kept in the same order, because the rules turn a tap on a
 * suspect into the option of the same index. Soles and circles are prepared here and unfold when
 * the rules animate them.
 */
import anxious from 'noto:anxious-face-with-sweat';
import carrot from 'noto:carrot';
import angry from 'noto:pouting-face';
import innocent from 'noto:smiling-face-with-smiling-eyes';
import { choice, evidenceTip, ringToDraw, spoken } from '../../component/detective';
import { level } from '../../component/level';
import { node, picture, Sprite } from '../../engine';
import {
  at,
  circle,
  colours,
  drawn,
  hatPicture,
  line,
  man,
  oval,
  partOf,
  placed,
  row,
  shape,
  snow,
} from '../../look';
import { Level_207 } from './level';
import words from './words';

/** The sole of a boot from below, with a pattern. */
const SOLE =
  'M50 4C76 4 82 40 74 74C70 92 78 104 74 128C68 156 32 156 26 128C22 104 30 92 26 74C18 40 24 4 50 4Z';
const star = (x: number, y: number, size: number) =>
  at(x, y, shape('M0 -10L3 -3L10 -3L4 2L7 10L0 5L-7 10L-4 2L-10 -3L-3 -3Z', '#dff0fb'), size);
/**
 * The pattern is appended after the outline and so lies on top of it. Both soles share shape and
 * colour, which leaves the pattern as the one difference.
 */
const sole = (colour: string, pattern: string) => shape(SOLE, colour) + pattern;
const PRINT = '#7fa3c4';
const waves = sole(
  PRINT,
  row(6, (i) => line(`M32 ${28 + i * 20}q9 -10 18 0t18 0`, '#dff0fb', 6)),
);
/**
 * Used for the print in the snow and for footprintB. Changing one of the two uses alone would
 * break the proof.
 */
const stars = sole(PRINT, star(50, 36, 1.7) + star(50, 76, 1.3) + star(50, 124, 1.5));

/** What is left of him. */
const flat = drawn(
  'flat',
  430,
  260,
  oval(215, 176, 206, 66, '#a9c7e0'),
  oval(215, 160, 204, 66, '#ffffff'),
  oval(215, 96, 116, 50, '#c4dbec'),
  oval(215, 86, 112, 50, '#ffffff'),
  circle(176, 70, 9, colours.steel) + circle(220, 62, 9, colours.steel),
  placed(carrot, 256, 92, 74, 40),
  placed(hatPicture('top'), 118, 48, 104, -34),
  line('M30 150L8 108M400 148L422 100', colours.brown, 9),
  at(190, 104, at(0, 0, stars, 0.66), 1, 0),
  circle(330, 158, 8, colours.steel) + circle(84, 170, 8, colours.steel),
);

const first = man(
  'roleA',
  {
    face: angry,
    shirt: colours.fresh,
    hat: 'beanie',
    hatColour: colours.green,
    arms: 'point',
    shoes: colours.steel,
  },
  { x: -225, y: -4, scale: 1.1 },
);
/**
 * The guilty one, through option B and the star sole. His face is handed to the rules on its own,
 * so that it can turn anxious when the soles are compared.
 */
const second = man(
  'roleB',
  { face: innocent, shirt: colours.purple, hat: 'beanie', hatColour: colours.plum, shoes: colours.steel },
  { x: 225, y: -4, scale: 1.1 },
);
/**
 * A bare touch area over the boots, placed after the suspects in the scene so that a tap there
 * shows the sole instead of accusing.
 */
const footANode = node('footA', { x: -225, y: -120, width: 300, height: 140 });
/**
 * The rules switch this one off once the match is found; from then on a tap on these boots counts
 * as a tap on him.
 */
const footBNode = node('footB', { x: 225, y: -120, width: 300, height: 140 });
/**
 * Scale 0 keeps a sole unseen until its boots are tapped; the rules then grow it to 1 in 0.3
 * seconds.
 */
const printOf = (name: string, shapes: string, x: number, children: Parameters<typeof picture>[3] = []) =>
  picture(name, drawn(name, 100, 160, shapes), { x, y: -258, scale: 0 }, children);
const footprintA = printOf('footprintA', waves, -250);
/**
 * The ring has to stay the first child, since the rules fetch it by that place.
 */
const footprintB = printOf('footprintB', stars, 250, [ringToDraw('match', { x: 0, y: 0 }, 170)]);
/**
 * Lies over the print in the snowman's picture. The sole starts at 190, 104 and is scaled by 0.66,
 * so its middle is near 223, 157. The picture's own middle is 215, 130 and stands at y -340, which
 * gives 8 and -367. Moving the snowman or the print means moving this and the circle.
 */
const print = node('print', { x: 8, y: -367, width: 130, height: 130 });
const redcircle = ringToDraw('redcircle', { x: 8, y: -367 }, 130);

/**
 * The names count: the rules accept the option called B. The order must match that of the
 * suspects.
 */
const optionRootNode = node(
  'options',
  { y: -530 },
  ['A', 'B'].map((letter, index) => choice(letter, letter, { x: index ? 225 : -225, color: '#c4e2ff' }, 170)),
);
const dialogueNode = [
  spoken('him', words.him.zh, { x: -200, y: 258 }, { width: 290, height: 92, tail: 'middle' }),
  spoken('not-me', words.notMe.zh, { x: 200, y: 258 }, { width: 290, height: 92, tail: 'middle' }),
];

export default level({
  words,
  scene: [
    snow({ horizon: 60, sky: '#d9cdee' }),
    first,
    second,
    picture('snowman', flat, { y: -340 }),
    footprintA,
    footprintB,
    redcircle,
    print,
    footANode,
    footBNode,
    ...dialogueNode,
    optionRootNode,
    evidenceTip,
  ],
  mark: { x: 30, y: 68 },
  rules: [
    Level_207,
    {
      optionRootNode,
      dialogueNode,
      tipNode: evidenceTip,
      roles: [first, second],
      footANode,
      footBNode,
      footprintA,
      footprintB,
      print,
      redcircle: redcircle.get(Sprite),
      face: partOf(second),
      caught: anxious,
    },
  ],
});
