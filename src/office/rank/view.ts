import { audio, component, type Sound } from '../../engine';
import type { ClickEntry, RecycleScroll } from '../../frame';
import { clicks } from '../../game/widget';
import { Platform } from '../../platform';
import { OfficeView } from '../officeView';
import { UIRankCtrl, type UIRankData } from './ctrl';
import { UIRankItem } from './item';

type Part = 'btnClose' | 'btnHelp' | 'myItem';

/** The list of the rich, with the player among them and once more below it. */
@component('UIRankView')
export class UIRankView extends OfficeView<Part> {
  rankScroll: RecycleScroll | null = null;
  /** The trophy's. */
  buttonSound: Sound | null = null;

  private get data(): UIRankData {
    return UIRankCtrl.data;
  }

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: () => this.onClose(), btnHelp: this.onHelp });
  }

  override onLoadComplete(): void {
    const list = this.rankScroll!;
    list.onItemRender = (index, node) =>
      node.getComponent(UIRankItem)!.updateItem(this.data.getRankList()[index]);
    list.onItemClick = (_, node) => node.get(UIRankItem).onClick();
    list.onItemFinish = () => this.showMe(0);
  }

  private onHelp(): void {
    audio.playEffect(this.buttonSound);
  }

  override onOpen(): void {
    if (this.data.getRankList().length === 0) this.data.updateRankList();
    this.rankScroll!.numItems = this.data.getRankList().length;
    Platform.instance.hideBannerAd();
    this.showMe(1);
    this.dict.myItem.getComponent(UIRankItem)!.updateItem(this.data.getMyData());
    this.data.countOpening('Page_richlist');
  }

  private showMe(seconds: number): void {
    this.rankScroll!.scrollToIndex(this.data.getMyData()?.rankIndex ?? 1, seconds);
  }

  /** The page stays for the next time. */
  override onClose(): Promise<void> {
    this.emit('rank-close');
    this.click();
    return UIRankCtrl.instance.close(false);
  }
}
