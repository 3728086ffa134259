/*
 * Draws the cell and joins it to `Level_185`. The poster, the tunnel and the hole node share one
 * centre, so the poster starts out covering the way out. The rules receive the poster, the hole,
 * the guard's face and the picture to swap in, while the taps on the decoys go to `oKbtn`.
 */
import astonished from 'noto:astonished-face';
import palm from 'noto:beach-with-umbrella';
import puzzled from 'noto:face-with-raised-eyebrow';
import { level } from '../../component/level';
import { button, node, picture } from '../../engine';
import {
  bed,
  box,
  circle,
  colours,
  drawn,
  line,
  officer,
  oval,
  partOf,
  placed,
  room,
  row,
  shade,
  shape,
  toilet,
} from '../../look';
import { Level_185 } from './level';
import words from './words';

const barred = drawn(
  'barred',
  170,
  150,
  box(0, 0, 170, 150, shade(colours.steel), 10),
  box(14, 14, 142, 122, '#9fdcf8', 6),
  row(4, (i) => box(24 + i * 33, 10, 11, 130, '#59636f', 5)),
);

/** Big enough for somebody thin. There is light at its end. */
const tunnel = drawn(
  'tunnel',
  190,
  230,
  shape('M20 60L52 16L96 24L138 8L172 52L164 104L186 148L160 206L104 222L56 214L14 180L26 120Z', '#8d877d'),
  shape('M34 66L60 30L98 38L134 24L158 60L150 106L170 148L148 194L104 208L62 200L28 172L40 120Z', '#2f2a33'),
  oval(104, 124, 34, 40, '#ffe59a'),
  oval(104, 124, 20, 25, '#fff8dc'),
);
/**
 * The paper is 212 by 262; the other 8 on the right and at the bottom leave room for its shadow,
 * which is offset by 4 and 8.
 */
const posterPicture = drawn(
  'poster',
  220,
  270,
  box(4, 8, 212, 262, 'rgba(0,0,0,.18)', 6),
  box(0, 0, 212, 262, '#fffaf0', 6),
  box(12, 12, 188, 204, '#8fdcf6', 4),
  placed(palm, 106, 122, 176),
  line('M40 238H172', colours.red, 12),
  circle(106, 8, 8, colours.red),
);

/**
 * Shared by poster, hole and tunnel: moved apart, they would show the tunnel too early or let a
 * short drag win.
 */
const HOLE = { x: 190, y: 40 };
/**
 * Half of its width and half of the hole's make 94 + 45 = 139, so a drag of 170 aside clears the
 * hole, tilt included.
 */
const m1 = picture('poster', posterPicture, { ...HOLE, width: 188, angle: -2 });
/** Where somebody fits through, without the rubble round it. */
const m2 = node('hole', { ...HOLE, width: 90, height: 130 });

const guard = officer('guard', { face: puzzled, arms: 'crossed' }, { x: 250, y: -390 });

/**
 * One list for the scene and for `clicks`; whatever is added here is both shown and wired to
 * `oKbtn`.
 */
const decoys = [
  picture('window', barred, { x: -200, y: 190, with: [button()] }),
  picture('bed', bed(colours.steel, 360), { x: -180, y: -180, with: [button()] }),
  picture('toilet', toilet(), { x: 120, y: -230, width: 150, with: [button()] }),
];

/**
 * The poster comes last, inside `front`, so that it lies over the tunnel, and over the decoys when
 * it is dragged across them.
 */
export default level({
  words,
  scene: [
    room({ wall: '#b9bfc9', floor: '#8b909b', window: 'none', horizon: -140 }),
    ...decoys,
    picture('tunnel', tunnel, { ...HOLE, width: 160 }),
    m2,
    guard,
    node('front', {}, [m1]),
  ],
  mark: { x: -60, y: -420 },
  rules: [Level_185, { m1, m2, face: partOf(guard), astonished }],
  clicks: { oKbtn: decoys },
});
