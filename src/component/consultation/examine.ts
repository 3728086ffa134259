import { drag } from '../../engine';

/** Takes the glass by its middle, and lets go over the spot, or a little beside another place. */
export const examine = (place: string | { x: number; y: number } = 'ring') => drag('glass/lens', place, 0.8);
