import type { Picture } from '../engine';
import { colours, drawn, line, shape, videoIcon } from '../look';
import { videoSign } from './widget';

const BOLT = 'M30 7L12 32H24L20 51L41 25H28L35 7Z';

/** The small pictures that screens exchange by their path, such as "vipra3/ui/common/tl_01". */
export const commonPictures: Record<string, Picture> = {
  /** Stamina, in white: the bar that shows it gives it its colour. */
  tl_01: drawn('tl_01', 52, 58, line(BOLT, colours.white, 7), shape(BOLT, colours.white)),
  /** A video: on a price, and on a button. */
  sp_gn2: videoSign,
  gn_bf2: videoIcon,
  sp_an2: videoIcon,
  sp_gs2: videoIcon,
  sp_js2: videoIcon,
};
