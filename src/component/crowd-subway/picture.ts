import { type Hands, instantiate, type Node } from '../../engine';
import { BEFORE, type CrowdSubway, SPARE_X, STEP } from './crowd-subway';
import { SubwayPerson, WAITING } from './person';
import { CORNER, DOOR } from './station';

/** Seconds until a hint's hand has taken hold of somebody. */
const GRIP = 0.6;

/** The station in the picture of a hint. Nobody there moves by himself: the answer brings the passengers, and turns them. */
export class StationPicture {
  private readonly platform: Node;
  private readonly queue: Node;
  /** Who comes next. */
  private index: number;

  /** However far the train had come, its doors stand open. */
  constructor(
    hands: Hands,
    private readonly game: CrowdSubway,
  ) {
    this.platform = hands.find('personRoot').put({ zIndex: BEFORE });
    this.queue = hands.find('wait');
    this.index = game.passengerIndex;
    for (const node of this.platform.children)
      node.active = node.get(SubwayPerson).itemState === 1 && !game.isDoorAnim;
    for (const [index, carriage] of hands.find('door').children.entries()) {
      carriage.x = index === 0 ? SPARE_X : -SPARE_X;
      carriage.child('left')!.x = -DOOR.open;
      carriage.child('right')!.x = DOOR.open;
    }
    for (const guide of ['hand1', 'hand2', 'hand3']) hands.find(guide).active = false;
    const grid = hands.find('container').put({ x: CORNER.x });
    for (const cell of grid.children) cell.active = false;
  }

  /** The next one comes to the door. */
  bring(): SubwayPerson {
    const { queue, backList, container, subwayPerson } = this.game;
    const icon = this.queue.children[this.index];
    if (icon?.active) {
      icon.active = false;
      this.queue.x += STEP;
    }
    const person = this.platform.add(instantiate(subwayPerson)).put({ scale: WAITING }).get(SubwayPerson);
    person.setData(queue[this.index++], backList, container);
    return person;
  }

  turn(person: SubwayPerson): void {
    person.changeSize(1 - person.postureIndex);
  }

  /** Whoever is taken to the carriage is shown in his full size. */
  grow(person: SubwayPerson): void {
    person.scheduleOnce(() => person.showWaiting(false), GRIP);
  }

  /** The train moves on by a carriage. */
  leave(): void {
    this.platform.destroyAllChildren();
  }
}
