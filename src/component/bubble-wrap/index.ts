export { parcelLevel, slideOver } from './parcel';
export { BubbleWrap, DoubleBubbleWrap, EndlessBubbleWrap } from './rules';
export { bubblePictures, bubbleSheet } from './scene';
