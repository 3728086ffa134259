/*
 * Builds a chain level whose pictures share a body part or component instead of a kind: teeth,
 * wheels or wings.
 */
import airplane from 'noto:airplane';
import bat from 'noto:bat';
import bicycle from 'noto:bicycle';
import butterfly from 'noto:butterfly';
import carpentrySaw from 'noto:carpentry-saw';
import hairPick from 'noto:hair-pick';
import rollerSkate from 'noto:roller-skate';
import shark from 'noto:shark';
import shoppingCart from 'noto:shopping-cart';
import { chainSheet } from '../../component/line-matching';
import { classroom } from '../../look';
import words from './words';

/**
 * The index decides the chain, so shark, saw and hair pick meet at index 0 through their teeth.
 */
export default chainSheet({
  words,
  ground: classroom({ wall: '#bcd9ee' }),
  rows: [
    [shark, bicycle, butterfly],
    [carpentrySaw, rollerSkate, airplane],
    [hairPick, shoppingCart, bat],
  ],
});
