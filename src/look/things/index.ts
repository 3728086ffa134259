export * from './bathroom';
export * from './containers';
export * from './furniture';
export * from './nature';
export * from './street';
export * from './tools';
