export * from './animals';
export * from './house';
export * from './notes';
export * from './people';
export * from './things';
export * from './tunes';
