import { Cfg, type CrowdSubwayRow } from '../../config';
import {
  audio,
  Button,
  by,
  ClipPlayer,
  Component,
  call,
  component,
  events,
  forever,
  instantiate,
  type Label,
  Layout,
  type Node,
  type Prefab,
  randomNumber,
  type Sound,
  stopAll,
  to,
  tween,
} from '../../engine';
import { showText } from '../../platform/toast';
import type { LevelBase } from '../level-base';
import { askForRestart } from '../outcome';
import { Cell, CellLook, type CellPlace } from './cell';
import { boarding } from './packing';
import { CELL, clearMap, mapData_607, SIDE, SubwayEvent } from './passengers';
import { SubwayPerson, WAITING } from './person';
import { QueueItem } from './queue-item';
import subwayWords from './words';

/** Level -607 is the first row of the table. */
const BEFORE_FIRST = 606;
/** The rows whose door closes by itself alone. */
const LAST_WITHOUT_BUTTON = 5;
/** The levels that show how it's done: drag, turn, close the door. */
const GUIDED = { drag: -607, turn: -608, door: -612 };
/** Seconds until somebody who doesn't find the door's button is shown it. */
const DOOR_HINT = 12;
/** Where the queue comes to a stop, and how far it moves on for the first one. */
const [QUEUE_X, FIRST_STEP] = [-130, 98];
/** How far it moves on for each further one. */
export const STEP = 119;
/** Seconds in which a door closes. */
const CLOSES = 1;
/** The full train stands for so many seconds more, so that one sees everybody in it. */
const DEPARTURE = 2.6;
/** From one carriage to the next, and where a carriage waits for its next turn. */
const CARRIAGES_APART = 2246;
export const SPARE_X = -CARRIAGES_APART / 2;
/** Passengers stand behind a closed door, in front of an open one. */
const BEHIND = -1;
export const BEFORE = 1;

/** Passengers squeeze into carriages. */
@component('CrowdSubway')
export class CrowdSubway extends Component {
  gameBase: LevelBase | null = null;
  row = SIDE;
  col = SIDE;
  itemLength = CELL;
  /** Units per second of the queue and of who walks, and of the carriages. */
  speed = 400;
  doorSpeed = 1200;

  station!: Label;
  line!: Label;
  line1!: Label;
  car!: Label;
  passenger!: Label;
  squareItem!: Node;
  container!: Node;
  subwayPerson!: Prefab;
  queueItem!: Prefab;
  wait!: Node;
  personRoot!: Node;
  /** The two carriages that take turns. */
  door!: Node;
  hand1!: Node;
  hand2!: Node;
  hand3!: Node;
  doorBtn!: Node;
  /** Keeps fingers from a closed carriage. */
  shut!: Node;
  doorSound!: Sound;
  trainSound!: Sound;

  levelID = 0;
  levelData!: CrowdSubwayRow;
  backList: Node[][] = [];
  /** The types of those who want to get in. */
  queue: number[] = [];
  /** How many are on board; also the one at the door. */
  passengerIndex = 0;
  currentCar = 1;
  /** Carriages whose doors haven't closed yet. */
  carriagesLeft = 0;
  private currentDoor!: Node;
  isDoorAnim = false;
  /** The first passenger is on its way to the door. */
  isPersonAnim = false;
  isGuide = false;

  override onLoad(): void {
    clearMap();
    this.currentDoor = this.door.children[1];
    this.doorBtn.get(Button).onClick(() => this.closeHandle(), this);
  }

  startGame(levelID: number): void {
    this.levelID = levelID;
    const id = Math.abs(levelID) - BEFORE_FIRST;
    this.levelData = Cfg.CrowdSubway.get(id)!;
    this.carriagesLeft = this.levelData.Cabin;
    this.queue = this.drawQueue();
    this.doorBtn.active = id > LAST_WITHOUT_BUTTON;
    this.station.string = '';
    this.line.string = this.line1.string = `${this.levelData.Subline}号线`;
    this.showCar();
    this.showPassengers();
    if (levelID === GUIDED.door) this.scheduleOnce(this.showDoorHint, DOOR_HINT);
    this.layCells();
    events.on(SubwayEvent.ChangeMap, this.changeMap, this);
    events.on(SubwayEvent.UpdateMapView, this.updateMapView, this);
    events.on(SubwayEvent.NextPerson, this.nextPerson, this);
    events.on(SubwayEvent.HideHand, this.hideHand, this);
    this.scheduleOnce(() => this.moveDoor('open'), 0.3);
    this.scheduleOnce(() => this.buildQueue(), 0.8);
  }

  private showCar(): void {
    this.car.string = `${this.currentCar}/${this.levelData.Cabin}`;
  }

  private showPassengers(): void {
    this.passenger.string = `${this.passengerIndex}/${this.levelData.Passengers}`;
  }

  // ---- The grid ----------------------------------------------------------------------------------------

  private layCells(): void {
    for (let x = 0; x < this.col; x++) {
      this.backList[x] = [];
      for (let y = 0; y < this.row; y++) {
        const cell = this.container.add(instantiate(this.squareItem));
        cell.active = true;
        cell.position = { x: x * this.itemLength, y: -y * this.itemLength };
        this.backList[x][y] = cell;
      }
    }
    this.updateMapView();
  }

  private changeMap(cells: readonly CellPlace[], value: number): void {
    for (const { x, y } of cells) mapData_607[y][x] = value;
    this.updateMapView();
  }

  private updateMapView(): void {
    for (const [x, column] of this.backList.entries()) {
      for (const [y, cell] of column.entries()) {
        cell.get(Cell).setColor(mapData_607[y][x] === 1 ? CellLook.taken : CellLook.empty);
      }
    }
  }

  // ---- The queue ---------------------------------------------------------------------------------------

  private buildQueue(): void {
    for (const type of this.queue) {
      const icon = this.wait.add(instantiate(this.queueItem));
      icon.get(QueueItem).setData(type);
    }
    this.isPersonAnim = true;
    const layout = this.wait.get(Layout);
    tween(
      this.wait,
      to(Math.abs(QUEUE_X - this.wait.x) / this.speed, { x: QUEUE_X }),
      call(() => {
        layout.updateNow();
        layout.enabled = false;
        this.bringPerson(0);
        this.moveQueue(FIRST_STEP);
      }),
    );
  }

  /** Chance could send a crowd that no order fits into the train: such a queue goes home. */
  private drawQueue(): number[] {
    const { Rolenum: types, Passengers: count, Cabin: carriages } = this.levelData;
    const draw = () => Array.from({ length: count }, () => types[randomNumber(0, types.length - 1)]);
    let queue = draw();
    while (!boarding(queue, carriages)) queue = draw();
    return queue;
  }

  private moveQueue(way: number): void {
    tween(this.wait, by(way / this.speed, { x: way }));
  }

  private nextPerson(): void {
    this.passengerIndex++;
    this.bringPerson(this.passengerIndex);
    this.moveQueue(STEP);
  }

  private bringPerson(index: number): void {
    this.showPassengers();
    if (index >= this.queue.length) {
      this.closeHandle();
      return;
    }
    const icon = this.wait.children[index];
    icon.active = false;
    const node = instantiate(this.subwayPerson);
    this.personRoot.add(node);
    node.worldPosition = icon.worldPosition;
    node.scale = WAITING;
    const person = node.get(SubwayPerson);
    person.setData(this.queue[index], this.backList, this.container);
    tween(
      node,
      to(Math.abs(node.x) / this.speed, { x: 0 }),
      call(() => {
        this.isPersonAnim = false;
        person.initTouch();
        this.guide();
      }),
    );
  }

  // ---- The doors ---------------------------------------------------------------------------------------

  private moveDoor(clip: 'open' | 'close'): void {
    this.currentDoor.get(ClipPlayer).play(clip);
    audio.playEffect(this.doorSound);
    const isOpen = clip === 'open';
    this.shut.active = !isOpen;
    this.personRoot.zIndex = isOpen ? BEFORE : BEHIND;
  }

  /** Closes the door: the train moves on by a carriage, or leaves. */
  closeHandle(): void {
    if (this.isDoorAnim || this.isPersonAnim) return;
    this.isDoorAnim = true;
    this.carriagesLeft--;
    this.hideDoorHint();
    for (const person of this.persons) person.letGo();
    this.moveDoor('close');
    const { Cabin, Passengers } = this.levelData;
    if (this.currentCar === Cabin && this.passengerIndex >= Passengers) {
      this.gameBase?.gameRight(CLOSES + 1);
      this.scheduleOnce(() => this.moveTrain(), CLOSES + DEPARTURE);
    } else this.scheduleOnce(() => this.doorClosed(), CLOSES);
  }

  private doorClosed(): void {
    if (this.currentCar < this.levelData.Cabin) {
      this.currentCar++;
      this.changeCar();
    } else {
      showText(subwayWords.missed);
      this.scheduleOnce(() => this.gameBase?.showWrong(), 1);
      this.scheduleOnce(askForRestart, 2);
    }
  }

  private changeCar(): void {
    this.moveTrain(() => {
      this.currentDoor.x = SPARE_X;
      this.currentDoor = this.door.children.find((carriage) => carriage !== this.currentDoor)!;
      this.showCar();
      this.scheduleOnce(() => this.moveDoor('open'), 0.5);
      this.scheduleOnce(() => void (this.isDoorAnim = false), 1);
    });
  }

  /** Both carriages move on, and with the one that leaves all who stand in it. */
  private moveTrain(onArrival: () => void = () => {}): void {
    audio.playEffect(this.trainSound);
    const seconds = CARRIAGES_APART / this.doorSpeed;
    const home = this.container.x;
    const inside = this.persons.filter(({ itemState }) => itemState === 1).map(({ node }) => node);
    for (const node of [...this.door.children, ...inside, this.container])
      tween(node, by(seconds, { x: CARRIAGES_APART }));
    this.scheduleOnce(() => {
      this.container.x = home;
      this.clearGrid();
      onArrival();
    }, seconds);
  }

  get persons(): SubwayPerson[] {
    return this.personRoot.children.map((node) => node.get(SubwayPerson));
  }

  private clearGrid(): void {
    clearMap();
    for (const { node } of this.persons) if (node.scale >= 1) node.destroy();
    this.updateMapView();
  }

  // ---- Guides ------------------------------------------------------------------------------------------

  private guide(): void {
    if (this.isGuide) return;
    this.isGuide = true;
    if (this.levelID === GUIDED.drag) this.hand1.active = true;
    if (this.levelID === GUIDED.turn) this.pulse(this.hand3);
  }

  private pulse(hand: Node): void {
    hand.active = true;
    tween(hand, forever(to(0.4, { scale: 0.8 }), to(0.4, { scale: 1 })));
  }

  private hideHand(): void {
    this.hand1.active = false;
    this.hand3.active = false;
  }

  private readonly showDoorHint = (): void => this.pulse(this.hand2);

  private hideDoorHint(): void {
    this.unschedule(this.showDoorHint);
    stopAll(this.hand2);
    this.hand2.active = false;
  }
}
