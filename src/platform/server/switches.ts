/** A switch as the backend sends it: a number, a text, a list or an object. */
export type Switch = any;

const ofEachMap = (name: string, value: number) =>
  Object.fromEntries([0, 1, 2, 3, 4, 5].map((index) => [`${name}_${index}`, value]));

const defaults = () => ({
  // Store review and IP flag
  isAuditing: 1,
  NativeAdClose: 'no',

  // Interstitials and banners
  bannerAd: 1,
  FullscreenADS: 1,
  ...ofEachMap('Adnewuser', 4),
  ...ofEachMap('Adperlv', 1),
  AdFullVideo180: 180,
  BannerMistake: 1,
  nativeAd_id: '',

  // Rewarded videos and result screens
  Adpannel: 0,
  ResultVideo: 125,
  ResultVideoAfterLevel: 1000000,
  ResultShowNextInterval: 0,
  ResultButtonSwitch: 10000,
  Autonextlv: 0,
  NextButtonShowTime: 0,
  StoryNotTouchMistake: 1,
  StoryNextButtonMistakeInterval: 0,
  Shareswitch: 0,
  delayclose: 1,
  GiftInterval: 3,
  FansButtonSwitch: 0,
  Fansmode: 1,

  // Stamina and challenge levels
  staminaMax: 10,
  staminaInterval: 120,
  staminaPerAds: 5,
  staminaAdsTrigger: 3,
  staminaPerGift: 6,
  challengeLevels: 1,
  challengeOptions: [],
  FakeBug: 1,
  Tipjumptime: 20,

  // Rating and tracking
  evaluatelv: [12, 25, 50],
  evaluatebtndelay: 0,
  evaluatestar: 5,
  tktp: 1,

  // Tables and game modes
  LevelMap: 0,
  GameModeControl: 1,
  GameModeFlag: 0,

  // Tools
  cheatpanel: 1,
  version: ['1.7.9'],

  // Known to the backend, used by nothing
  videoicon: 1,
  skiplvselect: 0,
  Adnewuser: 3,
  Adperlv: 2,
  AdIntervals: 20,
  ...ofEachMap('AdIntervals', 40),
  RewardAdNotShowFullAdCD: 15,
  BannerStrategy: 1,
  NativeAdCheat: 'no',
  NativeAd1: [],
  NativeAd2: [],
  NativeAd3: [],
  adType_endSceneChange: [[0, 0]],
  adType_endButtonChange: [[0, 0]],
  /** When each side mode opens: year, month, day, hour, minute. */
  gameMode: {
    1004: [2021, 2, 2, 18, 50],
    1007: [2021, 2, 2, 19, 0],
    1008: [2021, 2, 2, 18, 30],
    1010: [2021, 2, 2, 18, 40],
    1011: [2021, 2, 2, 18, 45],
    1012: [2021, 2, 2, 18, 35],
    1013: [2021, 2, 2, 18, 55],
  },
});

/** Some have a number for each order of levels. */
export type SwitchName = keyof ReturnType<typeof defaults> | `${'Adnewuser' | 'Adperlv'}_${number}`;

/** The remote switches as they stand until the backend answers. */
export const defaultSwitches = (): Record<string, Switch> => Object.assign(Object.create(null), defaults());

/**
 * Lays what the backend sent over the present switches: whole values, key by key. A value of another form
 * than its readers count on is put right where it can be, else the present one stays.
 */
export function mergeSwitches(present: Record<string, Switch>, received: object): void {
  for (const [key, value] of Object.entries(received)) {
    present[key] = settled(value, present[key]) ?? present[key];
  }
}

function settled(received: unknown, present: Switch): Switch {
  if (present === undefined) return received;
  if (typeof present === 'number') return toNumber(received);
  if (typeof present === 'string') return toText(received);
  if (!Array.isArray(present)) return isRecord(received) ? toLists(received) : undefined;
  if (!Array.isArray(received)) return undefined;
  return allOf(received, typeof present[0] === 'string' ? toText : toNumbers);
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** JSON may hold numbers that are too large to count with. */
function toNumber(value: unknown): number | undefined {
  const isNumeral = typeof value === 'string' && /^\s*-?\d+(\.\d+)?\s*$/.test(value);
  const number = isNumeral || typeof value === 'number' ? Number(value) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}

const toText = (value: unknown): string | undefined =>
  typeof value === 'string' ? value : toNumber(value)?.toString();

/** A number, or a list of them. */
const toNumbers = (value: unknown): Switch =>
  Array.isArray(value) ? allOf(value, toNumber) : toNumber(value);

/** The lists of numbers in a record; what is no such list is left out. */
const toLists = (record: object): object =>
  Object.fromEntries(
    Object.entries(record)
      .map(([key, value]) => [key, Array.isArray(value) ? allOf(value, toNumber) : undefined])
      .filter(([, list]) => list),
  );

/** The whole list in its right form, or nothing. */
function allOf(list: unknown[], form: (item: unknown) => Switch): Switch[] | undefined {
  const items = list.map(form);
  return items.includes(undefined) ? undefined : items;
}
