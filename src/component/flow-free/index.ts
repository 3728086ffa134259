export { answer } from './answer';
export { FlowFreeBoardNode } from './board';
export { flowLevel } from './scene';
export { fillTables, type SolvedBoard } from './tables';
