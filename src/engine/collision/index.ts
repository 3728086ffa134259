export { BoxCollider, CircleCollider, Collider, PolygonCollider, type Shape } from './collider';
export { collisions } from './collisions';
export { GroupsApart, groups } from './groups';
export { convexHull } from './overlap';
