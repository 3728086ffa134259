/*
 * Lays out three carousels on a card, one above the other, and hands them to the rules with the
 * index of the right piece in each. The middle column stays bright while panels dim both sides.
 * Arrows and instruction sit in one node, so the rules can fade them together.
 */
import { CirScrollView } from '../../component/carousel';
import { level } from '../../component/level';
import { label, mask, type NodeData, node, type Picture, picture, use } from '../../engine';
import { backIcon, card, colours, panel, stage } from '../../look';
import { Level_370 } from './level';
import { bodies, heads, soles } from './parts';
import words from './words';

/** From one piece to the next: half of it has to be swiped. */
const STEP = 225;
const WIDTH = 690;

/**
 * Pictures are 10 lower than their strip. The mask cuts off what lies beyond WIDTH, so about three
 * pieces show at a STEP of 225.
 */
function strip(name: string, items: readonly Picture[], rightIndex: number, y: number, height: number) {
  const content = node(
    'content',
    {},
    items.map((frame, index) => picture(String(index), frame, { height: height - 10 })),
  );
  const carousel = use(CirScrollView, { content, deltaX: STEP, rightIndex, scrollSpeed: 900 });
  return node(name, { y, width: WIDTH, height, with: [carousel, mask()] }, [content]);
}

const head = strip('head', heads, 2, 178, 170);
const body = strip('body', bodies, 0, 14, 190);
const foot = strip('foot', soles, 3, -148, 160);

/**
 * The icon points left; the right arrow is the same one mirrored.
 */
const arrow = (x: number, y: number): NodeData =>
  picture(x < 0 ? 'left' : 'right', backIcon, { x, y, width: 40, scaleX: x < 0 ? 1 : -1 });

/** Dims what stands beside her. */
const shade = panel(226, 540, 'rgba(60,30,70,.35)', 0);
/**
 * These three heights repeat those of the strips and have to move with them.
 */
const help = node('help', {}, [
  ...[178, 14, -148].flatMap((y) => [arrow(-318, y), arrow(318, y)]),
  label('how', words.how.zh, { y: -320, width: 600, height: 50, size: 36, color: colours.white }),
]);

/**
 * Each shade covers x 119 to 345, up to the strip's edge. The help comes later in the scene, so
 * its arrows lie above the dimming.
 */
export default level({
  words,
  scene: [
    stage(),
    picture('board', card(WIDTH + 20, 560, '#fff3dc'), { y: 14 }),
    head,
    body,
    foot,
    ...[-232, 232].map((x) => picture('shade', shade, { x, y: 14 })),
    help,
  ],
  mark: { x: 0, y: -430 },
  rules: [
    Level_370,
    {
      cirScrollViewHead: head.get(CirScrollView),
      cirScrollViewBody: body.get(CirScrollView),
      cirScrollViewFoot: foot.get(CirScrollView),
      help,
    },
  ],
});
