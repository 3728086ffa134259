/*
 * Sets the wolf, the meat and four useless weapons in a forest and passes them to Level324. The
 * wolf and the meat are plain nodes to be pushed about, while the weapons are buttons to be
 * tapped.
 */
import axe from 'noto:axe';
import hammer from 'noto:hammer';
import meat from 'noto:meat-on-bone';
import trumpet from 'noto:trumpet';
import wolf from 'noto:wolf';
import { level } from '../../component/level';
import { button, node, type Picture, picture } from '../../engine';
import { box, card, circle, colours, drawn, forest, line, oval, shade, shape, tint } from '../../look';
import { roar } from '../../sound';
import { Level324 } from './level';
import words from './words';

const GREY = '#7d8694';
/** All of him below the head. */
const body = drawn(
  'wolf-body',
  340,
  260,
  oval(170, 250, 140, 10, 'rgba(0,0,0,.13)'),
  shape('M280 120Q340 90 330 30Q300 60 262 84Z', shade(GREY)),
  shape('M70 40Q170 0 280 70Q300 130 276 160V246H236V176H120V246H80V160Q50 100 70 40Z', GREY),
  box(84, 232, 40, 16, shade(GREY), 8) + box(232, 232, 46, 16, shade(GREY), 8),
);
/**
 * The head has to be the first child, since snarl() rocks children[0]. It sits on the left, so the
 * wolf faces left as drawn; running off to the right, the level flips him with scaleX -1.
 */
const tigerNode = picture('wolf', body, { x: 130, y: -110 }, [
  picture('head', wolf, { x: -110, y: 92, width: 190 }),
]);
/** Wider than it looks: at the edge of the screen a thumb has no more room to push. */
const meatNode = node('meat', { x: -190, y: -190, width: 240, height: 170 }, [
  picture('steak', meat, { width: 170 }),
]);

const bat = drawn(
  'bat',
  120,
  120,
  shape('M14 98L70 30Q88 10 104 16Q116 28 98 48L24 108Z', colours.warm),
  line('M80 34L96 26', tint(colours.warm, 0.5), 7),
  line('M22 96L38 82', colours.red, 13),
  circle(17, 103, 10, shade(colours.warm)),
);
/**
 * Centres the four cards round the middle: index 0 to 3 gives x -258, -86, 86 and 258, which
 * leaves 22 between cards of 150. Names count from 1, so the axe at index 3 is 'item4', as the
 * test calls it.
 */
const weapon = (frame: Picture, index: number) =>
  picture(
    `item${index + 1}`,
    card(150, 150, colours.white, 30),
    {
      x: (index - 1.5) * 172,
      y: -460,
      with: [button({ pressScale: 1.06 })],
    },
    [picture('thing', frame, { width: 100 })],
  );
const items = [hammer, bat, trumpet, axe].map(weapon);

export default level({
  words,
  scene: [forest(), tigerNode, meatNode, ...items],
  rules: [Level324, { meatNode, tigerNode, items, growl: roar }],
});
