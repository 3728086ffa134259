export { scene as default } from './puzzle';
