/*
 * Makes prefabs of two pictures 60 wide and of a drawn dot.
 */
import gold from 'noto:coin';
import { picture, prefab } from '../../engine';
import { colours } from '../../look/colours';
import { coin } from '../../look/marks';
import { circle, drawn } from '../../look/shapes';

/**
 * Red of radius 11 over white of radius 15 leaves a white rim 4 wide.
 */
const dot = drawn('dot', 30, 30, circle(15, 15, 15, colours.white), circle(15, 15, 11, colours.red));

/** The nodes that the managers make by themselves. */
export const images = {
  imgKey: prefab(picture('imgKey', coin, { width: 60 })),
  idle_gold: prefab(picture('idle_gold', gold, { width: 60 })),
  Remind: prefab(picture('Remind', dot)),
};
