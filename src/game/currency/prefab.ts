import { component, node, prefab, screen, use, Widget } from '../../engine';
import { View } from '../../frame';
import { Currency, currencyBar, TITLE_LINE } from '../widget';

/** The balance at the upper edge, over the one of the screen below; the counter and its button look after themselves. */
@component('UICurrencyView')
class UICurrencyView extends View {
  override onOpen(): void {
    const below = Currency.instance;
    if (!below?.isValid || !below.node.activeInHierarchy || below.node.isInside(this.node)) return;
    this.scheduleOnce(() => {
      const isAtEdge = below.isValid && below.node.worldPosition.y > screen.height - TITLE_LINE;
      if (isAtEdge) this.dict.Currency.worldPosition = below.node.worldPosition;
    });
  }
}

export default prefab(
  node('UICurrency', { with: [use(UICurrencyView)] }, [
    node('edge', { width: 750, height: TITLE_LINE, with: [use(Widget, { top: 0 })] }, [
      currencyBar({ x: 76, y: -2 }),
    ]),
  ]),
);
