/*
 * Launches the game on a double of Kuaishou's host and counts its `readyGo` calls.
 */
import { afterEach, expect, test } from 'vitest';
import { engine, replaceHost } from '../engine';
import { putDouble } from '../platform/doubles';
import '../../test/loadedScreens';
import { launch } from './index';

const restoreLog = replaceHost({ log: () => {} });
/**
 * Must stand before the launch, which asks for the host to choose its way.
 */
const [double, restoreHost] = putDouble('ks');
afterEach(() => {
  engine.clear();
  restoreHost();
  restoreLog();
});

test('Kuaishou hears once that the game is ready', async () => {
  await launch();
  expect(double.callsOf('readyGo')).toHaveLength(1);
});
