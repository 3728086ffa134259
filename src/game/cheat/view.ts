/*
 * Turns taps on the cheat panel into changes of the player's record, the advertisements, the
 * language or the idle mode. The handlers are paired with nodes by name. Those of the idle mode
 * all pass through one method, which reads the two input fields, checks that the mode runs and
 * that the id is known, and only then acts. Most outcomes are told by a toast.
 */
import { component, Label } from '../../engine';
import {
  BigNum,
  type ClickEntry,
  type ClickHandler,
  GameUtils,
  SoundItemData,
  startDebug,
} from '../../frame';
import { Language } from '../../language';
import type { Text } from '../../language/text';
import { Platform } from '../../platform';
import { GameData } from '../record';
import { SoundPath } from '../soundDefine';
import { givePower } from '../stamina';
import { DialogView } from '../widget';
import { type IdleGame, idleGame, isAdviser, isOffice } from './idleGame';
import { InputField } from './inputField';
import words from './words';

/** What a tap gives. */
const POWER = 100;
const COINS = 50;

/** Sets progress, coins, stamina, advertisements and the language, for those who test the game. */
@component('UICheatView')
export class UICheatView extends DialogView {
  /** The debug panel was started from here. */
  isBug = false;

  override clickHandlers(): ClickEntry[] {
    const buttons: Record<string, ClickHandler> = {
      btnClose: this.onClose,
      btnFullAd: this.onBtnFullAdClick,
      btnOpenAllLevel: this.onBtnOpenAllLevelClick,
      btnAdSuc: () => Platform.instance.stopAllAd(),
      btnChangeLanguage: this.onBtnChangeLanguageClick,
      btnAddPower: () => givePower(POWER),
      btnShowLevelID: () => this.emit('show-levelID'),
      btnSetAdviserLevel: this.onBtnSetAdviserLevelClick,
      btnSetOfficeLevel: this.onBtnSetOfficeLevelClick,
      btnSetOfficeCanUnlock: this.onBtnSetOfficeCanUnlockClick,
      btnSetGold: this.onBtnSetGoldClick,
      btnOpenDebug: this.onBtnOpenDebugClick,
      btnKey1: this.onBtnKeyClick,
      btnKey100: this.onBtnKeyClick,
    };
    // Names without a node in the layout are dropped, so a button can be left out of the prefab
    // without touching this table.
    const present = Object.entries(buttons).filter(([name]) => this.dict[name]);
    // The view goes along as the target, because methods such as onBtnKeyClick are taken off it
    // unbound and need their this.
    return present.map(([name, handler]) => [this.dict[name], handler, this]);
  }

  /**
   * The prefab's caption is fixed to Chinese, so it has to be set again if the panel opens in
   * English.
   */
  override onLoadComplete(): void {
    this.showLanguage();
  }

  // ---- Advertisements, levels and balances -------------------------------------------------------------

  onBtnFullAdClick(): void {
    this.click();
    const player = GameData.instance;
    player.isFullAdTest = !player.isFullAdTest;
    this.toast(player.isFullAdTest ? words.fullAdOn : words.fullAdOff);
  }

  onBtnOpenAllLevelClick(): void {
    // With a maximum of 200 levels, the top level becomes 199.
    GameData.instance.setTopLevel(GameData.instance.getMaxLevel() - 1);
    this.toast(words.openedAll);
  }

  onBtnKeyClick(): void {
    this.click();
    GameData.instance.addKey(COINS);
  }

  // ---- The language ------------------------------------------------------------------------------------

  onBtnChangeLanguageClick(): void {
    const language = Language.instance;
    // Any language other than Chinese goes to Chinese first: from German, it takes two taps to
    // reach English.
    language.lan = language.lan === 'zh' ? 'en' : 'zh';
    this.showLanguage();
  }

  private showLanguage(): void {
    const caption = Language.instance.lan === 'en' ? words.english : words.chinese;
    this.dict.lblLanguage.get(Label).string = caption.zh;
  }

  // ---- The idle office mode ----------------------------------------------------------------------------

  onBtnSetAdviserLevelClick(): void {
    this.change(isAdviser, (game, id, value) => {
      game.setAdviserLevelByID(id, value);
      this.toast(words.adviserSet);
    });
  }
  onBtnSetOfficeLevelClick(): void {
    this.change(isOffice, (game, id, value) => game.setOfficeLevelByID(id, value));
  }
  onBtnSetOfficeCanUnlockClick(): void {
    const unlock = (game: IdleGame, id: number, value: number) => {
      game.setOfficeCanUnlock(id, Boolean(value));
      this.toast(words.officeUnlock);
    };
    // Without a usable id this acts on office 2, where the other idle buttons take 1.
    this.change(isOffice, unlock, 2);
  }
  /** The id is the number, the value its order of magnitude. */
  onBtnSetGoldClick(): void {
    // No id is checked here, since the first field holds an amount: 3 and 4 make a BigNum of
    // number 3 and unit 4.
    this.change(
      () => true,
      (game, id, value) => {
        game.addIdleGold(new BigNum(id, value));
        if (Platform.instance.getIsByteDance()) Platform.instance.updateRealNameTime();
      },
    );
  }

  /** Changes the mode with the two numbers of the panel, if the mode runs and knows the id. */
  private change(
    isKnown: (id: number) => boolean,
    act: (game: IdleGame, id: number, value: number) => void,
    usualID = 1,
  ): void {
    const game = idleGame();
    // Both 0 and NaN are falsy, so a zero or a text that is no number gives the usual id. A
    // negative number passes on, and isAdviser and isOffice refuse it.
    const id = this.numberIn('eID') || usualID;
    // The mode is checked first: while it is not running, even an unknown id gets the toast about
    // the mode.
    if (!game) this.toast(words.noIdleGame);
    else if (!isKnown(id)) this.toast(words.noSuchID);
    else act(game, id, this.numberIn('eValue') || 1);
  }

  private numberIn(name: string): number {
    return Number(this.dict[name].get(InputField).string);
  }

  // ---- The log -----------------------------------------------------------------------------------------

  async onBtnOpenDebugClick(): Promise<void> {
    // Taps alternate: the first starts the debug panel, the second hides it, the third starts it
    // again.
    this.isBug = !this.isBug;
    if (this.isBug) {
      startDebug(true, true);
      return;
    }
    // Loaded on demand, so that this view does not pull in the debug panel's module when it is
    // itself loaded.
    const { DebugPanel } = await import('../../frame/debug/debugPanel');
    // The root may be absent or already destroyed, and then there is nothing to hide. Otherwise it
    // is only deactivated, not destroyed.
    if (DebugPanel.Instance.root?.isValid) DebugPanel.Instance.root.active = false;
  }

  private click(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }
  private toast(text: Text): void {
    GameUtils.showText(text.zh);
  }
}
