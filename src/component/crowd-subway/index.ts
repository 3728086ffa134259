export { answer } from './answer';
export { CrowdSubway } from './crowd-subway';
export { subwayPrefab } from './scene';
export { type StationLook, station } from './station';
