import { Component, component } from '../../engine';
import { Platform } from '../../platform';

/** Leads to the maker's other games. */
@component('UIOPPOAndroidHomeView')
export class UIOPPOAndroidHomeView extends Component {
  onBtnMoreClickCallBack(): void {
    Platform.instance.showMoreGame();
  }
}
