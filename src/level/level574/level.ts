import { boxAt } from '../../component/bag-drag';
import { follow } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import {
  audio,
  BoxCollider,
  by,
  call,
  collisions,
  component,
  distance,
  instantiate,
  intersects,
  label,
  type Node,
  type Picture,
  type Point,
  parallel,
  remove,
  type Sound,
  Sprite,
  screen,
  type Touch,
  to,
  tween,
} from '../../engine';
import { type Match, TrabeculaHitCheck, WomanHitCheck } from './hit-checks';

/** Units that a fighter walks in each step of play. */
const STEP = 4;
/** How far a punch reaches, and how many seconds it lasts. */
const [REACH, PUNCH] = [150, 0.2];
/** So many punches he puts up with. */
const PATIENCE = 3;
/** Places in the lists of frames. */
const [GUARD, PUNCHING, DOWN] = [0, 1, 2];
/** Whose zone is which in the bag. */
const [HIS, HERS] = [0, 1];
/** The controls: two buttons that walk, and the gamepad. */
const [LEFT, RIGHT, TOKEN] = [0, 1, 2];
/** The gamepad may be dropped this far above a fighter. */
const ABOVE = 150;
/** Where her picture stands on her node. */
const HER_PLACE: Point = { x: -103, y: 0 };
const GROWTH = 0.05;
const UNDER_THE_RING: Point = { x: 0, y: -450 };

/** A mouse boxes with a lion. She can't win, but whoever holds the gamepad can be the lion. */
@component('kvorm_qev_level574')
export class Level574 extends NumberedLevel implements Match {
  /** Where the gamepad is dropped to be him or her, and the gamepad. */
  bagArray: Node[] = [];
  woman!: Node;
  womanSpriteFrame: Picture[] = [];
  trabecula!: Node;
  trabeculaSpriteFrame: Picture[] = [];
  moveArry: Node[] = [];
  fallAudio!: Sound;
  thump!: Sound;
  /** The lion when he has won, and what he gets for it. */
  champion!: Picture;
  applause!: Sound;

  /** Whom the player controls: 1 is the mouse, 2 the lion. */
  controlNum = 1;
  /** It is the lion, so that a mouse on the ground is a win. */
  isFinsh = false;
  /** Her punches that have landed. */
  hitNum = 0;
  isRuning = false;
  isRuning2 = false;
  /** One control at a time: which one is held. */
  isHold = false;
  holdArr = [0, 0, 0];
  /** She is down, and the match is about to start anew. */
  isInit = false;

  private womanPos!: Point;
  private trabeculaPos!: Point;
  private tokenPos!: Point;
  private ballJs!: WomanHitCheck;
  private appleJs!: TrabeculaHitCheck;
  private way = 0;

  override onLoad(): void {
    const { woman, trabecula } = this;
    const controls = [...this.moveArry, this.bagArray[TOKEN]];
    for (const [index, control] of controls.entries()) this.setUpTouch(control, index);
    this.ballJs = woman.addComponent(WomanHitCheck);
    this.appleJs = trabecula.addComponent(TrabeculaHitCheck);
    Object.assign(this.ballJs, { level: this, other: this.appleJs });
    Object.assign(this.appleJs, { level: this, other: this.ballJs });
    this.womanPos = woman.position;
    this.trabeculaPos = trabecula.position;
    this.tokenPos = this.bagArray[TOKEN].position;
    collisions.runFor(this);
  }

  // ---- Controls ------------------------------------------------------------------------------------------

  setUpTouch(control: Node, index: number): void {
    const { scaleX, scaleY } = control;
    const grow = (more: number) => tween(control, to(0.1, { scaleX: scaleX + more, scaleY: scaleY + more }));
    const letGo = () => {
      grow(0);
      if (this.holdArr[index]) this.release(index);
    };
    control.on(
      'start',
      () => {
        if (this.isEnd || this.isHold || this.isInit) return;
        this.isHold = true;
        this.holdArr[index] = 1;
        this.way = 0;
        grow(GROWTH);
      },
      this,
    );
    control.on('move', (touch) => this.drag(control, index, touch), this);
    control.on('lift', letGo, this);
  }

  private drag(control: Node, index: number, touch: Touch): void {
    if (index !== TOKEN || !this.holdArr[TOKEN] || this.isEnd || this.isInit) return;
    this.way += distance(touch.previousLocation, touch.location);
    if (this.way > 1) follow(control, touch);
  }

  private release(index: number): void {
    if (this.isEnd || this.isInit) return;
    this.playBtnAudio();
    this.isHold = false;
    this.holdArr[index] = 0;
    if (index === TOKEN) this.dropToken();
  }

  /** Whoever gets the gamepad is the player. */
  private dropToken(): void {
    const token = this.bagArray[TOKEN];
    const area = boxAt(this.node.toLocal(token.worldPosition), token, 2);
    const isOn = (zone: number) => intersects(area, this.zoneOf(this.bagArray[zone]));
    this.give(isOn(HIS) ? 2 : isOn(HERS) ? 1 : this.controlNum);
  }

  /** The zones walk with their fighters. */
  private zoneOf(zone: Node) {
    const area = boxAt(this.node.toLocal(zone.worldPosition), zone, 2);
    return { ...area, height: area.height + ABOVE };
  }

  private give(controlNum: number): void {
    const token = this.bagArray[TOKEN];
    this.controlNum = controlNum;
    this.isFinsh = controlNum === 2;
    token.parent = this.isFinsh ? this.trabecula : this.woman;
    token.position = this.tokenPos;
  }

  // ---- Walking -------------------------------------------------------------------------------------------

  override update(dt: number): void {
    super.update(dt);
    if (this.isEnd || !this.isHold) return;
    const way = this.holdArr[LEFT] ? -STEP : this.holdArr[RIGHT] ? STEP : 0;
    const walker = this.controlNum === 1 ? this.woman : this.trabecula;
    if (Math.abs(walker.x + way) <= screen.width / 2 && this.hasRoom(way)) walker.x += way;
  }

  /** The fighters don't walk through each other, but always apart. */
  private hasRoom(way: number): boolean {
    const { x: her } = this.woman;
    const { x: his, width } = this.trabecula;
    const isApart = this.controlNum === 1 ? way < 0 : way > 0;
    return isApart || her + way + width / 2 < his || his + way - width / 2 > her;
  }

  // ---- Punches -------------------------------------------------------------------------------------------

  /** The player's punch. */
  jumpBtn(): void {
    if (this.controlNum === 2) {
      this.jumpBtn2();
      return;
    }
    if (this.isRuning || this.isEnd || this.isInit) return;
    this.isRuning = true;
    this.strike(this.woman, this.womanSpriteFrame, REACH);
    this.scheduleOnce(() => {
      const isDown = this.hitNum >= PATIENCE;
      pose(this.woman, this.womanSpriteFrame[isDown ? DOWN : GUARD]);
      if (isDown) this.onBtn({ target: this.woman }, 2);
      this.isRuning = false;
      this.withdraw(this.woman);
    }, PUNCH);
  }

  /** The lion's punch, the player's or his answer to the third one that he got. */
  jumpBtn2(): void {
    if (this.isRuning2 || this.isEnd || this.isInit) return;
    this.isRuning2 = true;
    this.strike(this.trabecula, this.trabeculaSpriteFrame, -REACH);
    this.scheduleOnce(() => {
      pose(this.trabecula, this.trabeculaSpriteFrame[GUARD]);
      this.isRuning2 = false;
      this.withdraw(this.trabecula);
    }, PUNCH);
  }

  private strike(fighter: Node, frames: Picture[], reach: number): void {
    fighter.get(BoxCollider).offset = { x: reach, y: 0 };
    pose(fighter, frames[PUNCHING]);
    this.playBtnAudio();
  }

  private withdraw(fighter: Node): void {
    fighter.get(BoxCollider).offset = { x: 0, y: 0 };
    this.forgetHits();
  }

  private forgetHits(): void {
    this.ballJs.isCheck = false;
    this.appleJs.isCheck = false;
  }

  womanHits(): void {
    audio.playEffect(this.thump);
    this.productLabel(2);
    this.hitNum++;
    if (this.hitNum !== PATIENCE) return;
    this.productLabel(1);
    this.jumpBtn2();
  }

  trabeculaHits(): void {
    // She may brush his glove again on her way out.
    if (this.isEnd) return;
    this.productLabel(1);
    pose(this.woman, this.womanSpriteFrame[DOWN]);
    this.onBtn({ target: this.woman }, 2);
  }

  /** Shows what a punch has cost her (1) or him (2). */
  productLabel(who: number): void {
    const fighter = who === 1 ? this.woman : this.trabecula;
    const text = who === 1 ? '-9999' : '-1';
    const blood = this.node.add(instantiate(damage(text)));
    blood.put({ x: fighter.x, y: 150, opacity: 0 });
    tween(blood, parallel<Node>(by(0.5, { y: 150 }), to(0.1, { opacity: 255 })), remove());
    tween(fighter, by(0.05, { y: 5 }), by(0.1, { y: -10 }), by(0.05, { y: 5 }));
  }

  // ---- A knock-out ---------------------------------------------------------------------------------------

  /** She is out. That is a win for whoever is the lion. */
  onBtn({ target }: { target: Node }, _data: number): void {
    if (this.isEnd || this.isInit) return;
    audio.playEffect(this.fallAudio);
    if (this.isFinsh) {
      this.isEnd = true;
      tween(
        this.woman,
        flight(),
        call(() => this.triumph()),
      );
      return;
    }
    const { position } = target;
    this.isInit = true;
    this.isHold = false;
    const [body] = this.woman.children;
    const land = () => {
      body.put({ ...HER_PLACE, opacity: 0, scale: 1, angle: 0 });
      this.playWrongAction(this.node, position, () => this.init());
    };
    tween(body, flight(), call(land));
  }

  private triumph(): void {
    pose(this.trabecula, this.champion);
    audio.playEffect(this.applause);
    // Below the ring: everybody wants to see him.
    this.playRightAction(this.node, UNDER_THE_RING);
  }

  init(): void {
    this.forgetHits();
    this.woman.position = this.womanPos;
    this.trabecula.position = this.trabeculaPos;
    this.trabecula.angle = 0;
    this.isInit = false;
    this.hitNum = 0;
    pose(this.woman, this.womanSpriteFrame[GUARD]);
    this.woman.children[0].opacity = 255;
    this.give(1);
    this.holdArr = [0, 0, 0];
    this.isHold = false;
  }
}

function pose(fighter: Node, frame: Picture): void {
  fighter.children[0].get(Sprite).frame = frame;
}

/** Over the ropes and away. */
const flight = () =>
  parallel<Node>(by(0.45, { x: -200, y: 300 }), to(0.2, { scale: 0 }), by(0.3, { angle: -720 }));

const damage = (text: string) =>
  label('blood', text, {
    size: 60,
    color: '#ff0000',
    style: { lineHeight: 70, plain: true, outline: '#ffffff', outlineWidth: 6 },
  });
