/*
 * Holds the dots of the xiuchan screens: the tracks, the tizhi, the foqi and the lingneng. Most
 * tests hand the question to the xiuchan lines, and only the fugui count is compared here. Rules
 * of one screen share a constant with their common fields and spread it into their own
 * description.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import * as Kind from '../../growth/magic/xiuchan/dotKinds';
import * as lines from '../../growth/magic/xiuchan/lines';
import { XiuchanCfg } from '../../growth/magic/xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../../growth/magic/xiuchan/XiuchanMgr';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_Xiuchan, Func_XiuchanFoqi, Func_XiuchanLingneng } from '../../ids/functions';

/**
 * Activation rows for all ids come first, then the upgrade rows: ids 1 and 2 give active 1, active
 * 2, upgrade 1, upgrade 2.
 */
export const reg_mainTownUI_xiuchanUI_subXiuchanUI_tizhiUI = (): DotRow[] => {
  // Within this function the name means the list of ids and hides the module constant that the
  // rules use.
  const tizhi = XiuchanCfg.ins().getAllTizhiIds();
  return [
    ...tizhi.map((id) => dot('Dot_xiuchanUI_subXiuchanUI_tizhiUI_active', DotUtil.genXiuchanDotType(Kind.Dot_Tizhi, Kind.Dot_TizhiActive, id), id)),
    ...tizhi.map((id) => dot('Dot_xiuchanUI_subXiuchanUI_tizhiUI_upgrade', DotUtil.genXiuchanDotType(Kind.Dot_Tizhi, Kind.Dot_TizhiLevel, id), id)),
  ];
};

export const Dot_xiuchanUI_subXiuchanUI_xiuxingUI_upgrade = rule((track: number) => ({
  func: Func_Xiuchan,
  events: [Dot.DotEvent_XiuchanDaoheng],
  test: () => lines.canRaiseTrack(track),
}));

/**
 * Both tizhi rules take the same events, so an event added here reaches activation and upgrade
 * alike.
 */
const tizhi = { func: Func_Xiuchan, events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_xiuchanUI_subXiuchanUI_tizhiUI_upgrade] };
export const Dot_xiuchanUI_subXiuchanUI_tizhiUI_active = rule((id: number) => ({ ...tizhi, test: () => lines.canActivateTizhi(id) }));
export const Dot_xiuchanUI_subXiuchanUI_tizhiUI_upgrade = rule((id: number) => ({ ...tizhi, test: () => lines.canRaiseTizhi(id) }));

/**
 * Two function ids apply to each foqi rule: the general xiuchan one and that of the foqi.
 */
const foqi = { func: [Func_Xiuchan, Func_XiuchanFoqi] };
export const Dot_xiuchanUI_subFoqiUI_draw = rule(
  () => ({ ...foqi, events: [Dot.DotEvent_XiuchanFoqi, Dot.DotEvent_XiuchanLingneng], test: lines.canRaiseAnyFoqi }),
  Badge.FoqiDraw,
);
export const Dot_xiuchanUI_subFoqiUI_fofaBtn_draw = rule(
  () => ({ ...foqi, events: [Dot.DotEvent_XiuchanFoqi], test: lines.canRaiseAnyXianfa }),
  Badge.XiuchanXianfa,
);

const lingneng = { func: [Func_Xiuchan, Func_XiuchanLingneng] };
export const Dot_xiuchanUI_subLingnengUI_add = rule(
  () => ({
    ...lingneng,
    events: [Dot.DotEvent_xiuchanUI_subLingnengUI_add, Dot.DotEvent_XiuchanLingneng],
    // The comparison is strict: 5 in total with 5 in use gives no dot, while 6 in total leaves one
    // to add.
    test: () => XiuchanMgr.ins().getFuguiTotalCnt() > XiuchanMgr.ins().getFuguiUseCnt(),
  }),
  Badge.LingnengAdd,
);
export const Dot_xiuchanUI_subLingnengUI_upgrade = rule(
  () => ({ ...lingneng, events: [Dot.DotEvent_XiuchanLingneng], test: lines.canRaiseAnyLingneng }),
  Badge.LingnengUpgrade,
);
