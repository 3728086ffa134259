export { oddAnswer as default } from '../../component/odd-one-out';
