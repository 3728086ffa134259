/*
 * Sets the scene for Level_6: a gorilla and a monkey at a blanket, two signed plates, two bananas
 * and the closing words. Nodes that the rules need are built first as constants, because the same
 * objects go into the scene and into the fields of Level_6. The clips belong to the Figure on
 * friends, and the rules play cheer and protest on it by name.
 */
import banana from 'noto:banana';
import gorilla from 'noto:gorilla';
import monkey from 'noto:monkey';
import { level } from '../../component/level';
import { clip, Figure, label, node, picture, use } from '../../engine';
import {
  box,
  card,
  colours,
  drawn,
  forest,
  line,
  magnifier,
  oval,
  placed,
  plate,
  says,
  shade,
  shadow,
  thought,
} from '../../look';
import { Level_6 } from './level';
import words from './words';

/**
 * The gorilla's side and the monkey's; plates, signs and drop zones share these values.
 */
const [LEFT, RIGHT] = [-182, 182];
/**
 * Level_6 lays a served banana at -228, which is 34 above this. Whoever moves the plates has to
 * change ON_PLATE there, too.
 */
const PLATES = -262;

/**
 * Painted from the bottom up: shadow, dark edge, then red, pink and red again, which leaves a pink
 * ring 24 wide at the sides.
 */
const blanket = drawn(
  'blanket',
  740,
  330,
  oval(370, 172, 366, 150, 'rgba(0,0,0,.13)'),
  oval(370, 162, 362, 150, shade(colours.red)),
  oval(370, 156, 362, 150, colours.red),
  oval(370, 156, 330, 130, '#f08a80'),
  oval(370, 156, 306, 114, colours.red),
);

const bananaOf = (name: string, x: number, width: number) =>
  picture(name, banana, { x, y: -502, width, angle: -14 });
/**
 * Both start at y -502, below the drop zones, whose lower edge lies at -97 - 300 = -397.
 */
const [bigBanana, smallBanana] = [bananaOf('big', -120, 196), bananaOf('small', 130, 112)];

/** From the sign at each one's plate up to the head: who is handed a banana has it, too. */
const served = { y: PLATES + 165, width: 330, height: 600 };
/**
 * The order counts, because release reads the first as mine and the second as yours. The zones run
 * from -347 to -17 and from 17 to 347, so a banana's centre can't be in both.
 */
const containers = [node('mine', { x: LEFT, ...served }), node('yours', { x: RIGHT, ...served })];
const sign = (name: string, text: string, x: number) =>
  picture(name, card(190, 70, colours.paper, 20), { x, y: PLATES - 92 }, [
    label('whose', text, { y: 4, width: 170, height: 60, size: 46 }),
  ]);

/** He looks at you, and at nobody's banana. */
const sour = drawn(
  'sour-monkey',
  128,
  128,
  placed(monkey, 64, 64),
  oval(46.5, 62, 15, 8, '#ffcd88'),
  line('M37 64Q47 58 56 62', '#845a54', 3),
  box(27, 37, 14, 8.5, '#ffcd88') + box(46, 33, 14, 8.5, '#ffcd88'),
  line('M28 45.5L41 45M46 42L59 40.5', '#845a54', 3),
);

/**
 * Both speech bubbles go at once, since the closing words appear in the same corner. The dream
 * fades as the monkey's face turns sour.
 */
const cheer = clip('cheer', 1, {
  gorilla: { scaleY: { 0: 1, 0.1: 1.08, 0.2: 1, 0.3: 1.08, 0.4: 1, 0.5: 1.08, 0.6: 1 } },
  monkey: { frame: { 0: sour } },
  dream: { opacity: { 0: 255, 0.2: 0 } },
  sharer: { active: { 0: false } },
  sulk: { active: { 0: false } },
});
/**
 * The shaking ends at -190, the gorilla's place in friends. At 2.4 s the bubbles swap back, so the
 * next try begins with the opening picture.
 */
const protest = clip('protest', 2.4, {
  gorilla: { x: { 0: -190, 0.1: -206, 0.2: -174, 0.3: -206, 0.4: -174, 0.5: -190 } },
  sharer: { active: { 0: false, 2.4: true } },
  sulk: { active: { 0: true, 2.4: false } },
});
/**
 * Each track ends at the scale of 1 it began with, so a repeat would join without a jump.
 */
const breathe = clip(
  'breathe',
  2.4,
  {
    gorilla: { scaleY: { 0: 1, 1.2: [1.02, 'sineInOut'], 2.4: [1, 'sineInOut'] } },
    dream: { scale: { 0: 1, 1.2: [1.05, 'sineInOut'], 2.4: [1, 'sineInOut'] } },
  },
  0,
);
/**
 * Half the width minus 310 keeps the left edge at -310 whatever the text: a width of 280 gives x
 * -170, one of 430 gives -95.
 */
const speech = (name: string, text: string, width: number, active = true) =>
  says(name, text, { x: width / 2 - 310, y: 240, active }, { width, height: 104, tail: 'left', size: 46 });
const friends = node('friends', { with: [use(Figure, { clips: [breathe, cheer, protest] })] }, [
  picture('ground', drawn('ground', 300, 50, shadow(150, 25, 140)), { x: -190, y: -142 }),
  picture('gorilla', gorilla, { x: -190, y: -150, anchorY: 0, width: 330, scaleX: -1 }),
  picture('monkey', monkey, { x: 216, y: -150, anchorY: 0, width: 186 }),
  picture('dream', thought(200, 150, 'right'), { x: 176, y: 152 }, [
    picture('wish', banana, { y: 20, width: 104 }),
  ]),
  speech('sharer', words.sharer.zh, 280),
  speech('sulk', words.sulk.zh, 400, false),
]);

/** The one who shared is content. The other looks for his banana. */
const endWordNode = node('endWord', { opacity: 0 }, [
  speech('words', words.end.zh, 430),
  picture('magnifier', magnifier(), { x: RIGHT + 28, y: PLATES - 8, width: 250 }),
]);

/**
 * Listed from the backdrop forward: bananas lie over plates and signs, and the closing words come
 * last to cover them.
 */
export default level({
  words,
  scene: [
    forest({ horizon: -60 }),
    picture('blanket', blanket, { y: PLATES - 18 }),
    friends,
    ...[LEFT, RIGHT].map((x) => picture('plate', plate(250), { x, y: PLATES })),
    sign('mySign', words.mine.zh, LEFT),
    sign('yourSign', words.yours.zh, RIGHT),
    ...containers,
    smallBanana,
    bigBanana,
    endWordNode,
  ],
  mark: { x: 0, y: -60 },
  rules: [
    Level_6,
    { bigBanana, smallBanana, endWordNode, containerNode: containers, friends: friends.get(Figure) },
  ],
});
