import { officeControllers } from '../office';
import { controllers } from './controllers';

/** Lets the idle office come up with the other screens. */
export const openOffice = (): void => void controllers.push(...officeControllers);
