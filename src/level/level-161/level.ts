import { makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  call,
  component,
  delay,
  forever,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  set,
  stopAll,
  to,
  tween,
} from '../../engine';

const WHITE = '#ffffff';
const GREY = '#a2a2a2';
/** The tray's height, open and shut. */
const [OPEN, SHUT] = [0, 63];
/** Seconds after which a held button counts again. */
const AGAIN = 0.4;
/** How near the disc has to come to the tray. */
const NEAR = 50;

/** Two in front of a television, and no channel pleases both. The film that does lies beside the player. */
@component('kvorm_qev_level-161')
export class Level_161 extends LevelBase {
  tvDisplay!: Sprite;
  /** The channels, and at the end the film from the disc. */
  tvDisplayFrameArr: Picture[] = [];
  /** The viewers' faces, and how they look at each picture: two for each, one for the film. */
  emojis: Sprite[] = [];
  emojiSpFrames: Picture[] = [];
  btnUp!: Node;
  btnDown!: Node;
  buttonSpUpNode!: Node;
  buttonSpDownNode!: Node;
  /** The remote control and its lamp. */
  tvControllRemind!: Node;
  tvControl!: Node;
  dvdSwitch!: Sprite;
  dvdSwitchFrame!: Picture;
  /** The tray, and the disc. */
  dvdNode!: Node;
  cdNode!: Node;

  private tvIndex = 0;
  /** 0 while up is held, 1 while down is held. */
  private touchIndex = -1;
  private counter = 0;
  private isSwitchAction = false;
  private isShowDVD = false;
  private cdOriginPos: Point = { x: 0, y: 0 };

  override start(): void {
    super.start();
    this.bindButton(this.btnUp, this.buttonSpUpNode, 0, [0, 4]);
    this.bindButton(this.btnDown, this.buttonSpDownNode, 1, [-4, 0]);
    this.cdOriginPos = this.cdNode.position;
    makeDraggable(this.cdNode, this, { isRaised: true, onEnd: () => this.letGoDisc() });
    this.showTv(0);
  }

  // ---- The remote control ------------------------------------------------------------------------------

  private bindButton(button: Node, cap: Node, index: number, [pressed, free]: [number, number]): void {
    this.regTouchEvent(
      button,
      () => {
        cap.y = pressed;
        this.touchIndex = index;
        this.counter = 0;
        this.tvControllRemind.color = WHITE;
      },
      null,
      () => {
        cap.y = free;
        this.zap(index);
        if (this.touchIndex !== index) return;
        this.touchIndex = -1;
        this.tvControllRemind.color = GREY;
      },
    );
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isGame || this.touchIndex < 0) return;
    this.counter += dt;
    if (this.counter <= AGAIN) return;
    this.counter = 0;
    this.zap(this.touchIndex);
  }

  private zap(index: number): void {
    if (!this.isGame) return;
    this.onClickSound();
    const last = this.tvDisplayFrameArr.length - 2;
    this.tvIndex += index === 0 ? 1 : -1;
    if (this.tvIndex > last) {
      this.tvIndex = 0;
      this.runDVDSwitchAction();
    }
    if (this.tvIndex < 0) this.tvIndex = last;
    this.showTv(this.tvIndex);
  }

  private showTv(index: number): void {
    const film = this.tvDisplayFrameArr.length - 1;
    if (this.isWin && index < film) return;
    const { tvDisplay: screen } = this;
    stopAll(screen.node);
    screen.node.opacity = 0;
    const frame = this.tvDisplayFrameArr[index];
    if (!frame) return;
    screen.frame = frame;
    tween(
      screen.node,
      delay(0.3),
      set({ opacity: 255 }),
      delay(0.2),
      call(() => this.react(index, index === film)),
    );
  }

  private react(index: number, isFilm: boolean): void {
    for (const [viewer, face] of this.emojis.entries()) {
      face.frame = this.emojiSpFrames[2 * index + (isFilm ? 0 : viewer)];
      stopAll(face.node);
      tween(face.node, to(0.15, { scale: 1.12 }), to(0.15, { scale: 1 }));
    }
  }

  // ---- The player --------------------------------------------------------------------------------------

  private runDVDSwitchAction(): void {
    if (this.isShowDVD || this.isSwitchAction) return;
    this.isSwitchAction = true;
    const { node } = this.dvdSwitch;
    stopAll(node);
    node.color = GREY;
    tween(node, forever(to(0.1, { color: WHITE }), to(0.1, { color: GREY })));
  }

  openDVD(): void {
    this.onClickSound();
    if (this.isShowDVD || this.isWin) return;
    this.isShowDVD = true;
    this.tvControl.active = false;
    stopAll(this.dvdNode);
    tween(this.dvdNode, to(0.5, { y: OPEN }));
    stopAll(this.dvdSwitch.node);
    this.dvdSwitch.frame = this.dvdSwitchFrame;
    this.dvdSwitch.node.color = WHITE;
  }

  private letGoDisc(): void {
    const { cdNode: disc, dvdNode: tray } = this;
    if (!this.isShowDVD || disc.distanceTo(tray) >= NEAR) {
      disc.position = this.cdOriginPos;
      return;
    }
    disc.offOwner(this);
    disc.parent = tray;
    // It lies flat, and is gone with the tray.
    disc.put({ x: 0, y: 10, scaleY: 0.36 });
    this.hideDVD();
  }

  private hideDVD(): void {
    this.isShowDVD = false;
    this.gameRight(2.3);
    stopAll(this.dvdNode);
    tween(
      this.dvdNode,
      delay(0.3),
      to(0.5, { y: SHUT }),
      delay(0.5),
      call(() => this.showTv(this.tvDisplayFrameArr.length - 1)),
    );
  }
}
