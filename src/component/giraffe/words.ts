export default {
  metres: { zh: '%d米', en: '%d m', tw: '%d米', ja: '%d m', ko: '%d m', de: '%d m' },
};
