import { label, node, prefab, use } from '../engine';
import { paper } from '../look/backdrops/paper';
import { colours } from '../look/colours';
import { words } from '../look/lettering';
import { logo } from '../look/logo';
import { click, coin } from '../sound/house';
import { GameLaunch } from './gameLaunch';
import { GameSplash } from './gameSplash';
import texts from './words';

/** The first scene: a greeting while the game comes up. */
export default prefab(
  node('kestrowl_splash', {}, [
    node('Launch', { with: [use(GameLaunch, { goldSound: coin, clickSound: click })] }),
    node('Canvas', { with: [use(GameSplash)] }, [
      paper({ colour: colours.sky, pattern: 'rays' }),
      node('UIGameSplash', {}, [logo(), label('notice', texts.notice.zh, { y: -470, ...words, size: 30 })]),
    ]),
  ]),
);
