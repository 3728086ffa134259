export { default as answer } from './answer';
export { Level_435 } from './rules';
export {
  alert,
  bookCover,
  FACE,
  type Row,
  sittingBody,
  stitches,
  type Unravelling,
  unravelling,
  yarnBall,
} from './unravel';
