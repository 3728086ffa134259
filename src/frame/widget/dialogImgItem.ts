import { Component, component, type Sprite } from '../../engine';
import { GameUtils } from '../gameUtils';
import { unawaited } from '../unawaited';

/** A picture in a dialogue. */
@component('DialogImgItem')
export class DialogImgItem extends Component {
  icon: Sprite | null = null;
  img: Sprite | null = null;

  /** Loads the picture ahead, so that it is there when the dialogue comes to it. */
  initView(path: string): void {
    unawaited(GameUtils.loadSprite(path));
  }
}
