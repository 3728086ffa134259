/*
 * Holds the popup's own texts in six languages, for the prefab's unlock label and the view's
 * messages.
 */
import type { Text } from '../../language/text';

/**
 * The %s in got takes the fan's name, so a translation may move it but has to keep it. The colour
 * tags in watch need a RichText.
 */
export default {
  watch: {
    zh: '<color=#683407>观看视频</c><color=#ff445e>1</color><color=#683407>次</c>',
    en: '<color=#683407>Watch </color><color=#ff445e>1</color><color=#683407> video</color>',
    tw: '<color=#683407>觀看影片</c><color=#ff445e>1</color><color=#683407>次</c>',
    ja: '<color=#683407>動画を</color><color=#ff445e>1</color><color=#683407>回見る</color>',
    ko: '<color=#683407>영상 </color><color=#ff445e>1</color><color=#683407>번 보기</color>',
    de: '<color=#ff445e>1</color><color=#683407> Video ansehen</color>',
  },
  unlock: { zh: '解锁', en: 'Unlock', tw: '解鎖', ja: '解放', ko: '잠금 해제', de: 'Freischalten' },
  got: {
    zh: '获得%s',
    en: '%s has joined!',
    tw: '獲得%s',
    ja: '%sが仲間になった！',
    ko: '%s 획득!',
    de: '%s ist dabei!',
  },
} satisfies Record<string, Text>;
