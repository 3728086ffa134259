/*
 * Paints a lake with three birds on the shore who look away from a swan. Level_76 listens for the
 * end of a touch on each bird, and a long enough swipe to the right turns him. The middle one gets
 * a new picture and so does the swan, which wins; the others are merely mirrored. Anything else
 * brings up the bird's excuse.
 */
import duck from 'noto:duck';
import penguin from 'noto:penguin';
import heart from 'noto:red-heart';
import rooster from 'noto:rooster';
import rose from 'noto:rose';
import swan from 'noto:swan';
import { spoken } from '../../component/detective';
import { level } from '../../component/level';
import { node, picture, Sprite } from '../../engine';
import { at, backdrop, box, circle, drawn, faded, line, oval, placed, row, says, shape } from '../../look';
import { Level_76 } from './level';
import words from './words';

const SHORE = 'M0 900H250Q330 1000 300 1150T330 1420T300 1700T330 2000H0Z';
/**
 * The shore is painted twice, first as sand and then as grass moved 30 to the left, so a strip of
 * sand remains along the water. The waves are scattered by the remainder: i = 1 starts at x 610, i
 * = 2 at 360 + 500 % 290 = 570.
 */
const lake = backdrop(
  'lake',
  box(0, 0, 750, 2000, '#ffe0d2'),
  circle(560, 760, 70, '#fff3d6'),
  shape('M0 860Q160 780 330 850T750 830V1000H0Z', '#c7b6dc'),
  box(0, 930, 750, 1070, '#a9d3ea'),
  row(12, (i) =>
    line(`M${360 + ((i * 250) % 290)} ${980 + i * 78}q24 -10 48 0t48 0`, 'rgba(255,255,255,.6)', 6),
  ),
  shape(SHORE, '#f2dba4'),
  at(-30, 16, shape(SHORE, '#9ccf86')),
);

const SIZE = 200;
const plain = (bird: typeof duck) => drawn('bird', SIZE, SIZE, placed(bird, 100, 100, 190));
/** Behind his back something red and green sticks out. */
const shy = drawn('shy', SIZE, SIZE, placed(rose, 142, 96, 90, 28), placed(penguin, 90, 100, 190));
/**
 * Already mirrored, as the level swaps the picture for him and doesn't flip the node. Mirroring
 * sends x to 200 - x, so the penguin stays centred at 100. The rose now comes after him and lies
 * in front.
 */
const turned = drawn(
  'turned',
  SIZE,
  SIZE,
  at(200, 0, placed(penguin, 100, 100, 190), '-1 1'),
  faded(0.55, oval(122, 44, 12, 7, '#f0799f')),
  placed(rose, 152, 100, 96, 14),
  placed(heart, 176, 22, 40),
);
/**
 * The names have to be the indexes: the level knows the right one as "1" and finds an excuse by
 * the number. The picture must stay the first child, which is the one it turns.
 */
const men = [plain(duck), shy, plain(rooster)].map((frame, index) =>
  node(String(index), { x: -200, y: 90 - index * 235, width: 200, height: 210 }, [picture('bird', frame)]),
);
const manRootNode = node('men', {}, men);
/**
 * In the order of the birds, each 92 above his own: 182, -53 and -288.
 */
const excuses = men.map((man, index) =>
  says(
    `excuse${index}`,
    words.view.zh,
    { x: -15, y: (man.values.y ?? 0) + 92, active: false },
    { width: 230, height: 112, size: 32 },
  ),
);

const lady = picture('lady', drawn('swan', 260, 260, placed(swan, 130, 130, 250)), { x: 220, y: -160 });
/**
 * As large as the first picture of the swan, with her in the same spot, so that she doesn't jump
 * when the frame is swapped.
 */
const happy = drawn(
  'happy',
  260,
  260,
  placed(swan, 130, 130, 250),
  faded(0.6, oval(56, 74, 13, 8, '#f0799f')),
  placed(heart, 120, 30, 60),
  placed(heart, 180, 62, 40),
);
const bubble = spoken('one', words.one.zh, { x: 195, y: 66 }, { width: 330, height: 120, tail: 'middle' });

export default level({
  words,
  scene: [lake, manRootNode, lady, bubble, ...excuses],
  mark: { x: 200, y: -430 },
  rules: [
    Level_76,
    {
      manRootNode,
      dialogueNode: [bubble],
      manRightSpriteFrame: turned,
      womanHappySpriteFrame: happy,
      womanFaceBNode: lady.get(Sprite),
      excuses,
    },
  ],
});
