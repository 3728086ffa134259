/*
 * Builds a group photo: three monsters with empty sockets, six loose eyeballs, and a hidden print
 * that shows the same monsters with their eyes shut. An eyeball's number ties the parts together,
 * since eyeball n and socket n both stand at index n - 1 of the lists given to `Level_160`, which
 * compares them by index. The flash covers the moment when the print appears.
 */
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { label, type NodeData, node, picture, use } from '../../engine';
import { at, box, drawn, flattened, line, mirrored, night, placed, shade, veil } from '../../look';
import { camera, pop } from '../../sound';
import { Level_160 } from './level';
import { eyeball, monster, pupil, SOCKETS } from './monsters';
import words from './words';

// ---- The group -----------------------------------------------------------------------------------------

/** Who stands where, and which eyeballs belong in the left and the right socket: each in the one that it meets first. */
const group = [
  { kind: 'zombie', place: { x: -195, y: 110 }, eyes: [1, 4] },
  { kind: 'fiend', place: { x: 195, y: 110 }, eyes: [2, 5] },
  { kind: 'mummy', place: { x: 0, y: -190 }, eyes: [3, 6] },
] as const;

/**
 * Filled by eyeball number, not in the order of the group: the zombie fills 0 and 3, the fiend 1
 * and 4, the mummy 2 and 5. The numbers 1 to 6 must each occur once in `group`, or a hole stays
 * here.
 */
const zEyes: NodeData[] = [];
const zombi = group.map(({ kind, place, eyes }) => {
  // As children of the monster the sockets move along when it hops.
  const sockets = eyes.map((eye, side) => node(`socket${eye}`, { ...SOCKETS[side], width: 80, height: 80 }));
  for (const [side, eye] of eyes.entries()) zEyes[eye - 1] = sockets[side];
  return picture(kind, monster(kind), place, sockets);
});

// ---- The eyes ------------------------------------------------------------------------------------------

const places = [
  { x: -305, y: -150 },
  { x: -290, y: -345 },
  { x: -170, y: -510 },
  { x: 170, y: -510 },
  { x: 290, y: -345 },
  { x: 305, y: -150 },
];
const eyes = places.map((place, index) => {
  const { kind } = group.find(({ eyes }) => eyes.some((eye) => eye === index + 1))!;
  // The rules look up the pupil by the path `sp/e1/ez`, with the eyeball's number, so these names
  // can't change alone. The floating is attached to `sp`, because the outer node is the one that
  // is dragged and measured.
  const ball = picture(`e${index + 1}`, eyeball(kind), {}, [picture('ez', pupil(kind))]);
  return node(`eye${index + 1}`, { ...place, width: 100, height: 100 }, [
    node('sp', { with: [use(FloatEffect)] }, [ball]),
  ]);
});

// ---- The photo -----------------------------------------------------------------------------------------

const corner = line('M40 90V40H90', 'rgba(255,255,255,.75)', 7);
/**
 * Mirrored about 360, the middle of the 720 wide finder; the next line turns the pair upside down,
 * so that y 40 lands at 870.
 */
const corners = corner + mirrored(360, corner);
const finder = drawn('finder', 720, 910, corners, at(0, 910, corners, '1 -1'));

const snapshot = flattened(
  'snapshot',
  560,
  560,
  night({ horizon: 40 }),
  picture('zombie', monster('zombie', 'shut'), { x: -160, y: -60, width: 225, angle: 4 }),
  picture('fiend', monster('fiend', 'shut'), { x: 165, y: -60, width: 225, angle: -5 }),
  picture('mummy', monster('mummy', 'shut'), { x: 0, y: -120, width: 235 }),
);
/**
 * The 560 wide snapshot, centred on 310, reaches from 30 to 590. That leaves a rim of 30 at the
 * sides and top, and a broad strip below for the caption, whose middle is at 360 + 295 = 655.
 */
const print = drawn(
  'print',
  620,
  720,
  box(0, 10, 620, 710, shade('#fffdf8'), 14),
  box(0, 0, 620, 708, '#fffdf8', 14),
  placed(snapshot, 310, 310),
);
/**
 * Stays inactive until the flash has reached full opacity.
 */
const result = node('result', { active: false }, [
  picture('dark', veil()),
  picture('print', print, { y: -165, angle: -4 }, [
    label('caption', words.caption.zh, { y: -295, width: 520, height: 80, size: 56 }),
  ]),
]);
const flash = picture('flash', drawn('flash', 750, 2000, box(0, 0, 750, 2000, '#ffffff')), { opacity: 0 });

/**
 * The eyeballs share one parent in front of the monsters. When a settled one is moved to the back
 * there, it goes behind the other eyeballs but not behind a monster. The flash comes last to cover
 * everything.
 */
export default level({
  words,
  scene: [
    night({ horizon: -50 }),
    picture('finder', finder, { y: -140 }),
    ...zombi,
    node('eyes', {}, eyes),
    result,
    flash,
  ],
  rules: [Level_160, { eyes, zEyes, zombi, result, transform: flash, eyeResetSound: pop, kaca: camera }],
});
