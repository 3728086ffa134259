/*
 * Shows a couple who declare their love in turn, with a shut parcel below them. A tap on the
 * parcel runs packageHandle, which fades it into the open one, switches the photo on and moves the
 * game to the state in which the photo counts. A tap on the photo then runs photoHandle, which
 * wins, brings it to the middle and plays "caught" on both figures.
 */
import kissing from 'noto:kissing-face-with-closed-eyes';
import sobbing from 'noto:loudly-crying-face';
import pizza from 'noto:pizza';
import heart from 'noto:red-heart';
import inLove from 'noto:smiling-face-with-hearts';
import { Dialogue } from '../../component/dialogue';
import { level } from '../../component/level';
import { button, clip, Figure, Label, label, node, picture, use } from '../../engine';
import { box, bubble, carton, colours, drawn, flattened, man, placed, room, TAIL, woman } from '../../look';
import { Level_74 } from './level';
import words from './words';

const GROUND = -150;

/**
 * The text is raised by half the tail, to sit in the middle of the bubble's body. The line has to
 * be made first, because Dialogue is given its label.
 */
const says = (name: string, text: string, x: number, y: number, side: 'left' | 'right') => {
  const line = label('line', text, { y: TAIL / 2, width: 270, height: 90, size: 38, color: colours.ink });
  return picture(name, bubble(320, 140, side), { x, y, with: [use(Dialogue, { label: line.get(Label) })] }, [
    line,
  ]);
};
/**
 * He has to come first: the level starts the first bubble and lets its end start the second, and
 * it takes exactly these two.
 */
const dialogueNode = [
  says('his', words.he.zh, -190, 200, 'left'),
  says('hers', words.she.zh, 190, 200, 'right'),
];

/**
 * Played by name from photoHandle. The paths need a child called "person" with a "face" in it, as
 * both figures below have.
 */
const caught = clip('caught', 0.5, {
  'person/face': { frame: { 0: sobbing } },
  person: { angle: { 0: 0, 0.15: 7, 0.35: -7, 0.5: 0 } },
});
/**
 * Starts and ends at -2 degrees, so that a repeat shows no jump.
 */
const loves = clip(
  'loves',
  1.6,
  { person: { angle: { 0: -2, 0.8: [2, 'sineInOut'], 1.6: [-2, 'sineInOut'] } } },
  0,
);
const clips = [loves, caught];
const him = node('man', { x: -245, y: GROUND, with: [use(Figure, { clips })] }, [
  man('person', { face: inLove, shirt: colours.fresh }),
]);
const her = node('woman', { x: 245, y: GROUND, with: [use(Figure, { clips })] }, [
  woman('person', { face: inLove }),
]);

/** Him, with what he really loves. */
const embrace = flattened(
  'embrace',
  360,
  330,
  man(
    'man',
    { face: kissing, shirt: colours.fresh, arms: 'out', shadow: false },
    { x: -70, y: -70, scale: 1.2 },
  ),
);
/**
 * The white card is 444 high, and its shadow lies 6 lower, which makes up the height of 450.
 */
const photo = drawn(
  'photo',
  420,
  450,
  box(0, 6, 420, 444, 'rgba(0,0,0,.2)', 10),
  box(0, 0, 420, 444, colours.white, 10),
  box(26, 26, 368, 330, '#ffd9e4', 4),
  placed(embrace, 210, 190, 360),
  placed(pizza, 304, 206, 150),
  placed(heart, 300, 86, 60),
  placed(heart, 350, 130, 36),
);

/**
 * One place for both parcels, so that the shut one seems to open where it stands.
 */
const PARCEL = { x: 10, y: -440 };
const packageNode = picture('parcel', carton(), { ...PARCEL, width: 190, with: [button()] });
const dropPackage = picture('open', carton(true), { ...PARCEL, width: 190, opacity: 0 });
/**
 * Lies small and askew beside the parcel, 300 × 0.46 = 138 wide, and grows to its full 300 when
 * tapped. It stays inactive until the parcel has opened.
 */
const photoNode = picture('photo', photo, {
  width: 300,
  x: 210,
  y: -480,
  angle: -24,
  scale: 0.46,
  active: false,
  with: [button()],
});

export default level({
  words,
  scene: [
    room({
      wall: '#d5e8d4',
      floor: '#b98d6b',
      pattern: 'stripes',
      window: 'none',
      plant: true,
      horizon: -200,
    }),
    him,
    her,
    ...dialogueNode,
    dropPackage,
    packageNode,
    photoNode,
  ],
  mark: { x: 0, y: -420 },
  rules: [
    Level_74,
    { dialogueNode, packageNode, dropPackage, photoNode, couple: [him.get(Figure), her.get(Figure)] },
  ],
  clicks: { packageHandle: packageNode, photoHandle: photoNode },
});
