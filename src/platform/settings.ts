/** The settings of the build. SETTINGS.md explains each one. */
const environment: Record<string, string | undefined> = import.meta.env ?? {};

const read = (name: string, otherwise = ''): string => environment[`VITE_${name}`] || otherwise;

/** Every path begins with a slash of its own. */
const readAddress = (name: string): string => read(name).replace(/\/+$/, '');

/** Ids of a host's ad units, keyed as the application records name them. */
export interface AdConfig {
  bannerAd: string;
  fullAd: string;
  openAd: string;
  rewardAd: string;
  feedAd: string;
  boxAd?: string;
  blockAd?: string;
  appSid?: string;
}

const adUnits = (host: string): AdConfig => ({
  bannerAd: read(`${host}_BANNER_AD`),
  fullAd: read(`${host}_FULL_AD`),
  openAd: '',
  rewardAd: read(`${host}_REWARD_AD`),
  feedAd: '',
});

export const settings = {
  appVersion: read('APP_VERSION', '1.8.1dovrin'),
  isCNVersion: read('CN_VERSION', '1') !== '0',

  /** Where none is given, nothing is sent. */
  apiAddress: readAddress('API_ADDRESS'),
  adDataAddress: readAddress('AD_DATA_ADDRESS'),

  /** 16 ASCII characters each. */
  cipherKey: read('CIPHER_KEY'),
  cipherVector: read('CIPHER_VECTOR'),

  ads: {
    android: adUnits('ANDROID'),
    tt: adUnits('TT'),
    wx: adUnits('WX'),
    qq: { ...adUnits('QQ'), boxAd: read('QQ_BOX_AD'), blockAd: read('QQ_BLOCK_AD') },
    ks: adUnits('KS'),
    baidu: { ...adUnits('BAIDU'), appSid: read('BAIDU_APP_SID') },
    oppo: adUnits('OPPO'),
  },
  /** ByteDance takes turns between these after its first video unit. */
  moreRewardAds: [read('TT_REWARD_AD_2'), read('TT_REWARD_AD_3')],

  kuaishouAppId: read('KS_APP_ID'),
  androidActivity: read('ANDROID_ACTIVITY', 'AppActivity'),
  iosPurchaseClass: read('IOS_PURCHASE_CLASS', 'PurchaseManager'),

  /** The picture of a share that has none of its own. */
  shareImage: read('SHARE_IMAGE'),
  clipboardText: read('CLIPBOARD_TEXT'),
  /** App ids of the maker's other games on ByteDance. */
  otherGames: read('TT_OTHER_GAMES').split(',').filter(Boolean),

  contacts: {
    /** Where testers hear of new builds. */
    tests: read('CONTACT_TESTS'),
    kuaishou: read('CONTACT_KUAISHOU'),
    service: read('CONTACT_SERVICE'),
  },
};
