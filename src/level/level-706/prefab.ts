/*
 * Draws a boy in the night, a bear that shows only as a dark shape with eyes, and a torch and its
 * battery to be dragged. Level_706 reaches the parts of him and of the torch by their position
 * among the children, so the order of those lists is part of the rules. Whatever appears later is
 * already in the scene but inactive, and the level switches it on once he has the torch.
 */
import battery from 'noto:battery';
import bearFace from 'noto:bear';
import flushed from 'noto:flushed-face';
import honey from 'noto:honey-pot';
import smiling from 'noto:slightly-smiling-face';
import worried from 'noto:worried-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import {
  at,
  box,
  boy,
  circle,
  colours,
  drawn,
  night,
  oval,
  person,
  redrawn,
  shade,
  shape,
  silhouette,
  star as starPicture,
  tint,
} from '../../look';
import { Level_706 } from './level';
import words from './words';

/** A torch that points to the right; without a battery one sees where it belongs. What it lights up may be drawn apart. */
const torchPicture = (isLit: boolean, shines = isLit) =>
  drawn(
    `torch${isLit ? '-lit' : ''}${shines ? '-shining' : ''}`,
    300,
    130,
    shines ? shape('M214 20L300 0V130L214 110Z', 'rgba(255,236,150,.55)') : '',
    box(10, 38, 160, 60, shade(colours.go), 16),
    box(10, 34, 160, 56, colours.go, 16),
    isLit
      ? box(30, 44, 118, 34, shade(colours.go), 10)
      : box(30, 44, 118, 36, '#4b2418', 10) +
          at(48, 62, box(-8, -3, 16, 6, '#b98a7a') + box(-3, -8, 6, 16, '#b98a7a')) +
          box(122, 59, 16, 6, '#b98a7a'),
    shape('M166 40L212 18V112L166 88Z', shade(colours.go)),
    shape('M166 40L208 20V108L166 86Z', tint(colours.go, 0.15)),
    oval(212, 65, 13, 47, isLit ? '#fff3b0' : '#8c97ab'),
  );

/**
 * Shared by the bear, its eyes and its hop in the clip, so that they move together when it is
 * placed elsewhere.
 */
const BEAR = { x: 160, y: -120, scale: 1.4 };
const bear = person(
  'bear',
  {
    face: bearFace,
    shirt: '#855c52',
    trousers: '#855c52',
    skin: '#855c52',
    shoes: '#6d483f',
    arms: ['wave', 'carry'],
    holds: honey,
    holdsWidth: 90,
  },
  BEAR,
);
const eyes = drawn(
  'eyes',
  90,
  40,
  ...[20, 70].map(
    (x) => oval(x, 20, 16, 17, colours.yellow) + circle(x + (x < 40 ? -4 : -4), 22, 7, '#20264f'),
  ),
);
/**
 * Lies over the coloured bear in the same outline. Switching this one node off reveals the bear,
 * so both must keep the same pose.
 */
const m4 = node('dark', {}, [
  redrawn(bear, (shown) => silhouette(shown, '#232a58')),
  picture('eyes', eyes, { x: BEAR.x, y: -2, width: 84 }),
]);

/** From the torch in his hand past the edge of the screen. */
const beam = drawn('beam', 560, 580, shape('M0 336L560 0V580L0 382Z', 'rgba(255,236,150,.34)'));
/**
 * The level reads light, held and hands as children 1, 2 and 3. The beam fits the lens of the held
 * torch: the lens sits at 118 + 62 / 2 = 149, and the beam begins at 430 - 280 = 150. The hands
 * reach to x -210 + 60 + 165 = 15, just short of a torch centred on the bear, which begins at 160
 * - 130 = 30.
 */
const m1 = node('he', { x: -210, y: -170, width: 170, height: 330 }, [
  boy('boy', { face: worried, arms: ['hang', 'reach'], shirt: colours.mint }, { scale: 1.3 }),
  node('light', {}, [picture('beam', beam, { x: 430, y: 69, active: false })]),
  picture('held', torchPicture(true, false), { x: 118, y: 0, width: 150, active: false }),
  // As far as his arm reaches, and a little further.
  node('hands', { x: 60, y: -10, width: 330, height: 300 }),
]);
/**
 * Child 0 is where the battery must land, child 1 the lit picture that covers the dark one at the
 * same width. The battery slides to the middle of child 1, not of the compartment.
 */
const m2 = picture('torch', torchPicture(false), { x: 120, y: -470, width: 260 }, [
  node('compartment', { x: -50, width: 150, height: 110 }),
  picture('shining', torchPicture(true), { width: 260, active: false }),
]);
const m3 = picture('battery', battery, { x: -170, y: -470, width: 120 });
const star = picture('star', starPicture, { x: 20, y: 150, width: 90, active: false });

/**
 * Played as the dark goes. The bear hops by 26 and is back at 0.3, and his fright turns into a
 * smile at 0.7, before the level is won a second after the start.
 */
const seen = clip('seen', 1, {
  'he/boy/face': { frame: { 0: flushed, 0.7: smiling } },
  bear: { y: { 0: BEAR.y, 0.15: [BEAR.y + 26, 'quadOut'], 0.3: [BEAR.y, 'quadIn'] } },
  star: { scale: { 0: 0, 0.3: [1, 'backOut'] } },
});

export default level({
  words,
  scene: [night({ horizon: -150 }), bear, m4, m1, m3, m2, star],
  mark: { x: 0, y: -440 },
  rules: [Level_706, { m1, m2, m3, m4, star }],
  with: [use(ClipPlayer, { clips: [seen] })],
});
