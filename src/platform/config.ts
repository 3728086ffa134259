import { host } from '../engine';
import { eServerId } from './define';
import { detectHostKind, HostKind } from './hostKind';
import { type AdConfig, settings } from './settings';

enum eEnv {
  Debug = 0,
  Release = 1,
}

/** How the build appears on one host: to the host itself and to the backend. */
export interface AppRecord {
  appName: string;
  platformName: string;
  bundleID: string;
  agent: string;
  ver: string;
  /** The version sent to the backend. */
  bmsVer: string;
  /** The app flag sent to the backend. */
  flag: string;
  appid: string;
  adConfig: AdConfig;
  um?: { key: string };
  sdkConfig: { tt?: string };
  agentConfig?: { AppSecret: string; AppToken: string };
  server: eServerId;
}

export const appName = 'Quarzel3';
/** The backend of the promoters knows the app by this flag, on every host that takes part. */
export const promotedFlag = 'vozazoviz';
const noAds: AdConfig = { bannerAd: '', fullAd: '', openAd: '', rewardAd: '', feedAd: '' };

function record(flag: string, adConfig: AdConfig = noAds, more: Partial<AppRecord> = {}): AppRecord {
  const version = more.ver ?? settings.appVersion;
  return {
    appName,
    platformName: '',
    bundleID: '',
    agent: '',
    ver: version,
    bmsVer: version,
    flag,
    appid: '',
    adConfig,
    um: { key: '' },
    sdkConfig: { tt: '' },
    server: eServerId.Tamsel,
    ...more,
  };
}

const iosParts: Partial<AppRecord> = { um: undefined, sdkConfig: {} };
const { ads } = settings;

const appInfo: Record<string, AppRecord> = {
  nativeios: record('tessivocnapk', noAds, iosParts),
  nativeios_cn: record('tessivocnapk', noAds, iosParts),
  [HostKind.Android]: record('tessivoapk', ads.android),
  [`${HostKind.Android}_cn`]: record('tessivocnapk', ads.android),
  qq: record('vrokt3qq', ads.qq, {
    platformName: 'vrokt3qq',
    agentConfig: { AppSecret: '', AppToken: '' },
  }),
  wx: record('', ads.wx),
  tt: record(promotedFlag, ads.tt),
  ks: record('vrokt3ks', ads.ks, { ver: 'test' }),
  [HostKind.BaiduGame]: record('vrokt3baidu', ads.baidu, { ver: '1.0.0' }),
  [HostKind.OppoGame]: record('vrokt3oppo', ads.oppo),
  [HostKind.VivoGame]: record('vrokt3vivo', noAds, { ver: '1.0.0' }),
};

/** The build's own data: versions, and one application record for each host. */
export const PlatformConfig = {
  appName,
  /** The present host; the facade gives the mini-game hosts their short names. */
  platformId: detectHostKind(),
  env: eEnv.Release,
  isCNVersion: settings.isCNVersion,
  /** "test" marks a test build. */
  appVer: settings.appVersion,
  bmsVer: settings.appVersion,
  appInfo,

  getIsCN: (): boolean => PlatformConfig.isCNVersion,
  getIsNative: (): boolean => !appInfo[PlatformConfig.platformId],
  getIsTestEnv: (): boolean => PlatformConfig.env !== eEnv.Release,

  /** The record of the present host. The Chinese edition has its own on the native shells. */
  getAppConfig(): AppRecord {
    const { platformId } = PlatformConfig;
    host.log('log', '[平台id ==>>]', platformId);
    const key = appInfo[platformId] ? platformId : 'nativeios';
    return (PlatformConfig.isCNVersion && appInfo[`${key}_cn`]) || appInfo[key];
  },
};
