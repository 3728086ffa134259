/*
 * Runs a fixed series of rounds in a loop of timers and tweens. The panel opens, a tap picks the
 * player's hand, both sides shake, the hands show, the loser's costume shrinks, and the panel
 * opens again until the list of outcomes is used up. The round index, the outcome list and the two
 * costume states are shared by all these steps, and the game state lets a tap through only while
 * the panel waits. What is worn is worked out afresh from the costume states after each round.
 */
import {
  audio,
  call,
  component,
  delay,
  type Figure,
  forever,
  type Node,
  type Sound,
  sequence,
  set,
  stopAll,
  to,
  tween,
} from '../../engine';
import { LevelBase } from '../level-base';

enum BoyState {
  clothes,
  none,
}
/**
 * Grows by one with each round the opponent loses. The order matters: dressGirl compares the
 * states by size, and EXCITED is indexed by them.
 */
enum GirlState {
  clothes,
  coat,
  trousers,
  coatHand,
  none,
}
enum GuessState {
  boyWin,
  girlWin,
}
/**
 * The values are positions in the three arrays of hands, so their order has to match: 0 rock, 1
 * scissors, 2 paper.
 */
enum GuessKind {
  shiTou,
  jianDao,
  bu,
}
enum GameState {
  waitSelect,
  playing,
  end,
}

const { boyWin, girlWin } = GuessState;

/** What beats a hand, and what it beats. */
const BEATS = {
  [GuessKind.shiTou]: GuessKind.bu,
  [GuessKind.jianDao]: GuessKind.shiTou,
  [GuessKind.bu]: GuessKind.jianDao,
};
const IS_BEATEN = {
  [GuessKind.shiTou]: GuessKind.jianDao,
  [GuessKind.jianDao]: GuessKind.bu,
  [GuessKind.bu]: GuessKind.shiTou,
};

/** So long hands are shaken when their clip doesn't say. */
const SHAKE = 1.92;
/** How large the player's excitement is, by what the opponent still wears. */
const EXCITED = [1, 0.7, 0.8, 0.9, 1];
/** Where a drop of sweat hangs, and how far it runs. */
const DROP = { x: 22.38, y: 2.395 };
/**
 * This is the y at which the drop ends, not a distance: from 2.395 it runs down about 8.5.
 */
const RUN = -6.104;

/**
 * Rock, paper, scissors against somebody in a costume. Who loses a round takes off a piece of it. How each round
 * ends is settled: the opponent's hand follows the player's.
 */
@component('kvorm_qev_level-376')
export class HandGame extends LevelBase {
  handSelectNode!: Node;
  girlHandNode!: Node;
  boyHandNode: Node | null = null;
  /** The opponent's costume, in the order in which it goes: all but the first two may stay away. */
  girlShangyi!: Node;
  girlKuzi: Node | null = null;
  girlNeiyi: Node | null = null;
  girlNeiku: Node | null = null;
  imgGirlFace1: Node | null = null;
  imgGirlFace2: Node | null = null;
  girlHandL1: Node | null = null;
  girlHandL2: Node | null = null;
  girlHandR2: Node | null = null;
  girlHandEffect!: Figure;
  /** What the player's side wears. */
  boyShangyi!: Node;
  /** Over the player's face: its first child pulses, its second one drips. */
  boyFaceNode!: Node;
  boyHandEffect!: Figure;
  aixinEffectNode!: Node;
  xiuSound!: Sound;
  /** By hands: rock, scissors, paper. */
  guessSelectArr: Node[] = [];
  girlHandKindArr: Node[] = [];
  boyHandKindArr: Node[] = [];
  /** Only two rounds. */
  bbbb = false;
  /**
   * The value -417 changes moods through faceNode0 and faceNode1 once the costume is no longer
   * complete; other values swap the two face images.
   */
  levelID = -376;
  /** The player's face and the opponent's, each with three moods. */
  faceNode0: Node | null = null;
  faceNode1: Node | null = null;

  private _boyState = BoyState.clothes;
  private _girlState = GirlState.clothes;
  private _curBoyGuessKind = GuessKind.shiTou;
  private _curGirlGuessKind = GuessKind.shiTou;
  private _gameState = GameState.waitSelect;
  /**
   * Who wins each round. The four wins of the player take the opponent from clothes (0) to none
   * (4) exactly in the last round.
   */
  private _guessStateArr = [boyWin, girlWin, boyWin, boyWin, boyWin];
  /**
   * waitSelect counts up before it reads the index, so the first round gets 0.
   */
  private _curGuessIndex = -1;

  override onLoad(): void {
    if (this.bbbb) this._guessStateArr = [girlWin, boyWin];
    this.waitSelect();
    this.dressGirl();
    this.dressBoy();
  }

  btnClick_shiTou(): void {
    this.choose(GuessKind.shiTou);
  }

  btnClick_jianDao(): void {
    this.choose(GuessKind.jianDao);
  }

  btnClick_bu(): void {
    this.choose(GuessKind.bu);
  }

  // ---- A round -----------------------------------------------------------------------------------------

  private hideHands(): void {
    for (const hand of [...this.girlHandKindArr, ...this.boyHandKindArr]) hand.active = false;
  }

  /**
   * Opens the next round, or ends the game when the index has reached the length of the list.
   */
  private waitSelect(): void {
    this._gameState = GameState.waitSelect;
    this._curGuessIndex++;
    if (this._curGuessIndex >= this._guessStateArr.length) {
      this.finish();
      return;
    }
    const { handSelectNode: panel } = this;
    panel.put({ active: true, scale: 0 });
    tween(panel, delay(this._curGuessIndex === 0 ? 1 : 0.1), to(0.3, { scale: 1 }));
    this.hideHands();
    for (const light of this.guessSelectArr) {
      light.active = true;
      stopAll(light);
      tween(light, forever(sequence(to(0.3, { scale: 1.1 }), to(0.3, { scale: 1 }))));
    }
    for (const hands of [this.girlHandEffect, this.boyHandEffect]) hands.play('a');
  }

  private choose(kind: GuessKind): void {
    this.onClickSound();
    // A tap in the middle of a round still clicks but changes nothing, so no second round can
    // start beside the first.
    if (this._gameState !== GameState.waitSelect) return;
    this._gameState = GameState.playing;
    // Settled by the tap of the last round already, before its hands are shown.
    this.isWin = this._curGuessIndex === this._guessStateArr.length - 1;
    this._curBoyGuessKind = kind;
    for (const [index, light] of this.guessSelectArr.entries()) {
      light.active = index === kind;
      // The pulse has to stop first, or it would go on changing the scale that is set next.
      stopAll(light);
      light.scale = 1;
    }
    tween(
      this.handSelectNode,
      delay(0.5),
      to(0.3, { scale: 0 }),
      call(() => this.playRound()),
    );
  }

  private playRound(): void {
    const { _curBoyGuessKind: kind, girlHandEffect, boyHandEffect } = this;
    const outcome = this._guessStateArr[this._curGuessIndex];
    // After a tap on rock, the opponent shows scissors if the player is to win, and paper if not.
    this._curGirlGuessKind = outcome === boyWin ? IS_BEATEN[kind] : BEATS[kind];
    this.hideHands();
    this.girlHandNode.active = true;
    for (const hands of [girlHandEffect, boyHandEffect]) hands.play('newAnimation', 1);
    // The player's clip sets the time for both sides. With 1.92 seconds the hands appear at 1.92
    // and the round is settled at 2.92.
    const shaken = boyHandEffect.lengthOf('newAnimation') ?? SHAKE;
    this.scheduleOnce(() => {
      this.girlHandKindArr[this._curGirlGuessKind].active = true;
      this.boyHandKindArr[kind].active = true;
    }, shaken);
    this.scheduleOnce(() => this.settle(outcome), shaken + 1);
  }

  private settle(outcome: GuessState): void {
    if (outcome === boyWin) this._girlState = Math.min(GirlState.none, this._girlState + 1);
    else this._boyState = BoyState.none;
    // Dressing comes before waitSelect, which raises the index: dressBoy still has to see the
    // number of the round just played.
    this.dressGirl();
    this.dressBoy();
    this.waitSelect();
  }

  /**
   * Takes the place of a new round. The state "end" shuts out further taps, and the rock hands are
   * shown only after hideHands has cleared the last round.
   */
  private finish(): void {
    this._gameState = GameState.end;
    this.hideHands();
    this.gameRight(1);
    this.scheduleOnce(() => {
      this.aixinEffectNode.active = true;
      this.schedule(() => this.onClickSound(), 0.2, 5);
    }, 1);
    this.boyHandKindArr[GuessKind.shiTou].active = true;
    if (this.bbbb) this.girlHandKindArr[GuessKind.shiTou].active = true;
  }

  // ---- What they wear ----------------------------------------------------------------------------------

  private dressGirl(): void {
    const state = this._girlState;
    // Pieces that a level doesn't have are null and are passed over.
    const show = (node: Node | null, isShown: boolean) => node?.put({ active: isShown });
    const isDressed = state === GirlState.clothes;
    show(this.girlShangyi, isDressed);
    // While the costume is complete, this piece stays as the scene has set it; later it shows in
    // the states 1 and 2.
    if (!isDressed) show(this.girlNeiyi, state <= GirlState.trousers);
    show(this.girlKuzi, state <= GirlState.coat);
    if (state >= GirlState.trousers) show(this.girlNeiku, state !== GirlState.none);
    show(this.boyFaceNode, !isDressed);
    show(this.girlHandL1, state <= GirlState.trousers);
    show(this.girlHandL2, state >= GirlState.coatHand);
    show(this.girlHandR2, state === GirlState.none);
    show(this.girlHandEffect.node, state !== GirlState.none);
    if (state === GirlState.none) show(this.girlHandKindArr[GuessKind.shiTou], false);
    if (isDressed || this.levelID !== -417) {
      show(this.imgGirlFace1, isDressed);
      show(this.imgGirlFace2, !isDressed);
    } else if (state === GirlState.coat) this.look(0, 1);
    else if (state === GirlState.none) this.look(2, 2);
    if (!isDressed) audio.playEffect(this.xiuSound);
    this.excite(EXCITED[state]);
  }

  /** The moods of the player's side and of the opponent. */
  private look(boy: number, girl?: number): void {
    const moods: [Node | null, number | undefined][] = [
      [this.faceNode0, boy],
      [this.faceNode1, girl],
    ];
    for (const [face, mood] of moods) {
      // Without a mood given, that face keeps the one it has.
      if (mood === undefined) continue;
      for (const [index, picture] of (face?.children ?? []).entries()) picture.active = index === mood;
    }
  }

  private excite(scale: number): void {
    const [pulse, drop] = this.boyFaceNode.children;
    if (this.boyFaceNode.active) for (const child of [pulse, drop]) child.scale = scale;
    // This runs again after each round, and the endless tween of the round before would pull at
    // the same scale.
    stopAll(pulse);
    // At 0.8, for example, the pulse swings between 0.8 and 1.3.
    tween(pulse, forever(sequence(to(0.3, { scale: scale + 0.5 }), to(0.3, { scale }))));
    stopAll(drop);
    drop.position = DROP;
    // The drop slides down for half a second, then jumps back to its start.
    tween(drop, forever(sequence(to(0.5, { ...DROP, y: RUN }), set(DROP))));
  }

  private dressBoy(): void {
    const isDressed = this._boyState === BoyState.clothes;
    this.boyShangyi.active = isDressed;
    // In the last round of five (index 4) dressGirl has just set the closing moods, which this
    // would overwrite.
    if (!isDressed && this.levelID === -417 && this._curGuessIndex !== 4) this.look(1);
  }
}
