/*
 * Builds four tower levels from one recipe. The id picks scenery, ball and tower by the same
 * index, and the words by the id itself.
 */
import basketball from 'noto:basketball';
import eight from 'noto:pool-8-ball';
import soccer from 'noto:soccer-ball';
import volleyball from 'noto:volleyball';
import { towerLevel } from '../../component/building-block';
import { beach, meadow, room } from '../../look';
import { towers } from './towers';
import wordsOf from './words';

/** Each ball at home. */
const places = [
  [() => room({ wall: '#cfe8df', window: 'none', horizon: -330 }), basketball],
  [() => meadow({ horizon: -200 }), soccer],
  [() => beach(), volleyball],
  [() => room({ wall: '#e6c3cd', floor: '#8a5a4a', window: 'none', horizon: -330 }), eight],
] as const;

/**
 * '-649' gives index 2: beach, volleyball and the third tower, so both lists must keep the same
 * order. Scenery is stored as functions, which means that just the chosen one gets built.
 */
export default (id: string) => {
  const index = -id - 647;
  const [place, ball] = places[index];
  return towerLevel({ words: wordsOf(id), place: place(), ball, tower: towers[index] });
};
