import { ClipPlayer, Component, component } from '../engine';
import { Language } from './language';

/** Plays the clip that is named after the player's language. */
@component('AnimationLanguage')
export class AnimationLanguage extends Component {
  override start(): void {
    this.getComponent(ClipPlayer)?.play(Language.instance.lan);
  }
}
