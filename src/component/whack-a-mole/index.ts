export { default as mole } from './mole.svg';
export { default as moleCrying } from './mole-crying.svg';
export { default as mound } from './mound.svg';
export { default as moundFront } from './mound-front.svg';
export * from './onlookers';
export { WhackAMole } from './whack-a-mole';
