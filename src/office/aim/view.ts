/*
 * Shows an adviser's milestones, with those already reached ticked and at full opacity, and spells
 * out the reward of the chosen one below. All of it is read through UIAimCtrl.data, which holds
 * the adviser's id by the time the dialog opens. Opening sets the length of the list and then
 * chooses the newest milestone reached; a later choice renews the text.
 */
import { component, type Node } from '../../engine';
import { BigNum, type ClickEntry, Manager, ScrollItem } from '../../frame';
import { formatted } from '../../game/format';
import { clicks, write } from '../../game/widget';
import { figure } from '../officeView';
import { SelectView } from '../selectView';
import { AddType } from '../tables';
import { UIAimCtrl, type UIAimData } from './ctrl';
import words from './words';

/** The opacity of the picture of a milestone that isn't reached yet. */
const TO_COME = 110;

type AimItemPart =
  | 'imgChooseFrame'
  | 'imgDisplay'
  | 'imgReached'
  | 'incomeGround'
  | 'lblLevel'
  | 'lblReward'
  | 'portrait'
  | 'speedGround';

/** A milestone in the list. */
@component('UIAimItem')
export class UIAimItem extends ScrollItem<AimItemPart> {
  override setIsChoose(isChosen: boolean): void {
    super.setIsChoose(isChosen);
    this.dict.imgChooseFrame.opacity = isChosen ? 255 : 0;
  }

  updateItem(): void {
    const { data } = UIAimCtrl;
    const { portrait, imgDisplay, imgReached, incomeGround, speedGround } = this.dict;
    // The index stays inside the list because onOpen() sets numItems to the length of this same
    // list.
    const { TargetUm, AddType: kind, Add } = data.getCurConfigList()[this.index];
    // getCurrAimIndex() is a count, so with 3 reached the cells 0 to 2 are lit and cell 3 is the
    // next to come.
    const isReached = this.index < data.getCurrAimIndex();
    write(this, 'lblLevel', `LV.${TargetUm}`);
    write(this, 'lblReward', `x${figure(new BigNum(Add))}`);
    incomeGround.active = kind === AddType.Income;
    speedGround.active = kind === AddType.Speed;
    imgReached.active = isReached;
    portrait.opacity = isReached ? 255 : TO_COME;
    Manager.Res.setSprite(`vipra3/ui/adviser/${data.getAdviserID()}`, imgDisplay);
  }
}

type AimPart = 'btnClose' | 'lblText2';

/** The list of an adviser's milestones, and what the chosen one brings. */
@component('UIAimView')
export class UIAimView extends SelectView<AimPart> {
  private get data(): UIAimData {
    return UIAimCtrl.data;
  }

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: () => UIAimCtrl.instance.close(false) });
  }

  override onOpen(): void {
    // With 3 reached this gives item 2; with none it gives item 0 instead of -1.
    const last = Math.max(0, this.data.getCurrAimIndex() - 1);
    this.scrollView.numItems = this.data.getCurConfigList().length;
    this.chooseItem(last);
    this.showChosen();
    this.updateView();
    this.data.countOpening('Page_milestone');
  }

  override onItemRender(_index: number, node: Node): void {
    node.getComponent(UIAimItem)!.updateItem();
  }
  override onChooseItemCallBack(): void {
    this.updateView();
  }

  private updateView(): void {
    const aim = this.data.getCurConfigList()[this.curSelIndex];
    // An empty list has nothing at the index, and the text then stays as it was.
    if (!aim) return;
    const format = aim.AddType === AddType.Speed ? words.speed : words.income;
    write(this, 'lblText2', formatted(format.zh, figure(new BigNum(aim.Add)).trim()));
  }
}
