/*
 * Opens the demo scene in a real browser and judges the painter mostly by the pixels of
 * screenshots. Points are given in a cell's own units, turned into places on the screen by the
 * page's engine, and their colours compared in coarse steps. One page serves all tests and some
 * changes to it stay, so their order counts: checkScene has to run before the test that switches
 * masks off.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../../../tools/browser.mjs';
import { keepCanvases } from '../../../tools/canvases.mjs';
import type { Play } from '../../main';

/**
 * Only a type: functions given to page.evaluate run in the page, where these globals exist, and
 * can use nothing else from this module.
 */
declare const window: { play: Play; fullCanvases: () => HTMLCanvasElement[] };

let browser: Browser;
let page: Page;

beforeAll(async () => {
  browser = await openBrowser();
  page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  await page.addInitScript(keepCanvases);
  await page.goto(`${inject('address')}/?demo=paint`);
  // The game sets window.play some time after the page has loaded, so its ready can be awaited
  // only once it is there.
  await page.waitForFunction(() => window.play);
  await page.evaluate(() => window.play.ready);
});
// When openBrowser fails there is no browser to close, and an error here would only add to the
// first one.
afterAll(() => browser?.close());

/** Lets the game draw some frames, however slowly they come. */
const frames = () =>
  page.evaluate(async () => {
    for (let left = 5; left > 0; left--) await new Promise(requestAnimationFrame);
  });

/** The colour of the screen at points beside the middles of cells of the scene, as "r,g,b" in steps of 16. */
async function coloursAt(
  points: readonly (readonly [cell: string, x: number, y: number])[],
): Promise<string[]> {
  // All points are read from a single screenshot, so they show the same moment.
  const image = (await page.screenshot()).toString('base64');
  return page.evaluate(
    async ({ image, points }) => {
      const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${image}`)).blob());
      const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
      context.drawImage(bitmap, 0, 0);
      // The scene is 750 units wide, whatever the width of the screenshot: with 375 pixels the
      // scale is 0.5.
      const scale = bitmap.width / 750;
      return points.map(([name, x, y]) => {
        const place = window.play.engine.scene!.find(`Canvas/demo/${name}`)!.toWorld({ x, y });
        // World y goes up while rows of an image go down: in a screenshot of 375 x 667, y = 134 is
        // row 667 - 67 = 600.
        const pixel = context.getImageData(place.x * scale, bitmap.height - place.y * scale, 1, 1).data;
        // Rounding to steps of 16 forgives small differences in drawing. A full channel gives 255
        // / 16, rounded to 16, so the range is 0 to 16. Alpha is left out.
        return [...pixel.slice(0, 3)].map((part) => Math.round(part / 16)).join();
      });
    },
    { image, points },
  );
}

const [PAGE, FUR, PANEL, BUN, INK] = ['16,15,14', '8,6,5', '16,14,11', '15,11,4', '0,0,0'];

/** Sprites, masks and brushes show what they should and nothing else. */
async function checkScene(): Promise<void> {
  const wanted = [
    ['sliced', 0, 0, PANEL],
    ['sliced', 90, 0, PAGE],
    ['rectangle mask', -48, 30, FUR],
    ['rectangle mask', -60, 30, PAGE],
    ['ellipse mask', -50, 50, PAGE],
    ['inverted', 0, 0, PAGE],
    ['inverted', -62, 20, FUR],
    ['drawn mask', 0, 20, FUR],
    ['drawn mask', 0, -30, PAGE],
    ['nested', 0, 40, PAGE],
    ['nested', -40, 0, FUR],
    ['revealed', -15, -15, BUN],
    ['revealed', -15, -45, PAGE],
    ['erased', -15, -15, PAGE],
    ['erased', -15, -45, BUN],
    // What isn't typed yet has its place already.
    ['typed', -20, 0, INK],
    ['typed', 20, 0, PAGE],
    ['many textures', 40, -11, PAGE],
  ] as const;
  const seen = await coloursAt(wanted.map(([name, x, y]) => [name, x, y] as const));
  // The colours are put back beside their cells and points, so that a failure tells which place is
  // wrong.
  expect(wanted.map(([name, x, y], index) => [name, x, y, seen[index]])).toEqual(wanted);
}

test('sprites, masks and brushes show what they should and nothing else', checkScene);

test('no canvas but the one on the screen keeps its memory once the graphics card has its picture', async () => {
  // A single true means that just one canvas is still full and that it is the one in the document;
  // a leftover canvas would add a false.
  expect(await page.evaluate(() => window.fullCanvases().map(({ isConnected }) => isConnected))).toEqual([
    true,
  ]);
});

test('a picture of a node shows it alone, and the others are there again even when it fails', async () => {
  const seen = await page.evaluate(async () => {
    const { engine, painter } = window.play;
    const node = engine.scene!.find('Canvas/demo/sliced')!;
    const { x, y, width, height } = node.worldBox();
    // The box begins one width left of the node and is two widths wide, so the node fills just the
    // right half of the picture.
    const take = () => painter.capture(node, { x: x - width, y, width: 2 * width, height });
    const { prototype } = CanvasRenderingContext2D;
    const { drawImage } = prototype;
    // The painter copies the screen with drawImage while the other nodes are hidden. Failing at
    // that point shows whether they come back after an error.
    prototype.drawImage = () => {
      throw new Error('out of memory');
    };
    const failed = await take().catch(({ message }) => message);
    // Put back before the second picture is taken, which would fail too otherwise, as would any
    // later drawing on a canvas.
    prototype.drawImage = drawImage;
    const paper = (await take()).bitmap as HTMLCanvasElement;
    const colourAt = (share: number) => {
      const place = [paper.width * share, paper.height / 2] as const;
      const pixel = paper.getContext('2d')!.getImageData(...place, 1, 1).data;
      return [...pixel].map((part) => Math.round(part / 16)).join();
    };
    return [failed, colourAt(0.25), colourAt(0.75)];
  });
  // A quarter of the way across lies beside the node and is fully transparent, without the page's
  // colour; three quarters is the middle of the panel, with full alpha.
  expect(seen).toEqual(['out of memory', '0,0,0,0', `${PANEL},16`]);
  await checkScene();
});

test('everything is there again after the graphics were taken away', async () => {
  await page.evaluate(async () => {
    // Asking a canvas again for the same kind of context gives the one the renderer already draws
    // with, so this takes away the real graphics.
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    const loss = gl.getExtension('WEBGL_lose_context')!;
    loss.loseContext();
    // The browser reports loss and return by events in later tasks. Each pause lets the event
    // arrive; without the second one, settled could be answered for the scene as it was before.
    await new Promise((resolve) => setTimeout(resolve, 100));
    loss.restoreContext();
    await new Promise((resolve) => setTimeout(resolve, 100));
    await window.play.painter.settled();
  });
  await checkScene();
});

test('a mask or brush that is switched off shows everything', async () => {
  await page.evaluate(() => {
    const demo = window.play.engine.scene!.find('Canvas/demo')!;
    // Nothing switches these components on again. The brushed cell then shows BUN at -15,-45,
    // where checkScene wants PAGE.
    const switchOff = (path: string, index: number) => (demo.find(path)!.components[index].enabled = false);
    switchOff('revealed/a', 1);
    switchOff('ellipse mask/mask', 0);
  });
  await frames();
  expect(
    await coloursAt([
      ['revealed', -15, -45],
      ['ellipse mask', -62, 20],
    ]),
  ).toEqual([BUN, FUR]);
});

test('a node that is shown aside stays in its place', async () => {
  // The point at 90 lies beside the panel at rest. Its place is found with toWorld, which leaves
  // aside out, so it stays put while the panel is drawn over it.
  const showAside = (x: number) =>
    page.evaluate((x) => {
      const node = window.play.engine.scene!.find('Canvas/demo/sliced')!;
      node.aside = { x, y: 0 };
    }, x);
  const seen = async () => {
    await frames();
    return coloursAt([['sliced', 90, 0]]);
  };
  await showAside(40);
  expect(await seen()).toEqual([PANEL]);
  await showAside(0);
  expect(await seen()).toEqual([PAGE]);
});

test('a still scene is not drawn again, a moved node is', async () => {
  const drawn = (change: boolean) =>
    page.evaluate(async (change) => {
      const { engine, painter } = window.play;
      engine.pause();
      // With the engine paused, this paint uses up whatever was still due, so that the count
      // starts from a still scene. Everything up to the return runs without a break, and no frame
      // of the page can come between.
      painter.paint();
      const before = painter.drawCount;
      if (change) engine.scene!.find('Canvas/demo/simple')!.x += 10;
      // The first paint draws the moved node and clears what is due; the other nine find no
      // change.
      for (let times = 0; times < 10; times++) painter.paint();
      engine.resume();
      return painter.drawCount - before;
    }, change);
  expect(await drawn(false)).toBe(0);
  expect(await drawn(true)).toBe(1);
});

test('a finger is held at the edge of the screen, and broken when the window loses the focus', async () => {
  await page.evaluate(() => {
    const canvas = window.play.engine.scene!.child('Canvas')!;
    const heard: string[] = [];
    // The list is kept on window because separate evaluate calls share nothing but the page's
    // globals.
    Object.assign(window, { heard });
    for (const kind of ['start', 'move', 'end', 'cancel'] as const) {
      canvas.on(kind, ({ location }) =>
        heard.push(`${kind} ${Math.round(location.x)},${Math.round(location.y)}`),
      );
    }
  });
  await page.mouse.move(100, 600);
  await page.mouse.down();
  await frames();
  // Left of and below the window: the place is held at the corner 0,0 instead of leaving the
  // screen.
  await page.mouse.move(-50, 700);
  await frames();
  await page.evaluate(() => dispatchEvent(new Event('blur')));
  await frames();
  await page.mouse.up();
  await frames();
  // The mouse at 100,600 in a window of 375 x 667 is 200,134 in the scene: two units for each
  // pixel, counted from the bottom. Letting the button go after the blur adds no end, since the
  // touch was already cancelled.
  expect(await page.evaluate(() => (window as any).heard)).toEqual([
    'start 200,134',
    'move 0,0',
    'cancel 0,0',
  ]);
});
