import { component, instantiate, type Node, type Prefab, RichText } from '../../engine';
import type { ClickEntry } from '../../frame';
import { formatted } from '../format';
import { GameData } from '../record';
import { clicks, DialogView } from '../widget';
import { UIRoleCtrl, type UIRoleData } from './ctrl';
import { UIRoleScrollItem } from './group';
import words from './words';

/** The gallery of the fans: who is there, who may stand on stage, and who is still missing. */
@component('UIRoleView')
export class UIRoleView extends DialogView<'btnClose' | 'lblNextFansDesc'> {
  /** The prefab of a group, and where the groups stand. */
  scrollItem: Prefab | null = null;
  itemLayer: Node | null = null;

  data: UIRoleData | null = null;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onClose });
  }

  override onLoadComplete(): void {
    this.data = UIRoleCtrl.data;
  }

  override start(): void {
    for (const [index, fans] of this.data!.getConfigByType().entries()) {
      if (!fans) continue;
      const group = this.itemLayer!.add(instantiate(this.scrollItem!)).get(UIRoleScrollItem);
      group.setTitle(words.groups[index].zh);
      group.setData(fans);
    }
    this.onRefresh();
  }

  /** How many levels the next fan is away. */
  override onRefresh(): void {
    const player = GameData.instance;
    const next = player.getNextUnlockFansRoleLevel();
    const { lblNextFansDesc } = this.dict;
    lblNextFansDesc.active = next > 0;
    const left = next - player.getTopLevelByGameMode(player.getFirstMode());
    lblNextFansDesc.get(RichText).string = formatted(words.next.zh, left);
  }
}
