/*
 * Builds an undersea scene and binds it to Level_398. Three small bubbles hang above a large one,
 * and a drawn line has to drop through a gap between them. Popping a small bubble loses; popping
 * the large one lights the border and swaps the eel's picture, and the win follows when the time
 * ends. The node names serve as paths in the party clip too, so both must change together.
 */
import blowfish from 'noto:blowfish';
import tropicalFish from 'noto:tropical-fish';
import turtle from 'noto:turtle';
import zzz from 'noto:zzz';
import { FloatEffect } from '../../component/float-effect';
import { ball, drawLineLevel, noDrawing, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { clip, node, type Picture, picture, playing, Sprite, use } from '../../engine';
import { at, box, circle, colours, drawn, faded, line, oval, row, sea, shape, tint } from '../../look';
import { electroTune, pop } from '../../sound';
import { Level_398 } from './level';
import words from './words';

/**
 * The floor's surface. What rests on it is raised by half its height: a speaker 190 high has its
 * centre at -470 + 95 = -375.
 */
const FLOOR = -470;
const SKIN = '#a3cf45';

/** The eel, coiled up, with headphones on. */
const eelOf = (name: string, face: string): Picture =>
  drawn(
    name,
    220,
    200,
    line('M180 150Q192 184 160 182T60 180Q10 176 24 142Q38 112 96 132T172 116', SKIN, 38),
    line('M190 168Q176 190 130 190T60 188', '#f7f0b0', 9),
    line('M60 150L74 136L82 148L96 134', '#5d7f1d', 7),
    circle(118, 72, 50, SKIN),
    oval(118, 92, 36, 24, tint(SKIN, 0.3)),
    face,
    // He is under current.
    [
      [22, 60, -30],
      [202, 66, 24],
      [30, 124, -70],
      [188, 122, 62],
      [40, 20, -12],
      [196, 20, 14],
    ]
      .map(([x, y, turn]) => at(x, y, shape('M-4 16L4 2L-6 0L6 -18L2 -4L11 -3Z', colours.yellow), 1.7, turn))
      .join(''),
    line('M64 72Q62 14 118 14T172 72', colours.steel, 11),
    box(50, 56, 24, 42, colours.pink, 10),
    box(162, 56, 24, 42, colours.pink, 10),
  );
/**
 * Both faces go through eelOf, so body and size agree and swapping the sprite's frame changes the
 * face alone.
 */
const asleep = eelOf(
  'eel-asleep',
  line('M88 66Q97 74 106 66M130 66Q139 74 148 66M108 96Q118 90 128 96', '#1d3f47', 6),
);
const awake = eelOf(
  'eel-awake',
  box(84, 50, 32, 24, colours.steel, 8) +
    box(122, 50, 32, 24, colours.steel, 8) +
    line('M112 58H126M92 56L98 56M130 56L136 56', tint(colours.steel, 0.6), 5) +
    shape('M96 88Q118 118 142 88Z', '#1d3f47'),
);

const bubblePicture = drawn(
  'bubble',
  200,
  200,
  circle(100, 100, 97, 'rgba(255,255,255,.12)'),
  `<circle cx="100" cy="100" r="95" fill="none" stroke="#ffffff" stroke-opacity=".8" stroke-width="6"/>`,
  line('M34 74Q46 40 80 30', '#ffffff', 10),
);

/** Somebody asleep in a bubble. */
const sleeper = (name: string, x: number, y: number, width: number, who: Picture) =>
  ball(name, { x, y, width }, { tag: 1 }, [
    picture('who', who, { width: width * 0.6, angle: -10 }),
    picture('bubble', bubblePicture, { width }),
    picture('zzz', zzz, { x: width * 0.36, y: width * 0.44, width: 44, with: [use(FloatEffect)] }),
  ]);
/**
 * The gaps are the puzzle. The left bubble ends at -222 + 75 = -147 and the middle one begins at
 * -64, which leaves 83: an upright line at x -103 passes, a level one 280 long is caught.
 */
const little = [
  sleeper('little0', -222, 20, 150, turtle),
  sleeper('little1', 0, 70, 128, tropicalFish),
  sleeper('little2', 222, 20, 150, blowfish),
];

/**
 * The eel is not a child of its bubble: popping switches the bubble's node off with its children,
 * and the eel has to stay in view.
 */
const eel = picture('eel', asleep, { y: FLOOR + 98, width: 188 });
const eelBubble = ball('eelBubble', { y: FLOOR + 116, width: 232 }, { tag: 2 }, [
  picture('bubble', bubblePicture, { width: 232 }),
]);

const speakerPicture = drawn(
  'speaker',
  130,
  190,
  box(0, 0, 130, 190, colours.steel, 14),
  box(8, 8, 114, 174, '#4d576b', 10),
  circle(65, 50, 26, colours.steel) + circle(65, 50, 12, colours.grey),
  circle(65, 128, 42, colours.steel) + circle(65, 128, 30, '#5d6880') + circle(65, 128, 12, colours.grey),
);
/**
 * The names speaker0 and speaker1 come from the index. The party scales the child look, not the
 * solid node.
 */
const speakers = [-205, 205].map((x, i) =>
  solid(`speaker${i}`, { x, y: FLOOR + 95, width: 130, height: 190 }, { tag: 9 }, [
    picture('look', speakerPicture),
  ]),
);

const LIGHTS = [colours.red, colours.yellow, colours.fresh, colours.pink];
const bulb = (x: number, y: number, i: number): string =>
  faded(0.35, circle(x, y, 22, LIGHTS[i % 4])) +
  circle(x, y, 12, LIGHTS[i % 4]) +
  circle(x - 4, y - 4, 4, '#ffffff');
/**
 * Draws the bulbs whose index has the parity of half, so 0 and 1 give two pictures that
 * interleave. The right side is two colours ahead: at index 0, red faces fresh.
 */
const lights = (name: string, half: number): Picture =>
  drawn(
    name,
    750,
    930,
    row(14, (i) => (i % 2 === half ? bulb(24, 30 + i * 66, i) + bulb(726, 30 + i * 66, i + 2) : '')),
    row(10, (i) => (i % 2 === half ? bulb(78 + i * 66, 904, i + 1) : '')),
  );
/**
 * The two halves run in opposition, one at 255 while the other is at 70. Equal first and last keys
 * let the cycle join without a jump.
 */
const blink = clip(
  'blink',
  0.4,
  { even: { opacity: { 0: 255, 0.2: 70, 0.4: 255 } }, odd: { opacity: { 0: 70, 0.2: 255, 0.4: 70 } } },
  0,
);
const border = node('border', { y: -145, active: false, with: [playing(blink)] }, [
  picture('even', lights('lights-even', 0)),
  picture('odd', lights('lights-odd', 1)),
]);

/** Everybody dances. */
const dance = (height: number, turn: number) =>
  ({
    y: { 0: height, 0.2: [height + 26, 'quadOut'], 0.4: [height, 'quadIn'] },
    angle: { 0: -turn, 0.2: turn, 0.4: -turn },
  }) as const;
/**
 * The heights 20, 70 and FLOOR + 98 repeat the y at which these nodes are placed; move one and its
 * dance starts with a jump.
 */
const party = clip(
  'party',
  0.4,
  {
    'game/element/little0': dance(20, 12),
    'game/element/little1': dance(70, -14),
    'game/element/little2': dance(20, 12),
    'game/element/eel': dance(FLOOR + 98, 6),
    'game/element/speaker0/look': { scale: { 0: 1, 0.2: 1.07, 0.4: 1 } },
    'game/element/speaker1/look': { scale: { 0: 1, 0.2: 1.07, 0.4: 1 } },
  },
  0,
);

/**
 * Reaches from y -475 up to -65, just under the small bubbles, so a line can't be started right
 * beside the eel.
 */
const quiet = noDrawing('poly', { x: 0, y: -270, width: 730, height: 410 });

export default drawLineLevel({
  words,
  scene: [
    sea({ horizon: FLOOR + 40, water: '#56b1ea' }),
    quiet,
    border,
    solid('floor', { y: FLOOR - 30, width: 900, height: 60 }, { tag: 9 }),
    ...speakers,
    eel,
    eelBubble,
    ...little,
  ],
  ink: '#7b3f61',
  // Beside the lights.
  watch: { x: 280, y: 268 },
  mark: { x: 0, y: -140 },
  rules: [Level_398, { border, winSound: electroTune, eel: eel.get(Sprite), awake }],
  game: {
    lineBreakObjs: [...little, eelBubble].map((one) => one.get(PhysicsContact)),
    bombSound: pop,
    polyNodes: [quiet],
  },
  atTheWin: party,
});
