import { singleState } from '../../platform/single';

/** The quiz. pending: all */
export class AnswerTestMgr {
  static ins = singleState(() => new AnswerTestMgr());
  clear(): void {}
  getIsOpen(): boolean {
    return false;
  }
}
