import { follow } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { audio, component, length, type Node, type Sound, to, tween } from '../../engine';

/** So near its place a character goes there by itself. */
const NEAR = 40;

/** The characters that were written become a pair of New Year banners. */
@component('kvorm_qev_level-231')
export class Level_231 extends LevelBase {
  /** Each is the child of its place. */
  characterNodes: Node[] = [];
  /** The banners, unfinished and finished. */
  normalNode!: Node;
  finishNode!: Node;
  xiuSound!: Sound;

  /** How many are in place. */
  cNum = 0;

  override start(): void {
    super.start();
    for (const character of this.characterNodes) this.listenTo(character);
  }

  private listenTo(character: Node): void {
    let isPressed = false;
    this.regTouchEvent(
      character,
      () => {
        isPressed = true;
        this.onClickSound();
      },
      (touch) => {
        if (!isPressed) return;
        follow(character, touch);
        if (length(character.position) <= NEAR) this.place(character);
      },
      () => {
        isPressed = false;
      },
    );
  }

  private place(character: Node): void {
    audio.playEffect(this.xiuSound);
    character.offOwner(this);
    tween(character, to(0.5, { x: 0, y: 0 }));
    this.cNum++;
    if (this.cNum < this.characterNodes.length) return;
    this.normalNode.opacity = 0;
    tween(this.finishNode, to(0.3, { opacity: 255 }));
    this.gameRight(1.3);
  }
}
