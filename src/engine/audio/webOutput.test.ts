/*
 * Follows one sound from its source to the speaker through a fake browser audio context that
 * starts suspended and exists only under its prefixed name. The fake nodes do no audio work; they
 * remember what they were connected to, so the test can walk the chain.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { host, sound } from '..';
import { webOutput } from './webOutput';

afterEach(() => {
  vi.unstubAllGlobals();
  // Set by plain assignment, so `unstubAllGlobals` doesn't undo it.
  host.globals.webkitAudioContext = undefined;
});

/** What a sound goes through on an iPhone of 2020. */
class Station {
  next: Station | null = null;
  readonly gain = { value: 1 };
  /** Newer browsers give the next one back. */
  connect(next: Station): void {
    // Returns nothing, so code that chains calls on the result of `connect` fails here.
    this.next = next;
  }
  start(): void {}
}

class SafariContext extends EventTarget {
  static readonly speaker = new Station();
  /**
   * Static, because the test never gets hold of the context that is created for it.
   */
  static readonly sources: Station[] = [];
  state = 'suspended';
  readonly destination = SafariContext.speaker;
  createGain = () => new Station();
  createDynamicsCompressor = () =>
    Object.assign(new Station(), { threshold: {}, knee: {}, ratio: {}, attack: {}, release: {} });
  createBuffer = () => ({ duration: 1, getChannelData: () => new Float32Array(1e5) });
  createBufferSource() {
    const source = new Station();
    SafariContext.sources.push(source);
    return source;
  }
  async resume(): Promise<void> {
    this.state = 'running';
    this.dispatchEvent(new Event('statechange'));
  }
}

test('the first touch lets the sounds through to the speaker of an iPhone of 2020', async () => {
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  vi.stubGlobal('document', page);
  vi.stubGlobal('navigator', {});
  host.globals.webkitAudioContext = SafariContext;
  const output = webOutput();
  const bark = sound('bark', () => [{ length: 0.1 }]);
  output.start({ id: 1, sound: bark, isMusic: false, isLooped: false, volume: 1, isHeld: false });
  page.dispatchEvent(new Event('pointerdown'));
  // The source needn't exist as soon as the touch has been dispatched, so wait for it.
  await vi.waitUntil(() => SafariContext.sources.length === 1);
  let [station]: (Station | null)[] = SafariContext.sources;
  // A gap in the chain ends the walk early, at a station other than the speaker.
  while (station?.next) station = station.next;
  expect(station).toBe(SafariContext.speaker);
});
