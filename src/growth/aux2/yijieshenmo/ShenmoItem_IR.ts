import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { Badge } from '../../../ids/badges';
import { CompanionCell } from '../CompanionCell';
import { Shenmo_Detail, Shenmo_Yinghun } from './dotKinds';

/** A shenmo in the strip of its panel. */
export class ShenmoItem_IR extends CompanionCell {
  protected override readonly levelWord = 'ji';

  /** Without stars: the panel shows them where they are raised. */
  protected override starsOf(): number {
    return 0;
  }
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    if (DotUtil.isYijieshenmoDotActive(id, kind)) return true;
    return (
      kind === Shenmo_Detail &&
      (this.couldFight || DotMgr.ins().isDotActive(Badge.YijieshenmoPill) || DotUtil.isYijieshenmoDotActive(id, Shenmo_Yinghun))
    );
  }
}
