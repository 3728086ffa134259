/*
 * Fills the popup about one fan from the record that the controller writes before it opens. A fan
 * the player has is shown with a line of speech; for a missing one the page tells of a level or
 * offers a video. onLoadComplete has to run first, since it fetches the record that the other
 * methods read. A watched video stores the fan, marks the record as owned and runs updateView
 * again, which turns the same popup to the first page.
 */
import { Cfg, type FansRoleRow } from '../../config';
import { component, host, Label, type Node, RichText, type Sprite } from '../../engine';
import { type ClickEntry, GameUtils, Manager, SoundItemData } from '../../frame';
import { Platform } from '../../platform';
import '../fans/names';
import { formatted } from '../format';
import { GameData } from '../record';
import { SoundPath } from '../soundDefine';
import { hasVideoRow } from '../switches';
import { watchVideo } from '../video';
import { clicks, DialogView } from '../widget';
import { UIItemInfoTipsCtrl, type UIItemInfoTipsData } from './ctrl';
import words from './words';

/** A level alone gives the role, without a video. */
const BY_LEVEL = 1;

type Part =
  | 'btnClose'
  | 'btnClose_tt'
  | 'btnOK'
  | 'btnOKRecruit'
  | 'btnVideo'
  | 'btnVideo_tt'
  | 'lblName'
  | 'lblWatch'
  | 'sp_an'
  | 'tt';

/** Shows a fan, or tells how to get one who is missing. */
@component('UIItemInfoTipsView')
export class UIItemInfoTipsView extends DialogView<Part> {
  getPage: Node | null = null;
  recruitPage: Node | null = null;
  videoPage: Node | null = null;
  itemDisplay: Sprite | null = null;
  shadowRecruit: Sprite | null = null;
  shadowVideo: Sprite | null = null;
  /** What the fan says. */
  lblLine: Label | null = null;

  data: UIItemInfoTipsData | null = null;
  /**
   * True from the click until the video settles, so that a second click can't start another one.
   */
  private isAsking = false;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onBtnOK,
      btnClose_tt: this.onBtnOK,
      btnOK: this.onBtnOK,
      btnOKRecruit: this.onBtnOK,
      btnVideo: this.onBtnVideoUnlock,
      btnVideo_tt: this.onBtnVideoUnlock,
    });
  }

  override onLoadComplete(): void {
    this.data = UIItemInfoTipsCtrl.data;
  }

  override onOpen(): void {
    this.updateView();
    this.dict.lblWatch.get(RichText).string = formatted(words.watch.zh);
    if (Platform.instance.getIsByteDance()) Manager.Res.setSprite('vipra3/ui/common/sp_an2', this.dict.sp_an);
    const hasRow = hasVideoRow();
    this.dict.tt.active = hasRow;
    // The tt row has its own video and give-up buttons, so the plain pair hides whenever the row
    // shows.
    this.dict.btnVideo.active = this.dict.btnClose.active = !hasRow;
  }

  /**
   * Undefined when the config has no row for the id: name and line are then undefined, and a
   * watched video unlocks nothing.
   */
  private get fan(): FansRoleRow | undefined {
    return Cfg.FansRole.get(this.data!.vo.id);
  }

  /**
   * Leaves exactly one page active. Owning the fan outweighs the type: a missing fan of type 3
   * gets videoPage, and the same fan once owned gets getPage.
   */
  updateView(): void {
    const { id, isGet, type } = this.data!.vo;
    const isByLevel = type === BY_LEVEL;
    this.getPage!.active = isGet;
    this.videoPage!.active = !isGet && !isByLevel;
    this.recruitPage!.active = !isGet && isByLevel;
    if (isGet) Manager.Res.setSprite(`vipra3/ui/role_big/${id}`, this.itemDisplay);
    else
      Manager.Res.setSprite(`vipra3/ui/role_shadow/${id}`, isByLevel ? this.shadowRecruit : this.shadowVideo);
    this.dict.lblName.get(Label).string = this.fan?.roleName;
    this.lblLine!.string = this.fan?.desc;
    this.report('Role_adrecruit_show_');
  }

  onBtnOK(): void {
    this.click();
    this.onClose();
  }

  /** One video for one fan, who goes on stage at once. */
  onBtnVideoUnlock(): void {
    this.click();
    if (this.isAsking) return;
    this.isAsking = true;
    this.report('Role_adrecruit_click_');
    // Read before the wait, so that unlock gets the fan who was clicked.
    const { fan } = this;
    Object.assign(host.globals, { currentVideoType: 'adrecruitGetFans', adrecruitGetFans_ID: this.tag });
    const settle = () => {
      this.isAsking = false;
    };
    // settle also handles a rejection: a video that fails frees the button and gives no fan.
    watchVideo().then(() => {
      settle();
      if (fan) this.unlock(fan);
    }, settle);
  }

  private unlock({ id, roleName }: FansRoleRow): void {
    this.report('Role_adrecruit_end_');
    Object.assign(host.globals, { currentVideoType: '', adrecruitGetFans_ID: null });
    GameData.instance.addFansPlaceID(id);
    GameData.instance.setFansNum(id, 1, true);
    GameUtils.showText(formatted(words.got.zh, roleName));
    // The popup may be gone when the video ends. The fan is stored by then, and only the redrawing
    // is left out.
    if (!this.isValid) return;
    this.data!.vo.isGet = true;
    this.updateView();
  }

  private get tag(): string {
    return GameUtils.getNumFromat(this.data!.vo.id, 3);
  }
  private report(event: string): void {
    this.emit('gamelog', event + this.tag);
  }
  private click(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }
}
