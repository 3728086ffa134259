export { closedHousing, housing } from './housing';
export { Machine } from './machine';
export { answerOf, placesOf, Teeth, type Train, trainOf } from './train';
