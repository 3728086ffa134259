import { label, type NodeData, node, picture, use, Widget } from '../../engine';
import { colours, panel, shade, title } from '../../look';

/** The height of the bar's first line, in which its title and buttons stand. */
export const TITLE_LINE = 119;

/** The bar of paper at the upper edge of a screen, with its title. Its children are placed from the title's middle. */
export const topBar = (text: string, children: readonly NodeData[], height = TITLE_LINE): NodeData =>
  node('Bar', { width: 750, height, with: [use(Widget, { top: 0 })] }, [
    picture('barGround', panel(750, height, colours.paper, 0)),
    picture('barEdge', panel(750, 6, shade(colours.paper), 0), { y: -height / 2 }),
    node('barLine', { y: (height - TITLE_LINE) / 2, width: 750, height: TITLE_LINE }, [
      label('lblTitle', text, { ...title, width: 270, height: 64 }),
      ...children,
    ]),
  ]);
