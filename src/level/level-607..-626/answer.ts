export { answer as default } from '../../component/crowd-subway';
