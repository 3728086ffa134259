import { component, node, prefab, use, Widget } from '../../engine';
import { View } from '../../frame';
import { currencyBar } from '../widget';

/** The balance at the upper edge; the counter and its button look after themselves. */
@component('UICurrencyView')
class UICurrencyView extends View {}

export default prefab(
  node('UICurrency', { with: [use(UICurrencyView)] }, [
    node('edge', { width: 750, height: 119, with: [use(Widget, { top: 0 })] }, [
      currencyBar({ x: 76, y: -2 }),
    ]),
  ]),
);
