export * from './self-contained';
