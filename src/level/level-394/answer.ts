export { answer as default } from '../../component/frisking';
