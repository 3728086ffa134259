/** What the event "sound-play" asks for. */
export class SoundItemData {
  private static defaultInst?: SoundItemData;

  constructor(
    /** The sound's path, without an ending. */
    public url: string | null = null,
    public isLoop = false,
    public volume = 1,
    /** Plays it as the background music. */
    public isBGM = false,
  ) {}

  /** A request for one use: the next call fills the same object. */
  static default(url: string | null = null, isLoop = false, volume = 1, isBGM = false): SoundItemData {
    SoundItemData.defaultInst ??= new SoundItemData();
    return Object.assign(SoundItemData.defaultInst, { url, isLoop, volume, isBGM });
  }
}
