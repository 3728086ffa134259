import { engine } from '../engine';
import '../game/screens';
import './places';

/** Starts the game in its splash scene, which goes on to the start scene by itself. */
export const launch = (): Promise<void> => engine.loadScene('kestrowl_splash');

export { endGreeting, startShown } from './greeting';
export { seeToLosses } from './losses';
