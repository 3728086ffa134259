import { Component, component, type Figure } from '../../engine';
import { Dir } from './map';

/** The walks are drawn from behind, from the front, and to the left. */
const WALKS = { [Dir.T]: 't', [Dir.B]: 'b', [Dir.L]: 'lr', [Dir.R]: 'lr' } as const;

@component('DrawOneRole')
export class DrawOneRole extends Component {
  dragon!: Figure;

  setDir(dir: Dir): void {
    this.node.scaleX = Math.abs(this.node.scaleX) * (dir === Dir.R ? -1 : 1);
    this.dragon.play(WALKS[dir]);
  }
}
