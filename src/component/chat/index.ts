export { answer } from './answer';
export { ChatMode } from './chat-mode';
export { chatPrefab } from './scene';
