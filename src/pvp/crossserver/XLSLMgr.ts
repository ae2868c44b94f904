import { single } from '../../platform/single';

/** The XLSL event. pending: all but its tick */
export class XLSLMgr {
  static ins = single(() => new XLSLMgr());
  update_1s(_dt: number): void {}
}
