/*
 * Lays out the rainy meadow and hands its nodes to Level_171, which moves the animals and plays
 * their clips. The animals come from one helper, so the clips find the same part names in each of
 * them. The rule calls clips by name ('dry', 'barks', 'dares') and pairs an animal with the
 * shelter of the same name, so these names have to stay in step. The anchor of a shelter is the
 * point to which its animal glides.
 */
import bird from 'noto:bird';
import bone from 'noto:bone';
import cat from 'noto:cat';
import dog from 'noto:dog';
import dogFace from 'noto:dog-face';
import parasol from 'noto:umbrella-on-ground';
import { level } from '../../component/level';
import {
  type Clip,
  clip,
  Figure,
  type NodeData,
  node,
  type Picture,
  picture,
  playing,
  use,
} from '../../engine';
import {
  birdhouse,
  box,
  colours,
  drawn,
  kennel,
  line,
  meadow,
  placed,
  puddle,
  shadow,
  shape,
  thought,
} from '../../look';
import { bark, magic } from '../../sound';
import { Level_171 } from './level';
import { rain, rainbow } from './weather';
import words from './words';

/**
 * A shake of 3 units to either side in the first 0.35 seconds, then stillness until 1.6, over and
 * over.
 */
const shivers = clip(
  'shivers',
  1.6,
  { body: { x: { 0: 0, 0.05: -3, 0.1: 3, 0.15: -3, 0.2: 3, 0.25: -3, 0.3: 3, 0.35: 0 } } },
  0,
);
/**
 * The lone key for x brings the body back to the middle, since shivering may have been cut off
 * with it 3 units aside. The squash to 0.93 comes at 0.45, just after the landing at 0.4.
 */
const hop = {
  x: { 0: 0 },
  y: { 0: 0, 0.2: [26, 'quadOut'], 0.4: [0, 'quadIn'] },
  scaleY: { 0: 1, 0.4: 1, 0.45: 0.93, 0.5: 1 },
} as const;
/**
 * Shares its name with the bird's clip below, so that arrive() can play 'dry' without asking which
 * animal has come.
 */
const dry = clip('dry', 0.5, { body: hop });
/** There is no ground in the birdhouse. */
const perches = clip('dry', 0.5, { body: hop, shadow: { active: { 0: false } } });
/**
 * Two jumps, and the noise shows twice with them: until 0.2, then from 0.26 to 0.55.
 */
const barks = clip('barks', 0.8, {
  body: { x: { 0: 0 }, y: { 0: 0, 0.1: [16, 'quadOut'], 0.2: 0, 0.3: [16, 'quadOut'], 0.4: 0 } },
  noise: { active: { 0: true, 0.2: false, 0.26: true, 0.55: false } },
});

/** What flies out of a barking mouth. */
const noise = drawn('noise', 60, 80, line('M50 6L14 22M50 40H8M50 74L14 58', colours.ink, 8));

/**
 * The names of the parts are those the clips address. Their places grow with the width: at 110 the
 * shadow lies about 52 below the middle. The noise stays hidden until a clip turns it on.
 */
const animal = (
  name: string,
  frame: Picture,
  place: { x: number; y: number },
  width: number,
  clips: Clip[],
  further: NodeData[] = [],
) =>
  node(name, { ...place, width, height: width, with: [use(Figure, { clips })] }, [
    picture('shadow', drawn('shadow', width, 24, shadow(width / 2, 12, width * 0.42)), { y: -width * 0.47 }),
    picture('body', frame, { width }),
    picture('noise', noise, { x: -width * 0.62, y: width * 0.3, width: 42, active: false }),
    ...further,
  ]);

const foot = drawn(
  'foot',
  96,
  40,
  shadow(48, 30, 46),
  box(4, 12, 88, 20, '#7f8894', 10),
  box(34, 0, 28, 20, '#9aa3ae', 6),
);

/** The dog as the bird sees it. */
const growling = drawn(
  'growling',
  128,
  128,
  placed(dogFace, 64, 64),
  line('M30 40L54 52M98 40L74 52', colours.ink, 8),
  box(36, 84, 56, 28, colours.ink, 12),
  shape(
    'M40 86h12l-6 13ZM52 86h12l-6 11ZM64 86h12l-6 11ZM76 86h12l-6 13ZM46 110l6 -11l6 11ZM58 110l6 -9l6 9ZM70 110l6 -11l6 11Z',
    colours.white,
  ),
);

/** The bird thinks of nothing but the dog, until that is gone. */
const dares = clip('dares', 0.3, { body: { x: { 0: 0 } }, fear: { scale: { 0: 1, 0.3: [0, 'backIn'] } } });
/**
 * As a child of the bird it goes along when the bird is dragged.
 */
const fear = picture('fear', thought(210, 170, 'right'), { x: -158, y: 26 }, [
  picture('feared', growling, { y: 23, width: 92 }),
]);
/**
 * Takes perches in place of dry. Without a clip called 'dares' the thought would stay after the
 * dog has left.
 */
const birdNode = animal('bird', bird, { x: -60, y: -478 }, 110, [shivers, perches, dares], [fear]);
const catNode = animal('cat', cat, { x: 255, y: -462 }, 145, [shivers, dry]);
/**
 * Starts below the birdhouse without touching its shelter: the dog reaches up to -165, the shelter
 * down to 46 - 0.78 * 200 = -110.
 */
const dogNode = animal('dog', dog, { x: -172, y: -235 }, 140, [shivers, dry, barks]);

/** From the post to the roof all is meant; inside, an animal sits at the anchor. */
const shelters = node('shelters', {}, [
  node('bird', { x: -262, y: 46, width: 90, height: 200, anchorY: 0.78 }),
  node('cat', { x: 78, y: -352, width: 90, height: 220, anchorY: 0.25 }),
  node('dog', { x: 214, y: -126, width: 110, height: 200, anchorY: 0.32 }),
]);

const arch = clip('arch', 0.9, {
  '.': { opacity: { 0: 0, 0.9: 255 }, scale: { 0: 0.94, 0.9: [1, 'backOut'] } },
});
/**
 * Inactive until shine() turns it on, when the rain has faded.
 */
const rainbowNode = picture('rainbow', rainbow, {
  y: 122,
  active: false,
  with: [playing(arch)],
});
/**
 * The farther rain, with shorter and slower drops: 400 units in 0.55 seconds, against 0.36 for the
 * nearer one. Its gloom darkens only what comes before it in the scene.
 */
const bigRainNode = rain('bigRain', {
  drops: 9,
  drop: [46, 4],
  colour: 'rgba(225,240,255,.55)',
  seconds: 0.55,
  gloom: 'rgba(66,88,128,.4)',
});
const smallRainNode = rain('smallRain', {
  drops: 6,
  drop: [70, 6],
  colour: 'rgba(214,236,255,.6)',
  seconds: 0.36,
});
const bgNode = meadow({ sun: 'left', grass: '#85cb6a', horizon: 30 });

/**
 * The order of the scene is the order of drawing: the animals come after the houses to sit in
 * front of them, and smallRain falls before them all.
 */
export default level({
  words,
  scene: [
    bgNode,
    rainbowNode,
    bigRainNode,
    picture('puddle', puddle(), { x: -60, y: -534, width: 250 }),
    picture('birdhouse', birdhouse(colours.orange), { x: -262, y: 10, width: 206 }),
    picture('kennel', kennel(), { x: 210, y: -50, width: 310 }),
    // Not the cat's.
    picture('bone', bone, { x: 210, y: 6, width: 70 }),
    // It stands fast on its heavy foot.
    picture('parasol', parasol, { x: 70, y: -270, width: 290 }, [picture('foot', foot, { x: -34, y: -104 })]),
    shelters,
    birdNode,
    dogNode,
    catNode,
    smallRainNode,
  ],
  rules: [
    Level_171,
    {
      rainbowSound: magic,
      containerRootNode: shelters,
      rainbowNode,
      bigRainNode,
      smallRainNode,
      birdNode,
      catNode,
      dogNode,
      bgNode,
      barkSound: bark,
    },
  ],
});
