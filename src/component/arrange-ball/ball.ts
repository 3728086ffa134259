/*
 * Holds a ball's type and shows the picture that its skin and type select; the tubes read the type
 * to tell whether they are uniform.
 */
import { Component, component, type Picture, type Sprite } from '../../engine';

/** A ball to be sorted. */
@component('ArrangeBall')
export class ArrangeBall extends Component {
  sprite!: Sprite;
  /** The looks of each skin: type 1 comes first. */
  skinFrames_0: Picture[] = [];
  skinFrames_1: Picture[] = [];
  skinFrames_2: Picture[] = [];
  skinFrames_3: Picture[] = [];
  skinFrames_4: Picture[] = [];

  skinType = 0;
  type = 0;

  setSkinAndType(skin: number, type: number): void {
    const skins = [
      this.skinFrames_0,
      this.skinFrames_1,
      this.skinFrames_2,
      this.skinFrames_3,
      this.skinFrames_4,
    ];
    // Types count from 1 and pictures from 0, so type 3 takes entry 2. Type 0 has no picture.
    this.sprite.frame = skins[skin][type - 1];
    this.skinType = skin;
    this.type = type;
  }

  getType(): number {
    return this.type;
  }
  /**
   * Changes what the ball counts as when sorted, while its picture stays.
   */
  setType(type: number): void {
    this.type = type;
  }
  setColor(colour: string): void {
    this.node.color = colour;
  }
}
