import { Cfg, type FansRoleRow } from '../../config';
import { Data, eLayer, eUITranstorm, Manager, opens, ResPath, VO } from '../../frame';
import { fansVideo } from '../../platform';
import '../fans/tables';
import { GameData } from '../record';

export class UIGetFansVO extends VO {
  /** The won level's number. */
  currentLevel = 0;
}

export class UIGetFansData extends Data<UIGetFansVO> {
  override NAME = 'UIGetFansData';
  override _vo = new UIGetFansVO();

  /** The role that a level of the main series gives. */
  getRoleRewardByLevel(level: number): FansRoleRow | null {
    const role = GameData.instance.getRoleRewardByLevel(level);
    return role && (Cfg.FansRole.get(role.id) ?? role);
  }
}

/** Opens the eggs of which one holds a fan. */
export class UIGetFansCtrl extends opens({
  path: ResPath.UIGetFans,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIGetFansData,
}) {
  constructor() {
    super();
    const { data } = UIGetFansCtrl;
    fansVideo.roleOfLevel = () => data.getRoleRewardByLevel(data.vo.currentLevel)?.id ?? null;
  }

  override registerEventListener(): void {
    super.registerEventListener();
    this.on('game-init', this.onGameInit);
  }

  override open(level: number): void {
    UIGetFansCtrl.data.vo.currentLevel = level;
    super.open();
  }
  /** The eggs of a level come over the wire while the player thinks. */
  onGameInit(level: number): void {
    if (UIGetFansCtrl.data.getRoleRewardByLevel(level)) Manager.Assets.loadPrefab(ResPath.UIGetFans);
  }
}
