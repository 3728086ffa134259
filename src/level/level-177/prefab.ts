/*
 * Builds a room where two guests stand by a rooster on a table, with a loose lamp, a hook and two
 * animal shadows that start invisible. The rule compares the lamp's position with that of an empty
 * node, the place, so both must stay under the same parent. Once the lamp hangs, the rule swaps
 * its picture and fades in the light and the shadows, while the winning clip stretches the cord up
 * to the hook.
 */
import fox from 'noto:fox';
import rooster from 'noto:rooster';
import polite from 'noto:slightly-smiling-face';
import smirk from 'noto:smirking-face';
import wolf from 'noto:wolf';
import { level } from '../../component/level';
import { clip, label, type NodeData, node, picture, Sprite } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  line,
  man,
  pill,
  room,
  shade,
  shape,
  silhouette,
  table,
  woman,
} from '../../look';
import { reveal } from '../../sound';
import { Level_177 } from './level';
import words from './words';

/**
 * Both states share one canvas size, so the swap doesn't shift the lamp. The bulb is drawn first,
 * and the shade covers its upper part.
 */
const lampPicture = (isOn: boolean) =>
  drawn(
    isOn ? 'lamp-on' : 'lamp',
    180,
    170,
    circle(90, 124, 32, isOn ? '#fff3b0' : '#d5dbe2'),
    shape('M66 46H114Q160 66 172 128H8Q20 66 66 46Z', shade(colours.go)),
    shape('M68 46H108Q140 66 150 120H16Q28 66 68 46Z', colours.go),
  );
const cone = drawn(
  'light',
  750,
  760,
  shape('M330 0H420L730 640A355 100 0 0 1 20 640Z', 'rgba(255,240,170,.42)'),
);
const hookPicture = drawn(
  'hook',
  60,
  46,
  box(6, 0, 48, 14, colours.steel, 7),
  line('M30 12V24Q30 40 44 36', colours.steel, 8),
);

/** A coiled cord, which the lamp draws out once it hangs: whoever holds it to the hook holds it above its place. */
const CORD = { height: 50, drawnOut: 2.6 };
const cord = drawn('cord', 44, CORD.height, line('M22 0L8 10L36 20L8 30L36 40L22 50', colours.ink, 7));

const HOOK = { x: 0, y: 300 };
const hook = picture('hook', hookPicture, HOOK);
/**
 * Where the lamp's centre ends up: 300 - 45 - 50 * 2.6 = 125. The 7 leads to the middle of the
 * hook's curve, which runs from 30 to 44 in a picture 60 wide. A lamp held right at the hook is
 * 175 above this, within the rule's reach of 200.
 */
const endNode = node('place', { x: HOOK.x + 7, y: HOOK.y - 45 - CORD.height * CORD.drawnOut });
/**
 * The cord is anchored at its lower end, so stretching it only lengthens it upwards.
 */
const item = picture('lamp', lampPicture(false), { x: 250, y: -525 }, [
  picture('cord', cord, { y: 37, anchorY: 0 }),
]);
/**
 * The cone is 760 high, so its top is at -250 + 380 = 130, just about where the lamp hangs.
 */
const light = picture('light', cone, { x: 0, y: HOOK.y - 550, opacity: 0 });

/**
 * The cord overshoots to 143 units, then settles at 130, the length that the place allows for.
 */
const hangs = clip('hangs', 0.5, {
  'lamp/cord': { scaleY: { 0: 1, 0.3: CORD.drawnOut * 1.1, 0.5: [CORD.drawnOut, 'sineInOut'] } },
});

const shadow = (name: string, animal: typeof fox, x: number) =>
  picture(name, silhouette(animal), { x, y: 70, width: 300, opacity: 0 });
const shadows = [shadow('foxShadow', fox, -225), shadow('wolfShadow', wolf, 225)];

const sign = (name: string, text: string, x: number): NodeData =>
  picture(name, pill(250, 70, colours.paper), { x, y: -385 }, [
    label('text', text, { y: 4, width: 220, height: 56, size: 34, color: colours.ink }),
  ]);

/**
 * Order is depth: the shadows lie behind the guests, the light falls over them, and the lamp comes
 * last so that it stays in front while it is dragged.
 */
export default level({
  words,
  scene: [
    room({ wall: '#c9bfe3', floor: '#8d7aa8', window: 'none', horizon: -190 }),
    ...shadows,
    hook,
    endNode,
    picture('table', table(230, 130), { y: -290 }),
    picture('rooster', rooster, { y: -160, width: 150 }),
    woman('lady', { face: polite, arms: 'hold' }, { x: -235, y: -180 }),
    man(
      'gentleman',
      { face: smirk, detail: 'tie', shirt: colours.navy, trousers: '#2d3550' },
      { x: 235, y: -180 },
    ),
    light,
    sign('ladySign', words.lady.zh, -235),
    sign('gentlemanSign', words.gentleman.zh, 235),
    item,
  ],
  mark: { x: 0, y: -510 },
  atTheWin: hangs,
  rules: [
    Level_177,
    {
      item,
      endNode,
      itemSwitch: item.get(Sprite),
      itemSwitchFrame: lampPicture(true),
      light,
      shadows,
      smokeSound: reveal,
    },
  ],
});
