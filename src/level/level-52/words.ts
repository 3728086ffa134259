/*
 * Holds the prompt, win line and hint for the torn drawing.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line gives away that the dog himself is in the picture, so it belongs after the puzzle.
 * The hint relies on outer scraps having straight edges and on the face being easy to recognise.
 */
export default {
  prompt: {
    zh: '狗撕的，你来拼。',
    en: 'The dog did this. Mend it.',
    tw: '狗撕的，你來拼。',
    ja: '犬のしわざ。直してあげて。',
    ko: '개가 찢었어. 다시 붙여 줘.',
    de: "Der Hund war's. Flick es.",
  },
  win: {
    zh: '早知道画的是我，我就不撕了。',
    en: 'Had he known who was in it, he would have eaten something else.',
    tw: '早知道畫的是我，我就不撕了。',
    ja: '自分の絵と知っていたら、破かなかったのに。',
    ko: '자기 그림인 줄 알았다면 찢지 않았을 텐데.',
    de: 'Hätte er gewusst, wer darauf ist, hätte er etwas anderes zerfetzt.',
  },
  hint: {
    zh: '直边朝外。先把那张脸拼起来。',
    en: 'Straight edges belong outside. Start with the face.',
    tw: '直邊朝外。先把那張臉拼起來。',
    ja: 'まっすぐな縁は外側。まず顔から。',
    ko: '곧은 가장자리는 바깥쪽. 얼굴부터 맞춰 봐.',
    de: 'Gerade Kanten gehören nach außen. Fang mit dem Gesicht an.',
  },
} satisfies LevelWords;
