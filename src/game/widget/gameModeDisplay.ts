/*
 * Looks a game mode up by its id and puts the row's text and picture on two named children of the
 * node. Callers go through setGameMode, which keeps the row it found.
 */
import { Cfg, type GameModeRow } from '../../config';
import { Component, component, Label } from '../../engine';
import { Manager } from '../../frame';

/** The title and the picture of a game mode. */
@component('GameModeDisplay')
export class GameModeDisplay extends Component {
  gameMode = 0;
  info: GameModeRow | null = null;

  setGameMode(mode: number): void {
    this.gameMode = mode;
    // An id without a row leaves null, and the node keeps showing what it showed before.
    this.info = Cfg.GameMode.filter({ GameModeID: mode })[0] ?? null;
    if (this.info) this.redraw(this.info);
  }

  private redraw({ Desc, GameModeID }: GameModeRow): void {
    const title = this.node.child('lblGameModeTitle');
    const label = title?.getComponent(Label);
    if (title) title.color = '#F17C09';
    if (label) label.string = Desc;
    Manager.Res.setSprite(`vipra3/ui/gamemode/${GameModeID}`, this.node.child('ImgGameModeChild'));
  }
}
