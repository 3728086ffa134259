export { drawable } from './drawable';
