import { audio, call, delay, host, type Node, to, tween } from '../../engine';
import { SelfContained } from '../self-contained';

/** Where a found thing lies in its box, its scale there and its angle in degrees. */
interface BoxIcon {
  x: number;
  y: number;
  z: number;
  w: number;
}

/** Up to three hidden things. Each one that is found flies into the next box; the level is solved when all are full. */
export abstract class BoxSearch extends SelfContained {
  weapon1!: Node;
  weapon2: Node | null = null;
  weapon3: Node | null = null;
  /** The things as they are seen through a glass, for each glass in the order of the things. */
  seen1: Node[] = [];
  seen2: Node[] = [];
  boxNodes: Node[] = [];
  boxIcons: BoxIcon[] = [];
  /** Whoever doesn't like to be tapped. */
  roleNode: Node | null = null;

  protected boxIndex = 0;
  touchEndFlag = true;
  protected readonly getWeaponFlagInfo: Record<string, 1> = {};

  protected get weapons(): (Node | null)[] {
    return [this.weapon1, this.weapon2, this.weapon3];
  }

  /** A thing found while another one is on its way gets the next box. */
  addWeaponToBox(item: Node, index: number): void {
    if (this.isWin || index in this.getWeaponFlagInfo) return;
    const box = this.boxNodes[Object.keys(this.getWeaponFlagInfo).length];
    this.getWeaponFlagInfo[index] = 1;
    this.isWin = Object.keys(this.getWeaponFlagInfo).length === this.boxNodes.length;
    const { x, y, z: scale, w: angle } = this.boxIcons[index];
    for (const copies of [this.seen1, this.seen2]) if (copies[index]) copies[index].active = false;
    item.opacity = 255;
    tween(
      item,
      to(0.3, { ...item.parent!.toLocal(box.worldPosition), scale, angle }),
      call(() => {
        box.add(item);
        item.put({ x, y });
      }),
    );
    this.tick(box.child('right')!);
  }

  private tick(mark: Node): void {
    const { scaleX: scale } = mark;
    mark.put({ active: true, scale: 0 });
    mark.zIndex = 1;
    tween(
      mark,
      delay(0.3),
      call(() => this.count()),
      to(0.3, { scale }, 'expoOut'),
    );
  }

  private count(): void {
    audio.playEffect(this.rightSound);
    this.boxIndex++;
    if (this.boxIndex !== this.boxNodes.length) return;
    host.log('log', '## win');
    this.gameRight();
  }

  gameRight(): void {
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
  }
}
