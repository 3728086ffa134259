export { answer as default } from '../../component/loose-thread';
