import { audio, component, engine, Label, type Node, ProgressBar, type Sound, Widget } from '../../engine';
import { type ClickEntry, type RecycleScroll, ResPath, View } from '../../frame';
import { Platform } from '../../platform';
import { GameData } from '../record';
import { comeIn, GameModeDisplay, wiggle } from '../widget';
import { UILevelSelectItem } from './item';

/** The marker of the menu's music in the player's record. */
const MENU_MUSIC = 1;

type Part = 'bar' | 'btnBack' | 'ImgGameMode' | 'lblGameModeTitle' | 'lblLevelProgress' | 'Progress';

/** Lists the levels of the present mode, and starts the one that is picked. */
@component('UILevelSelectView')
export class UILevelSelectView extends View<Part> {
  levelScroll: RecycleScroll | null = null;
  buttonSound: Sound | null = null;
  bgm: Sound | null = null;

  /** A level was picked: from now on the list is come back to. */
  private isBack = false;

  override clickHandlers(): ClickEntry[] {
    return [[this.dict.btnBack, this.onBtnBackClick, this]];
  }

  override registerEventListener(): void {
    this.on('mapcount-update', this.refresh);
  }

  override onLoadComplete(): void {
    const list = this.levelScroll!;
    list.onItemRender = (index, node) => this.onItemRender(index, node);
    list.onItemClick = (index, node) => this.onItemClick(index, node);
    list.onItemFinish = () => this.onItemFinish();
    this.layOut();
  }

  /** Runs at the first opening and at each later one. */
  override onEnable(): void {
    const platform = Platform.instance;
    if (platform.getIsOppo() || platform.getIsQQ()) platform.showBannerAd();
    this.refresh();
    comeIn(this.levelScroll!.node);
    if (GameData.bgmID === MENU_MUSIC) return;
    audio.stopAll();
    audio.playMusic(this.bgm);
    GameData.bgmID = MENU_MUSIC;
  }

  /** Also when the table changes. */
  private refresh(): void {
    this.showLevels();
    this.onItemFinish();
  }

  private showLevels(): void {
    const player = GameData.instance;
    const [top, count] = [player.getTopLevel(), player.getMaxLevel()];
    this.levelScroll!.numItems = count;
    this.dict.lblLevelProgress.get(Label).string = `${top}/${count}`;
    this.dict.bar.get(ProgressBar).progress = top / count;
    this.dict.ImgGameMode.get(GameModeDisplay).setGameMode(player.getGameMode());
    // The main series is called like this screen itself.
    const isNamed = !player.isFirstGameMode();
    this.dict.lblGameModeTitle.active = isNamed;
    this.dict.Progress.y = isNamed ? -20 : 8;
  }

  onItemRender(index: number, node: Node): void {
    const item = node.get(UILevelSelectItem);
    item.index = index;
    item.updateItem();
  }

  /** Brings the level into view from which the player comes back, and at first the next one. */
  onItemFinish(): void {
    const player = GameData.instance;
    const level = this.isBack ? player.getCurLevel() : player.getTopLevel() + 1;
    this.levelScroll!.scrollToIndex(Math.min(level, player.getMaxLevel()), 1);
  }

  onItemClick(index: number, node: Node): void {
    audio.playEffect(this.buttonSound);
    const player = GameData.instance;
    if (index >= player.getTopLevel() + 1) {
      wiggle(node.get(UILevelSelectItem).lockNode);
      return;
    }
    this.onClose();
    this.isBack = true;
    player.setCurLevel(index + 1);
    this.emit('level-select');
    if (!Platform.instance.getIsByteDance()) Platform.instance.showBannerAd();
  }

  /** Only hides it: the next opening shows the same list. */
  override onClose(): Promise<void> {
    return super.onClose(false);
  }

  onBtnBackClick(): void {
    audio.playEffect(this.buttonSound);
    engine.loadScene(ResPath.StartScene);
  }

  /** Some hosts cover the upper left corner. */
  private layOut(): void {
    const { btnBack, ImgGameMode } = this.dict;
    const platform = Platform.instance;
    if (platform.getIsOppo()) {
      btnBack.x = -214.116;
      ImgGameMode.get(Widget).top = 104.04;
    }
    if (platform.getIsKs()) btnBack.addComponent(Widget, { left: 99.91 });
  }
}
