import { Ctrl, Data, eLayer, eUITranstorm, ResPath, VO } from '../../frame';
import { openPage } from '../pages';

export class UIItemRewardVO extends VO {
  itemID = 0;
  /** Called when the item is collected. */
  okFunc: (() => void) | null = null;
}

export class UIItemRewardData extends Data<UIItemRewardVO> {
  override NAME = 'UIItemRewardData';
  override _vo = new UIItemRewardVO();

  getItemID(): number {
    return this._vo.itemID;
  }
  setItemID(id: number): void {
    this._vo.itemID = id;
  }
  getOKFunc(): (() => void) | null {
    return this._vo.okFunc;
  }
  setOKFunc(call: (() => void) | null): void {
    this._vo.okFunc = call;
  }
}

/** Shows an item that the player has just been given. */
export class UIItemRewardCtrl extends Ctrl {
  static instance: UIItemRewardCtrl;
  static data: UIItemRewardData;

  constructor() {
    super();
    UIItemRewardCtrl.instance = this;
    UIItemRewardCtrl.data = new UIItemRewardData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIItemReward, this.onOpenUIItemRewardView);
  }

  onOpenUIItemRewardView({ itemID, OK = null }: { itemID: number; OK?: (() => void) | null }): void {
    UIItemRewardCtrl.data.setItemID(itemID);
    UIItemRewardCtrl.data.setOKFunc(OK);
    openPage(ResPath.UIItemReward, eLayer.Reward, eUITranstorm.Scale, true);
  }
}
