import { bubblePictures, bubbleSheet, EndlessBubbleWrap } from '../../component/bubble-wrap';
import { level } from '../../component/level';
import { node } from '../../engine';
import { colours, paper, tint } from '../../look';
import { bubble, pop } from '../../sound';
import words from './words';

const sfs = bubblePictures();
const content = bubbleSheet(6, 6, sfs[1]);

export default level({
  words,
  scene: [paper({ colour: tint(colours.cool, 0.7), pattern: 'plain' }), node('place', { y: -30 }, [content])],
  rules: [EndlessBubbleWrap, { content, sfs, clickSound1: pop, clickSound2: bubble }],
});
