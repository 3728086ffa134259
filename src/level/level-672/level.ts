import { Homes, makeDraggable } from '../../component/gesture';
import { reportWon } from '../../component/outcome';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import {
  audio,
  by,
  Component,
  call,
  component,
  delay,
  distance,
  type Figure,
  type Node,
  type Sound,
  sequence,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So many turns of the shaking hand, sideways or up and down, open the bottle. */
const SHAKES = 16;
/** The bottle stays between these places. */
const [LEFT, RIGHT] = [-38, 180];
/** How near to its place the cap has to be let go. */
const NEAR = 150;

/** A king without a crown, and a bottle that must not be shaken. Its cap is the crown; the cups are none. */
@component('kvorm_qev_level-672')
export class Level_672 extends Component {
  bottle!: Node;
  /** On the table: the higher the bottle, the paler. */
  bottleShadow!: Node;
  /** What shoots out of the bottle. */
  spine2!: Figure;
  bottleCap!: Node;
  capEndPosNode!: Node;
  /** The king; "b" is his joy. */
  spine1!: Figure;
  cups: Node[] = [];
  /** The bubbles in the bottle: the more, the longer it is shaken. */
  fizz!: Node;
  popSound!: Sound;

  private readonly signs = { x: 0, y: 0 };
  private changes = 0;
  private stands = 0;

  get levelCommon(): Tessivo3_LevelCommon {
    return this.get(Tessivo3_LevelCommon);
  }

  override onLoad(): void {
    const { bottle, cups } = this;
    const home = bottle.position;
    const homes = new Homes(cups);
    this.stands = home.y;
    makeDraggable(bottle, this, {
      within: { left: LEFT, right: RIGHT },
      onStart: () => this.levelCommon.playClickSound(),
      onMove: (touch) => this.shake(touch, home),
    });
    for (const cup of cups) {
      const goBack = (touch: Touch) => {
        homes.send(cup);
        this.levelCommon.gameWrong(touch);
      };
      makeDraggable(cup, this, { isRaised: true, onDrop: goBack });
    }
  }

  // ---- The bottle --------------------------------------------------------------------------------------

  override update(): void {
    const { bottle, bottleShadow: shadow } = this;
    shadow.put({ x: bottle.x, opacity: 255 - Math.min(255, 2 * Math.abs(bottle.y - this.stands)) });
  }

  private shake({ delta }: Touch, home: Node['position']): void {
    for (const axis of ['x', 'y'] as const) {
      const sign = Math.sign(delta[axis]);
      if (sign === 0 || sign === this.signs[axis]) continue;
      this.signs[axis] = sign;
      this.changes++;
    }
    this.fizz.opacity = Math.min(1, this.changes / SHAKES) * 255;
    if (this.changes >= SHAKES) this.open(home);
  }

  private open(home: Node['position']): void {
    const { bottle, spine2 } = this;
    bottle.offOwner(this);
    stopAll(bottle);
    const burst = () => {
      spine2.node.active = true;
      spine2.setToSetupPose();
    };
    tween(
      bottle,
      to(0.2, home),
      call(burst),
      delay(0.2),
      call(() => this.popCap()),
    );
  }

  private popCap(): void {
    const { bottleCap: cap } = this;
    stopAll(cap);
    audio.playEffect(this.popSound);
    tween(cap, to(0.6, { angle: 150 }));
    tween(
      cap,
      sequence<Node>(by(0.2, { x: -100, y: 100 }), by(0.4, { x: -30, y: -500 })),
      call(() => this.freeCap()),
    );
  }

  // ---- The cap -----------------------------------------------------------------------------------------

  private freeCap(): void {
    const { bottleCap: cap, capEndPosNode: end } = this;
    const home = cap.position;
    const letGo = () => {
      if (distance(cap.worldPosition, end.worldPosition) < NEAR) this.crown();
      else cap.position = home;
    };
    makeDraggable(cap, this, { onStart: () => this.levelCommon.playClickSound(), onEnd: letGo });
  }

  private crown(): void {
    const { bottleCap: cap, capEndPosNode: end } = this;
    const place = cap.parent!.toLocal(end.worldPosition);
    reportWon();
    cap.offOwner(this);
    stopAll(cap);
    cap.put({ x: place.x - 20, y: place.y - 20, angle: 180 });
    const cheer = () => {
      cap.reparent(end.parent!);
      this.levelCommon.gameRight();
      this.spine1.setAnimation(0, 'b', true);
    };
    tween(cap, by(0.2, { x: -20, y: -20 }), to(0.4, place), call(cheer));
  }
}
