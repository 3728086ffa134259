import { askAll } from '../askedLevels';

await askAll(4, 7);
