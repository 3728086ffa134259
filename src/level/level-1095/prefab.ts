/*
 * Lays out the snowman scene and hands its nodes to Level_1095 under the keys m1 to m5. The
 * snowman is one node holding a cold body, a warm body and a heart, and the last two are built
 * inactive. The letter lies in one row with the two stoves but outside their node, so it is not
 * part of what `moveResetNode` receives.
 */
import heart from 'noto:beating-heart';
import letterPicture from 'noto:love-letter';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { colours, hairDryer, snow } from '../../look';
import { love } from '../../sound';
import { Level_1095 } from './level';
import { cable, candle, cold, heap, lady, pool, warm } from './pictures';
import words from './words';

const HIM = { x: -130, y: -60 };
/**
 * -60 - 190 gives -250, the height at which pool and heap both lie.
 */
const GROUND = HIM.y - 190;

const m2 = node('target', { ...HIM, width: 190, height: 330 });
const m3 = node('snowman', HIM, [
  picture('cold', cold, { width: 310 }),
  picture('warm', warm, { width: 310, active: false }),
  picture('heart', heart, { y: 206, width: 160, active: false }),
]);
const m4 = picture('pool', pool, { x: HIM.x, y: GROUND });
const m5 = picture('heap', heap, { x: HIM.x, y: GROUND });

const m1 = picture('letter', letterPicture, { x: 226, y: -480, width: 130 });
const her = picture('lady', lady, { x: 226, y: 20, width: 220 });
/**
 * The cable is a child of the dryer, so it moves along with it.
 */
const stoves = node('stoves', {}, [
  picture('0', hairDryer(colours.orange), { x: -232, y: -460, width: 170 }, [
    picture('cable', cable, { x: 96, y: -64, width: 130 }),
  ]),
  picture('1', candle, { x: 26, y: -464, width: 110 }),
]);

const background = snow({ horizon: 90, sky: '#f7c9cf' });

export default level({
  words,
  scene: [background, her, m5, m4, m2, m3, stoves, m1],
  mark: { x: 210, y: -300 },
  rules: [Level_1095, { m1, m2, m3, m4, m5, firAudio: love }],
  base: { bgNode: [background], moveResetNode: stoves },
  clicks: { onClickSound: [m3, her] },
});
