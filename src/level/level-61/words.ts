/*
 * Offers prompt, win and hint in six languages; the win line jokes about the dragon in the photo
 * and the hint starts from its castle, so both depend on that drawing.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '风把照片吹散了，拼起来。',
    en: 'The wind has torn her photo. Mend it.',
    tw: '風把照片吹散了，拼起來。',
    ja: '風で写真がばらばら。直してあげて。',
    ko: '바람에 사진이 찢어졌어. 맞춰 줘.',
    de: 'Der Wind hat ihr Foto zerrissen. Flick es.',
  },
  win: {
    zh: '原来自拍的是那条龙。',
    en: 'So it was the dragon who took the selfie.',
    tw: '原來自拍的是那條龍。',
    ja: '自撮りしたのは竜だった。',
    ko: '셀카를 찍은 건 용이었네.',
    de: 'Das Selfie hat also der Drache gemacht.',
  },
  hint: {
    zh: '从城堡开始，边对边。',
    en: 'Begin with the castle, edge to edge.',
    tw: '從城堡開始，邊對邊。',
    ja: 'お城から、ふちとふちを合わせて。',
    ko: '성부터, 가장자리끼리 맞춰 봐.',
    de: 'Fang mit dem Schloss an, Kante an Kante.',
  },
} satisfies LevelWords;
