import type { Picture } from '../engine';
import { bolt, videoIcon } from '../look';
import { videoSign } from './widget';

/** The small pictures that screens exchange by their path, such as "vipra3/ui/common/tl_01". */
export const commonPictures: Record<string, Picture> = {
  /** Stamina. */
  tl_01: bolt,
  /** A video: on a price, and on a button. */
  sp_gn2: videoSign,
  gn_bf2: videoIcon,
  sp_an2: videoIcon,
  sp_gs2: videoIcon,
  sp_js2: videoIcon,
};
