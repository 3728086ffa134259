/*
 * Lays out the milestone dialog: a scrolling grid of cells above a strip that names the reward of
 * the chosen one. RecycleScroll gets the cell as its prefab, and UIAimItem and UIAimView fill the
 * parts by node name.
 */
import { label, mask, node, picture, prefab, ScrollView, Sprite, use } from '../../engine';
import { RecycleScroll } from '../../frame';
import { closeButton, dialog } from '../../game/widget';
import { checkIcon, colours, disc, panel } from '../../look';
import { chosenFrame } from '../parts';
import { UIAimItem, UIAimView } from './view';
import words from './words';

const HEIGHT = 900;
/**
 * Three cells of 182 with two gaps of 12 take 570 of the width, and three rows take 624 of the
 * height.
 */
const LIST = { width: 580, height: 640 };
const CELL = { width: 182, height: 200 };

/**
 * incomeGround and speedGround share one spot behind lblReward, and UIAimItem shows the one that
 * fits the reward. portrait wraps imgDisplay so that the picture can fade while level and reward
 * stay clear.
 */
const item = prefab(
  node('UIAimItem', { ...CELL, with: [use(UIAimItem)] }, [
    chosenFrame(CELL.width, CELL.height),
    picture('cell', panel(CELL.width - 14, CELL.height - 14, '#ffeecb', 22)),
    node('portrait', { y: 22 }, [node('imgDisplay', { width: 140, height: 150, with: [use(Sprite)] })]),
    picture('level', panel(130, 42, colours.warm, 21), { y: -72 }, [
      label('lblLevel', '', { width: 120, height: 36, size: 28, color: colours.white }),
    ]),
    picture('incomeGround', panel(84, 40, colours.yellow, 20), { x: -40, y: 70 }),
    picture('speedGround', panel(84, 40, colours.cool, 20), { x: -40, y: 70 }),
    label('lblReward', '', { x: -40, y: 70, width: 76, height: 34, size: 28 }),
    picture('imgReached', disc(44, colours.fresh), { x: 58, y: 66 }, [
      picture('tick', checkIcon, { y: 4, width: 30 }),
    ]),
  ]),
);

/**
 * The same object goes to ScrollView as its content and into the tree as its child.
 */
const rows = node('rows', { width: LIST.width });

export default dialog('UIAim', { view: use(UIAimView), title: words.milestones.zh, height: HEIGHT }, [
  node(
    'ScrollView',
    {
      ...LIST,
      y: 50,
      with: [
        mask(),
        use(ScrollView, { content: rows }),
        use(RecycleScroll, { itemPrefab: item, spacingX: 12, spacingY: 12, borderBot: 10 }),
      ],
    },
    [rows],
  ),
  picture('reward', panel(520, 96, '#dcf3cf', 30), { y: -HEIGHT / 2 + 90 }, [
    label('lblText2', '', { width: 480, height: 64, size: 48, color: '#3f7d35' }),
  ]),
  closeButton(HEIGHT),
]);
