import { audio } from '../audio';
import { webOutput } from '../audio/webOutput';
import { engine } from '../engine';
import { host, replaceHost } from '../host';
import { screen, setWindowSize } from '../screen';
import { browserHost } from './browserHost';
import { hearPointers } from './input';
import type { Letters } from './look';
import { Painter } from './painter';

/** More pixels than this for each of the page's own can't be told apart. */
const SHARPEST = 3;

export interface Page {
  canvas: HTMLCanvasElement;
  painter: Painter;
}

/**
 * Opens the game's canvas in the page and keeps it going: sizes, touches, frames, sound.
 * One picture in `paintsEvery` is drawn.
 */
export async function openPage(letters: Letters, paintsEvery = 1): Promise<Page> {
  replaceHost(browserHost());
  const canvas = document.createElement('canvas');
  document.body.append(canvas);
  const painter = await Painter.open(canvas, letters);
  hearPointers(canvas);
  audio.useOutput(webOutput());
  keepFitting(canvas, painter);
  let frames = 0;
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    // Between two steps the scene may be half made: it is drawn after the next one.
    if ((engine.frame(now) || engine.isPaused) && ++frames % paintsEvery === 0) painter.paint();
  };
  requestAnimationFrame(frame);
  return { canvas, painter };
}

/** The canvas shows the visible area as large as the window allows, in the middle. */
function keepFitting(canvas: HTMLCanvasElement, painter: Painter): void {
  let fitted = '';
  const fitToWindow = () => {
    const [wide, high] = [window.innerWidth, window.innerHeight];
    if (wide === 0 || high === 0) return;
    const sharpness = Math.min(SHARPEST, window.devicePixelRatio || 1);
    const now = [wide, high, sharpness, screen.width, screen.height].join();
    if (now === fitted) return;
    fitted = now;
    setWindowSize(wide, high);
    const scale = Math.min(wide / screen.width, high / screen.height);
    const [width, height] = [Math.round(screen.width * scale), Math.round(screen.height * scale)];
    Object.assign(canvas.style, {
      width: `${width}px`,
      height: `${height}px`,
      left: `${(wide - width) / 2}px`,
      top: `${(high - height) / 2}px`,
    });
    painter.resize(Math.round(width * sharpness), Math.round(height * sharpness));
  };
  fitToWindow();
  window.addEventListener('resize', fitToWindow);
  painter.beforePaint = fitToWindow;
  host.onVisibility((shown) => shown && fitToWindow());
}
