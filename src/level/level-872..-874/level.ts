import { LevelRules } from '../../component/level-base';
import {
  add,
  audio,
  by,
  type Collider,
  Component,
  call,
  collisions,
  component,
  delay,
  Figure,
  forever,
  host,
  instantiate,
  type Label,
  type Node,
  type Point,
  type Sound,
  to,
  tween,
  vec,
} from '../../engine';

/** The tags of what the hand can meet. */
export const Tag = { Face: 2, Hair: 3 } as const;
/** How large a grown hair is, as a share of its template. */
const GROWN = 0.35;
/** How far a plucked hair falls, and the seconds for it. */
const [FALL, FALLS_FOR] = [1334, 10];
/** Where the next face waits, and how far a finished one leaves. */
const [APART, AWAY] = [750, 850];

const cosine = (angle: number) => Math.cos((angle * Math.PI) / 180);
const sine = (angle: number) => Math.sin((angle * Math.PI) / 180);

/** A hand swings to and fro under a head, and each tap shoots it at what grows there. */
@component('kvorm_qev_level-872')
export class Level_872 extends LevelRules {
  /** Templates of what grows, and of the ring at its root. */
  straight!: Node;
  bend!: Node;
  circle!: Node;
  furLayer!: Node;
  circleLayer!: Node;
  winHero!: Node;
  labGameInfo!: Label;
  faces: Node[] = [];
  /** For each face the angles at which something grows, clockwise from the right. */
  queues: number[][] = [];
  pluckSound!: Sound;

  curStep = 0;
  targetStep = 0;
  private hero!: Node;
  private spineHero!: Figure;
  private hand!: Node;
  private spineHand!: Figure;
  /** The radii of the roots and of the hand's way. */
  r = 0;
  R = 0;
  curAngle = 0;
  minAngle = 0;
  maxAngle = 180;
  dir = 1;
  /** Degrees a second of the swing, and units a second of a shot. */
  aSpeed = 60;
  speed = 600;
  /** Whether something is plucked, by the id of its node. */
  hairState = new Map<string, boolean>();

  /** The swing may run. */
  isInit = false;
  /** A shot is under way. */
  isClick = false;
  /** The shot has met something. */
  isCollider = false;
  /** The hand is on its way back. */
  isTween = false;
  /** Between two faces, or solved, or lost. */
  isEnd = false;
  lastPos: Point = vec();

  override onLoad(): void {
    collisions.runFor(this);
    for (const [index, face] of this.faces.entries()) face.put({ active: false, x: APART * index });
    this.queues = this.queues.map((angles) => angles.map((angle) => -angle));
    this.targetStep = this.queues.length;
    this.updateLabel();
    this.winHero.active = false;
    this.reset();
    this.node.on('end', this.onTap, this);
  }

  override update(dt: number): void {
    const { hand, spineHand } = this;
    if (this.isInit && !this.isClick && !this.isEnd && !this.isTween) this.swing(dt);
    if (!this.isClick || this.isCollider) return;
    const { angle } = spineHand.node;
    hand.x += dt * this.speed * cosine(angle);
    hand.y += dt * this.speed * sine(angle);
  }

  private onTap(): void {
    this.gameBase.onClickSound();
    if (this.isEnd || this.isTween) return;
    this.lastPos = this.hand.position;
    this.isClick = true;
  }

  private swing(dt: number): void {
    this.curAngle += dt * this.aSpeed * this.dir;
    if (this.curAngle >= this.maxAngle) [this.curAngle, this.dir] = [this.maxAngle, -1];
    else if (this.curAngle <= this.minAngle) [this.curAngle, this.dir] = [this.minAngle, 1];
    this.placeHand();
  }

  /** By how many degrees the hand points past something. */
  private offBy({ angle }: Node): number {
    return Math.abs(180 + angle - this.curAngle);
  }

  private get nearest(): Node {
    const growing = this.furLayer.children.filter(({ uuid }) => !this.hairState.get(uuid));
    return growing.reduce((best, hair) => (this.offBy(hair) < this.offBy(best) ? hair : best));
  }

  /** On its way round the head, pointing at the middle. */
  private placeHand(): void {
    const { hand, spineHand, curAngle, R } = this;
    hand.position = { x: -R * cosine(curAngle), y: -R * sine(curAngle) };
    spineHand.node.angle = curAngle;
  }

  // ---- A face ------------------------------------------------------------------------------------------

  reset(): void {
    this.initData();
    this.initFaceHero();
    this.initHand();
    this.initHair();
    for (const shown of [this.hand, ...this.faces, this.furLayer, this.circleLayer]) shown.active = true;
    this.isInit = false;
    this.isEnd = false;
  }

  private initData(): void {
    this.furLayer.destroyAllChildren();
    this.circleLayer.destroyAllChildren();
    this.hairState.clear();
    this.curAngle = this.minAngle;
    this.isCollider = false;
    this.isTween = false;
    this.isClick = false;
  }

  private initFaceHero(): void {
    this.hero = this.faces[this.curStep].child('hero')!;
    this.spineHero = this.hero.child('spineHero')!.get(Figure);
    this.spineHero.setAnimation(0, 'daiji', false);
    this.r = this.hero.width / 2 - 10;
    this.R = this.r + this.straight.width + 10;
  }

  private initHand(): void {
    this.hand = this.hero.child('hand')!;
    this.spineHand = this.hand.child('spineHand')!.get(Figure);
    this.spineHand.setAnimation(0, 'daiji', false);
    this.placeHand();
    this.spineHand.node.addComponent(HandCollider).init(this);
  }

  private initHair(): void {
    const angles = this.queues[this.curStep];
    for (const [index, angle] of angles.entries()) {
      const root = add(this.hero.position, { x: this.r * cosine(angle), y: this.r * sine(angle) });
      const place = this.hero.parent!.toWorld(root);
      const hair = instantiate(Math.round(host.random()) ? this.straight : this.bend);
      this.furLayer.add(hair);
      hair.put({ position: this.furLayer.toLocal(place), scale: 0, angle });
      this.hairState.set(hair.uuid, false);
      const ring = instantiate(this.circle);
      this.circleLayer.add(ring);
      ring.put({ position: this.circleLayer.toLocal(place), active: false });
      tween(hair, delay(0.1 * index), to(0.2, { scale: GROWN }));
    }
    this.scheduleOnce(() => this.beginSwing(), 0.1 * angles.length + 0.1);
  }

  private beginSwing(): void {
    this.isInit = true;
    this.hand.active = true;
    for (const ring of this.circleLayer.children) ring.active = true;
  }

  // ---- What the hand meets -----------------------------------------------------------------------------

  /** Only the first thing counts that a shot meets; what is plucked is passed. Of a tuft the hand takes the nearest. */
  meet({ node, tag }: Collider): void {
    if (!this.isClick || this.isEnd || this.isCollider || this.hairState.get(node.uuid)) return;
    if (tag === Tag.Hair) this.pluck(this.nearest);
    else if (tag === Tag.Face) this.hurt();
  }

  private pluck(hair: Node): void {
    this.isCollider = true;
    this.spineHand.setAnimation(0, 'ba', false);
    this.isTween = true;
    this.hairState.set(hair.uuid, true);
    audio.playEffect(this.pluckSound);
    this.colliderRight();
    this.check();
    this.dropHair(hair);
    this.returnHand();
  }

  private hurt(): void {
    this.isCollider = true;
    this.spineHand.setAnimation(0, 'ba', false);
    this.isEnd = true;
    this.colliderWrong();
    this.isTween = false;
  }

  private dropHair(hair: Node): void {
    const most = Math.floor(100 * host.random());
    const [first, second] = [host.random(), host.random()];
    const side = host.random() > 0.5 ? 1 : -1;
    const [out, back] = [first, second].map((share) => by(1, { x: most * share * side + 5 }));
    tween(hair, by(FALLS_FOR, { y: -FALL }));
    tween(hair, forever<Node>(out, back));
  }

  private returnHand(): void {
    const { hand, spineHand, lastPos } = this;
    const ready = () => {
      spineHand.setAnimation(0, 'daiji', false);
      this.isTween = false;
      this.isClick = false;
      this.isCollider = false;
    };
    tween(spineHand.node, delay(0.1), to(0.05, { angle: this.curAngle }));
    tween(hand, delay(0.1), to(0.05, lastPos), call(ready));
  }

  colliderRight(): void {
    const { spineHero } = this;
    spineHero.onComplete = () => spineHero.setAnimation(0, 'daiji', false);
    spineHero.setAnimation(0, 'ba', false);
  }

  colliderWrong(): void {
    const { spineHero } = this;
    spineHero.onComplete = () => this.gameBase.showWrong(this.hand, 0, true);
    spineHero.setAnimation(0, 'ku', false);
  }

  // ---- A face is done ----------------------------------------------------------------------------------

  check(): void {
    if ([...this.hairState.values()].includes(false)) return;
    this.isEnd = true;
    this.isWin = this.curStep === this.targetStep - 1;
    this.spineHero.setAnimation(0, 'xiao', true);
    this.scheduleOnce(() => this.goOn(), 0.25);
  }

  private goOn(): void {
    this.curStep++;
    this.updateLabel();
    this.circleLayer.active = false;
    if (this.curStep === this.targetStep) this.win();
    else this.showNextFace();
  }

  private win(): void {
    const fades = this.faces.map((face) => tween(face, to(0.2, { opacity: 0 })));
    fades.at(-1)!.ended.then(() => {
      this.winHero.active = true;
    });
    this.gameBase.gameRight(0.5);
  }

  private showNextFace(): void {
    this.furLayer.active = false;
    tween(this.faces[this.curStep - 1], by(0.2, { x: -AWAY }));
    tween(
      this.faces[this.curStep],
      to(0.2, { x: 0 }),
      call(() => this.reset()),
    );
  }

  updateLabel(): void {
    this.curStep = Math.min(this.curStep, this.targetStep);
    this.labGameInfo.string = `${this.curStep}/${this.targetStep}`;
  }
}

/** Tells the level what the hand begins to touch. */
@component('HandCollider')
export class HandCollider extends Component {
  gameMgr!: Level_872;

  init(gameMgr: Level_872): void {
    this.gameMgr = gameMgr;
  }

  onCollisionEnter(other: Collider): void {
    this.gameMgr.meet(other);
  }
}
