import { node, prefab, use } from '../engine';
import { paper } from '../look/backdrops/paper';
import { colours } from '../look/colours';
import { click, coin } from '../sound/house';
import { GameLaunch } from './gameLaunch';
import { GameSplash } from './gameSplash';

/** The first scene, while the game comes up. The greeting of the page lies over it. */
export default prefab(
  node('kestrowl_splash', {}, [
    node('Launch', { with: [use(GameLaunch, { goldSound: coin, clickSound: click })] }),
    node('Canvas', { with: [use(GameSplash)] }, [paper({ colour: colours.sky, pattern: 'rays' })]),
  ]),
);
