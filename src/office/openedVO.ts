import { Data, VO } from '../frame';

/** Counts how often a page was opened. */
export class OpenedVO extends VO {
  openNum = 0;

  override saveField(): string[] {
    return ['openNum'];
  }
}

export class OpenedData<V extends OpenedVO> extends Data<V> {
  getOpenViewNum(): number {
    return this.vo.openNum;
  }
  setOpenViewNum(count: number): void {
    this.vo.openNum = count;
  }
  addOpenViewNum(count: number): void {
    this.vo.openNum += count;
  }
  /** The first opening ever is told to the analytics. */
  countOpening(page: string): void {
    this.addOpenViewNum(1);
    if (this.getOpenViewNum() === 1) this.emit('gamelog', page);
  }
}
