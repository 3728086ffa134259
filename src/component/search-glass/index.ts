export { type BoxIcon, BoxSearch } from './boxes';
export { foundRing, outlineOf, SearchGlass, searchGlass, showsWhole, slideGlass, stampRing } from './glass';
export { holdGlass, sendHome } from './hold';
