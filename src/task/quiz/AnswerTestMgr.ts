import { single } from '../../platform/single';

/** The quiz. pending: all */
export class AnswerTestMgr {
  static ins = single(() => new AnswerTestMgr());
  getIsOpen(): boolean {
    return false;
  }
}
