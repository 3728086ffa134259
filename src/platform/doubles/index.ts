import { host, replaceHost } from '../../engine';
import { HostKind } from '../hostKind';
import type { Double } from './double';
import { KuaishouDouble } from './kuaishou';
import { MiniGameDouble, QuickGameDouble } from './miniGames';
import { AndroidShellDouble, IosShellDouble, PageDouble } from './shells';

export { Double, type Manner, Refusal, silence, type VideoCourse } from './double';
export { KuaishouDouble };

interface Stage {
  double: Double;
  platform: string;
  globals: Record<string, unknown>;
  /** Does what else it takes, and gives the way back. */
  open?(): () => void;
}

const miniGame = (platform: string, ...names: string[]): Stage => {
  const double = new MiniGameDouble();
  return { double, platform, globals: Object.fromEntries(names.map((name) => [name, double.api])) };
};

const quickGame = (platform: string): Stage => {
  const double = new QuickGameDouble();
  return { double, platform, globals: { qg: double.api } };
};

const kuaishou = (): Stage => {
  const double = new KuaishouDouble();
  return { double, platform: HostKind.WeChatGame, globals: { kwaigame: double.api } };
};

const shell = (platform: string, double: AndroidShellDouble | IosShellDouble): Stage => ({
  double,
  platform,
  globals: { callStatic: double.callStatic },
});

/** Every host by the name under which it can be put in place. */
const stages = {
  tt: () => miniGame(HostKind.WeChatGame, 'tt', 'wx'),
  qq: () => miniGame(HostKind.WeChatGame, 'qq', 'wx'),
  wx: () => miniGame(HostKind.WeChatGame, 'wx'),
  baidu: () => miniGame(HostKind.BaiduGame, 'swan'),
  oppo: () => quickGame(HostKind.OppoGame),
  vivo: () => quickGame(HostKind.VivoGame),
  ks: kuaishou,
  android: () => shell(HostKind.Android, new AndroidShellDouble()),
  ios: () => shell(HostKind.IOS, new IosShellDouble()),
  page: (): Stage => {
    const double = new PageDouble();
    return { double, platform: 'browser', globals: {}, open: () => double.open() };
  },
  /** No host at all. */
  none: (): Stage => ({ double: new MiniGameDouble(), platform: 'none', globals: {} }),
};

export type HostName = keyof typeof stages;

/** Puts a double in a host's place, among the globals given. Returns it, and the way back. */
export function putDouble(name: HostName, globals = host.globals): [double: any, restore: () => void] {
  const stage = stages[name]();
  Object.assign(globals, stage.globals);
  const restoreHost = replaceHost({ platform: stage.platform, globals });
  const close = stage.open?.();
  const restore = () => {
    close?.();
    restoreHost();
    for (const key of Object.keys(stage.globals)) delete globals[key];
  };
  return [stage.double, restore];
}

/** Lets a person play on a double, with videos that can be seen. */
export function playDouble(name: string, playVideo: Double['playVideo']): void {
  if (!(name in stages)) throw new Error(`No host "${name}". There are: ${Object.keys(stages).join(', ')}.`);
  const [double] = putDouble(name as HostName);
  double.playVideo = playVideo;
}
