import {
  audio,
  type ClipPlayer,
  type Collider,
  type Label,
  type Node,
  type Sound,
  type Touch,
} from '../../engine';
import type { Contact, RigidBody } from '../../engine/physics';
import { LineGame, type LineRules, Round } from '../line-game';
import type { Man } from './man';

/** Somebody, and something that comes at him: whoever keeps the two apart until the time is up has won. */
export class StoneGame extends LineGame implements LineRules {
  /** The man is hit. */
  stoneSoundContact: Sound | null = null;
  stone!: RigidBody;
  /** What else sets off with the first line. */
  others: readonly RigidBody[] = [];
  man!: Man;
  bombAnim: ClipPlayer | null = null;
  lblTime: Label | null = null;
  resultTime = 5;

  readonly lineBreakObjs = [];
  readonly polyNodes = [];
  private round!: Round;

  override onLoad(): void {
    super.onLoad();
    this.round = new Round(this);
  }

  override start(): void {
    this.man.onBeginContactCallBack = (...contact) => this.onManBeginContact(...contact);
  }

  get dynamicObjs(): readonly RigidBody[] {
    return [this.stone, ...this.others];
  }

  override onDrawEndCallBack(_touch: Touch): void {
    this.round.lineDrawn(this);
  }

  /** A line that is too long doesn't end the attempt. */
  override onDrawFailCallBack(): void {
    this.gameWrong(false, true);
  }

  onFirstDrawEnd(): void {}
  onBreakObjBeginContact(): void {}
  onBreakObjEndContact(): void {}

  onTimeEnd(): void {
    this.gameRight();
  }

  onManBeginContact(_contact: Contact, _own: Collider, other: Collider): void {
    if (!this.isGame || !this.isHarmful(other)) return;
    this.takeManAway();
    this.gameWrong();
  }

  /** Which touches he minds: all of them, unless a level says otherwise. */
  protected isHarmful(_other: Collider): boolean {
    return true;
  }

  protected takeManAway(): void {
    const { node } = this.man;
    this.hide(node);
    audio.playEffect(this.stoneSoundContact);
    if (!this.bombAnim) return;
    const { x, y, angle } = node;
    this.bombAnim.node.put({ x, y, angle, opacity: 255 });
    this.bombAnim.play();
  }

  protected hide(man: Node): void {
    man.active = false;
  }

  /** Without a word the attempt is lost; otherwise it was but a line that was too long. */
  gameWrong(...slips: boolean[]): void {
    if (slips.length > 0) this.slip();
    else if (this.isGame) this.showWrong();
  }
}
