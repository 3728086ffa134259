import { level } from '../../component/level';
import { paper } from '../../look';
import { TestLevel } from './testLevel';
import words from './words';

export default level({ words, scene: [paper()], rules: [TestLevel] }).named('kvorm_qev_level-20000');
