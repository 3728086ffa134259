import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

export class UIItemRewardVO extends VO {
  /** The item on show; 0 when there is none. */
  itemID = 0;
  /** What came before that was collected. */
  others: number[] = [];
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
  getOthers(): readonly number[] {
    return this._vo.others;
  }
  addOther(id: number): void {
    this._vo.others.push(id);
  }
  clear(): void {
    Object.assign(this._vo, { itemID: 0, others: [], okFunc: null });
  }
  getOKFunc(): (() => void) | null {
    return this._vo.okFunc;
  }
  setOKFunc(call: (() => void) | null): void {
    this._vo.okFunc = call;
  }
}

/** Shows what the player has just been given: the first item large, and those that come with it. */
export class UIItemRewardCtrl extends opens({
  path: ResPath.UIItemReward,
  layer: eLayer.Reward,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIItemRewardData,
}) {
  override open({ itemID, OK = null }: { itemID: number; OK?: (() => void) | null }): void {
    const { data } = UIItemRewardCtrl;
    if (data.getItemID() === 0) data.setItemID(itemID);
    else data.addOther(itemID);
    data.setOKFunc(OK);
    super.open();
  }
}
