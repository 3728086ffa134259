/*
 * Puts the beach, the pig, two brushes and two tools together for Level_213. The pig lies in
 * layers: foamy at the bottom, then a brush that uncovers the burnt one, then a brush that
 * uncovers the creamed one. The rule counts its steps through daubs and items alike, so the order
 * in both lists is the order of play.
 */
import sparkles from 'noto:sparkles';
import sunglasses from 'noto:sunglasses';
import { brush, Daub, progressCard } from '../../component/daub';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { beach, drawn, oval, shadow, towel } from '../../look';
import { sparkle } from '../../sound';
import { Level_213 } from './level';
import { foam, PIG, pigs, sunCream } from './pig';
import words from './words';

/** The pig's place, and how large it sits there. */
const PLACE = { x: 0, y: -45 };
/**
 * Used for the pig's width and for the brushes' scale; the layers would come apart if one had
 * another size.
 */
const SIZE = 1.55;

/**
 * The second stays inactive until the level has finished the first.
 */
const daubs = [
  brush('foam', pigs.burnt, { ...PLACE, scale: SIZE }, foam),
  brush('skin', pigs.creamed, { ...PLACE, scale: SIZE, active: false }, PIG),
];
const items = [
  picture('towel', towel(), { x: -200, y: -455, width: 190 }),
  picture('cream', sunCream, { x: 200, y: -450, width: 120, angle: -12 }),
];

const { card, progBar } = progressCard(290);

/** Somebody is ready for the summer. */
const EYES = PLACE.y + 126;
/**
 * The glasses drop from 420 to EYES, -45 + 126 = 81, and the sparkles pop up one after the other
 * once they sit.
 */
const cool = clip('cool', 1.2, {
  shades: { y: { 0: 420, 0.5: [EYES, 'bounceOut'] }, angle: { 0: 50, 0.4: 0 } },
  left: { scale: { 0: 0, 0.5: 0, 0.75: [1, 'backOut'], 1.2: 0.8 } },
  right: { scale: { 0: 0, 0.6: 0, 0.85: [1, 'backOut'], 1.2: 0.8 } },
});
/**
 * The pictures start with the clip's first values, out at 420 or at scale 0, so nothing flashes up
 * in its final place.
 */
const stars = node('stars', { active: false, with: [use(Figure, { clips: [cool] })] }, [
  picture('shades', sunglasses, { y: 420, width: 250 }),
  picture('left', sparkles, { x: -215, y: 60, width: 110, scale: 0 }),
  picture('right', sparkles, { x: 220, y: -60, width: 130, scale: 0 }),
]);

const mat = drawn(
  'mat',
  560,
  130,
  oval(280, 70, 276, 56, '#f0799f'),
  oval(280, 62, 276, 54, '#ffc1d6'),
  shadow(280, 62, 200),
);

/**
 * The foamy pig comes before the brushes because they have to cover it.
 */
export default level({
  words,
  scene: [
    beach({ horizon: 85, sunX: 712, cloudX: -200 }),
    picture('mat', mat, { y: PLACE.y - 238 }),
    picture('pig', pigs.foamy, { ...PLACE, width: pigs.foamy.width * SIZE }),
    ...daubs,
    card,
    ...items,
    stars,
  ],
  mark: { x: 20, y: -470 },
  rules: [
    Level_213,
    {
      daubs: daubs.map((each) => each.get(Daub)),
      items,
      progBar,
      starNode: stars,
      starSound: sparkle,
    },
  ],
});
