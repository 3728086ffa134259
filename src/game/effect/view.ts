import { component, Particles } from '../../engine';
import { View } from '../../frame';
import { UIEffectCtrl } from './ctrl';

/** Each effect is a child that is called by its id. The view stays until the scene changes. */
@component('UIEffectView')
export class UIEffectView extends View {
  override onOpen(): void {
    const effect = this.node.child(String(UIEffectCtrl.data.getEffectID()));
    for (const emitter of effect?.getComponentsInChildren(Particles) ?? []) emitter.resetSystem();
  }
}
