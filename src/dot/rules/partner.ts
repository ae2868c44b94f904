import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { AuxType_partner } from '../../ids/auxTypes';
import { members } from '../members';

export const reg_partnerUI_up = (): DotRow[] =>
  members(AuxType_partner).map((id) =>
    comp(DotUtil.genPartnerDotType(id, 0), [
      dot('Dot_aux2_up', DotUtil.genPartnerDotType(id, 2), AuxType_partner, id),
      dot('Dot_aux2_active', DotUtil.genPartnerDotType(id, 3), AuxType_partner, id),
    ]),
  );
export const reg_partnerUI_upstar = (): DotRow[] =>
  members(AuxType_partner).map((id) => dot('Dot_partner_upstar', DotUtil.genPartnerDotType(id, 1), id));
