import { type CreateBubble, MakeUpLevel } from '../../component/beauty-parlour';
import { call, component, forever, hide, type Node, type Point, to, tween } from '../../engine';

/** Where the soap goes when there is foam enough. */
const AWAY = { x: 554.164, y: -393.007 };

/** Soap, water, a towel and a mask. What is under it shows when it comes off. */
@component('kvorm_qev_level-293')
export class Level_293 extends MakeUpLevel {
  soapNode!: Node;
  buddleRootNode!: CreateBubble;
  faceCheck!: Node;
  /** Shows where the cream goes. */
  facialMask!: Node;
  /** The skin before it is washed. */
  daub0_bg!: Node;
  /** The mask, all done. */
  daub2_bg!: Node;
  openHand!: Node;
  touchNode!: Node;
  /** What the mask hides, and what was there before. */
  glow!: Node;
  closedEyes!: Node;

  isAcneSuc = false;
  protected readonly thresholds = [0.5, 0.5, 0.5];

  protected override get extraTools(): readonly Node[] {
    return [this.soapNode];
  }

  private get spray(): Node {
    return this.items[0].children[0];
  }

  override start(): void {
    super.start();
    this.makeUpProgress.updateProgress(0);
  }

  override update(dt: number): void {
    super.update(dt);
    this.spray.active = this.items[0].overlaps(this.faceCheck);
  }

  // ---- Soap ----------------------------------------------------------------------------------------------

  singleBubble(share: number): void {
    this.makeUpProgress.updateProgress(share, true);
  }

  /** Told again and again; once is enough. */
  bubbleOver(): void {
    if (this.isAcneSuc) return;
    this.isAcneSuc = true;
    // A finger that rubs on must not pull the soap back.
    this.buddleRootNode.enabled = false;
    tween(
      this.soapNode,
      to(0.5, AWAY),
      call(() => {
        this.makeUpProgress.checkOff(0);
        this.showTool(0);
        this.makeUpProgress.updateProgress(0);
        this.daubs[0].enabled = true;
      }),
    );
  }

  // ---- Water, towel, mask --------------------------------------------------------------------------------

  override onDaubCallBack(point: Point, ratio: number): void {
    if (this.gameStep === 0) this.buddleRootNode.breakBubble(this.spray);
    super.onDaubCallBack(point, ratio);
  }

  protected onStepEnd(step: number): void {
    const { daubs, facialMask } = this;
    const next = step + 1;
    daubs[step].drawFinish();
    daubs[step].node.active = false;
    this.removeTool(step, () => {
      this.makeUpProgress.checkOff(next);
      if (!daubs[next]) return;
      this.makeUpProgress.updateProgress(0);
      daubs[next].enabled = true;
    });
    if (step === 0) {
      this.daub0_bg.active = false;
      this.buddleRootNode.bubbleRootNode.active = false;
    }
    if (next === daubs.length) {
      this.awaitTap();
      return;
    }
    daubs[next].node.active = true;
    this.showTool(next);
    if (next === 2) {
      facialMask.active = true;
      facialMask.opacity = 0;
      tween(facialMask, to(0.3, { opacity: 255 }));
    }
  }

  private awaitTap(): void {
    const { openHand, touchNode } = this;
    this.facialMask.active = false;
    this.daub2_bg.active = true;
    this.closedEyes.active = false;
    this.glow.active = true;
    openHand.active = true;
    tween(openHand, forever<Node>(to(0.4, { scale: 0.85 }), to(0.4, { scale: 1 })));
    touchNode.on('lift', this.takeOff, this);
  }

  private takeOff(): void {
    if (this.isWin) return;
    this.isWin = true;
    this.openHand.active = false;
    tween(
      this.daub2_bg,
      to(0.3, { opacity: 0 }),
      hide(),
      call(() => {
        this.gameRight(1);
        this.showStars();
      }),
    );
  }
}
