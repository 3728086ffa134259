import { Cfg, type TipsRow } from '../../config';
import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';
import { GameData } from '../record';

export class UITipsVO extends VO {
  /** Hints paid for the present level, as the panel counts them. */
  tipsNum = 0;
}

export class UITipsData extends Data<UITipsVO> {
  override NAME = 'UITipsData';
  override _vo = new UITipsVO();

  /** The hint of a level number in the map that was looked up last. */
  getConfigByLevel(level: number): TipsRow | undefined {
    const map = Cfg.findLevelMap(GameData.instance.getMapName().replace('LevelMap', ''));
    const levelID = map?.get(level)?.levelID;
    return levelID === undefined ? undefined : Cfg.Tips.filter({ levelID }).pop();
  }
  getTipsNum(): number {
    return this._vo.tipsNum;
  }
  setTipsNum(count: number): void {
    this._vo.tipsNum = count;
  }
  addTipsNum(change: number): void {
    this._vo.tipsNum += change;
  }
}

/** Opens the panel with the hint of the present level. */
export class UITipsCtrl extends opens({
  path: ResPath.UITipsView,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UITipsData,
}) {
  override registerEventListener(): void {
    super.registerEventListener();
    this.on('game-init', this.onGameInit);
  }

  override open(isPaid?: boolean): void {
    if (isPaid) UITipsCtrl.data.addTipsNum(1);
    super.open();
  }
  onGameInit(): void {
    UITipsCtrl.data.setTipsNum(0);
  }
}
