/*
 * Builds a sunny meadow with three men, a few useless things to drag, and a night that waits
 * unseen. Level_72 lets the sun be pulled down; below a certain height it sets, the moon rises
 * from behind the hills and the night layers fade in. Then the third man is exchanged for a
 * werewolf at the same place, and the other two play their frightened clip.
 */
import bone from 'noto:bone';
import scared from 'noto:fearful-face';
import moon from 'noto:full-moon';
import garlic from 'noto:garlic';
import calm from 'noto:slightly-smiling-face';
import cool from 'noto:smiling-face-with-sunglasses';
import ball from 'noto:soccer-ball';
import sun from 'noto:sun-with-face';
import wolf from 'noto:wolf';
import yawning from 'noto:yawning-face';
import { idle } from '../../component/breath';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import {
  circle,
  colours,
  drawn,
  farmer,
  type Looks,
  line,
  man,
  meadow,
  person,
  row,
  scattered,
  shape,
} from '../../look';
import { Level_72 } from './level';
import words from './words';

const SKY = '#ffdfa8';
const FEET = -205;

/** The hills behind which the sun sets: in front of it, behind the men. */
const hills = drawn(
  'hills',
  750,
  900,
  shape('M0 30Q170 -10 360 50T750 30V900H0Z', '#a9c46a'),
  shape('M0 130Q260 70 470 120T750 110V900H0Z', '#86ad55'),
  row(16, (i) =>
    line(`M${20 + scattered(i) * 700} ${200 + i * 34}q6 -14 2 -22m8 22q2 -12 12 -18`, '#6f9646', 5),
  ),
);

/**
 * Moves the inner person, not the outer node, so the same offsets round 0 serve men standing at
 * different places. Each Figure using it needs a child called person with a face.
 */
const afraid = clip('afraid', 0.4, {
  'person/face': { frame: { 0: scared } },
  person: { x: { 0: 0, 0.1: -8, 0.2: 8, 0.3: -6, 0.4: 0 } },
});
const moving = { clips: [idle, afraid] };

const manA = node('manA', { x: -235, y: FEET, width: 150, height: 300, with: [use(Figure, moving)] }, [
  farmer('person', { face: calm, arms: 'hips' }, { scale: 1.1 }),
]);
const manB = node('manB', { x: 0, y: FEET - 20, width: 150, height: 300, with: [use(Figure, moving)] }, [
  man('person', { face: cool, shirt: colours.go, hair: 'curly', arms: 'crossed' }, { scale: 1.1 }),
]);

/** He yawns: short nights. And his shirt doesn't quite hide a tail. */
const suit: Looks = { shirt: colours.cool, trousers: '#5b7aa6', detail: 'buttons' };
const tail = (colour: string): Picture =>
  drawn('tail', 110, 90, line('M16 74Q70 78 78 30', colour, 24), circle(79, 26, 13, '#e9e2d6'));
const manC = node('manC', { x: 235, y: FEET, width: 150, height: 300 }, [
  man(
    'person',
    { ...suit, face: yawning, hair: 'spiky', hairColour: '#77808c', arms: ['hang', 'hips'] },
    { scale: 1.1 },
  ),
]);
/**
 * Stands exactly where manC does and has the grey of his hair on its tail. It stays inactive until
 * the moon has risen.
 */
const werewolfNode = node('werewolf', { x: 235, y: FEET, active: false }, [
  picture('tail', tail('#77808c'), { x: 88, y: -50 }),
  person('person', { ...suit, face: wolf, skin: '#8d97a3', arms: 'up' }, { scale: 1.2 }),
]);

/**
 * Position is looked up by index, so another thing needs another entry in both lists.
 */
const goods = [bone, ball, garlic].map((frame, index) =>
  picture(String(index), frame, { x: [-210, 10, 220][index], y: [-465, -490, -465][index], width: 110 }),
);
const goodsRootNode = node('goods', {}, goods);

/**
 * Starts between the level's two limits: it can rise about 14 before NOON stops it, and has to
 * come down about 106 to reach DUSK.
 */
const sunNode = picture('sun', sun, { x: -190, y: 225, width: 150 });
/**
 * Waits with its top at -95, just below the crest of the hills there, and so is out of sight by
 * day.
 */
const moonNode = picture('moon', moon, { x: 0, y: -160, width: 130 });
/** The night lies in thin layers, which together are dark. Round the moon there is a halo. */
const layer = (halo: number): Picture =>
  drawn(
    'night',
    750,
    2000,
    `<path fill-rule="evenodd" fill="#141a4a" d="M0 0H750V2000H0ZM${375 - halo} 791a${halo} ${halo} 0 1 0 ${2 * halo} 0a${halo} ${halo} 0 1 0 ${-2 * halo} 0Z"/>`,
  );
/**
 * Each layer has a round hole centred at y 209, where the moon comes to rest; the smallest, 66,
 * just clears the moon's radius of 65. At opacity 50 of 255 one layer hides about a fifth. Beyond
 * 132 all four overlap and hide 1 - 0.804^4, about 0.58, so the dark deepens in rings.
 */
const layers = [66, 84, 106, 132].map((halo) => picture(`halo${halo}`, layer(halo)));
const nightNode = node('night', { opacity: 0 }, layers);

/**
 * Sun and moon come before the hills, which can thus hide them. The night lies over the landscape
 * but under the men, who stay bright.
 */
export default level({
  words,
  scene: [
    meadow({ sky: SKY, sun: 'none', trees: 'none', cloud: false, flowers: false, horizon: -300 }),
    sunNode,
    moonNode,
    picture('hills', hills, { y: -480 }),
    nightNode,
    manA,
    manB,
    manC,
    werewolfNode,
    goodsRootNode,
  ],
  // By day the outline is one with the sky; at night it keeps the question readable.
  prompt: { style: { outline: SKY, outlineWidth: 5 } },
  mark: { x: 215, y: 130 },
  rules: [
    Level_72,
    {
      sunNode,
      moonNode,
      nightNode,
      goodsRootNode,
      manC,
      werewolfNode,
      others: [manA.get(Figure), manB.get(Figure)],
    },
  ],
});
