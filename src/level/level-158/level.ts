/*
 * Runs a search in which the pillow has to be moved before the paper can be tapped. Dragging the
 * pillow sets the state to Busy, and a tap on the paper counts only in that state. Meanwhile
 * update watches the distance and, once it is large enough, fades the pillow and shows the finger.
 * The winning tap starts a chain, onPaper, comeOut, gameRight, in which each step begins when the
 * tween before it has ended.
 */
import { ActionUtils, tremble } from '../../component/action-utils';
import { makeDraggable } from '../../component/gesture';
import { GameState, isMultiTouch, repaint, SelfContained } from '../../component/self-contained';
import {
  call,
  component,
  delay,
  forever,
  type Node,
  type Picture,
  sequence,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The pillow has to be so far away before anybody sees what lay under it. */
const UNCOVERED = 100;
/** Where the paper is held up. */
const SHOWN = { x: -26.976, y: 122.265, scale: 1, angle: 0 };

/** Why is he so nervous? Something lies under the pillow. */
@component('kvorm_qev_level-158')
export class Level_158 extends SelfContained {
  pillowNode!: Node;
  /** What it hides. */
  licenseNode!: Node;
  /** The room: whoever touches it is wrong. */
  mapNode!: Node;
  fingerNode!: Node;
  fireNode!: Node;
  boyNode!: Node;
  girlNode!: Node;
  boyFaceNode!: Node;
  girlFaceNode!: Node;
  boyFearSF!: Picture;
  girlAngrySF!: Picture;

  /**
   * Set once the paper is uncovered. Since update runs each frame, the finger and the fading would
   * otherwise be started again and again.
   */
  private isGuide = false;

  override onLoad(): void {
    makeDraggable(this.pillowNode, this, {
      when: (touch) => !isMultiTouch(touch) && this.gameState !== GameState.Solved,
      onMove: () => {
        this.gameState = GameState.Busy;
      },
    });
    this.pillowNode.on('start', this.rockPillow, this);
    this.mapNode.on('start', this.onMap, this);
    this.licenseNode.on('start', this.onPaper, this);
  }

  override update(): void {
    // At the start pillow and paper are about 74 apart (58 across, 46 down), so the pillow has to
    // move clearly away before 100 is reached.
    if (this.isGuide || this.getInstance(this.pillowNode, this.licenseNode) < UNCOVERED) return;
    this.isGuide = true;
    this.fingerNode.active = true;
    tween(this.fingerNode, forever(sequence<Node>(to(0.2, { scale: 0.9 }), to(0.2, { scale: 1 }))));
    tween(
      this.pillowNode,
      to(0.3, { opacity: 0 }),
      call(() => this.onClickSound()),
    );
  }

  private onMap(touch: Touch): void {
    if (this.gameState === GameState.Solved) return;
    // The error mark is moved under the finger first, so that the slip shows where the touch was.
    this.errorNode!.worldPosition = touch.location;
    this.slipUncut();
  }

  private rockPillow(): void {
    if (this.gameState !== GameState.Solved) tween(this.pillowNode, ActionUtils.rockAction(0.3, 5));
  }

  /** As long as the pillow lies on it, nobody gets it out. */
  private onPaper(): void {
    // Busy comes from the first move of the pillow. After the win the state is Solved, so a
    // further tap ends up here too, and rockPillow then does nothing.
    if (this.gameState !== GameState.Busy) {
      this.rockPillow();
      return;
    }
    this.gameState = GameState.Solved;
    this.onClickSound();
    // The pulse is a forever tween and wouldn't end by itself.
    stopAll(this.fingerNode);
    this.fingerNode.active = false;
    // An index beyond the number of things in the scene puts the paper last, so it is drawn over
    // the people while it grows from 0.44 to full size.
    this.licenseNode.setSiblingIndex(100);
    tween(
      this.licenseNode,
      to(0.5, SHOWN, 'expoOut'),
      call(() => this.comeOut()),
    );
  }

  private comeOut(): void {
    repaint(this.boyFaceNode, this.boyFearSF);
    repaint(this.girlFaceNode, this.girlAngrySF);
    tween(
      this.fireNode,
      to(0.3, { scale: 1 }),
      call(() => this.gameRight()),
    );
  }

  private gameRight(): void {
    this.succeed({ start: 0.2, solved: 0.2, finished: 2 }, true);
    tween(this.boyNode, delay(0.2), tremble(0.1, 3));
    // Read before the tween, because the stretch is relative and has to end where it began: 1.3
    // goes to 1.43 and back to 1.3.
    const { scaleY } = this.girlNode;
    tween(this.girlNode, delay(0.2), to(0.25, { scaleY: scaleY * 1.1 }), to(0.25, { scaleY }));
  }
}
