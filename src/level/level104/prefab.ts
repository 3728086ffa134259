/*
 * Builds a sheet in which a person, a tool and a result share a column: cook, kitchen knife and
 * pan of food come first in their rows. A picture moved within one row only would be matched with
 * the wrong person.
 */
import artist from 'noto:artist';
import artistPalette from 'noto:artist-palette';
import automobile from 'noto:automobile';
import cook from 'noto:cook';
import framedPicture from 'noto:framed-picture';
import kitchenKnife from 'noto:kitchen-knife';
import mechanic from 'noto:mechanic';
import shallowPanOfFood from 'noto:shallow-pan-of-food';
import wrench from 'noto:wrench';
import { chainSheet } from '../../component/line-matching';
import { hall } from '../../look';
import words from './words';

export default chainSheet({
  words,
  ground: hall({ wall: '#f3d9e6' }),
  rows: [
    [cook, artist, mechanic],
    [kitchenKnife, artistPalette, wrench],
    [shallowPanOfFood, framedPicture, automobile],
  ],
});
