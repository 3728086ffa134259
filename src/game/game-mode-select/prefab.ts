/*
 * Builds the page of side modes: a patterned ground, a scrolling list of cards and a bar with the
 * title, the close button and the currency. The card is a prefab of its own that the list repeats;
 * its parts are handed to UIGameModeItem, which fills them when the view renders an index.
 */
import {
  blocker,
  Label,
  label,
  mask,
  node,
  picture,
  prefab,
  ScrollView,
  Sprite,
  use,
  Widget,
} from '../../engine';
import { RecycleScroll } from '../../frame';
import { backIcon, card, colours, panel, paper, small } from '../../look';
import words from '../game-start/words';
import { currencyBar, discButton, Press, TITLE_LINE, topBar } from '../widget';
import { UIGameModeItem } from './item';
import { UIGameModeSelectView } from './view';

/**
 * Two cells and a gap take 330 + 24 + 330 = 684 of the list's 750, which leaves 33 at either side
 * and no room for a third.
 */
const CELL = { width: 330, height: 320 };
const GAP = 24;

/** Stands there until the theme's picture has come. */
const ground = picture('ground', panel(300, 200, '#ffe9c2', 26), { y: 46 });
const img1 = node('img1', { y: 46, width: 300, height: 200, with: [use(Sprite)] });
const lblText1 = label('lblText1', '', { ...small, y: -84, width: 300, height: 46 });
const lblText2 = label('lblText2', '', {
  y: -126,
  width: 200,
  height: 38,
  size: 30,
  color: '#b08a63',
  style: { plain: true },
});
/**
 * The order matters: img1 comes after ground and so covers it once its picture is there.
 */
const content = node('content', {}, [ground, img1, lblText1, lblText2]);
/**
 * As large as the card and lying over the content, so it has to stay at opacity 0 for the card to
 * be seen.
 */
const richtextbg = picture('richtextbg', panel(CELL.width, CELL.height, colours.ink, 32), { opacity: 0 });

const item = prefab(
  picture(
    'UIGameModeItem',
    card(CELL.width, CELL.height, colours.white, 32),
    {
      with: [
        use(UIGameModeItem, {
          img1,
          lblText1: lblText1.get(Label),
          lblText2: lblText2.get(Label),
          content,
          richtextbg,
        }),
        use(Press, { pressed: card(CELL.width, CELL.height, colours.white, 32, true), sound: null }),
      ],
    },
    [content, richtextbg],
  ),
);

/**
 * The same node is the list's child and the content of its ScrollView, so it is made once and
 * named in both places.
 */
const rows = node('rows', { width: 750 });
const list = node(
  'GameModeScroll',
  {
    width: 750,
    with: [
      use(Widget, { top: TITLE_LINE + 6, bottom: 0 }),
      mask(),
      use(ScrollView, { content: rows }),
      use(RecycleScroll, { itemPrefab: item, spacingX: GAP, spacingY: GAP, borderTop: 30, borderBot: 60 }),
    ],
  },
  [rows],
);

const close = discButton('btnClose', { width: 76, icon: backIcon }, { x: -317, y: 2 });

export default prefab(
  node('UIGameModeSelect', { with: [use(UIGameModeSelectView), blocker()] }, [
    paper({ colour: '#ffe9c2', pattern: 'rays' }),
    list,
    topBar(words.themes.zh, [close, currencyBar({ x: 260, y: 2, scale: 0.9 })]),
  ]),
);
