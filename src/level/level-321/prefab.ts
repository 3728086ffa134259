import baguetteBread from 'noto:baguette-bread';
import carpentrySaw from 'noto:carpentry-saw';
import goat from 'noto:goat';
import herb from 'noto:herb';
import kitchenKnife from 'noto:kitchen-knife';
import pageFacingUp from 'noto:page-facing-up';
import scissors from 'noto:scissors';
import wood from 'noto:wood';
import { pairSheet } from '../../component/line-matching';
import { hall } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: hall(),
  pairs: [
    [wood, carpentrySaw],
    [pageFacingUp, scissors],
    [baguetteBread, kitchenKnife],
    [herb, goat],
  ],
});
