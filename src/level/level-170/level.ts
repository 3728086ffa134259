import { LevelBase } from '../../component/level-base';
import {
  audio,
  call,
  component,
  type Figure,
  host,
  instantiate,
  type Node,
  type Picture,
  type Prefab,
  type Sound,
  type Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';

const FULL = 100;
/** The length of the bar that the mood fills. */
const BAR = 480;
/** So much mood is lost in a second. */
const SINKS = 6;
/** What stays of a blow. */
const FAINT = 240;
/** So far from the middle of his face a blow may land. */
const STRAY = 25;

/** She is angry, and has a pillow. Only fast blows raise her mood faster than it sinks. */
@component('kvorm_qev_level-170')
export class Level_170 extends LevelBase {
  hand!: Node;
  progPoint!: Node;
  face!: Sprite;
  faceFrame!: Picture;
  /** Her own face, and how it looks once she has let it all out. */
  herFace!: Sprite;
  calm!: Picture;
  hitPrefab!: Prefab;
  effLayers: Node[] = [];
  /** The feathers that stay on him, one for each blow. */
  zhangyinRoot!: Node;
  man!: Figure;
  hitSound!: Sound;
  hitEnd!: Sound;

  power = 20;
  powerCount = 0;
  canTouch = true;
  touchNum = 0;

  override start(): void {
    this.node.on('start', this.hit, this);
    this.draw();
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isGame) return;
    this.powerCount = Math.max(0, this.powerCount - SINKS * dt);
    this.draw();
  }

  private draw(): void {
    this.progPoint.x = (this.powerCount / FULL) * BAR - BAR / 2;
  }

  private hit(): void {
    if (!this.isGame || !this.canTouch) return;
    this.swing();
    this.powerCount = Math.min(FULL, this.powerCount + this.power);
    const isLast = this.powerCount === FULL;
    if (isLast) {
      this.draw();
      this.herFace.frame = this.calm;
      this.gameRight(0.5);
    }
    this.man.play(isLast ? undefined : 'shake');
    audio.playEffect(isLast ? this.hitEnd : this.hitSound);
    const feather = this.zhangyinRoot.children[this.touchNum];
    if (feather) {
      feather.opacity = FAINT;
      this.touchNum++;
    }
    this.burst();
    this.face.frame = this.faceFrame;
  }

  private swing(): void {
    const { hand } = this;
    this.canTouch = false;
    stopAll(hand);
    hand.angle = -100;
    tween(
      hand,
      to(0.4, { angle: 140 }),
      call(() => {
        this.canTouch = true;
      }),
    );
  }

  private burst(): void {
    const effect = instantiate(this.hitPrefab);
    const stray = () => (host.random() * 2 - 1) * STRAY;
    effect.put({ x: stray(), y: stray() });
    this.effLayers[0].add(effect);
    tween(
      effect,
      to(0.3, { opacity: 0 }),
      call(() => effect.destroy()),
    );
  }
}
