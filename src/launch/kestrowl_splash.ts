import { label, node, prefab, use } from '../engine';
import { paper } from '../look/backdrops/paper';
import { colours } from '../look/colours';
import { words } from '../look/lettering';
import { logo } from '../look/logo';
import { click, coin } from '../sound/house';
import { GameLaunch } from './gameLaunch';
import { GameSplash } from './gameSplash';

const HEALTH_NOTICE = `《健康游戏忠告》
抵制不良游戏，拒绝盗版游戏。
注意自我保护，谨防受骗上当。
适度游戏益脑，沉迷游戏伤身。
合理安排时间，享受健康生活。`;

/** The first scene: a greeting while the game comes up. */
export default prefab(
  node('kestrowl_splash', {}, [
    node('Launch', { with: [use(GameLaunch, { goldSound: coin, clickSound: click })] }),
    node('Canvas', { with: [use(GameSplash)] }, [
      paper({ colour: colours.sky, pattern: 'rays' }),
      node('UIGameSplash', {}, [logo(), label('notice', HEALTH_NOTICE, { y: -470, ...words, size: 30 })]),
    ]),
  ]),
);
