/*
 * Describes the toast's nodes; the view looks up `textBg` and `lblText` by these names. The bar
 * starts transparent until the view fades it in.
 */
import { Drawing, label, node, prefab, use } from '../../engine';
import { colours } from '../../look/colours';
import { FloatTextView } from './floatTextView';

const text = label('lblText', '', { size: 38, color: colours.paper });

export default prefab(
  node('FloatTextView', { with: [use(FloatTextView)] }, [
    node('textBg', { opacity: 0, with: [use(Drawing, { fillAlpha: 0.88 })] }, [text]),
  ]),
);
