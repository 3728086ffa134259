export default {
  metres: { zh: '%d米', en: '%d m', tw: '%d公尺', ja: '%d m', ko: '%d m', de: '%d m' },
};
