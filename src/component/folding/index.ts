export { sort } from './answer';
export { clothes, laundryBasket } from './clothes';
export { FoldingLevel } from './folding-level';
