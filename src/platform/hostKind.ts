import { host } from '../engine';

/** The engine's names for what it runs on, as far as the game tells them apart. */
export const HostKind = {
  WeChatGame: 'wechat-game',
  BaiduGame: 'baidu',
  OppoGame: 'oppo',
  VivoGame: 'vivo',
  Android: 'android',
  IOS: 'ios',
} as const;

const named = new Set<string>(Object.values(HostKind));

/**
 * What the game runs on. A host that names itself is believed; the others show by the objects they bring.
 * A browser on a phone is a browser: only the native shells offer `callStatic`.
 */
export function detectHostKind(): string {
  if (named.has(host.platform)) return host.platform;
  const { tt, qq, wx, swan, qg, callStatic } = host.globals;
  if (tt || qq || wx) return HostKind.WeChatGame;
  if (swan) return HostKind.BaiduGame;
  if (qg) return /vivo/i.test(userAgent()) ? HostKind.VivoGame : HostKind.OppoGame;
  if (callStatic) return isApple() ? HostKind.IOS : HostKind.Android;
  return host.platform;
}

const userAgent = (): string => host.globals.navigator?.userAgent ?? '';

export const isApple = (): boolean => /iphone|ipad/i.test(userAgent());
