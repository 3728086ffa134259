export { answer as default } from '../../component/draw-one';
