/*
 * Sets up a level in which a magnet draws a key from a boy's pocket and the key opens a door. What
 * appears later, namely the spark, the loose key, the open door and the guest, is already in the
 * scene but inactive. Level914 receives these nodes by name and switches them on and off as its
 * state goes from 0 to 2.
 */
import axe from 'noto:axe';
import spark from 'noto:high-voltage';
import magnet from 'noto:magnet';
import key from 'noto:old-key';
import pin from 'noto:safety-pin';
import thankful from 'noto:smiling-face-with-hearts';
import smug from 'noto:smirking-face';
import { level } from '../../component/level';
import { button, node, picture } from '../../engine';
import { box, boy, circle, colours, drawn, girl, hall, line, shade, tint } from '../../look';
import { zap } from '../../sound';
import { Level914 } from './level';
import words from './words';

const WOOD = '#b0713c';
/**
 * Both doors share size and frame, so one can take the other's place without a jump. The open one
 * shows a dark room with the door leaf as a narrow strip at the left.
 */
const door = (name: string, isOpen: boolean) =>
  drawn(
    name,
    270,
    430,
    box(0, 0, 270, 430, shade(WOOD), 12),
    isOpen
      ? box(20, 20, 230, 410, '#4a3347') + box(8, 20, 44, 410, WOOD, 4)
      : box(20, 20, 230, 410, WOOD, 6) +
          box(48, 50, 174, 140, tint(WOOD, 0.15), 8) +
          box(48, 220, 174, 170, tint(WOOD, 0.15), 8) +
          circle(222, 228, 15, colours.yellow) +
          line('M222 252V274', '#4a2c17', 9),
  );
const DOOR = { x: 195, y: 10 };
const doorNode1 = picture('door', door('closed-door', false), { ...DOOR, with: [button()] });
const doorNode2 = picture('open', door('open-door', true), { ...DOOR, active: false });
const girlNode = girl(
  'guest',
  { face: thankful, arms: 'up' },
  { x: DOOR.x + 10, y: DOOR.y - 60, active: false },
);

const HIM = { x: -190, y: -60, scale: 1.35 };
/** From his middle. */
const HIP = -86;
/**
 * His offsets grow with his scale, so the hip lies at -60 - 86 * 1.35 = -176.1 in the scene. The
 * spark and the loose key are placed from here because they are not his children.
 */
const POCKET = { x: HIM.x, y: HIM.y + HIP * HIM.scale };
/** The end of the key looks out of the pocket. */
const bow = picture('bow', key, { x: 13, y: HIP + 21, width: 62, angle: 45 });
/**
 * Listed after the bow, so that it covers the key's lower part and only the end shows.
 */
const pocket = picture(
  'pocket',
  drawn('pocket', 66, 50, box(0, 0, 66, 50, '#43628f', 10), line('M8 10H58', '#7fa0cc', 4)),
  { x: 13, y: HIP, width: 42 },
);
/**
 * This is the whole boy, not just the small pocket picture, so the magnet works anywhere on him.
 */
const pocketNode = boy('owner', { face: smug, arms: 'crossed' }, HIM, [bow, pocket]);
const electricNode = picture('spark', spark, { ...POCKET, width: 200, scale: 0.3, active: false });
/**
 * Level914 notes this place as the key's home while the key is still hidden, so a key dropped away
 * from the door comes back to (-120, -286.1).
 */
const keyNode = picture('key', key, { x: POCKET.x + 70, y: POCKET.y - 110, width: 110, active: false });
/**
 * Pictures and names are matched by index and unpacked in the same order below. They stand at x
 * -200, 0 and 200.
 */
const things = [magnet, pin, axe].map((frame, index) =>
  picture(['magnet', 'pin', 'axe'][index], frame, { x: (index - 1) * 200, y: -400, width: 130 }),
);
const [magnetNode, pinNode, axeNode] = things;

/**
 * A tap on the closed door calls `onBtn` with 1, which marks it as wrong: the door yields only to
 * the key.
 */
export default level({
  words,
  scene: [
    hall({ horizon: -200, wall: '#e6dcef' }),
    doorNode1,
    doorNode2,
    girlNode,
    pocketNode,
    ...things,
    keyNode,
    electricNode,
    node('end'),
  ],
  mark: { x: 100, y: -520 },
  rules: [
    Level914,
    {
      pocketNode,
      bow,
      keyNode,
      electricNode,
      doorNode1,
      doorNode2,
      girlNode,
      magnetNode,
      pinNode,
      axeNode,
      electricAudio: zap,
    },
  ],
  clicks: { onBtn: { 1: doorNode1 } },
});
