import hotDog from 'noto:hot-dog';
import { gsap } from 'gsap';
import { engine, find, forever, instantiate, picture, stopAll, to, tween } from '../../src/engine';
import { Painter } from '../../src/engine/paint';
import { Container, ImageSource, PixiSprite, Texture, WebGLRenderer } from '../../src/engine/paint/pixi';

const COUNT = 1000;
const SIZE = 64;
const [WIDTH, HEIGHT] = [750, 1334];
/** Pixels for a unit. */
const SHARPNESS = 0.5;
const FRAME = 1000 / 60;

interface Path {
  from: { x: number; y: number };
  to: { x: number; y: number };
  seconds: number;
}

/** Sprites that go to and fro, spread over the screen without chance. */
const paths: Path[] = Array.from({ length: COUNT }, (_, index) => ({
  from: { x: (index * 37) % WIDTH, y: (index * 91) % HEIGHT },
  to: { x: (index * 53 + 200) % WIDTH, y: (index * 71 + 400) % HEIGHT },
  seconds: 0.5 + (index % 10) / 10,
}));

/** Shows the next picture of a scene. */
type Frame = () => void;

function newCanvas(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  document.body.append(canvas);
  return canvas;
}

async function ours(): Promise<{ frame: Frame; stop: () => void }> {
  const painter = await Painter.open(newCanvas(), { fontFamily: () => 'sans-serif', lettersFor: () => null });
  engine.openScene(null);
  painter.resize(WIDTH * SHARPNESS, HEIGHT * SHARPNESS);
  const sprites = paths.map((path) => {
    const sprite = instantiate(picture('sprite', hotDog, { ...path.from, width: SIZE }));
    find('Canvas')?.add(sprite);
    tween(sprite, forever(to(path.seconds, path.to, 'sineInOut'), to(path.seconds, path.from, 'sineInOut')));
    return sprite;
  });
  let now = 0;
  const frame = () => {
    now += FRAME;
    engine.frame(now);
    painter.paint();
  };
  frame();
  await settle(painter.settled(), frame);
  return { frame, stop: () => sprites.forEach(stopAll) };
}

/** Time passes while something is awaited. */
async function settle(coming: Promise<void>, frame: Frame): Promise<void> {
  const timer = setInterval(frame, FRAME);
  await coming;
  clearInterval(timer);
}

/** The same picture by the drawing library and a well-known tween library. */
async function theirs(): Promise<Frame> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas: newCanvas(),
    width: WIDTH,
    height: HEIGHT,
    antialias: true,
    backgroundAlpha: 0,
  });
  const image = new Image(SIZE, SIZE);
  image.src = `data:image/svg+xml,${encodeURIComponent(hotDog.svg)}`;
  await image.decode();
  const texture = new Texture({ source: new ImageSource({ resource: await createImageBitmap(image) }) });
  const root = new Container({ scale: SHARPNESS });
  for (const path of paths) {
    const sprite = new PixiSprite({ texture, anchor: 0.5, width: SIZE, height: SIZE, ...path.from });
    root.addChild(sprite);
    gsap.to(sprite, { ...path.to, duration: path.seconds, ease: 'sine.inOut', repeat: -1, yoyo: true });
  }
  gsap.ticker.remove(gsap.updateRoot);
  let now = gsap.globalTimeline.time();
  return () => {
    now += FRAME / 1000;
    gsap.updateRoot(now);
    renderer.render(root);
  };
}

/** What a frame costs the page, in milliseconds. Filling the pixels is left out: it is the same for both. */
function costOf(frame: Frame, canvas: HTMLCanvasElement, frames: number): number {
  const gl = canvas.getContext('webgl2')!;
  let passed = 0;
  for (let index = 0; index < frames; index++) {
    const start = performance.now();
    frame();
    passed += performance.now() - start;
    // Waits until the picture is drawn, so that none pays for the one before.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  }
  return passed / frames;
}

const middleOf = (costs: number[]): number => costs.sort((a, b) => a - b)[costs.length >> 1];

/** Both take turns in short rounds, so that whatever else the machine does slows both. */
async function compare() {
  const own = await ours();
  const other = await theirs();
  const [canvas, otherCanvas] = document.querySelectorAll('canvas');
  const rounds = Array.from({ length: 60 }, () => [
    costOf(own.frame, canvas, 6),
    costOf(other, otherCanvas, 6),
  ]);
  own.stop();
  own.frame();
  return {
    own: middleOf(rounds.map(([cost]) => cost)),
    other: middleOf(rounds.map(([, cost]) => cost)),
    still: costOf(own.frame, canvas, 500),
  };
}

Object.assign(window, { compare });
