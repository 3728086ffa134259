import { CrowdSubway } from '../../component/crowd-subway';
import { LevelRules } from '../../component/level-base';
import { component, instantiate, type Prefab } from '../../engine';

/** All levels of the underground play the same game: their number tells which station it is. */
@component('kvorm_qev_level-608')
export class Level_608 extends LevelRules {
  subwayPrefab!: Prefab;
  levelID = -1;

  override onLoad(): void {
    const game = instantiate(this.subwayPrefab);
    const subway = game.get(CrowdSubway);
    subway.gameBase = this.gameBase;
    this.node.add(game);
    // In front of the station, behind the question and the marks.
    game.setSiblingIndex(1);
    subway.startGame(this.levelID);
  }
}
