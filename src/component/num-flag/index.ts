import { Component, component, type Label } from '../../engine';

/** A flag with a number on it. */
@component('NumFlag')
export class NumFlag extends Component {
  lblNum!: Label;

  setNum(number: number | string): void {
    this.lblNum.string = String(number);
  }
}
