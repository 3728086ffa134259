export { type CalfScene, calfLevel, type Place } from './scene';
