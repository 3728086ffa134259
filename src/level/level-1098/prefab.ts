import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { node, picture } from '../../engine';
import { card, paper } from '../../look';
import { star } from '../../sound';
import { Level_1096 } from './level';
import { photos, SIZE, SPOTS } from './party';
import words from './words';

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
const [leftArr, rightArr] = rings;
const m1 = node('rings', {}, rings.flat());

const background = paper({ colour: '#ffd9a0', pattern: 'dots' });

export default level({
  words,
  scene: [
    background,
    ...PLACES.map((place) => picture('edge', card(SIZE.width + 20, SIZE.height + 20, '#ffffff', 18), place)),
    ...prints,
    m1,
  ],
  rules: [Level_1096, { m1, leftArr, rightArr, kvorm_qev_right_ding: star }],
  base: { bgNode: [background, ...prints] },
  clicks: { onBtn: rings.flat() },
});
