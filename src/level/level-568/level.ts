import { LevelRules } from '../../component/level-base';
import {
  audio,
  call,
  component,
  delay,
  type Node,
  type Sound,
  set,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Five things that pass for something else. */
@component('kvorm_qev_level-568')
export class Level_568 extends LevelRules {
  /** Each with a ring as its first child. */
  m1!: Node;
  m2!: Node;
  m3!: Node;
  m4!: Node;
  m5!: Node;
  dingSound!: Sound;
  /** The list: each entry has a tick, and an icon that is named like the thing. */
  frameArray: Node[] = [];

  /** Things found. */
  pigIndex = 0;
  /** One is on its way to the list. */
  only1 = false;

  override onLoad(): void {
    const things = [this.m1, this.m2, this.m3, this.m4, this.m5];
    for (const node of [...this.frameArray, ...things]) node.children[0].active = false;
  }

  onBtn({ currentTarget: thing }: Touch): void {
    if (this.only1) return;
    this.only1 = true;
    this.onClickSound();
    // It flies over everything else.
    thing.zIndex = 1;
    thing.children[0].active = true;
    this.pigIndex++;
    const isLast = this.pigIndex === this.frameArray.length;
    this.isWin = isLast;
    const entry =
      this.frameArray.find(({ children }) => children[1].name === thing.name) ?? this.frameArray[0];
    tween(
      thing,
      to(0.5, entry.position),
      set({ scale: 0 }),
      call(() => {
        audio.playEffect(this.dingSound);
        entry.children[0].active = true;
      }),
      delay(0.3),
      call(() => {
        this.only1 = false;
        if (isLast) this.gameBase.gameRight();
      }),
    );
  }
}
