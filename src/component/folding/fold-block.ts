import {
  audio,
  Component,
  component,
  events,
  intersects,
  type Node,
  type Point,
  type Sound,
} from '../../engine';
import { thud } from '../../sound';
import { glide, makeDraggable } from '../gesture';
import { FoldBox } from './fold-box';

declare global {
  interface GameEvents {
    /** A block has come to rest. */
    gameRightAnim: [];
  }
}

/** Seconds of each way that a piece goes by itself. */
const WAY = 0.1;
/** Seconds from a landing to the moment when the level looks at it. */
const SETTLED = 0.2;
/** Seconds in which a piece isn't sent home a second time. */
const HOME_AGAIN = 0.4;
/** Above all that lies in boxes. */
const IN_HAND = 10;

/** A folded piece of clothing. It moves from the top of one stack to another box, or goes home. */
@component('foldBlock')
export class FoldBlock extends Component {
  /** 0 on top of its box, 1 covered or sorted for good. */
  state = 0;
  /** All boxes, in the order in which they are asked to take it. */
  boxes: Node[] = [];
  buttonSound: Sound | null = null;
  /** The box that holds it, and its place there. */
  postionArr: { box: Node; idx: number } | null = null;
  /** Where it goes home to. */
  posList: Point = { x: 0, y: 0 };
  /** A finger holds it. */
  isClicked = false;
  /** Home is on its way, after a drop on nothing and on a full box. */
  only1 = false;
  only3 = false;

  /** Landed, and the level hasn't looked yet. Taken away so soon, it would hide a solved puzzle. */
  private isLanding = false;

  override start(): void {
    this.posList = this.node.position;
    makeDraggable(this.node, this, {
      when: ({ kind }) => this.state !== 1 && (kind === 'start' ? !this.isLanding : this.isClicked),
      onStart: () => {
        this.isClicked = true;
        this.node.zIndex = IN_HAND;
      },
      onDrop: () => this.drop(),
      onEnd: () => this.letGo(),
    });
  }

  private letGo(): void {
    this.isClicked = false;
    this.node.zIndex = (this.postionArr?.idx ?? 0) + 1;
  }

  private drop(): void {
    this.letGo();
    for (const node of this.boxes) {
      const box = node.get(FoldBox);
      if (!intersects(this.node.worldBox(), node.worldBox())) {
        this.scheduleOnce(() => this.missed(), SETTLED);
      } else if (box.isFull) {
        audio.playEffect(thud);
        this.goHomeOnce('only3');
        return;
      } else if (box.bagArray.includes(this.node)) this.go(this.posList);
      else this.land(box);
    }
  }

  private land(box: FoldBox): void {
    this.posList = box.postionArray[box.bagArray.length];
    this.go(this.posList);
    this.postionArr?.box.getComponent(FoldBox)?.bagArray.pop();
    box.bagArray.push(this.node);
    for (const node of this.boxes) updateZindex(node.get(FoldBox));
    audio.playEffect(this.buttonSound);
    this.isLanding = true;
    this.scheduleOnce(() => {
      this.isLanding = false;
      events.emit('gameRightAnim');
    }, SETTLED);
  }

  /** A box that the piece missed looks whether another one has taken it. */
  private missed(): void {
    const { x, y } = this.node;
    const isHome = x === this.posList.x && y === this.posList.y;
    if (!isHome && !this.isClicked) this.goHomeOnce('only1');
  }

  private goHomeOnce(guard: 'only1' | 'only3'): void {
    if (this[guard]) return;
    this[guard] = true;
    this.go(this.posList);
    this.scheduleOnce(() => {
      this[guard] = false;
    }, HOME_AGAIN);
  }

  private go(place: Point): void {
    glide(this.node, place, WAY);
  }
}

/** Tells all pieces of a box where they lie, and which one is on top. */
export function updateZindex({ node: box, bagArray }: FoldBox): void {
  for (const [idx, node] of bagArray.entries()) {
    node.zIndex = idx + 1;
    const state = idx === bagArray.length - 1 ? 0 : 1;
    Object.assign(node.get(FoldBlock), { postionArr: { box, idx }, state });
  }
}
