import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_JiuzhouInfo, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_JZWD } from '../../ids/functions';
import { JZWDCfg } from '../../pve/adventure/jzwd/JZWDCfg';
import { JZWDMgr } from '../../pve/adventure/jzwd/JZWDMgr';

export const Dot_adventureUI_subJZWDUI_draw = rule(
  () => ({
    func: Func_JZWD,
    events: [DotEvent_PlayerUpgrade, DotEvent_JiuzhouInfo],
    test: () =>
      JZWDCfg.ins()
        .getBigGuanqiaIds()
        .some((floor) => JZWDMgr.ins().canRewardDraw(floor)),
  }),
  Badge.JZWDDraw,
);
