export { pairAnswer as default } from '../../component/line-matching';
