import { Beginning } from '../../component/level';
import { Cfg, type TipsRow } from '../../config';
import {
  audio,
  clock,
  component,
  instantiate,
  type Label,
  type Node,
  type Prefab,
  resources,
  type Sound,
} from '../../engine';
import { type ClickEntry, LogUtils, Manager, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { formatted } from '../format';
import { LevelGameCtrl } from '../level-game/ctrl';
import { VIDEO_COINS } from '../prices';
import { switchNumber } from '../switches';
import { clicks, DialogView, write } from '../widget';
import { hintPath } from './hintPath';
import { HINT_UNSHOWN } from './hintPlayer';
import words from './words';

/** A hint comes as a text, or a hand acts it out on a picture of the level. */
const WRITTEN = 1;
const SHOWN = 2;
/** Seconds until a hint whose picture is still on its way is read meanwhile, and those that a reader gets. */
const [PATIENCE, READING] = [1, 4];

/** Shows the hint of the present level. Whoever opens it has seen to the payment. */
@component('UITipsView')
export class UITipsView extends DialogView<
  | 'AnimParent'
  | 'bottomTip'
  | 'btnBack'
  | 'btnOK'
  | 'Currency'
  | 'imgBolt'
  | 'imgCoin'
  | 'lblReward'
  | 'note'
  | 'pages'
> {
  /** The page of the text, and the one of the picture. */
  pags: Node[] = [];
  lblTips1: Label | null = null;
  btnClose: Node | null = null;
  buttonSound: Sound | null = null;

  tipsType = WRITTEN;
  /** The hint's line in the table. */
  config: TipsRow | null = null;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnBack: this.onBtnCloseClick, btnOK: this.onBtnVideoKeyClick });
  }

  override onLoadComplete(): void {
    this.on(HINT_UNSHOWN, this.showText);
    // Some levels solve themselves in the end: what is said about them goes with them.
    this.on('game-result', this.onClose);
  }

  /** Runs again when a further hint is paid while the panel is open. */
  override onOpen(): void {
    const levelID = LevelGameCtrl.data.shownID;
    this.config = Cfg.Tips.filter({ levelID }).pop() ?? null;
    this.tipsType = this.config?.tipsType ?? (resources.has('prefab', this.hintPath) ? SHOWN : WRITTEN);
    if (this.tipsType === SHOWN) this.showPicture();
    else this.showText();
    this.delayClose();
    this.placeForHost();
  }

  private get hintPath(): string {
    return hintPath(LevelGameCtrl.data.shownID);
  }

  private showPage(shown: number): void {
    for (const [index, page] of this.pags.entries()) page.active = index === shown;
  }

  private showText(instead: 'afresh' | 'decided' | null = null): void {
    this.showPage(0);
    const { isLost, isDecided } = LevelGameCtrl.data.shownLevel?.get(Beginning) ?? {};
    const told = instead ? words.lostShown : words.lost;
    const note = isLost ? told : isDecided ? words.decided : instead && words[instead];
    write(this, 'note', note ? formatted(note.zh) : '');
    const text = LevelGameCtrl.data.getTipNumber() > 0 ? (this.config?.tips1 ?? '') : '???';
    if (this.lblTips1) this.lblTips1.string = formatted('%s', text);
  }

  /** On a slow line the written hint is there meanwhile, and nobody is torn away from it. */
  private showPicture(): void {
    this.showPage(1);
    const { AnimParent } = this.dict;
    AnimParent.destroyAllChildren();
    let readUntil = 0;
    const read = () => {
      readUntil = clock.time + READING;
      this.showText();
    };
    const slow = this.scheduleOnce(read, PATIENCE);
    const show = (hint: Prefab) => {
      // Whoever was quick with the button has asked twice.
      if (!AnimParent.isValid || AnimParent.children.length > 0) return;
      this.showPage(1);
      AnimParent.add(instantiate(hint));
    };
    resources.load<Prefab>('prefab', this.hintPath).then(
      (hint) => {
        slow.stop();
        this.scheduleOnce(() => show(hint), Math.max(0, readUntil - clock.time));
      },
      (error) => {
        slow.stop();
        LogUtils.error('[UITips] 加载tips预制失败', error);
        if (this.isValid) this.showText();
      },
    );
  }

  /** Keeps a tap that was meant for the level from closing the panel. */
  private delayClose(): void {
    const { btnClose } = this;
    if (!btnClose || !switchNumber('delayclose')) return;
    btnClose.active = false;
    this.scheduleOnce(() => {
      btnClose.active = true;
    });
  }

  private placeForHost(): void {
    const platform = Platform.instance;
    const isBare =
      platform.getIsKs() || platform.getIsByteDance() || platform.getIsOppo() || !platform.getHasVideos();
    const hasPower = platform.getHasPowerSystem();
    const { btnOK, bottomTip, Currency, imgBolt, imgCoin, pages } = this.dict;
    for (const part of [btnOK, Currency]) part.active = !isBare;
    // What the button says is what its video gives: only coins pay for hints and skips.
    imgBolt.active = hasPower;
    for (const part of [imgCoin, bottomTip]) part.active = !hasPower;
    write(this, 'lblReward', `+${hasPower ? switchNumber('staminaPerAds') : VIDEO_COINS}`);
    if (isBare) pages.y = -20;
    else this.emit(ResPath.UICurrency);
  }

  onBtnCloseClick(): void {
    audio.playEffect(this.buttonSound);
    this.onClose();
  }

  /** Goes for more. */
  onBtnVideoKeyClick(): void {
    this.emit('video-key');
    this.onClose();
  }

  override onClose(): Promise<void> {
    const closing = super.onClose();
    closing.then(
      () => Manager.UI.close(ResPath.UICurrency),
      () => {},
    );
    return closing;
  }
}
