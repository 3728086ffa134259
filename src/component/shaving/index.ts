export { BLADE, razor } from './razor';
export { Shaving } from './shaving';
