/*
 * Builds one row of the drop-down list, with an empty icon and an empty name.
 */
import { component, label, node, picture, prefab, use } from '../../engine';
import { ScrollItem } from '../../frame';
import { card, colours, small } from '../../look';

/** An item of the list of further main themes. */
@component('UIGameModeMenuItem')
export class UIGameModeMenuItem extends ScrollItem {}

/**
 * The menu finds both children by their names and fills them for each index.
 */
export const menuItem = prefab(
  picture('UIGameModeMenuItem', card(330, 96, colours.white, 28), { with: [use(UIGameModeMenuItem)] }, [
    node('iconGameMode', { x: -116, y: 4, width: 72, height: 72 }),
    label('lblGameModeName', '', { ...small, x: 34, y: 4, width: 216, height: 60 }),
  ]),
);
