import { audio, call, component, delay, jumpBy, to, tween, vec } from '../../engine';
import { reportFinished, reportSolved } from '../outcome';
import { PeepholeLevel } from './peephole';

/** The puzzles that end with a hop of the jigsaw, and the seconds in which their last picture appears. */
const HOPPING: Readonly<Record<number, number>> = { [-470]: 0, [-472]: 0.7 };
/** What lies behind the parts of the one, part by part. */
const GROUNDS = ['headBg', 'bodyBg', 'computeBg'];

/** A picture with windows over its missing parts, and two puzzles that have a ground behind each part. */
@component('kvorm_qev_level-11')
export class Level_11 extends PeepholeLevel {
  levelID = -11;

  protected override readonly play = 20;

  protected override changeGround(): void {
    if (this.levelID === -472) this.node.find('game/headBg')!.active = false;
    if (this.levelID !== -470) return;
    for (const [index, name] of GROUNDS.entries()) this.node.child(name)!.active = index === this.stepIndex;
  }

  protected override finish(): void {
    if (this.levelID in HOPPING) this.gameRight2(HOPPING[this.levelID]);
    else super.finish();
  }

  /** The last picture appears, the jigsaw hops for joy with all its parts, and then comes the right mark. */
  private gameRight2(appears: number): void {
    const jigsaw = this.thingReplaceNode[0].parent!;
    const mark = this.rightNode!;
    this.isWin = true;
    const hop = () =>
      tween(
        jigsaw,
        jumpBy(1, vec(), 50, 4),
        call(() => tween(mark, delay(0.6), call(end), to(0.3, { scale: 1 }, 'expoOut'))),
      );
    const end = () => {
      reportFinished();
      audio.playEffect(this.rightSound);
    };
    this.scheduleOnce(() => {
      mark.put({ active: true, scale: 0 });
      tween(this.endNode!, delay(0.2), to(appears, { opacity: 255 }), call(reportSolved), call(hop));
    }, 0.2);
  }
}
