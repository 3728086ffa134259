export { jigsawAnswer as default } from '../../component/jigsaw';
