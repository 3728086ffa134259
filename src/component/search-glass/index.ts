export { BoxSearch } from './boxes';
export { foundRing, SearchGlass, searchGlass, showsWhole, slideGlass, stampRing } from './glass';
export { holdGlass, sendHome } from './hold';
