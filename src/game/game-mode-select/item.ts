import { component, type Label, type Node } from '../../engine';
import { Manager, ScrollItem } from '../../frame';
import { GameData } from '../record';

/** A side mode in the list: its picture, its name, and how far the player is. */
@component('UIGameModeItem')
export class UIGameModeItem extends ScrollItem {
  lblText1: Label | null = null;
  lblText2: Label | null = null;
  img1: Node | null = null;
  /** The cover of a locked mode; every listed one is open. */
  richtextbg: Node | null = null;
  content: Node | null = null;

  /** The mode that the item stands for. */
  id = 0;
  text1 = '';

  setData(id: number, text1: string): void {
    Object.assign(this, { id, text1 });
    this.updateItem();
  }

  updateItem(): void {
    const player = GameData.instance;
    const [top, count] = [player.getTopLevelByGameMode(this.id), player.getMaxLevelByGameMode(this.id)];
    this.lblText1!.string = this.text1;
    this.lblText2!.string = `${top}/${count}`;
    this.richtextbg!.opacity = 0;
    this.content!.opacity = 255;
    Manager.Res.setSprite(`vipra3/ui/gamemode/${this.id}`, this.img1);
  }
}
