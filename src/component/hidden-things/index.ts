export { findAll } from './answer';
export { Level_65 } from './rules';
export { checklist, hidden } from './scene';
