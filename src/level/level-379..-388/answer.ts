export { answer as default } from '../../component/chat';
