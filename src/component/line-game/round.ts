import { type Component, events, type Label, type Node } from '../../engine';
import type { RigidBody } from '../../engine/physics';
import type { DrawLineBody } from '../line-body';
import { LevelEvent } from '../outcome';
import type { ContactHook, PhysicsContact } from '../physics-contact';

/** What a game with drawn lines is made of. */
export interface LineRules extends Component {
  isGame: boolean;
  /** What the player looks after, or is after: its contacts reach the rules. */
  lineBreakObjs: readonly PhysicsContact[];
  /** What waits for the first line. */
  dynamicObjs: readonly RigidBody[];
  lblTime: Label | null;
  /** Seconds from the first line to the end. */
  resultTime: number;
  polyNodes: readonly Node[];
  onFirstDrawEnd(): void;
  onTimeEnd(): void;
  onBreakObjBeginContact: ContactHook;
  onBreakObjEndContact: ContactHook;
}

/** A round of such a game: all holds still until the first line is drawn, then time runs. */
export class Round {
  private hasBegun = false;

  constructor(private readonly rules: LineRules) {
    for (const body of rules.dynamicObjs) body.type = 'static';
    for (const thing of rules.lineBreakObjs) {
      thing.onBeginContact = (...contact) => rules.onBreakObjBeginContact(...contact);
      thing.onEndContact = (...contact) => rules.onBreakObjEndContact(...contact);
    }
    this.show(rules.resultTime);
  }

  /** Hears of every finished line; the first one sets things going, a mere tap doesn't. */
  lineDrawn({ hasDrawnLine }: DrawLineBody): void {
    if (this.hasBegun || !hasDrawnLine) return;
    this.hasBegun = true;
    events.emit(LevelEvent.Decided);
    const { rules } = this;
    for (const body of rules.dynamicObjs) if (body.isValid) body.type = 'dynamic';
    let left = rules.resultTime;
    const tick = () => {
      if (!rules.isGame) {
        rules.unschedule(tick);
        return;
      }
      left--;
      this.show(Math.max(0, left));
      if (left > 0) return;
      rules.unschedule(tick);
      rules.onTimeEnd();
    };
    rules.schedule(tick, 1);
    rules.onFirstDrawEnd();
  }

  private show(seconds: number): void {
    const { lblTime } = this.rules;
    if (lblTime) lblTime.string = `${Math.ceil(seconds)}`;
  }
}
