export * from './animals';
export * from './house';
export * from './people';
export * from './things';
