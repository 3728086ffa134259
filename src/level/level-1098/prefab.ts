/*
 * Places the two photos one above the other, lays a ring over each difference in both, and
 * prepares the paper rain for the win. A ring's name carries its side and the index of its spot,
 * and Level_1096 uses a clicked ring's index to open its partner in the other photo.
 */
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { clip, node, picture } from '../../engine';
import { card, confetti, paper, scattered } from '../../look';
import { star } from '../../sound';
import { Level_1096 } from './level';
import { photos, SIZE, SPOTS } from './party';
import words from './words';

/**
 * The middles are 450 apart and a photo with its white edge is 444 high, which leaves a gap of 6.
 */
const PLACES = [
  { x: 0, y: 106 },
  { x: 0, y: -344 },
];

const prints = photos.map((photo, index) => picture(`photo${index}`, photo, PLACES[index]));
const rings = PLACES.map((place, index) =>
  SPOTS.map(({ x, y }, spot) =>
    picture(`${index ? 'right' : 'left'}${spot}`, foundRing(46), { x: place.x + x, y: place.y + y }),
  ),
);
/**
 * Both lists follow the order of SPOTS, so equal indexes mean the same difference.
 */
const [leftArr, rightArr] = rings;
/**
 * The level is won when no child of this node is unseen, so it may hold nothing but rings.
 */
const m1 = node('rings', {}, rings.flat());

// The last puzzle of the series ends with a rain of paper.
const SCRAPS = 30;
const scraps = Array.from({ length: SCRAPS }, (_, index) =>
  picture(`scrap${index}`, confetti[index % confetti.length], {
    x: Math.round((scattered(index) - 0.5) * 740),
    y: 800,
  }),
);
const rains = clip(
  'rains',
  3,
  Object.fromEntries(
    scraps.map(({ name }, index) => {
      // With scattered between 0 and 1 this is at most 1.2, and the fall of 1.8 then ends within
      // the clip's 3 seconds.
      const begins = Math.round(scattered(index, 3) * 120) / 100;
      const turn = scattered(index, 5) > 0.5 ? 500 : -500;
      return [`confetti/${name}`, { y: { [begins]: 800, [begins + 1.8]: -800 }, angle: { 0: 0, 3: turn } }];
    }),
  ),
);

const background = paper({ colour: '#ffd9a0', pattern: 'dots' });

export default level({
  words,
  scene: [
    background,
    ...PLACES.map((place) => picture('edge', card(SIZE.width + 20, SIZE.height + 20, '#ffffff', 18), place)),
    ...prints,
    m1,
    node('confetti', {}, scraps),
  ],
  mark: { x: -10, y: -50 },
  rules: [Level_1096, { m1, leftArr, rightArr, kvorm_qev_right_ding: star }],
  base: { bgNode: [background, ...prints] },
  clicks: { onBtn: rings.flat() },
  atTheWin: rains,
});
