/*
 * Lights the TXDY enroll dot while enrolment is on, the player hasn't enrolled yet and the
 * strength check passes.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_PlayerUpgrade, DotEvent_TXDYInfo } from '../../ids/dotEvents';
import { Func_TXDY } from '../../ids/functions';
import { TXDYMgr } from '../../pvp/crossserver/txdy/TXDYMgr';
import { TXDYUtil } from '../../pvp/crossserver/txdy/TXDYUtil';

export const Dot_arenaUI_subTXDYUI_enroll = rule(
  () => ({
    func: Func_TXDY,
    events: [DotEvent_PlayerUpgrade, DotEvent_TXDYInfo],
    // The checks stop at the first one that fails.
    test: () => TXDYUtil.isInEnrollState() && !TXDYMgr.ins().hasEnroll() && TXDYUtil.isStrong(),
  }),
  Badge.TXDYEnroll,
);
