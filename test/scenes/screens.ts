/*
 * Reads a host, a record, switches and a level from the page's address, and starts the game with
 * them. All but the level are in place before GameData and Manager are set up. The screens then
 * open by events that carry their paths.
 */
import { Component, clock, events, host, node, type Prefab, prefab, use } from '../../src/engine';
import { Manager, ModuleManager, ResPath } from '../../src/frame';
import { GameData } from '../../src/game';
import { controllers } from '../../src/launch/controllers';
import { Platform } from '../../src/platform';
import { type HostName, putDouble } from '../../src/platform/doubles';
import '../../src/game/screens';
import '../../src/level/rooms';

/**
 * Opens screens one over the other, for a look at them:
 * `?demo=screens&open=LevelGame,UITipsView:true&host=wx&record={"key2":120}&switches={"Adpannel":2}`.
 */
class Opener extends Component {
  start(): void {
    const asked = new URLSearchParams(location.search);
    // What isn't given counts as an empty object.
    const read = (name: string) => JSON.parse(asked.get(name) ?? '{}');
    putDouble((asked.get('host') ?? 'android') as HostName);
    host.storage.set('vipra3', JSON.stringify(read('record')));
    Object.assign(
      (Platform.instance.server as unknown as { switchTable: object }).switchTable,
      read('switches'),
    );
    ModuleManager.controllers = controllers;
    new GameData().init();
    new Manager();
    GameData.instance.setCurLevel(Number(asked.get('at') ?? 1));
    // Tools wait for the game's own time, which a busy machine slows down.
    Object.assign(window, { playedSeconds: () => clock.time });
    const screens = (asked.get('open') ?? 'LevelGame').split(',');
    for (const [index, screen] of screens.entries()) {
      // The argument is JSON without commas or colons, as both already part the list:
      // `UITipsView:true` gives the name and `true`.
      const [name, argument] = screen.split(':');
      const path = ResPath[name as keyof typeof ResPath];
      // The first screen opens after 1 second, the second after 2, so their order in the address
      // is the order in which they open.
      this.scheduleOnce(() => events.emit(path, ...(argument ? [JSON.parse(argument)] : [])), 1 + index);
    }
  }
}

export const scene: Prefab = prefab(
  node('screens', {}, [node('Canvas', { with: [use(Opener)] }, [node('Main Camera')])]),
);
