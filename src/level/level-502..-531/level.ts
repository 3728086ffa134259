import type { ArrangeBallGame, BallMap } from '../../component/arrange-ball';
import { LevelRules } from '../../component/level-base';
import { by, component, forever, type Label, type Node, stopAll, tween } from '../../engine';
import words from './words';

/** Seconds until the last ball lies still, and from one tube's hop to the next. */
const [LANDED, WAVE] = [0.55, 0.06];

/** Balls are sorted into tubes. */
@component('kvorm_qev_level-503')
export class Level_503 extends LevelRules {
  arrangeBallGame!: ArrangeBallGame;
  map: BallMap = [];
  skin = 0;
  perRow = 5;

  override onLoad(): void {
    const { arrangeBallGame: game } = this;
    game.initBallMap(this.map, this.skin, this.perRow);
    game.onResultCallBack = () => this.onArrangeBallGameResult();
    game.onMoveBallCallBack = () => this.onMoveBallCallBack();
    game.onSwitchBallCallBack = (tube) => this.onSwitchBallCallBack(tube);
  }

  protected onArrangeBallGameResult(): void {
    const { pipleList } = this.arrangeBallGame;
    const full = pipleList.filter(({ ballList }) => ballList.length > 0);
    for (const [place, tube] of full.entries())
      this.scheduleOnce(() => tube.showFinishEff(), LANDED + place * WAVE);
    // Two rows leave no room for the mark but at the foot of an empty tube.
    const empty = pipleList.find(({ ballList }) => ballList.length === 0);
    this.gameBase.gameRight(1, pipleList.length > this.perRow ? empty?.node : null);
  }

  protected onMoveBallCallBack(): void {
    this.gameBase.playXiuSound();
  }

  protected onSwitchBallCallBack(_tube: number): void {
    this.gameBase.playClickSound();
  }
}

/** The first one shows how: a hand points at the tube to tap, and the other one is closed. */
@component('kvorm_qev_level-502')
export class Level_502 extends Level_503 {
  imgGuide!: Node;
  lblText!: Label;
  /** 0: a ball has to be lifted; 1: it has to be moved. */
  guideStep = 0;

  override onLoad(): void {
    super.onLoad();
    this.execGuide();
  }

  protected override onMoveBallCallBack(): void {
    super.onMoveBallCallBack();
    this.imgGuide.active = false;
    this.lblText.node.active = false;
  }

  protected override onSwitchBallCallBack(tube: number): void {
    super.onSwitchBallCallBack(tube);
    if (tube === 0) {
      this.guideStep = 1;
      this.execGuide();
    } else {
      this.imgGuide.active = false;
    }
  }

  private execGuide(): void {
    const { guideStep } = this;
    const { lift, move } = words('-502');
    this.arrangeBallGame.notCanTouch = { 0: guideStep === 1, 1: guideStep === 0 };
    this.lblText.string = (guideStep === 0 ? lift : move).zh;
    this.showImgGuide(guideStep);
  }

  private showImgGuide(index: number): void {
    const tube = this.arrangeBallGame.pipleList[index];
    const { imgGuide } = this;
    if (tube) {
      imgGuide.parent = tube.node;
      imgGuide.y = -30;
    }
    stopAll(imgGuide);
    tween(imgGuide, forever(by(0.2, { y: 20 }), by(0.4, { y: -40 }), by(0.2, { y: 20 })));
  }
}
