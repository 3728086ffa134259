/*
 * Builds the same bedroom twice, lit with a cat and dark with an owl, each with its own picture of
 * the switch. The level swaps the two by turning one on and the other off, so nothing has to be
 * redrawn. Both start out active, and the level hides the night as it loads.
 */
import cat from 'noto:cat';
import owl from 'noto:owl';
import awake from 'noto:unamused-face';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { asleep, bedroom, boy, colours, lightSwitch } from '../../look';
import { click } from '../../sound';
import { Level_956 } from './level';
import words from './words';

const FEET = -100;

// The boy wants to sleep. Whoever plays with the switch has other plans.
const dark = node('dark', {}, [
  bedroom({ night: true, window: false }),
  boy('sleeper', { face: asleep }, { x: -190, y: FEET }),
  picture('owl', owl, { x: 215, y: -180, width: 130 }),
]);
const lit = node('lit', {}, [
  bedroom({ window: false }),
  boy('awake', { face: awake, arms: 'hips' }, { x: -190, y: FEET }),
  picture('cat', cat, { x: 215, y: -180, width: 130 }),
]);
const on = picture('switch', lightSwitch(true), { width: 190 });
const off = picture('switch', lightSwitch(false), { width: 190 });
/**
 * Both switches are at y 160, so only the picture seems to change, not the place.
 */
const m2 = node('m2', {}, [lit, node('on', { y: 160 }, [on])]);
const m3 = node('m3', {}, [dark, node('off', { y: 160 }, [off])]);
/**
 * Belongs to neither room, so it can still be pressed whichever of them is hidden. It has the same
 * y as the switches.
 */
const area = node('button', { y: 160, width: 220, height: 280 });

export default level({
  words,
  scene: [m2, m3, area],
  // Readable by day and by night.
  prompt: { color: colours.ink, style: { outline: colours.white, outlineWidth: 8 } },
  severalFingers: true,
  rules: [Level_956, { m2, m3, switch: click }],
  clicks: { clickBtn: area },
});
