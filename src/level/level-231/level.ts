import { follow } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { audio, component, distance, length, type Node, type Sound, to, tween } from '../../engine';

/** So near its place a character goes there by itself. */
const NEAR = 40;
/** So near a trace it covers it. */
const COVERS = 70;
/** Ink that doesn't belong there turns pale, and the trace shines through. */
const [PALE, BRIGHT] = [80, 230];
export const FAINT = 70;

/** The characters that were written become a pair of New Year banners. */
@component('kvorm_qev_level-231')
export class Level_231 extends LevelBase {
  /** Each is the child of its place. */
  characterNodes: Node[] = [];
  /** The banners, unfinished and finished. */
  normalNode!: Node;
  finishNode!: Node;
  xiuSound!: Sound;

  /** What shows the places on the unfinished ones. */
  traces: Node[] = [];

  /** How many are in place. */
  cNum = 0;

  override start(): void {
    super.start();
    for (const character of this.characterNodes) this.listenTo(character);
  }

  private listenTo(character: Node): void {
    let isPressed = false;
    const press = (pressed: boolean) => () => {
      isPressed = pressed;
      if (pressed) this.onClickSound();
      this.dry(character, !pressed);
    };
    this.regTouchEvent(
      character,
      press(true),
      (touch) => {
        if (!isPressed) return;
        follow(character, touch);
        if (length(character.position) <= NEAR) this.place(character);
      },
      press(false),
    );
  }

  /** A character that lies on a place stays there, but it only stays black where it belongs. */
  private dry(character: Node, isLying: boolean): void {
    const trace = this.traces.find((one) => distance(one.worldPosition, character.worldPosition) <= COVERS);
    tween(character, to(0.3, { opacity: trace && isLying ? PALE : 255 }));
    if (trace) tween(trace, to(0.3, { opacity: isLying ? BRIGHT : FAINT }));
  }

  private place(character: Node): void {
    audio.playEffect(this.xiuSound);
    character.offOwner(this);
    this.dry(character, false);
    tween(character, to(0.5, { x: 0, y: 0 }));
    this.cNum++;
    if (this.cNum < this.characterNodes.length) return;
    this.normalNode.opacity = 0;
    tween(this.finishNode, to(0.3, { opacity: 255 }));
    this.gameRight(1.3);
  }
}
