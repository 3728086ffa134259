export * from './bathroom';
export * from './containers';
export * from './furniture';
export * from './games';
export * from './nature';
export * from './street';
export * from './tools';
