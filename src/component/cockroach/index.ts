/*
 * Importing this module registers the cockroach prefab as a side effect; the provider answers one
 * path and gives null otherwise.
 */
import { resources } from '../../engine';
import { cockroachItem } from './prefab';

/** Where the pooled cockroach lies. */
export const COCKROACH_ITEM = 'vipra3/prefabs/smallpart/CockroachItem';

resources.provide('prefab', (path) => (path === COCKROACH_ITEM ? () => cockroachItem : null));

export { cockroach } from './prefab';
export { Cockroach2, NoTouchCockroach } from './wanderer';
