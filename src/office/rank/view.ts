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

  /** The player's place on the list as it is shown. */
  private shownRank = 0;

  private get data(): UIRankData {
    return UIRankCtrl.data;
  }

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: () => this.onClose(), btnHelp: this.onHelp });
  }

  override registerEventListener(): void {
    this.on('add-gold', this.onAddGold);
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
    Platform.instance.hideBannerAd();
    this.showList();
    this.data.countOpening('Page_richlist');
  }

  private showList(): void {
    this.rankScroll!.numItems = this.data.getRankList().length;
    this.showMe(1);
    this.updateMe();
  }

  /** Only who has passed somebody is looked for: a hand that scrolls isn't disturbed by each coin. */
  private onAddGold(): void {
    if (!this.node.activeInHierarchy) return;
    if (this.data.getMyData()?.rankIndex === this.shownRank) this.updateMe();
    else this.showList();
  }

  private updateMe(): void {
    const me = this.data.getMyData();
    this.shownRank = me?.rankIndex ?? 0;
    for (const row of [this.dict.myItem, this.rankScroll!.getItemList()[this.shownRank - 1]])
      row?.get(UIRankItem).updateItem(me);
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
