import {
  audio,
  Component,
  call,
  component,
  distance,
  events,
  instantiate,
  type Node,
  type Point,
  type Sound,
  Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';
import { follow, isTap } from '../gesture';
import { figures } from './animals';
import { Cell, CellLook, type CellPlace } from './cell';
import { CELL, mapData_607, type Posture, passengerData, SIDE, SubwayEvent } from './passengers';

/** Before it gets in, a passenger is drawn so small. */
export const WAITING = 0.5;
/** A shorter touch turns a waiting passenger, in seconds. */
const TAP = 0.2;
/** A corner further from the nearest cell lies outside the carriage. */
const REACH = (CELL * Math.SQRT2) / 2;
/** Room round a waiting passenger for a thumb, to each side of its middle. */
const THUMB = 62;
const BLUE = '#002aff';
const FRONT = 200;

/** A passenger: a tap turns it while it waits, a finger takes it to its place. */
@component('SubwayPerson')
export class SubwayPerson extends Component {
  /** Shows a waiting passenger's cells, in copies of `bgItem`. */
  bgRoot!: Node;
  person!: Node;
  bgItem!: Node;
  clickSound!: Sound;
  xiuSound!: Sound;

  type = -1;
  postureData: readonly Posture[] = [];
  postureIndex = 0;
  itemLength = CELL;
  /** The carriage's cells, by column and row; the same as children of one node. */
  backList: Node[][] = [];
  private container!: Node;
  /** 0 until it has got in. */
  itemState = 0;
  /** Where it goes back to. */
  startPos: Point = { x: 0, y: 0 };
  /** Where its upper left corner may land, in the world. */
  endPos: Point | null = null;
  fillNodeArr: CellPlace[] = [];
  /** The cells that it holds. */
  seizeSeatData: CellPlace[] = [];
  isMove = false;
  /** Seconds since it was touched. */
  time = 0;
  /** It slides back. */
  isAnim = false;

  private hasMoved = false;

  get posture(): Posture {
    return this.postureData[this.postureIndex];
  }

  setData(type: number, backList: Node[][], container: Node): void {
    this.type = type;
    this.backList = backList;
    this.container = container;
    this.changeSize(0);
  }

  changeSize(posture: number): void {
    this.postureIndex = posture;
    this.postureData = passengerData[this.type];
    const [width, height] = [this.posture[0].length, this.posture.length];
    this.node.put({ width: width * this.itemLength, height: height * this.itemLength });
    this.person.get(Sprite).frame = figures[this.type][posture];
    this.showCellBg(width, height);
  }

  private showCellBg(width: number, height: number): void {
    this.bgRoot.destroyAllChildren();
    for (let column = 0; column < width; column++) {
      for (let row = 0; row < height; row++) {
        if (!this.posture[row][column]) continue;
        const item = this.bgRoot.add(instantiate(this.bgItem));
        item.active = true;
        item.color = BLUE;
        item.x = (column - (width - 1) / 2) * this.itemLength;
        item.y = ((height - 1) / 2 - row) * this.itemLength;
      }
    }
  }

  // ---- Touch -------------------------------------------------------------------------------------------

  initTouch(): void {
    this.node.on('start', this.touchStart, this);
    this.node.on('move', this.touchMove, this);
    this.node.on('lift', this.touchEnd, this);
    this.node.touchParts.outline = (point) => this.holds(point);
  }

  /** In the carriage one takes it by its body, since others stand in its corners. */
  private holds(point: Point): boolean {
    const { x, y } = this.node.toLocal(point);
    const reach = this.itemState === 0 ? THUMB / this.node.scale : 0;
    if (Math.abs(x) < reach && Math.abs(y) < reach) return true;
    const column = Math.floor((x + this.node.width / 2) / this.itemLength);
    const row = Math.floor((this.node.height / 2 - y) / this.itemLength);
    return this.posture[row]?.[column] === 1;
  }

  /** While one passenger is on its way, its cells are nobody's: the others wait. */
  private get isAnotherOnItsWay(): boolean {
    const persons = this.node.parent!.children.map((node) => node.getComponent(SubwayPerson));
    return persons.some((person) => person && person !== this && (person.isMove || person.isAnim));
  }

  private touchStart(): void {
    audio.playEffect(this.clickSound);
    if (this.isAnim || this.isMove || this.isAnotherOnItsWay) return;
    this.startPos = this.node.position;
    this.isMove = true;
    this.time = 0;
    this.hasMoved = false;
    events.emit(SubwayEvent.HideHand);
  }

  override update(dt: number): void {
    if (this.isMove) this.time += dt;
  }

  private touchMove(touch: Touch): void {
    if (!this.isMove) return;
    this.node.setSiblingIndex(FRONT);
    follow(this.node, touch);
    // Closer to home the last preview stands.
    if (isTap(touch)) return;
    this.hasMoved = true;
    if (this.itemState === 0) this.showWaiting(false);
    this.checkFillArea(this.node);
  }

  private touchEnd(): void {
    if (!this.isMove) return;
    this.isMove = false;
    if (this.time < TAP && !this.hasMoved && this.itemState === 0) this.changeSize(1 - this.postureIndex);
    if (this.endPos) this.board(this.endPos);
    else this.goBack();
  }

  /** The doors close: whoever is still in a hand goes back. */
  letGo(): void {
    if (!this.isMove) return;
    this.isMove = false;
    this.endPos = null;
    this.goBack();
  }

  showWaiting(isWaiting: boolean): void {
    this.node.scale = isWaiting ? WAITING : 1;
    this.bgRoot.active = isWaiting;
  }

  // ---- The carriage ------------------------------------------------------------------------------------

  /** Whether its posture fits with its upper left corner there. */
  judgeIsCanPlace(row: number, column: number): boolean {
    const { posture } = this;
    if (row + posture.length > SIDE || column + posture[0].length > SIDE) return false;
    return posture.every((cells, down) =>
      cells.every((cell, across) => !cell || mapData_607[row + down][column + across] !== 1),
    );
  }

  /** Shows where it would land, or where it doesn't fit. */
  checkFillArea({ x, y, width, height, parent }: Node): void {
    const corner = parent!.toWorld({ x: x - width / 2, y: y + height / 2 });
    const cells = this.container.children;
    const away = cells.map((cell) => distance(cell.worldPosition, corner));
    const nearest = away.indexOf(Math.min(...away));
    if (this.seizeSeatData.length > 0) events.emit(SubwayEvent.ChangeMap, this.seizeSeatData, -1);
    events.emit(SubwayEvent.UpdateMapView);
    this.fillNodeArr = [];
    this.endPos = null;
    if (away[nearest] > REACH) return;
    const [column, row] = [Math.floor(nearest / SIDE), nearest % SIDE];
    const covered = this.cellsFrom(row, column);
    const fits = this.judgeIsCanPlace(row, column);
    for (const { item } of covered) item.get(Cell).setColor(fits ? CellLook.fits : CellLook.collides);
    if (!fits) return;
    this.endPos = cells[nearest].worldPosition;
    this.fillNodeArr = covered;
  }

  /** The cells that it would cover, without those outside. */
  private cellsFrom(row: number, column: number): CellPlace[] {
    return this.posture.flatMap((cells, down) =>
      cells.flatMap((cell, across) => {
        const [x, y] = [column + across, row + down];
        const item = this.backList[x]?.[y];
        return cell && item ? [{ item, x, y }] : [];
      }),
    );
  }

  private board(corner: Point): void {
    const { node } = this;
    const { x, y } = node.parent!.toLocal(corner);
    node.position = { x: x + node.width / 2, y: y - node.height / 2 };
    this.startPos = node.position;
    this.seizeSeatData = this.fillNodeArr;
    this.takeSeat();
    if (this.itemState === 1) return;
    this.itemState = 1;
    events.emit(SubwayEvent.NextPerson);
  }

  private takeSeat(): void {
    events.emit(SubwayEvent.ChangeMap, this.seizeSeatData, 1);
    audio.playEffect(this.xiuSound);
  }

  private goBack(): void {
    events.emit(SubwayEvent.UpdateMapView);
    this.isAnim = true;
    tween(
      this.node,
      to(0.3, this.startPos),
      call(() => {
        if (this.itemState === 0) this.showWaiting(true);
        else this.takeSeat();
        this.isAnim = false;
      }),
    );
  }
}
