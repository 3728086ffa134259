import { Cfg, type LevelMapRow } from '../../config';
import { Component, component, events, type Label, type Node, type Picture, type Sprite } from '../../engine';
import { GameData } from '../record';
import { afterVideo } from '../video';

/** A toy in the list. Most are opened once by a video. */
@component('JieYaShenQiItem')
export class JieYaShenQiItem extends Component {
  icon: Sprite | null = null;
  /** One picture for each toy, in the order of the table. */
  frames: Picture[] = [];
  lblText: Label | null = null;
  videoNode: Node | null = null;
  index = 0;

  override onLoad(): void {
    this.node.on('end', this.onClicked, this);
  }

  setData({ index }: { index: number }): void {
    this.index = index;
    this.updateItem();
  }

  updateItem(): void {
    const { row } = this;
    if (!row) return;
    if (this.icon) this.icon.frame = this.frames[this.index] ?? null;
    if (this.lblText) this.lblText.string = row.Name;
    if (this.videoNode) this.videoNode.opacity = isLocked(row) ? 255 : 0;
  }

  onClicked(): void {
    const { row } = this;
    if (!row) return;
    if (!isLocked(row)) {
      events.emit('jumpToLevel', row.levelID);
      return;
    }
    afterVideo(() => {
      GameData.instance.setJieYaVideoUnlock(row.levelID, true);
      // The player may have left the toys while the video ran.
      if (!this.isValid) return;
      this.updateItem();
      events.emit('jumpToLevel', row.levelID);
    });
  }

  private get row(): LevelMapRow | undefined {
    return Cfg.LevelMap1032.get(this.index + 1);
  }
}

const isLocked = (row: LevelMapRow): boolean =>
  row.VideoUnlock === 1 && !GameData.instance.getJieYaVideoUnlock(row.levelID);
