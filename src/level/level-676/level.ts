import { Homes, makeDraggable } from '../../component/gesture';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { Component, component, distance, type Node, type Sprite, type Touch } from '../../engine';

/** This far apart they can't reach each other any more. */
const APART = 350;

/** Two who fight. Whoever holds only one of them has the other one after him. */
@component('kvorm_qev_level-676')
export class Level_676 extends Component {
  role1!: Node;
  role2!: Node;
  /** Each of them, once both are held. */
  role1Sprite!: Sprite;
  role2Sprite!: Sprite;
  /** The fight. */
  bodys!: Node;
  /** What won't make peace. */
  item1!: Sprite;
  item2!: Sprite;

  private readonly held = new Set<Node>();
  private homes!: Homes;

  get levelCommon(): Tessivo3_LevelCommon {
    return this.get(Tessivo3_LevelCommon);
  }

  override onLoad(): void {
    const gifts = [this.item1.node, this.item2.node];
    this.homes = new Homes([...this.roles, this.bodys, ...gifts]);
    for (const gift of gifts) {
      makeDraggable(gift, this, {
        onStart: () => this.levelCommon.playClickSound(),
        onDrop: (touch) => {
          this.levelCommon.gameWrong(touch);
          this.homes.send(gift);
        },
      });
    }
    for (const role of this.roles) {
      role.on('start', () => this.hold(role), this);
      role.on('move', (touch: Touch) => this.pull(role, touch), this);
      role.on('lift', () => this.letGo(role), this);
    }
  }

  private get roles(): readonly Node[] {
    return [this.role1, this.role2];
  }

  private hold(role: Node): void {
    this.levelCommon.playClickSound();
    this.held.add(role);
    this.show();
  }

  private pull(role: Node, { delta }: Touch): void {
    if (this.held.size < 2) {
      // The whole fight comes along a little, and falls back.
      this.bodys.x += delta.x / 4;
      return;
    }
    role.x += delta.x;
    if (distance(this.role1, this.role2) <= APART) return;
    for (const each of this.roles) each.offOwner(this);
    this.levelCommon.gameRight();
  }

  private letGo(role: Node): void {
    this.held.delete(role);
    this.show();
    for (const each of [...this.roles, this.bodys]) each.position = this.homes.of(each);
  }

  private show(): void {
    const isParted = this.held.size === 2;
    this.bodys.active = !isParted;
    this.role1Sprite.node.active = isParted;
    this.role2Sprite.node.active = isParted;
  }
}
