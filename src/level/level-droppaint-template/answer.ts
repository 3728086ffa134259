export { dropPaintAnswer as default } from '../../component/drop-paint';
