/*
 * Lays out an alphabet with a gap where N belongs and hands its nodes to Level_366, which runs the
 * play. The missing letter lies below the board on its side, between two decoys: a mirrored N and
 * an H. Board and gap are separate nodes of the scene, so the gap's place is worked out from the
 * same grid and then moved by the board's own offset.
 */
import pointing from 'noto:backhand-index-pointing-up';
import { confettiBurst } from '../../component/cheer';
import { level } from '../../component/level';
import { label, node, picture, prefab } from '../../engine';
import { box, colours, drawn, line, paper, shade } from '../../look';
import { star } from '../../sound';
import { Level_366 } from './level';
import words from './words';

const ACROSS = 7;
const STEP = { x: 92, y: 98 };
const TOP = 148;
const INKS = [colours.red, colours.blue, colours.green, colours.go, colours.purple];
/** N: the one that is missing. */
const MISSING = 13;
/**
 * Counted from the board's middle, seven letters to a row. Index 13 is column 6 of row 1: x = (6 -
 * 3) * 92 = 276, y = 148 - 98 = 50. The 90 added for the gap below is the board's y, which puts it
 * at 140.
 */
const placeOf = (index: number) => ({
  x: ((index % ACROSS) - 3) * STEP.x,
  y: TOP - Math.floor(index / ACROSS) * STEP.y,
});

const board = picture(
  'alphabet',
  drawn('board', 690, 440, box(0, 10, 690, 430, shade('#fff4d6'), 34), box(0, 0, 690, 428, '#fff4d6', 34)),
  { y: 90 },
  Array.from({ length: 26 }, (_, index) => index)
    .filter((index) => index !== MISSING)
    .map((index) =>
      label(`letter${index}`, String.fromCharCode(65 + index), {
        ...placeOf(index),
        size: 78,
        color: INKS[index % INKS.length],
        style: { plain: true },
      }),
    ),
);
const gapPlace = placeOf(MISSING);
const gapPicture = drawn(
  'gap',
  84,
  90,
  `<rect x="4" y="4" width="76" height="82" rx="18" fill="rgba(190,150,80,.18)" stroke="#cfa85a" stroke-width="5" stroke-dasharray="13 10"/>`,
);
/** It takes what is let go a little beside it. */
const gap = node('gap', { x: gapPlace.x, y: gapPlace.y + 90, width: 150, height: 150 }, [
  picture('outline', gapPicture),
]);

/** A capital letter of four corners, as thick as the printed ones. */
const letterOf = (name: string, way: string, colour: string) => drawn(name, 84, 84, line(way, colour, 12.5));
/**
 * Takes the ink that slot 13 would have had on the board, 13 % 5 = 3, so it fits the row once it
 * is in place.
 */
const N = letterOf('N', 'M20 68V18L64 68V18', INKS[MISSING % INKS.length]);
const mirrored = letterOf('mirrored', 'M20 18V68L64 18V68', colours.purple);
const H = letterOf('H', 'M20 18V68M64 18V68M20 43H64', colours.blue);

const loose = picture('image', N, { width: 94 });
/**
 * The turn is on this outer node and not on the picture, because finish() in level.ts brings this
 * node's angle to 0. Its area of 130 is wider than the picture's 94, so it is easier to grab.
 */
const letter = node('loose', { x: 15, y: -330, angle: 90, width: 130, height: 130 }, [loose]);
const decoys = node('decoys', {}, [
  picture('0', mirrored, { x: -225, y: -300, width: 100, angle: -8 }),
  picture('1', H, { x: 235, y: -310, width: 100, angle: 12 }),
]);
const finger = picture('finger', pointing, { x: gapPlace.x + 14, y: -10, width: 100 });

export default level({
  words,
  scene: [paper({ colour: '#bcdcae', pattern: 'squares' }), board, gap, decoys, letter, finger],
  mark: { x: 0, y: -350 },
  rules: [
    Level_366,
    {
      imgBgNode: board,
      rightEndNode: gap,
      touchNode: letter,
      imgSNode: gap,
      fingerNode: finger,
      pFinishEff: prefab(confettiBurst('sparks', {}, { spread: 360, speed: [200, 500], count: 3 })),
      starSound: star,
      ghost: prefab(picture('ghost', N, { width: 94 })),
      corners: [-320, 320].flatMap((x) => [-190, 190].map((y) => ({ x, y }))),
    },
  ],
  base: { looseNode: decoys },
});
