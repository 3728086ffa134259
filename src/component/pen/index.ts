export { MyPen, MyPoint, Verdict } from './pen';
