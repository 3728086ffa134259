/*
 * Puts together the texts of one level from its id, such as '-291'. The prompt is the parlour's
 * shared one, the win line is looked up under the id, and the hint is chosen by the number within
 * the id.
 */
import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '先用棉签点掉五处早餐，再用每样工具把虚线里涂满。',
    en: 'Dab away all five spots of breakfast. Then fill what the dashes show, tool by tool.',
    tw: '先用棉花棒點掉五處早餐，再用每樣工具把虛線裡塗滿。',
    ja: 'まず綿棒で朝食のあとを五つ取る。それから、道具ごとに点線の中を塗ろう。',
    ko: '면봉으로 아침 식사 자국 다섯 개를 지우고, 도구마다 점선 안을 채워.',
    de: 'Tupf zuerst alle fünf Frühstücksflecken weg. Dann füll mit jedem Werkzeug, was die Striche zeigen.',
  },
  {
    zh: '先擦净脸上五处，再上妆：粉扑、眼影、腮红、口红，都要涂满。',
    en: 'Five spots off her face first. Then powder, eyes, cheeks and lips, all without gaps.',
    tw: '先擦淨臉上五處，再上妝：粉撲、眼影、腮紅、口紅，都要塗滿。',
    ja: 'まず顔のよごれを五つ取る。それから、おしろい、目元、ほお、口紅をすき間なく。',
    ko: '얼굴의 얼룩 다섯 개부터. 그다음 분, 눈, 볼, 입술을 빈틈없이.',
    de: 'Erst fünf Flecken vom Gesicht. Dann Puder, Augen, Wangen, Lippen, alles ohne Lücken.',
  },
];

/**
 * Keyed by the whole id, minus sign included. The open Record type lets a missing entry through
 * the compiler, and the win would then be undefined.
 */
const wins: Record<string, LevelWords['win']> = {
  '-291': {
    zh: '甜甜圈的事，没人会知道。',
    en: 'Nobody will ever know about the doughnut.',
    tw: '甜甜圈的事，沒人會知道。',
    ja: 'ドーナツのことは、だれにもバレない。',
    ko: '도넛 일은 아무도 모를 거야.',
    de: 'Vom Donut wird nie jemand erfahren.',
  },
  '-292': {
    zh: '蜂蜜对皮肤好，她是这么说的。',
    en: 'Honey is good for the skin, she says.',
    tw: '蜂蜜對皮膚好，她是這麼說的。',
    ja: 'はちみつはお肌にいい、と本人は言う。',
    ko: '꿀은 피부에 좋다고, 본인은 말한다.',
    de: 'Honig ist gut für die Haut, sagt sie.',
  },
};

/**
 * The minus turns the string into a positive number: '-291' gives 291 % 2 = 1, the second hint,
 * and '-292' gives 0, the first.
 */
export default (id: string): LevelWords => ({
  prompt: parlourWords.makeUp,
  win: wins[id],
  hint: hints[-id % hints.length],
});
