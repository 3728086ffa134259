export { Surgery } from './surgery';
