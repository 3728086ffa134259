export default {
  metres: { zh: '%d米', en: '%d m', tw: '%d米', ja: '%dメートル', ko: '%d미터', de: '%d m' },
};
