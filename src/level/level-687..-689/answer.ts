export { answer as default } from '../../component/pursuit';
