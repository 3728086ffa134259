import { Label } from '../../engine';
import type { ClickEntry, ClickHandler, View } from '../../frame';

/** Writes on a label of a view; one that the layout lacks is skipped. */
export function write(view: View, name: string, text: string | number): void {
  const label = view.dict[name]?.getComponent(Label);
  if (label) label.string = text;
}

/** What the buttons of a view do, by their names; one that the layout lacks is skipped. */
export const clicks = (view: View, handlers: Record<string, ClickHandler>): ClickEntry[] =>
  Object.entries(handlers)
    .filter(([name]) => view.dict[name])
    .map(([name, handler]) => [view.dict[name], handler, view]);
