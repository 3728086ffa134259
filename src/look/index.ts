export * from './buttons';
export * from './cast';
export * from './colours';
export * from './icons';
export * from './lettering';
export * from './marks';
export * from './panels';
export * from './shapes';
