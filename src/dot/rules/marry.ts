/*
 * Lights the upgrade button of the marriage house for a player with a mate, enough intimacy and a
 * house below the top level.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_marryUI_subMarryHouseUI_upBtn, DotEvent_PartnerIntimacyTarget } from '../../ids/dotEvents';
import { RoleMgr } from '../../role/RoleMgr';
import { MarryCfg } from '../../social/marry/MarryCfg';
import { MarryMgr } from '../../social/marry/MarryMgr';

export const Dot_marryUI_subMarryHouseUI_upBtn = rule(
  () => ({
    events: [DotEvent_marryUI_subMarryHouseUI_upBtn, DotEvent_PartnerIntimacyTarget],
    // Intimacy equal to UPGRADE_EXP is enough, but a house level equal to the maximum isn't.
    test: () =>
      MarryMgr.ins().hasMate() && RoleMgr.ins().getIntimacy() >= MarryCfg.UPGRADE_EXP && MarryMgr.ins().getHouseLv() < MarryCfg.ins().getHouseMaxLv(),
  }),
  Badge.MarryHouseUp,
);
