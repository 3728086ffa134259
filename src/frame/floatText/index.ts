/*
 * Offers the toast's prefab under its path and imports it only on demand.
 */
import { resources } from '../../engine';
import { ResPath } from '../resPath';

export { FloatTextCtrl } from './floatTextCtrl';

resources.provide('prefab', (path) =>
  path === ResPath.UIFloatText ? async () => (await import('./prefab')).default : null,
);
