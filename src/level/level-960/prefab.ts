/*
 * Lays a sheet of six by six bubbles on a foil and leaves the play to the shared EndlessBubbleWrap
 * rule, with two sounds to click with.
 */
import { bubblePictures, bubbleSheet, EndlessBubbleWrap } from '../../component/bubble-wrap';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { colours, panel, paper, tint } from '../../look';
import { bubble, pop } from '../../sound';
import words from './words';

/**
 * The sheet and the rule get the same pictures; the second one is what each bubble starts with.
 */
const sfs = bubblePictures();
const content = bubbleSheet(6, 6, sfs[1]);

const foil = panel(716, 716, 'rgba(255,255,255,.55)', 40);

export default level({
  words,
  scene: [
    paper({ colour: tint(colours.cool, 0.7), pattern: 'dots' }),
    node('place', { y: -95 }, [picture('foil', foil), content]),
  ],
  severalFingers: true,
  rules: [EndlessBubbleWrap, { content, sfs, clickSound1: pop, clickSound2: bubble }],
});
