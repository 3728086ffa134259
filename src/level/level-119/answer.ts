export { answer as default } from './puzzle';
