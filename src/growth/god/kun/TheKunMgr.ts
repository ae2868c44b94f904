import { singleState } from '../../../platform/single';

/** pending: all but the look */
export class TheKunMgr {
  static ins = singleState(() => new TheKunMgr());
  getHuanhuaId(): number {
    return 0;
  }
  clear(): void {}
}
