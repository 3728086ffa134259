import nerd from 'noto:nerd-face';
import cool from 'noto:smiling-face-with-sunglasses';
import glad from 'noto:star-struck';
import yawning from 'noto:yawning-face';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import {
  athlete,
  builder,
  colours,
  drawn,
  girl,
  granny,
  man,
  shape,
  street,
  sunRays,
  superhero,
  woman,
} from '../../look';
import { Level_176 } from './level';
import words from './words';

/** The tip of a cape that was stuffed into a belt in a hurry. */
const tip = drawn(
  'cape',
  90,
  110,
  shape('M14 4H64Q86 60 84 104L60 86L40 106L26 82L6 92Q20 50 14 4Z', colours.red),
);

const REAR = -60;
const FRONT = -390;

const crowd = [
  woman('woman', { face: cool }, { x: -265, y: REAR }),
  builder('builder', {}, { x: -90, y: REAR }),
  node('hiddenHero', { x: 90, y: REAR, width: 200, height: 330 }, [
    picture('cape', tip, { x: 62, y: -66, angle: 24 }),
    man('clerk', { face: nerd, shirt: colours.steel, trousers: '#4d5665', detail: 'tie' }),
  ]),
  granny('granny', {}, { x: 265, y: REAR }),
  athlete('athlete', { arms: 'up' }, { x: -180, y: FRONT }),
  girl('girl', {}, { x: 10, y: FRONT }),
  man('man', { face: yawning, shirt: colours.fresh }, { x: 190, y: FRONT }),
];
const goodsRootNode = node('crowd', {}, crowd);
/** Over his own place in the crowd, where he hides nobody. */
const FOUND = { x: 90, y: 0, active: false };
/** They shine past everybody else. */
const rays = picture('rays', sunRays(), { ...FOUND, width: 700 });
const bigHiddenHeroNode = node('found', FOUND, [
  superhero('hero', { face: glad, arms: 'up' }, { scale: 1.4 }),
]);
/** He can't be in two places at once. */
const changed = clip('changed', 0.1, {
  'crowd/hiddenHero': { active: { 0: false } },
  rays: { active: { 0: true } },
});

export default level({
  words,
  scene: [street({ horizon: 10, storeys: 1 }), rays, goodsRootNode, bigHiddenHeroNode],
  mark: { x: -250, y: 225 },
  rules: [Level_176, { goodsRootNode, bigHiddenHeroNode }],
  atTheWin: changed,
});
