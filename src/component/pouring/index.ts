export { heartBall, PouringHearts } from './hearts';
export { Pouring } from './pouring';
