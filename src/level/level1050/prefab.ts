/*
 * Builds the shredder on its stand, a two-picture switch, a lamp, the masked mouth and four photos
 * below. The machine's parts take their places from MACHINE, so they move together, while the
 * photos stay where they are. Level1050 shows and hides the switch pictures and the light, copies
 * the strip, and moves accepted photos into the mouth.
 */
import cat from 'noto:crying-cat';
import asleep from 'noto:drooling-face';
import sneeze from 'noto:sneezing-face';
import tongue from 'noto:zany-face';
import { level } from '../../component/level';
import { mask, node, type Picture, picture } from '../../engine';
import { box, circle, colours, drawn, office, placed, shade } from '../../look';
import { Level1050 } from './level';
import words from './words';

const MACHINE = { x: 0, y: -90 };
/**
 * The dark slot's middle is 33 below the top of a drawing 250 high, which is 92 above its centre.
 * The mouth is placed by that same 92, so change both together.
 */
const machine = drawn(
  'shredder',
  420,
  250,
  box(0, 12, 420, 238, shade(colours.steel), 30),
  box(0, 0, 420, 236, colours.steel, 30),
  box(60, 22, 300, 22, '#252d3d', 11),
  box(40, 190, 340, 34, '#39465c', 10),
);
const shredder = picture('shredder', machine, MACHINE);
/** What it stands on. Under it lies what becomes of photos. */
const bin = drawn(
  'bin',
  470,
  170,
  box(0, 0, 470, 26, shade(colours.grey), 12),
  box(22, 20, 20, 144, colours.grey, 8) + box(428, 20, 20, 144, colours.grey, 8),
);
/** A photo is seen only as far as it hasn't gone in. */
const targetArea = node(
  'mouth',
  { x: MACHINE.x, y: MACHINE.y + 92, width: 320, height: 300, anchorY: 0, with: [mask()] },
  // A photo held before the machine is meant for it, too.
  [node('reach', { width: 320, height: 56, anchorY: 1 })],
);

const toggle = (name: string, isOn: boolean) =>
  drawn(
    name,
    150,
    80,
    box(0, 0, 150, 80, '#2c3548', 40),
    box(5, 5, 140, 70, isOn ? colours.fresh : '#8b96a8', 35),
    circle(isOn ? 108 : 42, 40, 30, '#ffffff'),
  );
const SWITCH = { x: MACHINE.x - 90, y: MACHINE.y - 20 };
/**
 * The node is named after the state it shows, the field after what it does: tapping off turns the
 * machine on.
 */
const onBtn = picture('off', toggle('off', false), SWITCH);
/**
 * Inactive at first, because the machine starts switched off.
 */
const offBtn = picture('on', toggle('on', true), { ...SWITCH, active: false });
const light = picture(
  'light',
  drawn('light', 50, 50, circle(25, 25, 25, 'rgba(126,211,111,.4)'), circle(25, 25, 14, '#b6ff9d')),
  {
    x: MACHINE.x + 120,
    y: MACHINE.y - 20,
    active: false,
  },
);
/**
 * The dull lamp stays on view. The light has the same place and comes later in the scene, so it
 * covers the lamp while active.
 */
const lamp = picture('lamp', drawn('lamp', 30, 30, circle(15, 15, 14, '#556178')), {
  x: MACHINE.x + 120,
  y: MACHINE.y - 20,
});

const barPrefab = picture('strip', drawn('strip', 30, 30, box(8, 0, 12, 30, '#ffffff', 2)), {
  active: false,
});
/**
 * At 125 below the machine's centre this is its lower edge. It precedes the machine in the scene,
 * so strips come out from behind it.
 */
const barAnimRoot = node('strips', { x: MACHINE.x, y: MACHINE.y - 125, width: 340, height: 10 });

const snapshot = (face: Picture, colour: string) =>
  drawn(
    'photo',
    150,
    176,
    box(0, 0, 150, 176, '#ffffff', 6),
    box(10, 10, 130, 126, colour, 4),
    placed(face, 75, 76, 104),
  );
/**
 * Centred in a row: index 0 gives x -267 and index 3 gives 267. Steps of 178 leave 28 between
 * photos 150 wide, before their slight tilt.
 */
const photos = [
  [tongue, '#ffd6a5'],
  [asleep, '#c8e7ff'],
  [sneeze, '#d6f2c4'],
  [cat, '#f6cfe2'],
].map(([face, colour], index) =>
  picture(`photo${index}`, snapshot(face as Picture, colour as string), {
    x: (index - 1.5) * 178,
    y: -440,
    angle: [-6, 4, -3, 7][index],
  }),
);

/**
 * The mouth comes after the machine, so a photo inside it is drawn in front, and the mask alone
 * makes it seem to sink into the slot.
 */
export default level({
  words,
  scene: [
    office(),
    picture('bin', bin, { y: MACHINE.y - 198 }),
    barAnimRoot,
    barPrefab,
    shredder,
    lamp,
    light,
    onBtn,
    offBtn,
    targetArea,
    ...photos,
  ],
  rules: [Level1050, { shredder, light, onBtn, offBtn, barAnimRoot, barPrefab, targetArea, photos }],
});
