import { engine, events, host } from '../engine';
import { ResPath } from '../frame';
import { GameData } from '../game';

const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => void host.setTimeout(resolve, milliseconds));

/** So long a screen takes to come in. */
const EFFECT = 600;

/**
 * Takes developers straight to a screen, by the page's address:
 * `/?mode=1002&top=25&scene=game&screen=UISkipView&with=[3]` sets the mode and its highest level,
 * opens the game scene, and emits the path of a screen with what it expects; `pause=2000` waits longer for it.
 */
export async function visit(asked: URLSearchParams): Promise<void> {
  const screen = asked.get('screen');
  if (screen && !(screen in ResPath)) throw new Error(`There is no screen "${screen}".`);
  while (engine.scene?.name !== ResPath.StartScene) await pause(20);
  const player = GameData.instance;
  if (asked.has('mode')) player.setGameMode(Number(asked.get('mode')));
  if (asked.has('top')) player.setTopLevel(Number(asked.get('top')));
  if (asked.get('scene') === 'game') await engine.loadScene(ResPath.GameScene);
  if (screen) events.emit(ResPath[screen as keyof typeof ResPath], ...JSON.parse(asked.get('with') ?? '[]'));
  await pause(Number(asked.get('pause') ?? EFFECT));
}
