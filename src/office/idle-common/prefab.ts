/*
 * Builds the bar as two strips, one held to the top edge for the gold and the multiplier, one held
 * to the bottom edge for the four tabs. The number labels start empty, and UIIdleGameCommonView
 * fills them. It finds its nodes by the names given here, so a node renamed here must be renamed
 * there too.
 */
import clover from 'noto:four-leaf-clover';
import trophy from 'noto:trophy';
import worldMap from 'noto:world-map';
import { Button, label, type NodeData, node, type Picture, picture, prefab, use, Widget } from '../../engine';
import { discButton } from '../../game/widget';
import { box, circle, colours, drawn, panel, shade } from '../../look';
import { bust } from '../art/advisers';
import { officeBuilding } from '../art/buildings';
import { gold } from '../art/items';
import { BAR, TABS } from '../measures';
import { UIIdleGameCommonView } from './view';
import words from './words';

const TAB = { width: 172, height: 132 };

const question = drawn(
  'question',
  100,
  100,
  `<path d="M34 36Q34 18 51 18Q68 18 68 35Q68 48 51 54V62" fill="none" stroke="${colours.white}" stroke-width="13" stroke-linecap="round"/>`,
  circle(51, 82, 8, colours.white),
);

/**
 * Wholly transparent, yet as large as the chosen look, so one can stand in for the other.
 */
const quiet = panel(TAB.width, TAB.height, 'rgba(255,255,255,0)', 26);
/**
 * The darker box sits 6 lower than the light one drawn over it, so a rim of 6 shows along the
 * bottom.
 */
const chosen = drawn(
  'tab',
  TAB.width,
  TAB.height,
  box(0, 6, TAB.width, TAB.height - 6, shade(colours.warm), 26),
  box(0, 0, TAB.width, TAB.height - 6, '#ffe2a3', 26),
);

/**
 * Places are counted from the middle: (0 - 1.5) * 182 = -273 for the first tab and 273 for the
 * last, with a gap of 10 between tabs 172 wide. The view looks up _layout, _icon and _lbl by path.
 */
const tab = (name: string, index: number, icon: Picture, text: string, width = 78): NodeData =>
  picture(name, quiet, { ...TAB, x: (index - 1.5) * 182, with: [use(Button, { pressScale: 0.94 })] }, [
    node('_layout', {}, [
      picture('_icon', icon, { width }),
      label('_lbl', text, { y: -44, width: 156, height: 38, size: 30, active: false }),
    ]),
  ]);

const lblGold = label('lblGold', '', { x: 26, width: 200, height: 56, size: 44 });
const lblGlobalMul = label('lblGlobalMul', '', { x: 22, width: 110, height: 46, size: 34, color: '#3f7d35' });

/**
 * The order of the two looks matters: the view takes index 0 for a usual tab and 1 for a chosen
 * one.
 */
export default prefab(
  node('UIIdleGameCommon', { with: [use(UIIdleGameCommonView, { imgButtonStateArr: [quiet, chosen] })] }, [
    node('top', { width: 750, height: BAR, with: [use(Widget, { top: 0 })] }, [
      picture('barGround', panel(750, BAR, colours.paper, 0), { with: [use(Button)] }),
      picture('barEdge', panel(750, 6, shade(colours.paper), 0), { y: -BAR / 2 }),
      picture('purse', panel(290, 72, '#fde3b0', 36), { x: -204 }, [
        picture('idleGoldIcon', gold, { x: -108, width: 76 }),
        lblGold,
      ]),
      picture('GlobalMul', panel(196, 62, '#dcf3cf', 31), { x: 74 }, [
        picture('clover', clover, { x: -66, width: 50 }),
        lblGlobalMul,
      ]),
      discButton(
        'btnGlobalMultHelp',
        { width: 72, icon: question, colour: colours.fresh, silent: true },
        { x: 318, y: 2 },
      ),
    ]),
    node('bottom', { width: 750, height: TABS, with: [use(Widget, { bottom: 0 })] }, [
      picture('tabGround', panel(750, TABS, colours.paper, 0), { with: [use(Button)] }),
      picture('tabEdge', panel(750, 6, shade(colours.paper), 0), { y: TABS / 2 }),
      tab('btnMap', 0, worldMap, words.map.zh),
      tab('btnAdviser', 1, bust('1')!, words.advisers.zh, 78),
      tab('btnOffice', 2, officeBuilding('3')!, words.offices.zh, 84),
      tab('btnRank', 3, trophy, words.rich.zh),
    ]),
  ]),
);
