/*
 * Builds the scene of a fishing level and hands the nodes that its rules work on to `Level_449`.
 * Each angler stands in the scene twice at one place, one figure active and one not, so that a
 * change of mood is only a swap. Most places are derived from `GIRL`, `BOY` and `BUCKET`, so
 * moving one of these takes along what is measured from it. The two fishing lines are nodes
 * without a picture: the rules get their `Drawing` components, together with the points that a
 * line can run through.
 */
import bucketPicture from 'noto:bucket';
import bored from 'noto:expressionless-face';
import outraged from 'noto:face-with-open-mouth';
import delighted from 'noto:grinning-squinting-face';
import boot from 'noto:hiking-boot';
import relaxed from 'noto:relieved-face';
import drops from 'noto:sweat-droplets';
import fishPicture from 'noto:tropical-fish';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { Drawing, node, picture, use } from '../../engine';
import { colours, man, woman } from '../../look';
import { Level_449 } from './level';
import { bentRod, bucketFront, DECK, empty, hook as hookPicture, lake, ring, rod } from './pictures';
import words from './words';

// ---- Her -----------------------------------------------------------------------------------------------------

const GIRL = { x: -226, y: DECK + 168 };
/**
 * Shared by both of her figures, so that nothing but the face differs when one takes the other's
 * place.
 */
const dress = { shirt: colours.pink, skirt: colours.pink, hat: 'straw' } as const;
const girlFace0 = woman('girl', { ...dress, face: bored, arms: 'hold' }, GIRL);
/**
 * Spreads `GIRL` and adds `active: false`: same place, but not seen until something activates it.
 */
const girlFace1 = woman('gladGirl', { ...dress, face: delighted, arms: 'hold' }, { ...GIRL, active: false });
/**
 * Her grip. Both rods, the fish and the tips of the rods are measured from here, so they keep
 * together if she is moved.
 */
const HANDS = { x: GIRL.x + 4, y: GIRL.y - 32 };
/**
 * The anchor is the point of the picture that lies on `HANDS`. At 0.06 and 0.07 that is close to
 * the lower left corner, so the rod reaches up and to the right.
 */
const girlHand0 = picture('rod', rod, { ...HANDS, anchorX: 0.06, anchorY: 0.07 });
/**
 * The bent rod is another picture, so its anchor differs a little to keep the grip in the same
 * hands.
 */
const girlHand1 = picture('bentRod', bentRod, { ...HANDS, anchorX: 0.07, anchorY: 0.05, active: false });

// ---- Him -----------------------------------------------------------------------------------------------------

const BOY = { x: 210, y: DECK + 168 };
const shirt = { shirt: '#5b8f4f', trousers: '#6b5a45', hat: 'cap', hatColour: colours.orange } as const;
const boyFace0 = man('boy', { ...shirt, face: relaxed, arms: 'hold' }, BOY);
const boyFace1 = man('robbedBoy', { ...shirt, face: outraged, arms: 'hold' }, { ...BOY, active: false });
/**
 * Near the upper right corner of his rod. That is 152 by 200 and gripped at (4, -32) from him, so
 * the corner lies at about (147, 154) and this point at (140, 142).
 */
const boyPoint0 = node('boyTip', { x: BOY.x + 140, y: BOY.y + 142 });
/**
 * Straight below the tip, since both have the same x. The ring in the scene copies this node's
 * values and so lies where his line ends.
 */
const boyPoint1 = node('boyFloat', { x: BOY.x + 140, y: -330 });

const BUCKET = { x: 62, y: DECK + 64 };
/** Heads up, so many that they hardly fit in. */
const inBucket = (name: string, x: number, y: number, angle: number) =>
  picture(name, fishPicture, { x, y, angle, width: 92 });
/**
 * The back of the bucket with the fish in it. The scene lists `bucketFront` after it at the same
 * place and width, so the fish stick out between back and front. At -90 a fish is upright; -66 and
 * -112 lean the outer two to either side.
 */
const shadow = picture('fishes', bucketPicture, { ...BUCKET, width: 138 }, [
  inBucket('fish0', -2, 84, -90),
  inBucket('fish1', -34, 68, -66),
  inBucket('fish2', 32, 68, -112),
]);
const water = picture('splash', drops, { x: BUCKET.x + 4, y: BUCKET.y + 96, width: 100, active: false });

// ---- Her line ------------------------------------------------------------------------------------------------

const FISH = { x: HANDS.x + 146, y: HANDS.y + 30 };
/**
 * A child of `touchNode`, so its y counts from the water: -330 - 60 = -390.
 */
const hook = picture('hook', hookPicture, { y: -60 });
/**
 * Also counted from the water, which puts it at -318. Being a child, it moves along with
 * `touchNode`.
 */
const end = node('float', { y: 12 });
const TIP = { x: HANDS.x + 168, y: HANDS.y + 174 };
const WATER = -330;
/**
 * Anchored at its foot and as high as the way from the water to the tip, so it covers the whole
 * line above the lake. A change of `TIP` or `WATER` changes the height with it.
 */
const string = node('string', { anchorY: 0, width: 70, height: TIP.y - WATER });
/**
 * With an anchor of 0.8 most of its area lies below the water: 144 units down and 36 up. The
 * string, a child of its own, reaches much higher.
 */
const touchNode = node('line', { x: TIP.x, y: WATER, width: 130, height: 180, anchorY: 0.8 }, [
  hook,
  end,
  string,
]);
/**
 * Points for her line, handed over as a list, so their order matters to whoever reads it by index.
 * `end` is the very node that hangs in `touchNode`, not a copy.
 */
const linePoint = [
  node('tip', TIP),
  end,
  node('inBucket', { x: BUCKET.x - 6, y: BUCKET.y + 58 }),
  node('atFish', { x: FISH.x, y: FISH.y + 54 }),
  node('bentTip', { x: HANDS.x + 146, y: HANDS.y + 207 }),
];
/**
 * The outer node holds the place and is what the rules get; the turn and the effect belong to the
 * picture inside, so they leave the outer node's own angle alone.
 */
const fish = node('fish', { ...FISH, active: false }, [
  picture('body', fishPicture, {
    width: 124,
    angle: -90,
    with: [use(FloatEffect, { duration: 0.5, delayRand: 0 })],
  }),
]);

/**
 * One set of options for both lines, so they look alike. Each node still has a `Drawing` of its
 * own, and drawing one leaves the other as it is.
 */
const drawing = { lineWidth: 4, strokeColor: '#40616b' };
const herLine = node('herLine', { with: [use(Drawing, drawing)] });
const hisLine = node('hisLine', { with: [use(Drawing, drawing)] });

/**
 * Kept in a constant because the level needs the same node twice: in the scene and as `bgNode`.
 */
const scene = lake();

/**
 * The order of the scene is the order of drawing, later over earlier. `end` is filtered out of the
 * points since it already has a parent in `touchNode`. `bucket` and `shadow` in the rules are one
 * and the same node.
 */
export default level({
  words,
  scene: [
    scene,
    picture('sign', empty, { x: -62, y: DECK + 98, width: 118 }),
    picture('boots', boot, { x: -326, y: DECK + 38, width: 80 }),
    girlFace0,
    girlFace1,
    boyFace0,
    boyFace1,
    picture('boyRod', rod, {
      x: BOY.x + 4,
      y: BOY.y - 32,
      anchorX: 0.06,
      anchorY: 0.07,
      width: 152,
      height: 200,
    }),
    shadow,
    picture('bucket', bucketFront, { ...BUCKET, width: 138 }),
    water,
    picture('ring', ring, { ...boyPoint1.values }),
    hisLine,
    herLine,
    girlHand0,
    girlHand1,
    boyPoint0,
    boyPoint1,
    ...linePoint.filter((point) => point !== end),
    fish,
    touchNode,
  ],
  mark: { x: 60, y: -440 },
  base: { bgNode: [scene], needClickAudioNode: [shadow] },
  rules: [
    Level_449,
    {
      touchNode,
      string,
      linePoint,
      girlHand0,
      girlHand1,
      girlFace0,
      girlFace1,
      boyPoint0,
      boyPoint1,
      boyFace0,
      boyFace1,
      bucket: shadow,
      water,
      fish,
      shadow,
      hook,
      graphics: herLine.get(Drawing),
      graphics1: hisLine.get(Drawing),
    },
  ],
});
