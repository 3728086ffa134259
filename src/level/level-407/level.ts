import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, call, component, Figure, type Node, randomNumber, type Sound, to, tween } from '../../engine';

/** What one tickle adds to the gauge, in hundredths. */
const [LEAST, MOST] = [12, 25];
/** What he gets back in a second, as a share of the gauge. */
const CALMS = 0.03;
/** Seconds before he can be heard again. */
const BREATH = 2;
/** How he takes it, by the place. */
const REACTIONS: Record<string, string> = {
  0: 'tou',
  1: 'shangshen',
  2: 'shangshen',
  3: 'xiashen',
  4: 'xiashen',
};

/** A guard who mustn't laugh, and a feather. */
@component('kvorm_qev_level-407')
export class Level_407 extends LevelRules {
  featherNode!: Node;
  /** Its children are the places where he is ticklish, "0" to "4". */
  areaNode!: Node;
  roleSkeleton!: Figure;
  /** The gauge's filling; its parent is as wide as a full one. */
  progressSprite!: Node;
  aixinNode!: Node;
  jiaoshengSound!: Sound;
  wakeSound!: Sound;

  private isAnim = false;
  private currentPro = 0;
  private isCanjiao = true;

  override start(): void {
    const { featherNode, roleSkeleton } = this;
    const homes = new Homes([featherNode]);
    const feather = featherNode.get(Figure);
    roleSkeleton.onComplete = () => void (this.isAnim = false);
    makeDraggable(featherNode, this, {
      onStart: () => {
        feather.paused = false;
        feather.setAnimation(0, 'animation', true);
      },
      onMove: () => this.stroke(),
      onEnd: () => {
        audio.playEffect(this.gameBase.clickSound);
        feather.paused = true;
        homes.send(featherNode, 0.3);
      },
    });
  }

  override update(dt: number): void {
    if (this.isWin) return;
    this.currentPro = Math.max(0, this.currentPro - CALMS * dt);
    this.showGauge();
  }

  private stroke(): void {
    const place = this.areaNode.children.find((area) => area.overlaps(this.featherNode));
    if (place && !this.isAnim) this.react(place.name);
  }

  private react(place: string): void {
    this.currentPro += randomNumber(LEAST, MOST) / 100;
    this.showGauge();
    this.isAnim = true;
    if (this.isCanjiao) {
      this.isCanjiao = false;
      audio.playEffect(this.jiaoshengSound);
      this.scheduleOnce(() => void (this.isCanjiao = true), BREATH);
    }
    this.roleSkeleton.setAnimation(0, REACTIONS[place], false);
  }

  private showGauge(): void {
    if (this.currentPro === 0) return;
    const full = this.progressSprite.parent!.width;
    tween(
      this.progressSprite,
      to(0.1, { width: Math.min(1, this.currentPro) * full }),
      call(() => this.judge()),
    );
  }

  private judge(): void {
    if (this.currentPro < 1 || this.isWin) return;
    this.isWin = true;
    audio.playEffect(this.wakeSound);
    this.gameBase.gameRight(1);
    this.aixinNode.active = true;
  }
}
