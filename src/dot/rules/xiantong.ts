/*
 * Lays out the xiantong dots for the upgrade and star pages and decides when a star can be raised.
 * Member ids come from the shared members list, and each id goes into both the badge key and the
 * rule arguments. Apart from the star rule, the rows refer to rules kept elsewhere.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { alone, comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canRaise } from '../../common/growth/Line';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { starLine } from '../../growth/xiantong/lines';
import * as Kind from '../../growth/xiantong/xiantongDots';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { DotEvent_Aux2Change } from '../../ids/dotEvents';
import { members } from '../members';

/**
 * Each member gets a group of its own, filled by reg_xiantong_up with the same id. Pills and
 * composing belong to the whole kind, so they appear once.
 */
export const reg_xiantongUI_up = (): DotRow[] => [
  ...members(AuxType_xiantong).map((id) => comp(DotUtil.genXiantongDotType(id, Kind.Dot_Upgrade), 'reg_xiantong_up', id)),
  dot('Dot_aux2_pillBtn', Badge.XiantongPill, AuxType_xiantong),
  dot('Dot_aux2_composebtn', Badge.XiantongCompose, AuxType_xiantong),
];
/** The reroll badge lights its own button only. */
export const reg_xiantong_up = (id: number): DotRow[] => [
  alone('Dot_aux2_xilianBtn', DotUtil.genXiantongDotType(id, Kind.Dot_Xilian), AuxType_xiantong, id),
  dot('Dot_aux2_up', DotUtil.genXiantongDotType(id, Kind.Dot_Level), AuxType_xiantong, id),
  dot('Dot_aux2_active', DotUtil.genXiantongDotType(id, Kind.Dot_Active), AuxType_xiantong, id),
  comp(DotUtil.genXiantongDotType(id, Kind.Dot_Armour), 'reg_armourUI', AuxType_xiantong, id),
];
export const reg_xiantongUI_upstar = (): DotRow[] =>
  members(AuxType_xiantong).map((id) => dot('Dot_xiantong_upstar', DotUtil.genXiantongDotType(id, Kind.Dot_Upstar), id));

export const Dot_xiantong_upstar = rule((typeId: number) => ({
  items: [Aux2Mgr.ins().getCfg(AuxType_xiantong).getStarItemId(typeId)],
  events: [DotEvent_Aux2Change],
  own: [AuxType_xiantong, typeId],
  // The active check comes first: star items in the bag give no dot for a xiantong that isn't
  // active.
  test: () => Aux2Mgr.ins().getMgr(AuxType_xiantong).isActive(typeId) && canRaise(starLine, typeId),
}));
