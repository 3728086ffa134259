import { Homes, isTap, makeDraggable } from '../../component/gesture';
import { QuietLevel } from '../../component/numbered-level';
import { TouchDragger } from '../../component/touch-dragger';
import { audio, component, type Node, type Picture, type Sound, type Sprite, to, tween } from '../../engine';

/** How far the rope can be pulled, and from where our side has won. */
const [MOST, LINE] = [350, 70];
/** Where the rope comes to rest when they have won: all of them fit on the screen there. */
const WON = 80;
/** Seconds in which what was pulled in vain goes home. */
const BACK = 0.3;

/** A tug of war, and nobody said that the player has to stay out of it. */
@component('kvorm_qev_level1246')
export class Level1246 extends QuietLevel {
  /** The rope with all who hang on it, two things that help nobody, and the cup. */
  contorlNode: Node[] = [];
  /** The banners: a nudge there helps nobody, either. */
  touchErrorNode: Node[] = [];
  bulingbulingAudio!: Sound;
  /** The faces of our class, and how they look when they have won. */
  ours: Sprite[] = [];
  glad!: Picture;

  isPass = false;
  private PosArr!: Homes;
  private moves = 0;

  override onLoad(): void {
    this.init();
  }

  private init(): void {
    this.PosArr = new Homes(this.contorlNode);
    this.addTouchEvent_1(this.contorlNode[0]);
    for (const node of this.contorlNode) {
      const dragger = node.getComponent(TouchDragger);
      if (dragger) this.addDecoy(node, dragger);
    }
    for (const node of this.touchErrorNode) node.on('start', () => this.onError(node), this);
  }

  private addTouchEvent_1(rope: Node): void {
    makeDraggable(rope, this, {
      when: () => !this.isPass,
      axis: 'x',
      within: { left: -MOST, right: MOST },
      onStart: () => this.playBtnAudio(),
      onMove: () => ++this.moves % 6 === 0 && this.playBtnAudio(),
      onDrop: () => this.letGo(rope),
    });
  }

  private addDecoy(node: Node, dragger: TouchDragger): void {
    const take = () => {
      if (this.isPass) return;
      this.playBtnAudio();
      tween(node, to(0.1, { scale: 1.1 }));
    };
    node.on('start', take, this);
    dragger.moveEndFun = (touch) => {
      if (this.isPass) return;
      tween(node, to(0.1, { scale: 1 }));
      if (isTap(touch)) return;
      this.wrongAt(node);
      this.PosArr.send(node, BACK);
    };
  }

  private letGo(rope: Node): void {
    this.playBtnAudio();
    if (rope.x <= LINE) {
      this.wrongAt(rope);
      this.PosArr.send(rope, BACK);
      return;
    }
    this.isPass = true;
    this.isEnd = true;
    tween(rope, to(BACK, { x: WON }));
    for (const face of this.ours) face.frame = this.glad;
    for (const node of this.contorlNode) node.getComponent(TouchDragger)?.stopMove();
    this.contorlNode[3].active = true;
    audio.playEffect(this.bulingbulingAudio);
    this.scheduleOnce(() => this.playRightAction(this.node, { x: 0, y: -400 }), 0.6);
  }

  private onError(node: Node): void {
    if (this.isPass) return;
    tween(node, to(0.1, { scale: 1.1 }), to(0.1, { scale: 0.9 }), to(0.1, { scale: 1 }));
    this.wrongAt(node);
  }
}
