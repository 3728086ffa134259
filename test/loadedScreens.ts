// Loaded ahead, screens open within a few steps, and none arrives after its test.
const screenFiles = import.meta.glob('../src/game/*/prefab.ts');
await Promise.allSettled(Object.values(screenFiles).map((load) => load()));
