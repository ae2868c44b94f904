/*
 * Gives each xiantong one yuhun dot, lit when the xiantong is active and at least one of its slots
 * is ready. The rows carry the member id, and the rule uses it for both questions.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import * as Kind from '../../growth/xiantong/xiantongDots';
import { XiantongUtil } from '../../growth/xiantong/XiantongUtil';
import { isYuhunSlotReady } from '../../growth/xiantong/yuhun/yuhunPrice';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { DotEvent_Aux2Change, DotEvent_PlayerUpgrade, DotEvent_XiantongBagChange, DotEvent_YuhunWearingInfo } from '../../ids/dotEvents';
import { Func_XiantongYuhun } from '../../ids/functions';
import { members } from '../members';

/**
 * The rule takes just the member id, so no aux type is passed as in other xiantong rows.
 */
export const reg_xiantongUI_yuhun = (): DotRow[] =>
  members(AuxType_xiantong).map((id) => dot('Dot_xiantong_yuhun_upgrade', DotUtil.genXiantongDotType(id, Kind.Dot_Yuhun), id));

/** Some slot of a xiantong has something to do. Coins and fragments alone don't light it. */
export const Dot_xiantong_yuhun_upgrade = rule((typeId: number) => ({
  func: Func_XiantongYuhun,
  events: [DotEvent_XiantongBagChange, DotEvent_PlayerUpgrade, DotEvent_Aux2Change, DotEvent_YuhunWearingInfo],
  test: () => {
    // Slots are numbered from 1, hence the added 1: a count of 4 gives 1, 2, 3, 4.
    const slots = Array.from({ length: XiantongUtil.YUHUN_COMP_NUM }, (_, i) => i + 1);
    // An inactive xiantong ends the test before any slot is checked.
    return Aux2Mgr.ins().getMgr(AuxType_xiantong).isActive(typeId) && slots.some((slot) => isYuhunSlotReady(typeId, slot));
  },
}));
