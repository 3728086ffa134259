import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

/** What the result hands over. */
export interface ToldResult {
  /** How far the next prize is, as rich text; empty when there is none. */
  tt_tipText: string;
  /** What is said about the win. */
  tt_levelText: string;
}

export class UIResultView_ttVO extends VO {
  ttData: ToldResult = { tt_tipText: '', tt_levelText: '' };
}

export class UIResultView_ttData extends Data<UIResultView_ttVO> {
  override NAME = 'UIResultView_ttData';
  override _vo = new UIResultView_ttVO();
}

/** Opens the page that shares the clip of a win. It takes the place of the result's board. */
export class UIResultView_ttCtrl extends Ctrl {
  static instance: UIResultView_ttCtrl;
  static data: UIResultView_ttData;

  constructor() {
    super();
    UIResultView_ttCtrl.instance = this;
    UIResultView_ttCtrl.data = new UIResultView_ttData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIResultView_tt, this.onOpenUIResultView_tt);
  }

  onOpenUIResultView_tt(told: ToldResult): void {
    UIResultView_ttCtrl.data.vo.ttData = told;
    Manager.UI.open(ResPath.UIResultView_tt, eLayer.Panel, eUITranstorm.Scale);
  }
}
