/*
 * Checks what environment variables make of the settings and of Vite's resolved build.
 */
import { resolveConfig } from 'vite';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.resetModules();
});

test('an address may end with a slash', async () => {
  vi.stubEnv('VITE_API_ADDRESS', 'https://backend.example/game/');
  // The settings are read once, on loading; a cached module would keep the earlier address.
  vi.resetModules();
  const { settings } = await import('./settings');
  expect(settings.apiAddress).toBe('https://backend.example/game');
});

test.each([
  ['1', true],
  ['0', false],
  ['', false],
])('VITE_OFFICE=%s builds the office: %s', async (value, isBuilt) => {
  vi.stubEnv('VITE_OFFICE', value);
  const { env, build } = await resolveConfig({}, 'build');
  // `Boolean('0')` is true, so '0' must be gone from `env` by now.
  expect(Boolean(env.VITE_OFFICE)).toBe(isBuilt);
  expect(JSON.stringify(build.rolldownOptions.input).includes('Office')).toBe(isBuilt);
});
