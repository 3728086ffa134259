/*
 * Lays out a grid of keys, one for each sound that the sound module exports, singly or in a list.
 */
import { audio, Component, label, node, prefab, type Sound, use } from '../../src/engine';
import * as everything from '../../src/sound';

// Every sound by its name: a touch plays it, and ends it when it goes on for ever.

class Key extends Component {
  sound: Sound | null = null;
  private id = 0;

  override onLoad(): void {
    this.node.on('start', () => this.press(), this);
  }

  private press(): void {
    // Has to be read before the id is cleared: it tells a touch that ends a loop from one that
    // begins it.
    const isOn = this.id !== 0;
    audio.stop(this.id);
    this.id = 0;
    if (!this.sound?.isLoop) audio.playEffect(this.sound);
    else if (!isOn) this.id = audio.playEffect(this.sound, true);
  }
}

const COLUMNS = 5;
const [WIDTH, HEIGHT] = [148, 44];

const keys = Object.values(everything)
  .flat()
  .map((sound, index) => {
    // The five columns lie round the middle, from -296 to 296. Index 7 is in column 2 of the
    // second row: x 0, y 601.
    const x = ((index % COLUMNS) - (COLUMNS - 1) / 2) * WIDTH;
    const y = 645 - Math.floor(index / COLUMNS) * HEIGHT;
    const name = label('name', sound.name, { size: 20, color: '#4a2c17', style: { plain: true } });
    return node(sound.name, { x, y, width: WIDTH, height: HEIGHT, with: [use(Key, { sound })] }, [name]);
  });

export const scene = prefab(node('scene', {}, [node('Canvas', {}, keys)]));
