import { Cfg, type FansRoleRow } from '../../config';
import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';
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
export class UIGetFansCtrl extends Ctrl {
  static instance: UIGetFansCtrl;
  static data: UIGetFansData;

  constructor() {
    super();
    UIGetFansCtrl.instance = this;
    const data = new UIGetFansData();
    UIGetFansCtrl.data = data;
    fansVideo.roleOfLevel = () => data.getRoleRewardByLevel(data.vo.currentLevel)?.id ?? null;
  }

  override registerEventListener(): void {
    this.on(ResPath.UIGetFans, this.onOpenUIGetFans);
    this.on('game-init', this.onGameInit);
  }

  onOpenUIGetFans(level: number): void {
    UIGetFansCtrl.data.vo.currentLevel = level;
    Manager.UI.open(ResPath.UIGetFans, eLayer.Panel, eUITranstorm.Scale, true);
  }
  /** The eggs of a level come over the wire while the player thinks. */
  onGameInit(level: number): void {
    if (UIGetFansCtrl.data.getRoleRewardByLevel(level)) Manager.Assets.loadPrefab(ResPath.UIGetFans);
  }
}
