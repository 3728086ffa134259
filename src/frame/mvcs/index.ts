export { Ctrl } from './ctrl';
export { Data, VO } from './data';
export { type AssetPackage, Scene } from './scene';
export { opens } from './screenCtrl';
export { ScrollItem } from './scrollItem';
export { type ClickEntry, type ClickHandler, View } from './view';
