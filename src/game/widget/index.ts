export { discButton, pillButton } from './buttons';
export { Press } from './press';
