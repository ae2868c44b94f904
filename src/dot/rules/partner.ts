/*
 * Builds the rows for partners and holds two of their rules. Levels and activation use rules of
 * the common aux2 kind, which get the partner type as an extra argument, while the skill star has
 * its own rule here. Intimacy has a single dot for all partners together.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canRaise } from '../../common/growth/Line';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { DotEvent_Aux2Change, DotEvent_Aux2Upgrade, DotEvent_BagItemChange, DotEvent_CoinChange, DotEvent_IntimacyUp } from '../../ids/dotEvents';
import { Func_PartnerIntimacy } from '../../ids/functions';
import * as Kind from '../../pet/partner/dotKinds';
import { skillStarLine } from '../../pet/partner/lines';
import { PartnerIntimacyMgr } from '../../pet/partner/PartnerIntimacyMgr';
import { PartnerIntimacyUtil } from '../../pet/partner/PartnerIntimacyUtil';
import { members } from '../members';

/**
 * The two rows are nested directly, without a builder name. Their arguments start with
 * AuxType_partner, since the named rules aren't tied to one kind.
 */
export const reg_partnerUI_up = (): DotRow[] =>
  members(AuxType_partner).map((id) =>
    comp(DotUtil.genPartnerDotType(id, Kind.Dot_Partner), [
      dot('Dot_aux2_up', DotUtil.genPartnerDotType(id, Kind.Dot_PartnerLevel), AuxType_partner, id),
      dot('Dot_aux2_active', DotUtil.genPartnerDotType(id, Kind.Dot_PartnerActive), AuxType_partner, id),
    ]),
  );
/**
 * Passes only the id, because Dot_partner_upstar has the partner type built in.
 */
export const reg_partnerUI_upstar = (): DotRow[] =>
  members(AuxType_partner).map((id) => dot('Dot_partner_upstar', DotUtil.genPartnerDotType(id, Kind.Dot_PartnerSkillStar), id));

/** The star of a partner's skill. */
export const Dot_partner_upstar = rule((typeId: number) => ({
  items: [Aux2Mgr.ins().getCfg(AuxType_partner).getStarItemId(typeId)],
  events: [DotEvent_Aux2Change],
  own: [AuxType_partner, typeId],
  // An inactive partner stops the test before the star line is asked, so holding its star item
  // doesn't light the dot.
  test: () => Aux2Mgr.ins().getMgr(AuxType_partner).isActive(typeId) && canRaise(skillStarLine, typeId),
}));
/** Intimacy with some partner can be raised. */
export const Dot_PartnerUI_IntimacyUI_upgradeBtn = rule(
  () => ({
    func: Func_PartnerIntimacy,
    events: [DotEvent_CoinChange, DotEvent_BagItemChange, DotEvent_IntimacyUp, DotEvent_Aux2Change, DotEvent_Aux2Upgrade],
    own: [AuxType_partner],
    // The search ends at the first partner that qualifies. The dot therefore tells that there is
    // one, but not which.
    test: () =>
      PartnerIntimacyMgr.ins()
        .getPartnerIds()
        .some((id) => PartnerIntimacyUtil.isShowDot(id)),
  }),
  Badge.IntimacyUpgrade,
);
