import { Cfg } from '../../config';
import {
  component,
  engine,
  InputBlocker,
  instantiate,
  Label,
  Node,
  type Prefab,
  RichText,
  Widget,
} from '../../engine';
import { type ClickEntry, GameUtils, Manager, ResPath, SoundItemData, View } from '../../frame';
import { Platform, PlatformConfig, settings } from '../../platform';
import { FansDisplayItem } from '../fans-display/fansDisplayItem';
import { formatted } from '../format';
import { addLevelMark } from '../level-mark/add';
import { TOY_MODE } from '../modes';
import { regainRules } from '../power/regain';
import { GameData } from '../record';
import { SoundPath } from '../soundDefine';
import { switchNumber } from '../switches';
import { wiggle } from '../widget';
import { stretch } from './stretch';
import words from './words';

/** The modes that have a button of their own: the first rows of their table. */
const BUTTONS = 3;
/** Seconds between two wiggles of the side modes. */
const WIGGLE_EVERY = 5;
/** A test build opens every level and tells testers where new ones are announced. */
const TEST = 'test';
/** The version whose place in the switch `version` tells that this build is up to date. */
const VERSION = '1.7.9';

type Part =
  | 'Bottom'
  | 'btnGameMenu'
  | 'btnGameModeSelect'
  | 'btnHome'
  | 'btnJieYaShenQi'
  | 'btnRecruit'
  | 'btnSetting'
  | 'Fans'
  | 'GameModeMenu'
  | 'imgRemind'
  | 'lblNextFansDesc'
  | 'logo'
  | 'New Label'
  | 'RoleInfo'
  | 'scene'
  | 'Top'
  | 'versionLabel'
  | `${'btnStart' | 'iconGameMode' | 'lblStart'}${number}`;

/** The start screen: one tap leads to the first puzzle, others to the modes and panels. */
@component('UIGameStart')
export class UIGameStart extends View<Part> {
  fansDisplayItemPrefab: Prefab | null = null;
  /** Where the fans stand, slot by slot. */
  fansPlaceHolder: Node[] = [];

  private slots: FansDisplayItem[] = [];

  override clickHandlers(): ClickEntry[] {
    const { btnStart0, btnStart1, btnStart2, btnGameMenu, btnGameModeSelect } = this.dict;
    const { btnJieYaShenQi, btnSetting, RoleInfo, btnRecruit } = this.dict;
    return [
      [this.node, () => this.onBtnStartClick(0), this],
      [btnStart0, () => this.onBtnStartClick(0), this],
      [btnStart1, () => this.onBtnStartClick(1), this],
      [btnStart2, () => this.onBtnStartClick(2), this],
      [btnGameMenu, this.onBtnGameMenuClick, this],
      [btnGameModeSelect, () => this.emit(ResPath.UIGameModeSelect), this],
      [btnJieYaShenQi, () => this.enterMode(TOY_MODE), this],
      [btnSetting, this.onBtnSettingClick, this],
      [RoleInfo, this.onRoleClick, this],
      [btnRecruit, this.onBtnRecruitClick, this],
      ...(import.meta.env.VITE_OFFICE ? [[this.dict.btnHome, this.onBtnHomeClick, this]] : []),
    ];
  }

  override registerEventListener(): void {
    this.on('fans-place', this.onFansPlace);
    this.on('fans-subplace', () => this.initFansDisplay(false));
    this.on('fans-addrecruit', this.updateBtnRecruit);
    this.on('mapcount-update', this.updateView);
    // From the map a level opens over this scene: nothing of it shows between two levels.
    this.on(ResPath.LevelGame, () => void (this.node.active = false));
  }

  override onLoadComplete(): void {
    this.stretch();
  }

  override start(): void {
    const { dict } = this;
    this.schedule(() => {
      wiggle(dict.btnStart1);
      wiggle(dict.btnStart2);
    }, WIGGLE_EVERY);
    this.initFansDisplay(false);
    dict.versionLabel.get(Label).string = `v${PlatformConfig.appVer}`;
    this.updateUrl();
    this.updateView();
    if (!Platform.instance.getIsIOS()) return;
    dict.btnJieYaShenQi.active = false;
    dict.btnGameModeSelect.x = 0;
  }

  /** What hangs on tables and switches. They may come when the screen stands already. */
  private updateView(): void {
    for (let index = 0; index < BUTTONS; index++) this.decorate(index);
    this.dict.btnGameMenu.active = Cfg.GameMode.filter({ NewYearMode: '0' }).length > BUTTONS;
    this.updateLblNextUnlockLabel();
    this.updateBtnRecruit();
    // Only videos bring them.
    const hasFans = Platform.instance.getHasVideos() && switchNumber('Fansmode') !== 1;
    this.showFansArea(PlatformConfig.appVer === TEST || hasFans);
  }

  // ---- Modes -------------------------------------------------------------------------------------------

  onBtnStartClick(index: number): void {
    this.click();
    const mode = Cfg.GameMode.get(index + 1)?.GameModeID;
    if (mode === undefined) return;
    const player = GameData.instance;
    if (!player.getGameModeIsUnlock(mode)) {
      this.emit(ResPath.UIGameModeUnlockTips, mode);
      return;
    }
    if (Platform.instance.getHasPowerSystem() && player.getIsFristLogin()) {
      player.setPower(Math.max(player.getPower(), regainRules().maxPower));
      player.setIsFristLogin(false);
    }
    this.enterMode(mode);
  }

  /** The way to the office leads over the map of the main series, whatever was played last. */
  private onBtnHomeClick(): void {
    const player = GameData.instance;
    player.setGameMode(player.getFirstMode());
    this.emit(ResPath.UIHome);
  }

  private enterMode(mode: number): void {
    GameData.instance.setGameMode(mode);
    engine.loadScene(ResPath.GameScene);
  }

  onBtnGameMenuClick(): void {
    this.click();
    this.dict.GameModeMenu.active = !this.dict.GameModeMenu.active;
  }

  /** Gives a mode's button its badge, its icon and its name. */
  private decorate(index: number): void {
    const row = Cfg.GameMode.get(index + 1);
    const button = this.dict[`btnStart${index}`];
    if (!row || !button) return;
    addLevelMark(button, row.GameModeID);
    Manager.Res.setSprite(`vipra3/ui/gamemode/icon/${row.GameModeID}`, this.dict[`iconGameMode${index}`]);
    const name = this.dict[`lblStart${index}`]?.getComponent(Label);
    if (name) name.string = row.Desc;
  }

  // ---- Fans --------------------------------------------------------------------------------------------

  private onFansPlace(): void {
    this.initFansDisplay(true);
    this.updateBtnRecruit();
  }

  /** Fills the slots; each gets its item when it is first needed. */
  initFansDisplay(isAction: boolean): void {
    const player = GameData.instance;
    for (const [index, place] of this.fansPlaceHolder.entries()) {
      this.slots[index] ??= this.addSlot(index, place);
      const id = player.getFansPlaceID(index);
      this.slots[index].setData({ id, isUnlock: id > 0, colorHex: shadowOf(index), isAction });
    }
    this.dict.imgRemind.active = player.getFansRecruitLen() > 0;
  }

  private addSlot(index: number, place: Node): FansDisplayItem {
    const item = place.add(instantiate(this.fansDisplayItemPrefab!)).get(FansDisplayItem);
    item.index = index;
    return item;
  }

  updateBtnRecruit(): void {
    this.dict.btnRecruit.active = GameData.instance.getFansRecruitLen() > 0;
  }

  onBtnRecruitClick(): void {
    this.click();
    if (!GameData.instance.recruitFans()) GameUtils.showText(words.nobody.zh);
  }

  onRoleClick(): void {
    this.click();
    this.emit(ResPath.UIRoleInfo);
    this.emit('gamelog', 'Role_me_click');
  }

  /** How many levels of the main series the next theme or fan is away, whichever is nearer. */
  updateLblNextUnlockLabel(): void {
    const player = GameData.instance;
    const themes = player.getNextGameModeUnlockLevel();
    const fans = player.getNextUnlockFansRoleLevel() - player.getTopLevelByGameMode(player.getFirstMode());
    const isFans = fans > 0 && (themes <= 0 || themes > fans);
    const count = isFans ? fans : themes;
    const { lblNextFansDesc } = this.dict;
    lblNextFansDesc.active = count > 0;
    const text = isFans ? words.untilFan : words.untilTheme;
    lblNextFansDesc.get(RichText).string = formatted(text.zh, count);
  }

  /** The fans take the place of the picture under the name. */
  private showFansArea(isShown: boolean): void {
    const { Fans, RoleInfo, btnRecruit, lblNextFansDesc, logo } = this.dict;
    logo.active = !isShown;
    for (const part of [Fans, RoleInfo]) part.active = isShown;
    lblNextFansDesc.get(RichText).enabled = isShown;
    if (isShown) return;
    for (const part of [btnRecruit, lblNextFansDesc]) part.active = false;
  }

  // ---- Other buttons -----------------------------------------------------------------------------------

  onBtnSettingClick(): void {
    this.click();
    this.emit(ResPath.UISetting);
  }

  private click(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }

  // ---- Test builds -------------------------------------------------------------------------------------

  updateUrl(): void {
    const isTest = PlatformConfig.appVer === TEST;
    const notice = this.dict['New Label'];
    notice.active = isTest;
    if (isTest) {
      notice.get(Label).string = formatted(words.testers.zh, settings.contacts.tests);
      const player = GameData.instance;
      for (const { GameModeID } of Cfg.GameMode.getAll().values()) {
        player.setTopLevelByGameMode(GameModeID, player.getMaxLevelByGameMode(GameModeID));
      }
    }
    const versions: unknown = Platform.instance.server.getSwitchAny('version');
    const isCurrent = Array.isArray(versions) && versions.includes(VERSION);
    if (isTest && !isCurrent) this.refuse();
  }

  /** An outdated test build only tells where the new one is. */
  private refuse(): void {
    const cover = new Node('cover').put({ width: 1334, height: 2000 });
    const told = formatted(words.outdated.zh, settings.contacts.tests);
    cover.addComponent(InputBlocker);
    cover.on('start', () => GameUtils.showText(told), this);
    this.node.add(cover);
  }

  // ---- Layout ------------------------------------------------------------------------------------------

  /** A taller phone gives the scene between the name and the buttons more room. */
  private stretch(): void {
    const room = stretch();
    const { Top, Bottom, scene } = this.dict;
    Top.get(Widget).top = room.above;
    Bottom.get(Widget).bottom = room.below;
    scene.y = room.scene;
  }
}

/** The slots' silhouettes fade from row to row. */
const shadowOf = (index: number): string => (index < 6 ? '818181' : index < 11 ? '9e9e9e' : 'c6c6c6');
