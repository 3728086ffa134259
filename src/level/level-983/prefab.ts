/*
 * Sets a blowfish in pale rings into the sea, with a line of text above it, for Level_983 to
 * animate. The fish and its rings share one node, so they swell together; the text has a holder of
 * its own, which the rules fade.
 */
import blowfish from 'noto:blowfish';
import { level } from '../../component/level';
import { Label, label, node, picture } from '../../engine';
import { circle, colours, drawn, sea } from '../../look';
import { surf } from '../../sound';
import { Level_983 } from './level';
import words from './words';

// Rings spread from the fish like its breath.
const rings = drawn(
  'rings',
  460,
  460,
  circle(230, 230, 230, 'rgba(255,255,255,.14)'),
  circle(230, 230, 190, 'rgba(255,255,255,.18)'),
  circle(230, 230, 148, 'rgba(255,255,255,.24)'),
);
const small = node('small', { y: 10 }, [picture('rings', rings), picture('fish', blowfish, { width: 230 })]);
/**
 * Must start from the zh text, because the rules compare the label's source with that wording to
 * choose the next one.
 */
const instruction = label('instruction', words.breatheOut.zh, {
  size: 54,
  width: 560,
  height: 80,
  color: colours.white,
});
const labNode = node('words', { y: -365 }, [instruction]);

export default level({
  words,
  scene: [sea(), small, labNode],
  rules: [Level_983, { small, labNode, labDown: instruction.get(Label), bgSound: surf }],
});
