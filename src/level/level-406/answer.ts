export { kissAnswer as default } from '../../component/kiss';
