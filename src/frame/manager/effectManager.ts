import {
  by,
  call,
  delay,
  find,
  host,
  type Node,
  type Point,
  parallel,
  stopAll,
  to,
  tween,
} from '../../engine';
import { BaseManager } from '../eventSystem';
import type { NodePoolManager } from './nodePoolManager';
import { eLayer, type UIManager } from './uiManager';

const MOST_IMAGES = 50;

/** One kind of image that flies into an icon. */
interface Flight {
  pool: number;
  prefab: string;
  layer: number;
  icon: () => Node | null;
  arrive?: (icon: Node) => void;
  /** The image can't be fetched. */
  miss?: () => void;
}

/** Lets coins and gold fly from the middle of the screen into their icon. */
export class EffectManager extends BaseManager {
  /** Where coins fly to: the icon of the currency bar in use, which sets this. */
  getPowerIcon: () => Node | null = () => null;
  /** Where gold flies to, in the idle office. */
  getGoldIcon: () => Node | null = () => null;

  constructor(
    private readonly nodePool: NodePoolManager,
    private readonly ui: UIManager,
  ) {
    super();
  }

  /** Coins for an amount that was added to a previous one; each arrival emits "keyAnimEnd" with its share. */
  showKeyEffect(count = MOST_IMAGES, amount = count, previous = 0): void {
    const images = Math.min(count, MOST_IMAGES);
    const land = () => this.emit('keyAnimEnd', amount / images, previous);
    this.fly(images, {
      // Coins count all the same.
      miss: land,
      pool: 0,
      prefab: 'vipra3/prefabs/smallpart/imgKey',
      layer: eLayer.Effect,
      icon: () => this.getPowerIcon(),
      arrive: (icon) => {
        stopAll(icon);
        icon.scale = 0.7;
        land();
        tween(icon, to(0.3, { scale: 1 }, 'backOut'));
      },
    });
  }

  showIdleGoldEffect(count = MOST_IMAGES): void {
    this.fly(Math.min(count, MOST_IMAGES), {
      pool: 1,
      prefab: 'vipra3/prefabs/smallpart/idle_gold',
      layer: 2 * eLayer.Effect,
      icon: () => this.getGoldIcon(),
    });
  }

  private fly(images: number, flight: Flight): void {
    for (let i = 0; i < images; i++) {
      this.nodePool.getOne(flight.pool, flight.prefab).then(
        (image) => this.send(image, flight),
        () => flight.miss?.(),
      );
    }
  }

  private send(image: Node, flight: Flight): void {
    const icon = flight.icon();
    const middle = find('Canvas/Main Camera');
    if (!icon || !middle) {
      this.nodePool.put(flight.pool, image);
      return;
    }
    const { root } = this.ui;
    const start = root.toLocal(middle.worldPosition);
    const end = root.toLocal(icon.worldPosition);
    const astray = () => host.random() * 200 - 100;
    stopAll(image);
    root.add(image);
    image.put({ opacity: 0, zIndex: flight.layer, x: start.x + astray(), y: start.y + astray() });
    const leave = () => {
      if (flight.icon()) this.rise(image, end, flight);
      else this.nodePool.put(flight.pool, image);
    };
    tween(image, delay(host.random() * 0.8), call(leave));
  }

  private rise(image: Node, end: Point, flight: Flight): void {
    const arrive = () => {
      this.nodePool.put(flight.pool, image);
      const icon = flight.icon();
      if (icon) flight.arrive?.(icon);
    };
    tween(
      image,
      parallel<Node>(to(0.1, { opacity: 255 }), by(0.1, { y: 15 }, 'backIn')),
      delay(0.05),
      to(1, end, 'backIn'),
      call(arrive),
    );
  }
}
