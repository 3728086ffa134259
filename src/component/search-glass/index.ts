export { type BoxIcon, BoxSearch } from './boxes';
export { foundRing, SearchGlass, searchGlass, slideGlass, stampRing } from './glass';
