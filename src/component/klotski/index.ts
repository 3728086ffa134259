export { type BoardLook, board } from './board';
export { Chess } from './chess';
export { answer } from './escape';
export { Klotski } from './klotski';
export { rescue, rider, skateboard } from './rescue';
export { type Place, type Slide, wayOut } from './wayOut';
