export { answer } from './answer';
export { FlowFreeBoardNode } from './board';
export { FlowFreeBase } from './flow-free';
export { flowLevel } from './scene';
export { fillTables, type SolvedBoard } from './tables';
