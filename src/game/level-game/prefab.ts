import { levelBars } from '../../config';
import { blocker, label, type NodeData, node, picture, prefab, use, Widget } from '../../engine';
import {
  backIcon,
  checkIcon,
  coin,
  colours,
  homeIcon,
  onButton,
  panel,
  restartIcon,
  settingsIcon,
  shade,
  title,
  videoIcon,
} from '../../look';
import { click, thinkingTune } from '../../sound';
import { toyList } from '../toys/list';
import { currencyBar, discButton, pillButton, videoSign } from '../widget';
import shared from '../words';
import { LevelGameView } from './view';

/** The bars hang in spaces as high as the design, one from the screen's upper edge and one from its lower. */
const SPACE = { width: 750, height: 1334 };
const EDGE = SPACE.height / 2;
const BEYOND = 50;
/** The middle of what stands in the top bar. */
const ROW = EDGE - 58;
const BUTTONS = 60 - EDGE;

/** A bar of paper with an edge towards the level. It reaches beyond the screen: some hosts move the whole runner. */
const ground = (name: string, y: number, height: number, edge: number): NodeData[] => [
  picture(`${name}Ground`, panel(750, height + 2 * BEYOND, colours.paper, 0), {
    y: y + Math.sign(y) * BEYOND,
    // A finger on a bar is none on the level.
    with: [blocker()],
  }),
  picture(`${name}Edge`, panel(750, 6, shade(colours.paper), 0), { y: edge }),
];

/** The price on a button's corner: a sign and what it costs. */
const price = (name: string, text: string, sign?: NodeData, x = 48) =>
  picture(name, panel(122, 48, colours.white, 24), { x, y: 51 }, [
    ...(sign ? [sign] : []),
    label('lblPrice', text, { x: sign ? 20 : 0, width: sign ? 70 : 106, height: 42, size: 30 }),
  ]);
const coins = () => picture('imgCoin', coin, { x: -38, width: 34 });
const film = (name: string) => picture(name, videoSign, { x: -36, width: 38 });

const round = { width: 76, silent: true };
const wide = { width: 214, silent: true };

/** The ground under a button. Its own point lies `aside` from its middle: hosts move it by that point. */
const well = (name: string, x: number, aside: number) =>
  picture(name, panel(92, 92, '#fdebc8', 46), { x: x + aside, y: ROW - 4, anchorX: 0.5 + aside / 92 });

const top = node('Top', { ...SPACE, with: [use(Widget, { top: 0 })] }, [
  ...ground('top', EDGE - levelBars.top / 2, levelBars.top, EDGE - levelBars.top),
  well('jc_bg', -323, 2.6),
  well('jc_bg_1', -233, 23.2),
  discButton('btnBack', { ...round, icon: backIcon }, { x: -323, y: ROW }),
  discButton('btnRestart', { ...round, icon: restartIcon, colour: colours.cool }, { x: -233, y: ROW }),
  label('lblLevel', '', { x: -112, y: ROW, width: 138, height: 60, ...title, style: { wraps: false } }),
  label('lblLevelID', '', { x: -98, y: ROW - 42, size: 24, active: false, style: { plain: true } }),
  currencyBar({ x: 76, y: ROW - 4 }),
  discButton('btnHome', { ...round, icon: homeIcon, colour: colours.fresh }, { x: 233, y: ROW }),
  discButton('btnSetting', { ...round, icon: settingsIcon }, { x: 323, y: ROW }),
]);

const bottom = node('Bot', { ...SPACE, with: [use(Widget, { bottom: 0 })] }, [
  ...ground('bottom', levelBars.bottom / 2 - EDGE, levelBars.bottom, levelBars.bottom - EDGE),
  pillButton('btnVideo', { ...wide, colour: colours.cool }, { x: -240, y: BUTTONS }, [
    picture('imgBotVideo', videoIcon, { x: -64, y: 4, width: 62 }),
    node('imgVideoBg', { x: 30, y: 4 }, [
      label('lblVideoName', shared.coins.zh, { width: 120, height: 50, size: 36, ...onButton }),
      price('imgVideoPrice', '+50', coins(), 18),
    ]),
  ]),
  pillButton('btnTips', { ...wide, colour: colours.warm, text: shared.hint.zh }, { x: 0, y: BUTTONS }, [
    picture('tipsFreeNode', panel(64, 48, colours.fresh, 24), { x: 74, y: 51 }, [
      picture('tick', checkIcon, { width: 36 }),
    ]),
    price('tipsKeyNode', '-50', coins()),
    price('imgTipsVideoNode', shared.free.zh, film('videoIcon')),
  ]),
  pillButton('btnNext', { ...wide, colour: colours.fresh, text: shared.skip.zh }, { x: 240, y: BUTTONS }, [
    price('skipKeyNode', '-100', coins()),
    price('imgSkipVideoNode', shared.free.zh, film('imgSkipVideo')),
  ]),
]);

export default prefab(
  node('LevelGame', { ...SPACE, with: [use(LevelGameView, { buttonSound: click, bgm: thinkingTune })] }, [
    node('Mid', SPACE, [node('levelNode', { y: 80 })]),
    node('eventBreak', { width: 750, height: 2000, active: false, with: [blocker()] }),
    picture('transform', panel(750, 2000, colours.paper, 0), { active: false }),
    top,
    bottom,
    ...toyList,
  ]),
);
