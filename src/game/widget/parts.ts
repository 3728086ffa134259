import { Label } from '../../engine';
import type { ClickEntry, ClickHandler, View } from '../../frame';

/** Writes on a label of a view; one that the layout lacks is skipped. */
export function write<Part extends string>(
  view: View<Part>,
  name: NoInfer<Part>,
  text: string | number,
): void {
  const label = view.dict[name]?.getComponent(Label);
  if (label) label.string = text;
}

/** What the buttons of a view do, by their names; one that the layout lacks is skipped. */
export const clicks = <Part extends string>(
  view: View<Part>,
  handlers: { readonly [Name in NoInfer<Part>]?: ClickHandler },
): ClickEntry[] =>
  (Object.keys(handlers) as Part[])
    .filter((name) => view.dict[name])
    .map((name) => [view.dict[name], handlers[name], view]);
