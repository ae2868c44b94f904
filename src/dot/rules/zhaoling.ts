import { rule } from '../../app/dot/rule';
import { hasTickets } from '../../activity/base/draw/DrawButton';
import { XiantongZhaolingCfg } from '../../growth/xiantong/zhaoling/XiantongZhaolingCfg';
import { XiantongZhaolingMgr } from '../../growth/xiantong/zhaoling/XiantongZhaolingMgr';
import { Badge } from '../../ids/badges';
import { DotEvent_PlayerUpgrade, DotEvent_XianTongTreasure } from '../../ids/dotEvents';
import { Func_XiantongZhaoling } from '../../ids/functions';

const ORDINARY = 1;
const costItems = (): (number | undefined)[] => {
  const cfg = XiantongZhaolingCfg.ins();
  return cfg
    .getZhaolingIds()
    .slice(0, 3)
    .map((id) => cfg.getZhaolingCostItem(id)?.[0]);
};

/** A call is free, or its items are there. */
export const Dot_mainTownUI_xiantongZhaolingUI_call = rule(
  () => ({
    func: Func_XiantongZhaoling,
    events: [DotEvent_PlayerUpgrade, DotEvent_XianTongTreasure],
    items: costItems,
    test: () => {
      const cfg = XiantongZhaolingCfg.ins();
      const mgr = XiantongZhaolingMgr.ins();
      const isLeft = (id: number): boolean => id !== ORDINARY || mgr.getCount() < mgr.getMaxCount();
      return mgr.getIsFree() || cfg.getZhaolingIds().some((id) => isLeft(id) && hasTickets({ ticket: cfg.getZhaolingCostItem(id) }));
    },
  }),
  Badge.XiantongZhaolingCall,
);
