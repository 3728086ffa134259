import { audio, Component, component, instantiate, type Node, type Prefab, type Sound } from '../../engine';

/** Plays effects where things happen. */
@component('EffectComponent')
export class EffectComponent extends Component {
  effects: Prefab[] = [];
  audios: Sound[] = [];

  /** Shows effect `index` where a node stands, also when that has just been hidden, with the sound of the same place. */
  playEffect(index: number, node: Node): void {
    const place = node.worldPosition;
    const prefab = this.effects[index];
    if (prefab) this.node.add(instantiate(prefab)).worldPosition = place;
    audio.playEffect(this.audios[index]);
  }
}
