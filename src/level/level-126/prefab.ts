/*
 * Builds the party scene from five plain guests, five dressed ones and ten loose pieces, and hands
 * them all to `Level_126`. The pieces are keyed v1 to v10 with each hat just before its costume,
 * and the dressed guests follow the same order, so the pair at index i brings on `dressed[i]`. The
 * plain guests belong to no pair: `match` puts out whichever active one stands nearest to the
 * matched piece.
 */
import divingMask from 'noto:diving-mask';
import happy from 'noto:grinning-face-with-smiling-eyes';
import smile from 'noto:slightly-smiling-face';
import { level } from '../../component/level';
import { TouchDraggerBounded } from '../../component/touch-dragger';
import { type NodeOptions, node, Particles, type Picture, picture, use } from '../../engine';
import { chef, firefighter, king, type Looks, person, room, star, wizard } from '../../look';
import { star as chime } from '../../sound';
import { clothes, FABRIC, hats } from './clothes';
import { Level_126 } from './level';
import { podium, rail, trunk } from './room';
import words from './words';

/**
 * Columns are 144 apart but a costume's node is 190 wide, so the nodes of neighbouring costumes
 * overlap by 46.
 */
const PLACES = [-288, -144, 0, 144, 288];
/**
 * Heights count upwards. The trunk is 210 high around -480, so its rim lies at -375 and hats
 * centred at -342 stick out above it.
 */
const [GUESTS, COSTUMES, HATS] = [197, -52, -342];

// ---- What belongs together -----------------------------------------------------------------------------

/** What is taken by its picture. */
const loose = (name: string, place: NodeOptions, frame: Picture, width: number) =>
  node(name, { ...place, with: [use(TouchDraggerBounded)] }, [picture('look', frame, { width })]);

/** A hat over the collar or on the hem is meant for the same clothes. */
const costume = (name: keyof typeof clothes, place: number) =>
  loose(name, { x: PLACES[place], y: COSTUMES, width: 190, height: 280 }, clothes[name], 142);
/**
 * The factor works on each hat's own width, so the hats keep their proportions to one another: one
 * drawn 100 wide is shown 78 wide.
 */
const hat = (name: keyof typeof hats, place: number) =>
  loose(name, { x: PLACES[place], y: HATS }, hats[name], hats[name].width * 0.78);

/**
 * The number is a column, used once among the hats and once among the costumes. No hat lies below
 * its own costume: the crown is in column 3 (x 144), the robe in column 1 (x -144). Swap two
 * numbers rather than change one, or two pieces share a place.
 */
const pairs = {
  v1: hat('crown', 3),
  v2: costume('robe', 1),
  v3: hat('helmet', 1),
  v4: costume('jacket', 4),
  v5: hat('pointed', 4),
  v6: costume('cloak', 2),
  v7: hat('goggles', 2),
  v8: costume('bathing', 0),
  v9: hat('toque', 0),
  v10: costume('apron', 3),
};
const { v1, v2, v3, v4, v5, v6, v7, v8, v9, v10 } = pairs;

// ---- The guests, in the order of the pairs -------------------------------------------------------------

const SIZE = 0.62;
/**
 * For a dressed guest only y and scale last: `match` replaces x with that of the guest who leaves,
 * and lets the scale grow from 0.62 * 0.7 = 0.434 back to 0.62.
 */
const place = (index: number) => ({ x: PLACES[index], y: GUESTS, scale: SIZE });
const everyday: Looks[] = [
  { hair: 'side', hairColour: '#3d2a22' },
  { hair: 'ponytail', hairColour: '#7a4a2e' },
  { hair: 'spiky', hairColour: '#2f2a2c' },
  { hair: 'bob', hairColour: '#b5652f' },
  { hair: 'curly', hairColour: '#3d2a22' },
];
const plain = everyday.map((looks, index) =>
  person(
    `guest${index}`,
    { build: 'child', face: smile, shirt: '#fdfdfb', sleeves: 'short', trousers: '#5b7aa6', ...looks },
    place(index),
  ),
);
const partying: Looks = { build: 'child', face: happy, arms: 'up' };
/**
 * The order is binding. Goggles and bathing suit are the fourth pair, index 3, so the diver has to
 * stay fourth here.
 */
const dressed = [
  king('king', partying, { ...place(0), active: false }),
  firefighter('firefighter', { ...partying, shirt: FABRIC.jacket }, { ...place(1), active: false }),
  wizard(
    'wizard',
    { ...partying, shirt: FABRIC.cloak, skirt: FABRIC.cloak, hatColour: FABRIC.cloak },
    { ...place(2), active: false },
  ),
  // Somebody got the invitation wrong.
  person(
    'diver',
    { ...partying, shirt: FABRIC.bathing, detail: 'stripes', sleeves: 'short', trousers: FABRIC.bathing },
    { ...place(3), active: false },
    [picture('mask', divingMask, { y: 52, width: 150 })],
  ),
  chef('chef', partying, { ...place(4), active: false }),
];

const stars = node('stars', {
  active: false,
  with: [use(Particles, { frame: star, count: 14, size: [24, 44], speed: [160, 380], removesNode: true })],
});

/**
 * Later entries lie over earlier ones: costumes in front of the rail, hats in front of the trunk
 * and the costumes, stars in front of everything.
 */
export default level({
  words,
  scene: [
    room({ wall: '#ffe0a6', pattern: 'dots', floor: '#c98a5e', window: 'none', horizon: -215 }),
    picture('podium', podium, { y: 78 }),
    ...plain,
    ...dressed,
    picture('rail', rail, { y: -95 }),
    picture('trunk', trunk, { y: -480 }),
    v2,
    v4,
    v6,
    v8,
    v10,
    v1,
    v3,
    v5,
    v7,
    v9,
    stars,
  ],
  rules: [Level_126, { ...pairs, star: stars, starAudio: chime, plain, dressed }],
});
