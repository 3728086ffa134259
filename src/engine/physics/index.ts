/** The physics world. Levels that need it import it from here, so that the game's first download goes without. */
export type { Contact } from './contacts';
export { DistanceJoint, Joint, RevoluteJoint, WeldJoint } from './joints';
export { LineCollider } from './lineCollider';
export { UNITS_PER_METRE } from './pose';
export { RigidBody } from './rigidBody';
export { type Hit, physics } from './world';
