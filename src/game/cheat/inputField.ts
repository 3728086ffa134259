/*
 * Shows its text in a label, or the placeholder faintly while there is none, and replaces it with
 * the answer to the host's prompt when tapped.
 */
import { Component, component, host, type Label } from '../../engine';

const FAINT = 120;

/** A line that the player can write in; the host asks for the text. */
@component('InputField')
export class InputField extends Component {
  label: Label | null = null;
  placeholder = '';
  string = '';

  override onLoad(): void {
    this.node.on('end', this.ask, this);
    this.show();
  }

  private ask(): void {
    const text: string | null | undefined = host.globals.prompt?.(this.placeholder, this.string);
    // A cancelled prompt gives null and a missing one undefined; both keep the old text.
    if (typeof text !== 'string') return;
    this.string = text;
    this.show();
  }

  private show(): void {
    const { label } = this;
    if (!label) return;
    label.string = this.string || this.placeholder;
    label.node.opacity = this.string ? 255 : FAINT;
  }
}
