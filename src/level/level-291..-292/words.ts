import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '先用棉签把早餐的痕迹点掉，一共五处。',
    en: 'Breakfast first: dab away all five spots with the cotton bud.',
    tw: '先用棉花棒把早餐的痕跡點掉，一共五處。',
    ja: 'まずは朝ごはんの跡。綿棒で五つとも取って。',
    ko: '아침 먹은 자국부터. 면봉으로 다섯 군데를 지워 줘.',
    de: 'Erst das Frühstück: Tupf alle fünf Flecken mit dem Wattestäbchen weg.',
  },
  {
    zh: '脸干净了才上妆：粉扑、眼影、腮红、口红。',
    en: 'A clean face first. Then powder, eyes, cheeks, lips.',
    tw: '臉乾淨了才上妝：粉撲、眼影、腮紅、口紅。',
    ja: '顔がきれいになってから、パフ、目、ほお、口紅の順に。',
    ko: '얼굴부터 깨끗이. 그다음 분, 눈, 볼, 입술.',
    de: 'Erst ein sauberes Gesicht. Dann Puder, Augen, Wangen, Lippen.',
  },
];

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

export default (id: string): LevelWords => ({
  prompt: parlourWords.makeUp,
  win: wins[id],
  hint: hints[-id % hints.length],
});
