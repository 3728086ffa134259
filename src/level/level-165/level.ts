import { glide, makeDraggable, timeline } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import {
  audio,
  ClipPlayer,
  component,
  delay,
  type Figure,
  instantiate,
  type Mask,
  type Node,
  type Picture,
  type Prefab,
  remove,
  type Sound,
  Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The first fire that does not burn from the start. */
const NEXT_FIRE = 3;
/** Of the time that is left, this share passes from one new fire to the next. */
const FIRE_EVERY = 0.25;
/** Seconds from the end of the time until the attempt starts anew. */
const STARTS_ANEW = 2;

/** A room is on fire, and the time runs out. The rescuer waits outside until somebody knocks, three times. */
@component('kvorm_qev_level-165')
export class Level_165 extends LevelBase {
  /** The window of the draining bar. */
  progBar!: Mask;
  doorAnim!: ClipPlayer;
  /** What shows where the door was knocked at. */
  bubblePrefab!: Prefab;
  bubbleLayer!: Node;
  man!: Node;
  fogs: Node[] = [];
  /** Some burn from the start, the others flare up one after another. */
  fires: Node[] = [];
  warning!: Node;
  babyFace!: Sprite;
  babyHappySpFrame!: Picture;
  fogLayer!: Node;
  /** Everybody's first idea. It is empty. */
  extinguisher!: Node;
  empty!: Node;
  /** What puts the fire out. */
  dragon!: Figure;
  hitSound!: Sound;

  /** Seconds for an attempt, and how many are left. */
  overTime = 10;
  count = 10;
  /** How many knocks it takes. */
  touchNum = 3;
  clickNum = 0;
  /** The attempt is decided. */
  isResult = false;
  private defaultFrame: Picture | null = null;

  override start(): void {
    const home = this.extinguisher.position;
    makeDraggable(this.extinguisher, this, {
      onStart: () => this.onClickSound(),
      onDrop: () => {
        glide(this.extinguisher, home, 0.3);
        if (!this.isWin) remark(this.empty);
      },
    });
    this.defaultFrame = this.doorSprite.frame;
    this.reset();
  }

  private get doorSprite(): Sprite {
    return this.doorAnim.node.get(Sprite);
  }

  private reset(): void {
    this.clickNum = 0;
    this.isResult = false;
    this.count = this.overTime;
    this.doorSprite.frame = this.defaultFrame;
    this.bubbleLayer.destroyAllChildren();
    this.man.active = false;
    for (const fog of this.fogs) fog.opacity = 0;
    for (const fire of this.fires.slice(NEXT_FIRE)) fire.active = false;
  }

  // ---- The time ----------------------------------------------------------------------------------------

  override update(dt: number): void {
    super.update(dt);
    if (this.isResult) return;
    this.count -= dt;
    if (this.count < 0) this.runOut();
    const left = this.count / this.overTime;
    this.progBar.node.width = left * this.progBar.node.parent!.width;
    this.fogLayer.opacity = 255 * (1 - left);
    this.warning.opacity = 255 * (1 - left);
    for (const [index, fire] of this.fires.slice(NEXT_FIRE).entries()) {
      if (!fire.active && left < 1 - FIRE_EVERY * index) flareUp(fire);
    }
  }

  private runOut(): void {
    this.count = 0;
    this.isResult = true;
    this.showWrong(null, 1.5);
    this.scheduleOnce(() => this.reset(), STARTS_ANEW);
  }

  // ---- The door ----------------------------------------------------------------------------------------

  onDoorClick(touch: Touch): void {
    if (this.isResult) return;
    audio.playEffect(this.hitSound);
    this.clickNum++;
    this.doorAnim.stop();
    if (this.clickNum === this.touchNum) this.open();
    else this.doorAnim.play();
    this.showKnock(touch);
  }

  private showKnock({ location }: Touch): void {
    const knock = this.bubbleLayer.add(instantiate(this.bubblePrefab));
    knock.worldPosition = location;
    tween(knock, delay(0.5), to(0.3, { opacity: 0 }), remove());
  }

  private open(): void {
    const { man, dragon } = this;
    const motions = man.get(ClipPlayer);
    this.isResult = true;
    this.gameRight(2.2);
    this.doorAnim.play('door_open');
    man.active = true;
    motions.play();
    timeline(this, {
      0.9: () => motions.play('manscale'),
      1.2: () => {
        dragon.node.active = true;
        dragon.play('newAnimation', 1);
      },
      1.5: () => this.showWin(),
    });
  }

  private showWin(): void {
    tween(this.fogLayer, to(0.3, { opacity: 0 }));
    for (const place of new Set(this.fires.map((fire) => fire.parent!))) tween(place, to(0.5, { scale: 0 }));
    this.warning.opacity = 0;
    this.babyFace.frame = this.babyHappySpFrame;
  }
}

function flareUp(fire: Node): void {
  fire.active = true;
  fire.scale = 0;
  tween(fire, to(0.5, { scale: 1 }));
}
