/*
 * Builds a cinema where a man looks at a film doubled in red and blue, with five things on offer
 * below him. Level_719 checks on each update whether the box attached to the 3D glasses meets his
 * face. It then shows him wearing them, later exchanges that face for a delighted one, and the
 * winning clip lets the dinosaur out of the screen.
 */
import cola from 'noto:cup-with-straw';
import dizzy from 'noto:face-with-spiral-eyes';
import glasses from 'noto:glasses';
import amazed from 'noto:grinning-face-with-big-eyes';
import hushed from 'noto:hushed-face';
import popcorn from 'noto:popcorn';
import sunglasses from 'noto:sunglasses';
import dinosaur from 'noto:t-rex';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import {
  box,
  colours,
  darkBackdrop,
  drawn,
  faded,
  line,
  man,
  placed,
  row,
  shape,
  silhouette,
} from '../../look';
import { crack } from '../../sound';
import { Level_719 } from './level';
import words from './words';

/** A cinema: seats under a wide screen. */
const cinema = darkBackdrop(
  'cinema',
  box(0, 0, 750, 2000, '#3b2450'),
  row(6, (i) => box(i * 150 - 20, 0, 40, 1180, '#452b5d')),
  box(0, 1180, 750, 820, '#2a1a3a'),
  row(5, (i) => line(`M${375 + (i - 2) * 130} 1180L${375 + (i - 2) * 420} 2000`, '#332046', 8)),
);
const seat = drawn(
  'seat',
  230,
  300,
  box(14, 0, 202, 250, '#a83b45', 46),
  box(28, 14, 174, 200, colours.red, 36),
  box(0, 150, 46, 130, '#a83b45', 20),
  box(184, 150, 46, 130, '#a83b45', 20),
  box(30, 196, 170, 70, '#c94b52', 24),
);

const [WIDTH, HEIGHT] = [600, 300];
/**
 * Shared by both screens, so that exchanging the blurred one for the empty one takes away the two
 * dinosaurs and leaves the landscape as it was.
 */
const jungle = [
  box(0, 0, WIDTH, HEIGHT, colours.white, 18),
  box(12, 12, WIDTH - 24, HEIGHT - 24, '#e3f3dc', 10),
  shape(`M12 226Q180 190 340 222T${WIDTH - 12} 214V${HEIGHT - 12}H12Z`, '#a9cf9c'),
];
const blurred = drawn(
  'screen-blurred',
  WIDTH,
  HEIGHT,
  ...jungle,
  faded(0.6, placed(silhouette(dinosaur, '#f0484a'), 262, 146, 230)),
  faded(0.6, placed(silhouette(dinosaur, '#27b5e8'), 326, 146, 230)),
);
const empty = drawn('screen', WIDTH, HEIGHT, ...jungle);

/**
 * The lenses have the very red and blue of the two silhouettes on the screen, which is the clue to
 * choosing these.
 */
const threeD = drawn(
  '3d-glasses',
  200,
  84,
  shape('M8 12H192L196 34L182 74H118L104 44H96L82 74H18L4 34Z', colours.white),
  shape('M24 24H88L78 62H30Z', '#f0484a'),
  shape('M112 24H176L170 62H122Z', '#27b5e8'),
  line('M36 32L46 32M126 32L136 32', 'rgba(255,255,255,.7)', 7),
);

const FACE = { x: 0, y: 83 };
const HIM = { x: 0, y: -230, scale: 1.2 };
/**
 * The level reads the children by position: first the face with glasses, then the popcorn. It
 * switches off only this node's own sprite at first, since deactivating the node would hide both
 * children too.
 */
const m2 = picture('viewer', dizzy, { ...FACE, width: 146 }, [
  picture('withGlasses', hushed, { width: 146 }, [picture('worn', threeD, { y: 14, width: 128 })]),
  picture('spilt', popcorn, { x: 118, y: -40, width: 84, angle: -24 }),
]);
/**
 * Wears its own pair, because the other face is deactivated together with its glasses when this
 * one appears. Both have the same parent and the same FACE, so the head stays in place.
 */
const m4 = picture('thrilled', amazed, { ...FACE, width: 146 }, [
  picture('worn', threeD, { y: 14, width: 128 }),
]);
const him = man(
  'him',
  { hair: 'afro', shirt: colours.warm, arms: 'hang', legs: 'sit', trousers: '#5b7aa6' },
  HIM,
  [m2, m4],
);

/** He takes them from his chest, too: what has to meet his face reaches up so far. */
const m3 = picture('2', threeD, { x: 0, y: -520, width: 136 }, [
  node('lenses', { y: -20, width: 90, height: 180, anchorY: 0 }),
]);
const goods = node('goods', {}, [
  picture('0', popcorn, { x: -290, y: -515, width: 110 }),
  picture('1', glasses, { x: -150, y: -520, width: 120 }),
  m3,
  picture('3', sunglasses, { x: 150, y: -520, width: 120 }),
  picture('4', cola, { x: 290, y: -515, width: 110 }),
]);

/** The dinosaur comes out of the screen. */
const leaps = clip('leaps', 1.5, {
  screen: { frame: { 0: empty } },
  dinosaur: {
    active: { 0: true },
    scale: { 0: 1, 0.8: 1.05, 1.1: [1.75, 'backOut'] },
    x: { 0: 0, 0.8: 0, 1.1: 166 },
    y: { 0: 144, 0.8: 144, 1.1: 40 },
  },
});

/**
 * The dinosaur waits, inactive, where its silhouettes stand: the screen's centre is at y 140 and
 * they are drawn 4 above the middle, at 146 of 300, which gives 144. It is also as wide as they
 * are, 230, so it seems to step out of the film. Coming after the man in the scene, it passes in
 * front of him.
 */
export default level({
  words,
  scene: [
    cinema,
    picture('screen', blurred, { y: 140 }),
    picture('seat', seat, { x: 0, y: -225, width: 290 }),
    him,
    picture('dinosaur', dinosaur, { y: 144, width: 230, active: false }),
    goods,
  ],
  mark: { x: -215, y: -250 },
  base: { moveResetNode: goods },
  rules: [Level_719, { m2, m3, m4, kvorm_qev_collideStone: crack }],
  atTheWin: leaps,
});
