import type { FansRoleRow } from '../../config';
import { Component, component, instantiate, type Label, type Node, type Prefab } from '../../engine';
import { UIRoleScrollSubItem } from './cell';

/** A group of fans under its title. */
@component('UIRoleScrollItem')
export class UIRoleScrollItem extends Component {
  subItemPrefab: Prefab | null = null;
  lblTitle: Label | null = null;
  itemLayer: Node | null = null;

  title = '超能力者';

  setTitle(title: string): void {
    this.title = title;
    if (this.lblTitle) this.lblTitle.string = title;
  }

  /** A cell for each fan; those that are there are used again. */
  setData(fans: readonly FansRoleRow[]): void {
    const { itemLayer, subItemPrefab } = this;
    if (!itemLayer || !subItemPrefab) return;
    for (const [index, fan] of fans.entries()) {
      const cell = itemLayer.child(index) ?? itemLayer.add(instantiate(subItemPrefab));
      cell.get(UIRoleScrollSubItem).setData(fan);
    }
  }
}
