/*
 * Builds the prefab that the toy list instantiates for each toy: a white card with a picture, a
 * name and a video sign. The three nodes are children of the card and also the references that
 * JieYaShenQiItem fills in when setData is called.
 */
import { Label, label, picture, prefab, Sprite, use } from '../../engine';
import { card, colours } from '../../look';
import { Press, videoSign } from '../widget';
import { JieYaShenQiItem } from './item';
import { toyPictures } from './pictures';

const SIZE = { width: 166, height: 148 };

/**
 * A starting picture only: updateItem replaces it by the one at the toy's index.
 */
const icon = picture('icon', toyPictures[0], { y: 22, width: 86 });
const lblText = label('lblText', '', { y: -46, width: 154, height: 40, size: 30 });
const videoNode = picture('videoNode', videoSign, { x: 58, y: 54, width: 50 });

/** A toy of the list. */
export default prefab(
  picture(
    'JieYaShenQiItem',
    card(SIZE.width, SIZE.height, colours.white, 24),
    {
      with: [
        use(JieYaShenQiItem, {
          icon: icon.get(Sprite),
          frames: toyPictures,
          lblText: lblText.get(Label),
          videoNode,
        }),
        use(Press, { pressed: card(SIZE.width, SIZE.height, colours.white, 24, true) }),
      ],
    },
    [icon, lblText, videoNode],
  ),
);
