import { Data, VO } from '../mvcs';

/** What a toast shows: a text, translated and complete. */
export interface ToastRequest {
  text: string;
  /** Where it comes to rest: above the middle, unless something else stands there. */
  y?: number;
}

export class FloatTextVO extends VO {
  cusData: ToastRequest | null = null;
}

export class FloatTextData extends Data<FloatTextVO> {
  override NAME = 'FloatTextData';
  override _vo = new FloatTextVO();
}
