/*
 * Draws one sea twice with five differences, lays a tap area over each difference in both
 * pictures, and adds a row of progress dots. Clicks ties the areas to btnClick_touch in Level_377
 * and passes along the number of the difference, so either picture counts for the same find. The
 * level looks up rings and dots by their child names, which therefore have to stay as they are.
 */
import crab from 'noto:crab';
import octopus from 'noto:octopus';
import shark from 'noto:shark';
import shell from 'noto:spiral-shell';
import tropical from 'noto:tropical-fish';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { button, Clicks, node, picture, use } from '../../engine';
import {
  at,
  box,
  card,
  chest,
  circle,
  colours,
  drawn,
  hatPicture,
  line,
  paper,
  placed,
  row,
  shade,
  shape,
} from '../../look';
import { Level_377 } from './level';
import words from './words';

const [WIDE, HIGH] = [690, 380];
/**
 * Centres of the upper and the lower picture in the scene. They are 410 apart, which leaves 30
 * between pictures 380 high.
 */
const PLACES = [
  { x: 0, y: 124 },
  { x: 0, y: -286 },
];

/** The differences, from a picture's upper left corner. */
const SPOTS = [
  { x: 88, y: 86 },
  { x: 320, y: 118 },
  { x: 564, y: 86 },
  { x: 604, y: 292 },
  { x: 128, y: 300 },
];

/**
 * The t mirrors the first curve's bend, so the weed sways left and then right, from y 370 up to
 * 238.
 */
const weed = (x: number, colour: string) => line(`M${x} 370q-22 -34 0 -66t0 -66`, colour, 13);
/**
 * Whatever doesn't depend on isLater is the same in both pictures, like the crab at 370, 322. The
 * changed things stand at or near SPOTS, but their numbers are repeated here, so a thing that
 * moves needs its spot moved too.
 */
const sea = (isLater: boolean) =>
  drawn(
    'sea',
    WIDE,
    HIGH,
    box(0, 0, WIDE, HIGH, '#6cc6e6', 12),
    shape('M120 0L40 380H150L200 0ZM430 0L400 380H540L500 0Z', 'rgba(255,255,255,.14)'),
    shape('M0 330Q160 296 340 330T690 320V380H0Z', colours.sand),
    weed(30, '#3f9f7b') + weed(236, '#57b98c') + weed(460, '#3f9f7b'),
    row(5, (i) => circle(420 + (i % 2) * 14, 60 + i * 44, 7 + (i % 3) * 3, 'rgba(255,255,255,.5)')),
    // The little fish is gone, and the shark has grown round.
    isLater ? '' : placed(tropical, 88, 86, 90),
    at(320, 118, placed(shark, 0, 0, 180), isLater ? '1 1.42' : 1),
    placed(octopus, 560, 124, 124),
    isLater ? placed(hatPicture('party'), 572, 68, 74, 8) : '',
    placed(chest(isLater), 604, 292, 120),
    at(128, 300, placed(isLater ? shell : crab, 0, 0, 84)),
    placed(crab, 370, 322, 62),
  );

/**
 * The areas of the upper picture come first, touch1 to touch5, then touch12 to touch52 for the
 * lower one. Spots count down from a corner and the scene counts up from its centre: 88, 86
 * becomes -257, 228 above and -257, -182 below. The shark, at index 1, is larger and gets a bigger
 * area and ring.
 */
const areas = PLACES.flatMap((place, photo) =>
  SPOTS.map(({ x, y }, index) =>
    node(
      `touch${index + 1}${photo ? '2' : ''}`,
      {
        x: place.x + x - WIDE / 2,
        y: place.y + HIGH / 2 - y,
        width: index === 1 ? 190 : 120,
        height: index === 1 ? 240 : 120,
        with: [button()],
      },
      [picture('redCirle', foundRing(index === 1 ? 96 : 60), { active: false })],
    ),
  ),
);

const dot = (colour: string) =>
  drawn('dot', 44, 44, circle(22, 24, 19, shade(colour)), circle(22, 21, 19, colour));
/**
 * These are the states before the first find, since showProgress runs only after one. imgNow comes
 * last and covers imgDone: after one find, step 1 has both switched on and still looks locked, so
 * one fresh dot shows.
 */
const steps = SPOTS.map((_, index) =>
  node(`step${index}`, { x: (index - 2) * 62, y: -528 }, [
    picture('imgDoing', dot(colours.locked), { active: index > 0 }),
    picture('imgDone', dot(colours.fresh), { active: false }),
    picture('imgNow', dot(colours.locked), { active: index === 0 }),
  ]),
);
/**
 * Adding 80 cancels the node's own y of -80, so the pictures land exactly on PLACES, where the
 * areas outside this node expect them. The cards come before both seas, so no edge covers a
 * picture.
 */
const surface = node('pictures', { y: -80, width: 700, height: 800 }, [
  ...PLACES.map((place) =>
    picture('edge', card(WIDE + 20, HIGH + 20, colours.white, 18), { ...place, y: place.y + 80 }),
  ),
  ...PLACES.map((place, index) => picture(`sea${index}`, sea(index === 1), { ...place, y: place.y + 80 })),
]);

/**
 * The three lists in Clicks run in parallel, ten entries each. The texts count 1 to 5 twice, so
 * touch1 and touch12 both send 1. The level's findArr has five places, and a sixth spot would be
 * ignored until that array grows as well.
 */
export default level({
  words,
  scene: [paper({ colour: '#a8d8d0', pattern: 'waves' }), surface, ...areas, ...steps],
  mark: { x: 265, y: -530 },
  rules: [Level_377, { imgPic: surface, layoutNodeArr: steps }],
  with: [
    use(Clicks, {
      nodes: areas,
      methods: areas.map(() => 'btnClick_touch'),
      texts: areas.map((_, index) => String((index % SPOTS.length) + 1)),
    }),
  ],
});
