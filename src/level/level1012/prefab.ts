/*
 * Builds a street with a gentleman and a search glass that shows the same place by X-rays. The
 * pistol exists twice: as gun in the picture behind the lens, and as an unseen node in the street
 * that appears at the win. The order of bagArray is fixed by Level1012, which takes the lens from
 * the front and the probe and pistol from the end.
 */
import banana from 'noto:banana';
import drop from 'noto:droplet';
import innocent from 'noto:face-with-rolling-eyes';
import caught from 'noto:grinning-face-with-sweat';
import receiver from 'noto:telephone-receiver';
import { level } from '../../component/level';
import { searchGlass } from '../../component/search-glass';
import { type NodeData, node, picture } from '../../engine';
import {
  box,
  colours,
  drawn,
  hairDryer,
  type Looks,
  partNode,
  partOf,
  person,
  puddle,
  redrawn,
  says,
  silhouette,
  street,
  waterGun,
} from '../../look';
import { Level1012 } from './level';
import words from './words';

/**
 * Shirt and skirt share it, which makes them one long coat.
 */
const COAT = '#c79a63';
/**
 * Used for him and for his X-ray image, so that the two coincide under the lens.
 */
const PLACE = { x: 0, y: -140, scale: 1.75 };
const looks: Looks = {
  face: innocent,
  shirt: COAT,
  skirt: COAT,
  trousers: colours.steel,
  detail: 'buttons',
  detailColour: colours.brown,
  arms: 'back',
  hair: 'side',
  hat: 'top',
};
const gentleman = person('gentleman', looks, PLACE);
const hat = partNode(gentleman, 'hat');
/**
 * The hat's y is in his own units and has to be scaled: a hat at 100 would give -140 + 175 + 14 =
 * 49.
 */
const HAT = { x: 0, y: PLACE.y + PLACE.scale * (hat.values.y ?? 0) + 14 };

/** The same street by X-rays. */
const inside = (child: NodeData) => redrawn(child, (frame) => silhouette(frame, '#3f7fae'));
/**
 * Placed in the coordinates of the street. The gun has the pistol's place and width, so the pistol
 * fades in just where the lens showed it.
 */
const seen = [
  picture('night', drawn('night', 750, 1400, box(0, 0, 750, 1400, '#12324f'))),
  node('body', PLACE, gentleman.children.map(inside)),
  picture('dryer', hairDryer(), { x: -55, y: -160, width: 104 }),
  picture('banana', banana, { x: 62, y: -130, width: 96 }),
  picture('receiver', receiver, { x: 12, y: -262, width: 100 }),
  picture('gun', waterGun(), { ...HAT, width: 130 }),
];
/**
 * Its side is the lens's diameter, 2 × 115. The level works out from it what the lens shows, so
 * the two sizes have to change together.
 */
const probe = node('probe', { width: 230, height: 230 });
const glass = searchGlass('glass', seen, { x: -215, y: -380, radius: 115 }, [probe]);
/**
 * Unseen but present, because the level measures the lens's distance from it.
 */
const pistol = picture('pistol', waterGun(), { ...HAT, width: 130, opacity: 0 });
const denial = says(
  'denial',
  words.denial.zh,
  { x: 195, y: 150, active: false },
  { width: 330, height: 100, tail: 'left', size: 40 },
);

/**
 * Two drops hang at distances from HAT and follow if the hat moves; drop2 has a fixed height near
 * the puddle.
 */
export default level({
  words,
  scene: [
    street({
      horizon: -250,
      sky: '#d5dff0',
      houses: ['#9fb8d8', '#c9b0a0', '#a8c3b4', '#d9b8c4'],
      storeys: 3,
    }),
    picture('puddle', puddle(), { x: 92, y: -405, width: 190 }),
    gentleman,
    picture('drop0', drop, { x: 88, y: HAT.y - 92, width: 38 }),
    picture('drop1', drop, { x: 108, y: HAT.y - 215, width: 44 }),
    picture('drop2', drop, { x: 104, y: -335, width: 38 }),
    pistol,
    glass,
    denial,
  ],
  rules: [
    Level1012,
    { bagArray: [glass, gentleman, probe, pistol], face: partOf(gentleman), caught, denial },
  ],
});
