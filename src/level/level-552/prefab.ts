/*
 * Builds a room where a man in a beret and a lady in a suit both claim to be the painter, and a
 * sketchbook settles it. `poser` makes the live man and the man in both sketches, so a change to
 * his clothes reaches all three. Tapping the shut book lets `Level_552` hide it and play the clip
 * `open`, which shows the open book and changes both faces. The paths in that clip start at
 * `studio`, so whatever it moves must stay below that node.
 */
import palette from 'noto:artist-palette';
import crayon from 'noto:crayon';
import desert from 'noto:desert';
import park from 'noto:national-park';
import brush from 'noto:paintbrush';
import smile from 'noto:slightly-smiling-face';
import smug from 'noto:smirking-face';
import winking from 'noto:winking-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, type Picture, picture, use } from '../../engine';
import { asleep, colours, framedPicture, greyed, man, redrawn, room, says, table, teacher } from '../../look';
import { Level_552 } from './level';
import { openBook, shutBook } from './pictures';
import words from './words';

const STANDING = { y: -60, scale: 1.24 };
const BOOK = { x: -20, y: -302 };
/** Where the book is held up to be seen. */
const SHOWN = { x: 0, y: -430 };

/** He has everything that a painter needs, except for one thing. */
const poser = (face: Picture, scale: number, x = 0, y = 0) =>
  man(
    'beret',
    {
      face,
      hat: 'beret',
      hatColour: colours.red,
      hair: 'short',
      shirt: colours.white,
      detail: 'stripes',
      detailColour: colours.navy,
      arms: ['hips', 'chin'],
    },
    { x, y, scale },
  );
/**
 * A smaller, grey copy of the same figure, made for a page of the book.
 */
const sketch = (face: Picture) => [redrawn(poser(face, 0.8, 0, -14), greyed)];

/**
 * She holds the palette from the start, but inactive; the clip shows it at 0.5.
 */
const painter = teacher(
  'suit',
  { shirt: '#6b5b95', skirt: colours.steel, arms: ['hang', 'carry'] },
  { x: 170, ...STANDING },
  [picture('palette', palette, { x: 87, width: 96, active: false })],
);

/**
 * The names matter: the clip hides `decoys/1`, and the tempting answer drags `1` to the beret.
 */
const decoys = [
  picture('0', crayon, { x: -262, y: -290, width: 120 }),
  picture('1', palette, { x: 142, y: -296, width: 130 }),
  picture('2', brush, { x: 272, y: -290, width: 130 }),
];
const moveResetNode = node('decoys', {}, decoys);
const shut = picture('sketchbook', shutBook, { ...BOOK, width: 180 });
const open = picture('open', openBook(sketch(smug), sketch(asleep)), { ...BOOK, active: false });

/**
 * The book grows from a tenth of its width while it rises. At 0.5 the faces change and the palette
 * passes from the table to her hand, which is before `Level_552` declares the win at 0.67.
 */
const opens = clip('open', 0.9, {
  open: {
    active: { 0: true },
    x: { 0: BOOK.x, 0.4: [SHOWN.x, 'quadOut'] },
    y: { 0: BOOK.y, 0.4: [SHOWN.y, 'quadOut'] },
    scaleX: { 0: 0.1, 0.4: [1, 'backOut'] },
    scaleY: { 0: 0.5, 0.4: [1, 'backOut'] },
  },
  'beret/face': { frame: { 0: smug, 0.5: asleep } },
  'suit/face': { frame: { 0: smile, 0.5: winking } },
  'suit/palette': { active: { 0: false, 0.5: true } },
  'decoys/1': { active: { 0: true, 0.5: false } },
});
const inBeret = poser(smug, STANDING.scale, -170, STANDING.y);
const studio = node('studio', { with: [use(ClipPlayer, { clips: [opens] })] }, [
  inBeret,
  painter,
  picture('table', table(690, 190), { y: -440 }),
  moveResetNode,
  shut,
  open,
]);

const wall = room({ horizon: -250, wall: '#dfe0f6', pattern: 'panels', floor: '#b98a66', window: 'none' });
const painting = (name: string, frame: Picture, x: number) =>
  picture(name, framedPicture(frame, colours.wood), { x, y: 210, width: 118 });

/**
 * The order has to be that of `people`, since `Level_552` picks a claim by the index of the person
 * tapped. The bubbles span -215 to 75 and -75 to 215, so they would overlap if both were shown.
 */
const claims = ([-1, 1] as const).map((side) =>
  says(
    'claim',
    words.claim.zh,
    { x: side * 70, y: 236, active: false },
    { width: 290, height: 92, tail: side < 0 ? 'left' : 'right', size: 38 },
  ),
);

export default level({
  words,
  scene: [wall, painting('desert', desert, -290), painting('park', park, 290), studio, ...claims],
  mark: { x: 0, y: -130 },
  base: { bgNode: [wall], moveResetNode, needClickAudioNode: [inBeret, painter] },
  rules: [Level_552, { book0: shut, book1: studio.get(ClipPlayer), people: [inBeret, painter], claims }],
});
