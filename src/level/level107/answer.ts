export { chainAnswer as default } from '../../component/line-matching';
