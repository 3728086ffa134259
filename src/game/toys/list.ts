import { Cfg, levelPath } from '../../config';
import {
  blocker,
  Component,
  component,
  instantiate,
  Layout,
  mask,
  type Node,
  type NodeData,
  node,
  type Prefab,
  picture,
  resources,
  ScrollView,
  use,
  Widget,
} from '../../engine';
import { colours, panel, shade } from '../../look';
import { Platform } from '../../platform';
import { JieYaShenQiItem } from './item';

/** Seconds until the toys are asked for again, when there is no connection. */
const PATIENCE = 3;

/** Lists the toys on the level screen. */
@component('JieYaShenQi')
export class JieYaShenQi extends Component {
  /** The layout of one cell; fetched when the toys are first played. */
  jieyashenqiPrefab: Prefab | null = null;
  scrollContent: Node | null = null;

  override onLoad(): void {
    const tryAgain = () => void (this.isValid && this.scheduleOnce(() => this.onLoad(), PATIENCE));
    this.fill().catch(tryAgain);
  }

  private async fill(): Promise<void> {
    this.jieyashenqiPrefab ??= (await import('./cell')).default;
    if (!this.isValid) return;
    for (let index = 0; index < Cfg.LevelMap1032.count; index++) {
      // A video must never be asked for a toy that can't be opened, nor where there are none.
      const { levelID, VideoUnlock } = Cfg.LevelMap1032.get(index + 1)!;
      const isOpen = VideoUnlock !== 1 || Platform.instance.getHasVideos();
      if (!isOpen || !resources.has('prefab', levelPath(levelID))) continue;
      const cell = this.scrollContent!.add(instantiate(this.jieyashenqiPrefab));
      cell.get(JieYaShenQiItem).setData({ index });
    }
    this.scrollContent!.get(Layout).updateNow();
    this.get(ScrollView).scrollToTop();
  }
}

/** The shelf takes the place of the level's buttons: a toy needs neither hint nor skip. The next row looks out below. */
const HEIGHT = 275;

const content = node('content', {
  width: 734,
  with: [
    use(Layout, {
      kind: 'grid',
      spacingX: 14,
      spacingY: 12,
      paddingLeft: 14,
      paddingTop: 20,
      paddingBottom: 30,
      grows: true,
    }),
  ],
});

const shelf = { width: 750, height: HEIGHT, active: false };

/** The shelf behind the toys, and the toys. The level screen shows both in their mode alone. */
export const toyList: readonly NodeData[] = [
  picture(
    'JieYaShenQiBg',
    panel(750, HEIGHT, colours.paper, 0),
    { ...shelf, with: [use(Widget, { bottom: 0 }), blocker()] },
    [picture('shelfEdge', panel(750, 6, shade(colours.paper), 0), { y: HEIGHT / 2 })],
  ),
  node(
    'JieYaShenQi',
    {
      ...shelf,
      with: [
        use(Widget, { bottom: 0 }),
        mask(),
        use(ScrollView, { content }),
        use(JieYaShenQi, { scrollContent: content }),
      ],
    },
    [content],
  ),
];
