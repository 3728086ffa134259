/**
 * The evidence hint by language; `evidenceTip` shows the `zh` text.
 */
export default {
  tip: {
    zh: '先找到证据',
    en: 'Evidence first!',
    tw: '先找到證據',
    ja: 'まずは証拠！',
    ko: '증거부터 찾아!',
    de: 'Erst die Beweise!',
  },
};
