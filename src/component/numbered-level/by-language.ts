import { Language } from '../../language';

/** For what stands where a text ends: one value for Chinese, another one for the rest. */
export const byLanguage = <T>(chinese: T, other: T): T => (Language.instance.lan === 'zh' ? chinese : other);
