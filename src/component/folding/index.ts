export { type Cloth, clothes, laundryBasket } from './clothes';
export { FoldBlock } from './fold-block';
export { FoldBox } from './fold-box';
export { FoldingLevel } from './folding-level';
