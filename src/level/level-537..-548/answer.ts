export { answer as default } from '../../component/hair-transplant';
