/*
 * Builds the page of the rich: a scrolling list, the player's own row on a panel below it, the
 * ribbon with the title, a trophy and the button that closes. One function makes both the recycled
 * row and the player's own, so the two look alike and are filled by the same component. The parts
 * are handed to the components here, when the nodes are made.
 */
import first from 'noto:1st-place-medal';
import second from 'noto:2nd-place-medal';
import third from 'noto:3rd-place-medal';
import trophy from 'noto:trophy';
import {
  blocker,
  button,
  Label,
  label,
  mask,
  type NodeData,
  node,
  picture,
  prefab,
  ScrollView,
  Sprite,
  use,
} from '../../engine';
import { RecycleScroll } from '../../frame';
import { discButton } from '../../game/widget';
import { card, closeIcon, colours, panel, pill } from '../../look';
import { star } from '../../sound';
import { gold } from '../art/items';
import { MIDDLE, PAGE } from '../parts';
import { UIRankItem } from './item';
import { UIRankView } from './view';
import words from './words';

/**
 * 27 units stay free on each side of a row within the page's width of 718.
 */
const ROW = { width: 664, height: 104 };
const LIST = { width: ROW.width, height: 716 };

/** Rows are white: each takes its colour from who stands on it. */
function row(name: string, values: { y?: number } = {}): NodeData {
  // Stands at the same x as the medal; the row shows one of the two.
  const rankingLabel = label('rank', '', {
    x: -286,
    width: 76,
    height: 48,
    size: 38,
    style: { plain: true },
  });
  const medal = node('medal', { x: -286, width: 70, height: 70, active: false, with: [use(Sprite)] });
  const icon = node('icon', { x: -196, width: 80, height: 80, with: [use(Sprite)] });
  // Reaches from -150 to 114, between the picture, which ends at -156, and the coin, which begins
  // at 127. A wider name would run into one of them.
  const nameLabel = label('name', '', { x: -18, width: 264, height: 90, size: 34 });
  // Ends at 320, 12 units before the edge of the row.
  const money = label('money', '', { x: 248, width: 144, height: 46, size: 34 });
  // The names have to match the fields of UIRankItem, and the medals have to stand in the order of
  // the places.
  const parts = {
    rankingLabel: rankingLabel.get(Label),
    iconSprite: icon.get(Sprite),
    nameLabel: nameLabel.get(Label),
    moneyLabel: money.get(Label),
    medalSprite: medal.get(Sprite),
    medalSpriteFrame: [first, second, third],
  };
  return picture(
    name,
    panel(ROW.width, ROW.height, colours.white, 26),
    { ...values, with: [use(UIRankItem, parts)] },
    [rankingLabel, medal, icon, nameLabel, picture('gold', gold, { x: 150, width: 46 }), money],
  );
}

/**
 * Made ahead of the list, which needs it twice: as the content that scrolls and as its child.
 */
const rows = node('rows', { width: LIST.width });
/**
 * Reaches from -302 up to 414 on the page: 44 above the player's panel and 26 below the ribbon. A
 * greater height or another y has to leave room for both.
 */
const list = node(
  'rankScroll',
  {
    ...LIST,
    y: 56,
    with: [
      mask(),
      use(ScrollView, { content: rows }),
      use(RecycleScroll, { itemPrefab: prefab(row('UIRankItem')), spacingY: 10, borderBot: 10 }),
    ],
  },
  [rows],
);

/**
 * The view finds `myItem`, `btnHelp` and `btnClose` by these names, so a renamed node has to be
 * renamed there too.
 */
export default prefab(
  node(
    'UIRankView',
    {
      width: 750,
      height: 1334,
      with: [use(UIRankView, { rankScroll: list.get(RecycleScroll), buttonSound: star }), blocker()],
    },
    [
      node('page', { y: MIDDLE }, [
        picture('ground', card(PAGE.width, PAGE.height, '#ffe9c2')),
        list,
        picture('mine', panel(PAGE.width, 136, colours.warm, 36), { y: -PAGE.height / 2 + 72 }),
        row('myItem', { y: -PAGE.height / 2 + 74 }),
        picture('ribbon', pill(340, 84, colours.warm), { y: PAGE.height / 2 - 4 }, [
          label('lblTitle', words.title.zh, { y: 4, width: 290, height: 58, size: 44, color: colours.white }),
        ]),
        // Shines, and sounds when it is touched.
        picture('btnHelp', trophy, {
          x: 58 - PAGE.width / 2,
          y: PAGE.height / 2 - 6,
          width: 96,
          angle: 10,
          with: [button({ pressScale: 1.1 })],
        }),
        discButton(
          'btnClose',
          { width: 80, icon: closeIcon, colour: colours.go, silent: true },
          { x: PAGE.width / 2 - 34, y: PAGE.height / 2 - 18 },
        ),
      ]),
    ],
  ),
);
