import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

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
export class UIResultView_ttCtrl extends opens({
  path: ResPath.UIResultView_tt,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  record: UIResultView_ttData,
  yieldsTo: 'closeUIResult',
}) {
  override open(told: ToldResult): void {
    UIResultView_ttCtrl.data.vo.ttData = told;
    super.open();
  }
}
