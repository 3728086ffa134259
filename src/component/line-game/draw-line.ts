import {
  audio,
  Component,
  component,
  type Label,
  type Node,
  type Prefab,
  type Sound,
  type Touch,
} from '../../engine';
import type { RigidBody } from '../../engine/physics';
import { LevelBase, LevelRules } from '../level-base';
import { DrawLineBody } from '../line-body';
import { askForRestart } from '../outcome';
import type { ContactHook, PhysicsContact } from '../physics-contact';
import { burst } from './burst';
import { Round } from './round';

/** The game of drawn lines for rules that report through the level base. They put their hooks in. */
@component('DrawLine')
export class DrawLine extends Component {
  lineBreakObjs: readonly PhysicsContact[] = [];
  dynamicObjs: readonly RigidBody[] = [];
  bombEff: Prefab | null = null;
  bombSound: Sound | null = null;
  lblTime: Label | null = null;
  resultTime = 5;
  polyNodes: readonly Node[] = [];

  onFirstDrawEnd: () => void = () => {};
  onDrawStartCallBack: (touch: Touch) => void = () => {};
  onBreakObjBeginContact: ContactHook = () => {};
  onBreakObjEndContact: ContactHook = () => {};
  onTimeEnd: () => void = () => {};

  private isOn = true;

  override onLoad(): void {
    const round = new Round(this);
    this.drawBody.setBanAreaNodes(this.polyNodes);
    this.drawBody.onDrawStartCallBack = (touch) => this.onDrawStartCallBack(touch);
    this.drawBody.onDrawEndCallBack = () => round.lineDrawn(this.drawBody);
  }

  override update(): void {
    this.drawBody.setCanDraw(this.isGame);
  }

  /** Lies on the same node. */
  get drawBody(): DrawLineBody {
    return this.get(DrawLineBody);
  }

  /** The game also ends with the level. */
  get isGame(): boolean {
    return this.isOn && (this.getComponent(LevelBase)?.isGame ?? true);
  }
  set isGame(value: boolean) {
    this.isOn = value;
  }

  playBombEff(node: Node): void {
    burst(this.node, this.bombEff, node);
  }

  playBombSound(): void {
    audio.playEffect(this.bombSound);
  }

  killCharacter(node: Node): void {
    node.active = false;
    this.playBombEff(node);
  }

  /** Begins the level anew after some seconds. */
  restartGame(delay: number): void {
    this.scheduleOnce(askForRestart, delay);
  }

  setDebug(flags: number): void {
    this.drawBody.setDebug(flags);
  }
}

/** Rules that lie beside a level base and a `DrawLine`. */
@component('kvorm_qev_level-drawline-template')
export class DrawLineRules extends LevelRules {
  get drawLine(): DrawLine {
    return this.get(DrawLine);
  }
}
