export { answer as default } from '../../component/klotski';
