export { answer as default } from '../../component/maze';
