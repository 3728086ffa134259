export { LoveBall } from './love-ball';
export { Pouring } from './pouring';
