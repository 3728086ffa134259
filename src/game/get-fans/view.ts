/*
 * Runs the choice of an egg after a win, in one or two rounds. On opening it looks up the level's
 * fan, counts the eggs and starts a countdown; a tap or the countdown leads to `chooseHandle`,
 * which loads the picture, bursts the shell, lets the fan grow and then shows the others and the
 * buttons. A watched video either claims the level's fan or starts the second round with new
 * shells. `chooseTimes` tells the rounds apart, and `isStopClick` blocks choices from one opening
 * until the next round.
 */
import { Cfg, type FansRoleRow } from '../../config';
import {
  ClipPlayer,
  clickLock,
  component,
  delay,
  Figure,
  host,
  Layout,
  type Node,
  randomOf,
  Sprite,
  set,
  to,
  tween,
} from '../../engine';
import { type ClickEntry, GameUtils, Manager, ResPath, SoundItemData } from '../../frame';
import { Platform } from '../../platform';
import { WinPage } from '../after-win';
import common from '../after-win/words';
import '../fans/names';
import pig from '../pig-reward/words';
import { GameData } from '../record';
import { SoundPath } from '../soundDefine';
import { switchNumber } from '../switches';
import { watchVideo } from '../video';
import { clicks, write } from '../widget';
import { UIGetFansCtrl, type UIGetFansData } from './ctrl';
import words from './words';

/** Seconds until an egg is chosen for the player. */
const PATIENCE = 5;
/**
 * The places of the eggs from left to right; the length is also the largest number that can be
 * shown.
 */
const EGGS = [0, 1, 2];
/** The way to get a role by a level and a video. */
const LEVEL_AND_VIDEO = 3;
/** How large the won fan and those of the other eggs are shown. */
const SIZE = { won: { fan: 0.7, base: 1.4 }, other: { fan: 0.55, base: 1 } };

/** Three eggs after a win. Whichever is opened first holds the fan of the level; a video opens a second one. */
@component('UIGetFansView')
export class UIGetFansView extends WinPage {
  /**
   * Set when the page has loaded; `updateView` and `goHomeHandle` rely on it without a check.
   */
  data: UIGetFansData | null = null;
  surplusTime = PATIENCE;
  /** Eggs opened. */
  chooseTimes = 0;
  /** An egg is being opened. */
  isStopClick = false;
  /**
   * Counts the egg with the shown fan as well, so it is one more than the roles in
   * `otherEggRoleIDList`.
   */
  currentEggAmount = 1;
  /** The roles in the other eggs. */
  otherEggRoleIDList: number[] = [];
  /** The role that is shown. */
  mainEggData: FansRoleRow | null = null;
  /** How the level's role is got; 1 once it has been claimed. */
  currentFirstEggGetWay = 1;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      // The eggs need arrow functions because each passes its place; the other handlers take
      // nothing.
      egg0: () => this.chooseHandle(0),
      egg1: () => this.chooseHandle(1),
      egg2: () => this.chooseHandle(2),
      goHome: this.goHomeHandle,
      tryAgain: this.tryAgainHandle,
      btnClose: this.onClose,
    });
  }

  override onLoadComplete(): void {
    this.data = UIGetFansCtrl.data;
  }

  override onOpen(): void {
    this.updateView();
  }

  /** One of the parts that each egg has, by its name and the egg's place. */
  private egg(name: string, index: number): Node {
    return this.dict[`${name}${index}`];
  }

  private show(names: readonly string[], isShown: boolean): void {
    for (const name of names) this.dict[name].active = isShown;
  }

  /**
   * Prepares the first round. The order matters: the number of eggs and the way to get the fan
   * must be known before the buttons are prepared from them.
   */
  updateView(): void {
    const player = GameData.instance;
    this.mainEggData = this.data!.getRoleRewardByLevel(this.data!.vo.currentLevel);
    this.currentFirstEggGetWay = this.mainEggData?.getWay ?? 1;
    // A fan that needs no video is the player's at once, so closing the page before an egg is
    // opened doesn't lose it. One that needs a video is added when it is claimed.
    if (this.mainEggData && this.currentFirstEggGetWay === 1) player.addFansRecruit(this.mainEggData.id);
    this.emit('gamelog', 'Role_recruitbutton_show');
    this.otherEggRoleIDList = player.getVideoRoleList();
    // Two missing fans make three eggs, none makes one.
    this.setEggAmount(1 + this.otherEggRoleIDList.length);
    if (this.currentFirstEggGetWay === LEVEL_AND_VIDEO) {
      write(this, 'lblGoHome', pig.giveUp.zh);
      write(this, 'lblTryAgain', words.take.zh);
      write(this, 'title', words.claim.zh);
    }
    this.prepareButtons();
    this.show(['name0', 'name1', 'name2', 'hook', 'alreadyGet', 'btnGroup'], false);
    this.initAutoOpenTimer();
    this.report('Role_reward_appear_');
  }

  private setEggAmount(count: number): void {
    this.currentEggAmount = count;
    // Fills the places from the left, so two eggs stand at 0 and 1 and place 2 stays empty.
    for (const index of EGGS) this.egg('egg', index).active = index < count;
  }

  private prepareButtons(): void {
    const { tryAgain, btnGroup } = this.dict;
    const isByteDance = Platform.instance.getIsByteDance();
    const hasOthers = this.currentEggAmount > 1;
    // With a single egg the button still has a use when the level's own fan has to be claimed by a
    // video.
    tryAgain.active = hasOthers || this.currentFirstEggGetWay === LEVEL_AND_VIDEO;
    // The places are swapped when there are other eggs, the switch is 0 and the count of visits is
    // even: 0 swaps, 1 doesn't, 2 does again.
    const isSwapped =
      hasOthers && switchNumber('FansButtonSwitch') === 0 && GameData.instance.getEnterEggTimes() % 2 === 0;
    btnGroup.get(Layout).reversed = isSwapped;
    this.dict.tryAgainRow.get(Layout).reversed = isByteDance;
    if (isByteDance) Manager.Res.setSprite('vipra3/ui/common/sp_gs2', this.dict.sp_an);
  }

  // ---- Choosing ----------------------------------------------------------------------------------------

  /** Counts down, and then chooses for the player. */
  initAutoOpenTimer(): void {
    this.dict.btnClose.active = false;
    this.showSeconds(PATIENCE);
    // Runs once a second and takes one off: 4, 3, 2, 1, and at 0, on the fifth call, it goes on to
    // choose.
    this.schedule(() => {
      this.showSeconds(this.surplusTime - 1);
      if (this.surplusTime > 0) return;
      // Stopped here and not just in `chooseHandle`, which may return early; otherwise the count
      // would go on below zero.
      this.unscheduleAllCallbacks();
      this.dict.countDown.active = false;
      // Three eggs give the middle one, fewer give the first, which is there in any case.
      this.chooseHandle(this.currentEggAmount === EGGS.length ? 1 : 0);
    }, 1);
  }

  private showSeconds(seconds: number): void {
    this.surplusTime = seconds;
    write(this, 'time', String(seconds));
  }

  @clickLock(0.3)
  chooseHandle(index: number): void {
    // The lock on clicks lasts 0.3 seconds, the opening much longer. This flag therefore holds
    // back further taps until `chooseAgain` clears it, and `isLeft` does so once the player is on
    // the way out.
    if (this.isStopClick || this.isLeft) return;
    this.isStopClick = true;
    this.chooseTimes++;
    // Halts the rocking of both sets of shells and sets them upright, since a clip that is stopped
    // midway would leave its egg tilted.
    for (const egg of EGGS.flatMap((each) => [this.egg('eggDb', each), this.egg('secondEggDb', each)])) {
      egg.get(ClipPlayer).stop();
      egg.angle = 0;
    }
    // Ends the countdown. It must come before `open`, which schedules its sounds and its next step
    // on this same component and would lose them.
    this.unscheduleAllCallbacks();
    this.show(['countDown', 'tipText'], false);
    this.open(index);
  }

  /**
   * Depends on the count having been raised already: 1 means the first set, anything else the
   * second.
   */
  private get eggs(): string {
    return this.chooseTimes === 1 ? 'eggDb' : 'secondEggDb';
  }

  /** Opens an egg when its fan is there; without a picture, it opens all the same. */
  private async open(index: number): Promise<void> {
    // The shell waits for the picture, so the fan can't appear half loaded. The page may be closed
    // meanwhile, hence the check that follows.
    await this.loadFan(index, this.mainEggData?.id);
    if (!this.isValid) return;
    this.egg(this.eggs, index).get(Figure).play('strong', 1);
    for (let set = 0; set < this.chooseTimes; set++) {
      this.schedule(() => this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick)), 0.18, 3);
    }
    // In the clip the shaking ends at 0.46 and the halves part from then on, so at 0.5 the fan
    // starts to grow just as the shell opens.
    this.scheduleOnce(() => this.onCallAnimationPlayComplete(index), 0.5);
  }

  private async loadFan(index: number, id: number | undefined): Promise<void> {
    const sprite = this.egg('role', index).get(Sprite);
    // A failed load becomes null instead of an error, so the opening goes on with an empty
    // picture.
    const picture = await Manager.Res.getSprite('vipra3/ui/role_big/', String(id)).catch(() => null);
    // The node can be destroyed while the picture loads.
    if (sprite.isValid) sprite.frame = picture;
  }

  // ---- Showing who was in the eggs ---------------------------------------------------------------------

  onCallAnimationPlayComplete(index: number): void {
    const { lightNode, hook, alreadyGet, tryAgain } = this.dict;
    const role = this.egg('role', index);
    // `role` is a child of its egg, while the light, the mark and the line stand beside the eggs.
    // Going through world space turns the place of egg 2 into x 238 for them; their heights stay
    // as laid out.
    const { x } = hook.parent!.toLocal(role.worldPosition);
    for (const node of [lightNode, hook, alreadyGet]) node.x = x;
    this.show(['lightNode', 'hook', 'alreadyGet'], true);
    tween(lightNode, set({ scale: 0, opacity: 0 }), to(0.5, { scale: 1, opacity: 255 }));
    write(this, 'title', words.congratulations.zh);
    // There are two rounds at most, so no further video is offered after the second.
    if (this.chooseTimes === 2) tryAgain.active = false;
    // The report, the hop and the other eggs wait until the won fan has grown; the buttons come
    // last, through `revealOthers`.
    this.reveal(index, this.mainEggData, SIZE.won, () => {
      this.report('Role_reward_get_');
      role.get(ClipPlayer).play();
      this.revealOthers(index);
    });
  }

  /** A fan grows out of its egg. */
  private reveal(index: number, fan: FansRoleRow | null, size: typeof SIZE.won, shown: () => void): void {
    const [role, base, name] = ['role', 'di', 'name'].map((part) => this.egg(part, index));
    for (const part of [role, base, name]) part.active = true;
    write(this, `name${index}`, fan?.roleName ?? '');
    tween(base, set({ scale: 0 }), to(0.5, { scale: size.base, opacity: 100 }));
    // The growing takes 0.5 seconds and the pause 0.3, so what follows comes after 0.8.
    const growing = tween(
      role,
      set({ scale: 0, opacity: 0 }),
      to(0.5, { scale: size.fan, opacity: 255 }),
      delay(0.3),
    );
    // A tween that was stopped ends with something other than 'done', and then nothing follows.
    growing.ended.then((end) => {
      if (end === 'done' && this.isValid) shown();
    });
  }

  /** The fans that the player has missed. */
  private revealOthers(chosen: number): void {
    // May be called once per missed egg; showing the group again changes nothing.
    const showButtons = () => this.show(['btnGroup'], true);
    const others = EGGS.filter((index) => index !== chosen && index < this.currentEggAmount);
    // Without another egg no tween would ever call for the buttons, and the player would be stuck
    // here.
    if (others.length === 0) showButtons();
    for (const [place, index] of others.entries()) {
      // The roles are dealt by place in the list, not by place on the page: if egg 1 was chosen,
      // egg 0 gets the first role and egg 2 the second.
      const fan = Cfg.FansRole.get(this.otherEggRoleIDList[place]) ?? null;
      this.egg(this.eggs, index).get(Figure).play('weak', 1);
      // Not awaited, so both eggs open side by side and a slow picture delays just its own fan.
      this.loadFan(index, fan?.id).then(() => {
        if (this.isValid) this.reveal(index, fan, SIZE.other, showButtons);
      });
    }
  }

  // ---- The ways on -------------------------------------------------------------------------------------

  goHomeHandle(): void {
    if (this.isLeft) return;
    // Set before anything is emitted, so a second tap can't open the result again.
    this.isLeft = true;
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
    this.emit(ResPath.UIResultView, this.data!.vo.currentLevel);
    this.onClose();
  }

  @clickLock(0.5)
  tryAgainHandle(): void {
    // As long as the level's fan is unclaimed, the button claims it. `onClaimed` sets the way to
    // 1, and from then on the same button leads to a second choice.
    if (this.currentFirstEggGetWay === LEVEL_AND_VIDEO) {
      const fan = this.mainEggData!.id;
      this.earn(
        watchVideo,
        () => GameData.instance.addFansRecruit(fan),
        () => this.onClaimed(),
      );
      return;
    }
    this.report('Role_reward_ad_click_');
    host.globals.currentVideoType = 'secondGetFans';
    // Refuses a third round before a video is asked for.
    if (this.chooseTimes === 2) return;
    const onWatched = () => {
      this.report('Role_reward_ad_end_');
      host.globals.currentVideoType = '';
      this.winAnother();
    };
    this.earn(watchVideo, onWatched, () => this.chooseAgain());
  }

  private onClaimed(): void {
    GameUtils.showText(words.taken.zh);
    write(this, 'lblGoHome', common.next.zh);
    // With one egg there is nothing more to win, so the button goes and the way on remains.
    if (this.currentEggAmount === 1) {
      this.dict.tryAgain.active = false;
      return;
    }
    this.currentFirstEggGetWay = 1;
    write(this, 'lblTryAgain', words.again.zh);
    write(this, 'title', words.more.zh);
  }

  /** The player has the video's fan at once, also without opening its egg: it is in whichever is chosen. */
  private winAnother(): void {
    // Say the missed fans are 5 and 6 and 7 joins them. If 6 is drawn, 5 and 7 stay for the other
    // eggs, and the new round has three eggs again.
    const fans = this.withAnother(this.otherEggRoleIDList);
    const won = randomOf(fans);
    this.otherEggRoleIDList = fans.filter((id) => id !== won);
    // From here on the shown fan is the new one, which `chooseHandle` puts into whichever egg is
    // opened next.
    this.mainEggData = Cfg.FansRole.get(won) ?? null;
    GameData.instance.addFansRecruit(won);
    this.emit('gamelog', 'Role_recruitbutton_show');
  }

  /** New eggs, for the fans that were missed and perhaps another one. */
  private chooseAgain(): void {
    this.show(['btnGroup', 'tryAgain', 'alreadyGet', 'hook', 'lightNode'], false);
    this.show(['tipText', 'countDown'], true);
    this.initAutoOpenTimer();
    // Clears the traces of the first round in all three places, also those that will be empty;
    // `setEggAmount` then decides which eggs are seen.
    for (const index of EGGS) {
      for (const part of ['eggDb', 'name', 'role', 'di']) this.egg(part, index).active = false;
      this.egg('secondEggDb', index).active = true;
    }
    // Allows choosing again. `chooseTimes` stays at 1, so the next choice raises it to 2 and works
    // with the second shells.
    this.isStopClick = false;
    this.setEggAmount(1 + this.otherEggRoleIDList.length);
  }

  private withAnother(fans: number[]): number[] {
    const missing = GameData.instance.getALlVideoRoleList();
    const others = missing.filter((id) => !fans.includes(id));
    // Fewer than two fans means that no more were to be had on opening, so nothing is added. The
    // same holds when exactly two are missing altogether, or when all that are missing are in the
    // list.
    if (fans.length < 2 || missing.length === 2 || others.length === 0) return fans;
    return [...fans, randomOf(others)];
  }

  private report(event: string): void {
    // A page without a fan reports the number 0.
    this.emit('gamelog', event + GameUtils.getNumFromat(this.mainEggData?.id ?? 0, 3));
  }
}
