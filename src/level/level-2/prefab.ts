/*
 * Lays a phone and an octopus on the bed of a bay and covers them with a sea that can be wiped
 * away. The order of the scene matters: what lies under water comes before bigSea, while the phone
 * held up at the end, its photo and the bubble come after it. Level_2 swaps found for frame1 and
 * photo once enough is wiped.
 */
import crying from 'noto:loudly-crying-face';
import octopus from 'noto:octopus';
import touched from 'noto:smiling-face-with-tear';
import shell from 'noto:spiral-shell';
import starStruck from 'noto:star-struck';
import { Daub, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import { boy, bubble, colours, PHONE_SCREEN, phone } from '../../look';
import { splash } from '../../sound';
import { Level_2 } from './level';
import { bay, deep, MIDDLE, sea, selfie, strip } from './sea';
import words from './words';

const water = wiped('sea', sea, { y: -296, scale: 2.5 }, MIDDLE);
/**
 * One node for both waters, so they sink together. The sea's picture ends at -296 - 362.5 =
 * -658.5, and deep starts at -650, so no gap shows.
 */
const bigSea = node('bigSea', {}, [picture('deep', deep, { y: -650, anchorY: 1 }), water]);
/**
 * The pattern for the strips. Anchored at its upper edge, a copy grows downwards as its height
 * increases.
 */
const running = picture('strip', strip, { anchorY: 1, opacity: 46, active: false });

const owner = boy('boy', { face: crying, legs: 'sit', shirt: colours.mint }, { x: 190, y: 190 });
const found = picture('found', phone(), { x: 70, y: -240, width: 62, angle: -16 });

/**
 * Shared by frame1 and photo, which also have the same place and angle, so the selfie fits the
 * screen.
 */
const HELD = 0.78;
const frame1 = picture('phone', phone(), { y: -250, scale: HELD, opacity: 0, angle: -7 });
const photo = node('photo', { y: -250, scale: HELD, opacity: 0, angle: -7 }, [
  picture('selfie', selfie, { y: PHONE_SCREEN.y }),
]);
const wow = picture('wow', bubble(180, 130, 'right'), { x: 0, y: 235 }, [
  picture('stars', starStruck, { y: 16, width: 104 }),
]);

const comforted = clip('comforted', 0.1, { 'boy/face': { frame: { 0: touched } } });

export default level({
  words,
  scene: [
    bay,
    owner,
    picture('shell', shell, { x: -215, y: -470, width: 90 }),
    picture('octopus', octopus, { x: 0, y: -310, width: 260 }),
    found,
    node('runOff', {}, [running]),
    bigSea,
    frame1,
    photo,
    wow,
  ],
  rules: [
    Level_2,
    { daubCom: water.get(Daub), rubSound: splash, bigSea, sea: running, found, frame1, photo, wow },
  ],
  atTheWin: comforted,
  mark: { x: 225, y: -460 },
});
