/*
 * Adds to the companion cell what is particular to partners: the stars shown are those of the
 * active skill, and the dot depends on the tab the cell stands in.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { CompanionCell } from '../../growth/aux2/CompanionCell';
import { AuxType_partner } from '../../ids/auxTypes';
import { Dot_Partner, Dot_PartnerSkillStar } from './dotKinds';
import { PartnerIntimacyUtil } from './PartnerIntimacyUtil';
import { Tab_PartnerSkill, Tab_PartnerUp } from './tabs';

/** A partner in the strip of its panel, or in the line-up. */
export class PartnerItem_IR extends CompanionCell {
  protected override starsOf(typeId: number): number {
    return Aux2Mgr.ins().getMgr(AuxType_partner).getUpSkillStarLv(typeId);
  }
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    // The skill tab looks at the star alone. The other tab lights for any of three reasons, and
    // every other kind stays dark.
    if (kind === Tab_PartnerSkill) return DotUtil.isPartnerDotActive(id, Dot_PartnerSkillStar);
    return kind === Tab_PartnerUp && (DotUtil.isPartnerDotActive(id, Dot_Partner) || this.couldFight || PartnerIntimacyUtil.isShowDot(id));
  }
}
