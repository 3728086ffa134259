/*
 * Holds what the hint panel says, in six languages: the line under its buttons, the note below a
 * written hint, and the mouse tip over an acted one.
 */
import type { Text } from '../../language/text';

/**
 * The view looks up a note by the value sent with HINT_UNSHOWN, so "afresh" and "decided" must
 * stay keys here. A lost level comes first: with "afresh" it shows lostShown, with null it shows
 * lost. If the level is neither lost nor decided, "afresh" shows its own text and null leaves the
 * note empty. Using satisfies checks each entry yet keeps the exact keys known to the compiler.
 */
export default {
  use: {
    zh: '可用于提示或跳过',
    en: 'For hints and skips',
    tw: '可用於提示或跳過',
    ja: 'ヒントとスキップに使えます',
    ko: '힌트와 건너뛰기에',
    de: 'Für Tipps und zum Überspringen',
  },
  lost: {
    zh: '这一局已经解不开了，重新开始吧。',
    en: "This can't be solved any more. Start again.",
    tw: '這一局已經解不開了，重新開始吧。',
    ja: 'もうこのままでは解けない。最初からやり直そう。',
    ko: '이제는 풀 수 없어요. 처음부터 다시 해 봐요.',
    de: 'So geht es nicht mehr auf. Fang neu an.',
  },
  lostShown: {
    zh: '这一局已经解不开了。重新开始，就有手来演示。',
    en: "This can't be solved any more. Start again, then a hand shows you how.",
    tw: '這一局已經解不開了。重新開始，就有手來示範。',
    ja: 'もうこのままでは解けない。やり直せば、手がお手本を見せるよ。',
    ko: '이제는 풀 수 없어요. 다시 시작하면 손이 방법을 보여 줘요.',
    de: 'So geht es nicht mehr auf. Fang neu an, dann zeigt dir eine Hand, wie es geht.',
  },
  afresh: {
    zh: '重新开始，就有手来演示。',
    en: 'Start again, then a hand shows you how.',
    tw: '重新開始，就有手來示範。',
    ja: 'やり直せば、手がお手本を見せるよ。',
    ko: '다시 시작하면 손이 방법을 보여 줘요.',
    de: 'Fang neu an, dann zeigt dir eine Hand, wie es geht.',
  },
  decided: {
    zh: '先看看结果。要是不成，重新开始，就有手来演示。',
    en: 'Wait and see. If it fails, start again, then a hand shows you how.',
    tw: '先看看結果。要是不成，重新開始，就有手來示範。',
    ja: 'まずは様子を見よう。だめなら、やり直せば、手がお手本を見せるよ。',
    ko: '먼저 지켜봐요. 안 되면 다시 시작해요. 그러면 손이 방법을 보여 줘요.',
    de: 'Warte ab. Geht es schief, fang neu an, dann zeigt dir eine Hand, wie es geht.',
  },
  mouse: {
    zh: '用鼠标时，右键按住的就是另一根手指。',
    en: 'With a mouse, a right-click is the other finger.',
    tw: '用滑鼠時，右鍵按住的就是另一根手指。',
    ja: 'マウスなら、右クリックがもう一本の指。',
    ko: '마우스라면 오른쪽 클릭이 다른 손가락이에요.',
    de: 'Mit der Maus ist ein Rechtsklick der andere Finger.',
  },
} satisfies Record<string, Text>;
