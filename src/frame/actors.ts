import { Component, Node, type Point, subtract, type Touch, vec } from '../engine';

// A skeleton for games of actors and systems. Nothing runs it yet: a game loop would call `gameUpdate`.

/** What a factory makes. */
export class Product {}
export class Factory {}
export class ItemSystem {}

export class BaseSystem extends Component {
  gameUpdate(_dt: number): void {}
}

export class GameMapSystem extends BaseSystem {}

export class ActorManager extends BaseSystem {
  readonly actorTable = new Map<string, BaseActor>();

  /** Puts an actor on a new node below this one, and keeps it by its name. */
  createActor<T extends BaseActor>(name: string, kind: new () => T): T {
    const actor = this.node.add(new Node(name)).addComponent(kind);
    this.actorTable.set(name, actor);
    return actor;
  }
}

/** Moves a camera along with a node. */
export class CameraManager extends BaseSystem {
  private followNode: Node | null = null;
  private camera: Component | null = null;
  private offsetFromFollowNode = vec();

  initCamera(camera: Component): void {
    this.camera = camera;
  }
  getCamera(): Component | null {
    return this.camera;
  }
  /** The camera keeps the distance that it has now. */
  setNodeFollowing(node: Node | null): void {
    if (!this.camera || !node) return;
    this.followNode = node;
    this.offsetFromFollowNode = subtract(node.position, this.camera.node.position);
  }
  override gameUpdate(): void {
    if (!this.camera || !this.followNode) return;
    this.camera.node.position = subtract(this.followNode.position, this.offsetFromFollowNode);
  }
}

export class BaseActorController extends BaseSystem {
  touchDir: Point = vec();
  touchNode: Node | null = null;
  controlNode: Node | null = null;
  isTouch = false;

  onTouchStart(_touch: Touch): void {}
  onTouchMove(_touch: Touch): void {}
  onTouchEnd(_touch: Touch): void {}
}

export class ActorTouchController extends BaseActorController {
  setTouchNode(node: Node): void {
    this.touchNode = node;
    node.on('start', this.onTouchStart, this);
    node.on('move', this.onTouchMove, this);
    node.on('end', this.onTouchEnd, this);
  }
  setControlNode(node: Node): void {
    this.controlNode = node;
  }
  override onDestroy(): void {
    this.touchNode?.offOwner(this);
  }
}

export class BaseActor extends BaseSystem {
  dir: Point = vec(0, 1);
  controller: BaseActorController | null = null;
}

/** The engine has fitted its canvas to the screen before it loads. */
export class BaseScene extends Component {}

export class BaseGame extends BaseScene {
  mapLayer: Node | null = null;
  actorLayer: Node | null = null;
  isGaming = true;
  mapSys: GameMapSystem | null = null;
  actorMgr: ActorManager | null = null;
  cameraMgr: CameraManager | null = null;
  roleController: BaseActorController | null = null;
}
