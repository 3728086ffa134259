import type { MapRow } from '../../config';
import { component, instantiate, type Node, type Prefab, Sprite } from '../../engine';
import { Manager, ScrollItem } from '../../frame';
import { mapGround } from '../art/map';
import { UIMapLevelPoint } from './levelPoint';

/** The houses along the way of a page, and how many there are in all. */
const HOUSES = 6;
const KINDS = 12;

/** A page of the map: its ground, its houses, and the points of its levels. */
@component('UIMapItem')
export class UIMapItem extends ScrollItem<'ground' | `b${number}`> {
  mapPoint: Prefab | null = null;
  /** Where the points stand. */
  points: Node | null = null;
  /** Hears of a level that was tapped. */
  onLevel: (level: number) => void = () => {};

  levelPointList: UIMapLevelPoint[] = [];
  data: readonly MapRow[] = [];

  setData(rows: readonly MapRow[], pages: number): void {
    this.data = rows;
    this.dict.ground.getComponent(Sprite)!.frame = mapGround(this.index, pages);
    for (let house = 1; house <= HOUSES; house++) {
      const kind = ((HOUSES * this.index + house - 1) % KINDS) + 1;
      Manager.Res.setSprite(`vipra3/ui/map/building/${kind}`, this.dict[`b${house}`]);
    }
    for (let i = 0; i < Math.max(rows.length, this.levelPointList.length); i++) this.showPoint(i, rows[i]);
  }

  private showPoint(index: number, row: MapRow | undefined): void {
    const point = (this.levelPointList[index] ??= this.addPoint());
    point.node.active = row !== undefined && row.id > 0;
    if (!row || !point.node.active) return;
    const [x, y] = row.levelPoint;
    point.node.position = { x, y };
    point.setData(row);
  }

  private addPoint(): UIMapLevelPoint {
    const node = this.points!.add(instantiate(this.mapPoint!));
    const point = node.getComponent(UIMapLevelPoint)!;
    node.on('end', () => this.onLevel(point.level), this);
    return point;
  }
}
