/*
 * Defines the rule that lights a lingbao when it or a fragment can be activated, and builds one
 * row for each configured lingbao. Whole and fragments go through the same check with a different
 * kind.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { LingbaoCfg } from '../../growth/aux1/lingbao/LingbaoCfg';
import { Lingbao_Fragment, Lingbao_Whole } from '../../growth/aux1/lingbao/lingbaoKinds';
import { LingbaoMgr } from '../../growth/aux1/lingbao/LingbaoMgr';
import { DotEvent_KaifuTime, DotEvent_Lingbao2Info, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_Lingbao } from '../../ids/functions';

/** The lingbao or one of its fragments can be activated. */
export const Dot_lingbaoUI_active = rule((lingbaoId: number) => ({
  func: Func_Lingbao,
  events: [DotEvent_PlayerUpgrade, DotEvent_KaifuTime, DotEvent_Lingbao2Info],
  // The platform check comes first and covers both halves. The small wrapper is needed because
  // some() passes the index as second argument, where canActive expects the kind.
  test: () => {
    const mgr = LingbaoMgr.ins();
    const fragment = (fragId: number): boolean => mgr.canActive(fragId, Lingbao_Fragment);
    return PlatformUtil.canShowLingbao() && (mgr.canActive(lingbaoId, Lingbao_Whole) || LingbaoCfg.ins().getFragIds(lingbaoId).some(fragment));
  },
}));
/**
 * The number is made with Lingbao_Whole even when a fragment is what lights the badge.
 */
export const reg_lingbaoUI = (): DotRow[] =>
  LingbaoCfg.ins()
    .getIds()
    .map((id) => dot('Dot_lingbaoUI_active', DotUtil.genLingbaoDotType(id, Lingbao_Whole), id));
