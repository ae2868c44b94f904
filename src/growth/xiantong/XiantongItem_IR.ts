/*
 * Gives the shared companion cell the star of a xiantong and tells it when to light its dot.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { CompanionCell } from '../aux2/CompanionCell';
import { Dot_Upgrade } from './xiantongDots';

/** A xiantong in the strip of its panel. */
export class XiantongItem_IR extends CompanionCell {
  protected override starsOf(typeId: number): number {
    return Aux2Mgr.ins().getMgr(AuxType_xiantong).getActSkillLv(typeId);
  }
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    // For the upgrade kind couldFight is enough, even when DotUtil reports nothing; for other
    // kinds DotUtil alone decides.
    return DotUtil.isXiantongDotActive(id, kind) || (kind === Dot_Upgrade && this.couldFight);
  }
}
