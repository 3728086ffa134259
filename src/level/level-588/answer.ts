export { handsOffAnswer as default } from '../../component/sky-ladder';
