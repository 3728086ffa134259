import { glide, isTap } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  ClipPlayer,
  call,
  component,
  contains,
  delay,
  type Node,
  parallel,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** It blows in through a hole in the wall. Something has to hang over all of it. */
@component('kvorm_qev_level-718')
export class Level_718 extends PieceLevel {
  m1!: Node;
  /** The hole; its first child is what has to be covered. */
  m2!: Node;
  /** What is there in the place of the wind. */
  m3!: Node;
  /** The thing as it hangs then. */
  m4!: Node;
  sister_laugh!: Sound;

  override onLoad(): void {
    for (const later of [this.m3, this.m4]) later.active = false;
    this.addPiece(this.m1);
  }

  protected override touchEnd(piece: Node, touch: Touch): void {
    if (this.state === 1) return;
    if (isTap(touch)) {
      this.tapped(piece, touch);
      return;
    }
    if (contains(piece.worldBox(), this.m2.children[0].worldBox())) {
      this.state = 1;
      this.hang(piece);
      return;
    }
    this.isClicked = false;
    glide(piece, this.posList[piece.name], 0.1);
    this.scheduleOnce(() => this.gameBase.showWrong(), 0.2);
  }

  private hang(piece: Node): void {
    const { m2: wind, m3: peace, m4: hung, gameBase } = this;
    gameBase.onClickSound();
    tween(
      piece,
      parallel<Node>(to(0.2, hung.position), to(0.2, { angle: hung.angle })),
      call(() => {
        piece.opacity = 0;
        hung.put({ active: true, opacity: 255 });
      }),
      delay(0.2),
      call(() => {
        wind.active = false;
        peace.active = true;
        audio.playEffect(this.sister_laugh);
        this.getComponent(ClipPlayer)?.play();
        for (const shaken of [hung, peace]) gameBase.shakeNode(shaken);
      }),
      delay(0.5),
      call(() => gameBase.gameRight()),
    );
  }
}
