import { Cfg, type GameModeRow } from '../../config';
import { component, engine, Label, type Node } from '../../engine';
import { Manager, ResPath, UIMenu } from '../../frame';
import { addLevelMark } from '../level-mark/add';
import { GameData } from '../record';

/** The start screen's own buttons show the first main themes. */
const FIRST_ROW = 4;

/** The main themes that have no button on the start screen, as a list that drops down. */
@component('UIGameModeMenu')
export class UIGameModeMenu extends UIMenu {
  override start(): void {
    this.setItemCount(Cfg.GameMode.filter({ NewYearMode: '0' }).length - FIRST_ROW + 1);
    this.scrollToTop();
  }

  override onCreateItemCallBack(index: number, node: Node): void {
    const { Desc, GameModeID } = rowOf(index);
    const name = node.child('lblGameModeName')?.getComponent(Label);
    if (name) name.string = Desc;
    Manager.Res.setSprite(`vipra3/ui/gamemode/icon/${GameModeID}`, node.child('iconGameMode'));
    addLevelMark(node, GameModeID);
  }

  override onClickItem(index: number): void {
    const { GameModeID } = rowOf(index);
    if (GameData.instance.getGameModeIsUnlock(GameModeID)) {
      GameData.instance.setGameMode(GameModeID);
      engine.loadScene(ResPath.GameScene);
    } else {
      this.emit(ResPath.UIGameModeUnlockTips, GameModeID);
    }
  }
}

const rowOf = (index: number): GameModeRow => Cfg.GameMode.get(index + FIRST_ROW)!;
