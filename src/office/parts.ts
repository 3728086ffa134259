import {
  blocker,
  type ComponentData,
  label,
  mask,
  type NodeData,
  node,
  type Prefab,
  picture,
  prefab,
  ScrollView,
  use,
} from '../engine';
import { RecycleScroll } from '../frame';
import { discButton } from '../game/widget';
import { card, closeIcon, colours, panel, pill } from '../look';
import { BAR, TABS } from './measures';

/** A page of the office, between the bar and the tabs. */
export const PAGE = { width: 718, height: 972 };
/** Its middle, from that of the screen. */
export const MIDDLE = (TABS - BAR) / 2 - 8;

/** The column with the list, and its cells. */
const LIST = { width: 196, height: 880 };
export const CELL = { width: 184, height: 196 };

/** A page with a list on its left. What is told of the chosen entry stands round the middle of the rest. */
export const listPage = (
  name: string,
  { view, title, item }: { view: ComponentData; title: string; item: Prefab },
  told: readonly NodeData[],
): Prefab => {
  const rows = node('rows', { width: LIST.width });
  const list = node(
    'ScrollView',
    {
      ...LIST,
      x: -PAGE.width / 2 + LIST.width / 2 + 20,
      y: -22,
      with: [
        mask(),
        use(ScrollView, { content: rows }),
        use(RecycleScroll, { itemPrefab: item, spacingY: 14, borderTop: 8, borderBot: 8 }),
      ],
    },
    [rows],
  );
  return prefab(
    node(name, { width: 750, height: 1334, with: [view, blocker()] }, [
      node('page', { y: MIDDLE }, [
        picture('ground', card(PAGE.width, PAGE.height)),
        list,
        node('told', { x: 112, y: -10 }, told),
        picture('ribbon', pill(340, 84, colours.warm), { y: PAGE.height / 2 - 4 }, [
          label('lblTitle', title, { y: 4, width: 290, height: 58, size: 44, color: colours.white }),
        ]),
        discButton(
          'btnClose',
          { width: 80, icon: closeIcon, colour: colours.go, silent: true },
          { x: PAGE.width / 2 - 34, y: PAGE.height / 2 - 18 },
        ),
      ]),
    ]),
  );
};

/** The frame round the chosen entry of a list. */
export const chosenFrame = (width: number, height: number): NodeData =>
  picture('imgChooseFrame', panel(width, height, colours.go, 28), { opacity: 0 });
