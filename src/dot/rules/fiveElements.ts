/*
 * Gathers the growth steps of the five elements into one dot. Three managers are asked in turn,
 * and the first that has something to raise settles it, so the dot does not tell which part is
 * meant.
 */
import { rule } from '../../app/dot/rule';
import { EightDiasMgr } from '../../growth/fly/fiveElements/EightDiasMgr';
import { EleResoMgr } from '../../growth/fly/fiveElements/EleResoMgr';
import { FiveElesMgr } from '../../growth/fly/fiveElements/FiveElesMgr';
import { Break_Ready } from '../../growth/fly/fiveElements/steps';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange, DotEvent_CoinChange, DotEvent_LingbaoInfo } from '../../ids/dotEvents';
import { Func_FiveElements } from '../../ids/functions';

/** An element, a link, a diagram or a chain can rise, or the diagrams can break through. */
export const Dot_FiveElementsUI_upgrade = rule(
  () => ({
    func: Func_FiveElements,
    events: [DotEvent_CoinChange, DotEvent_BagItemChange, DotEvent_LingbaoInfo],
    test: () => {
      const eles = FiveElesMgr.ins();
      const dias = EightDiasMgr.ins();
      // The index is compared with 0 because 0 is a valid position; a plain truth check would miss
      // the first one. The break counts only in the state `Break_Ready`.
      return (
        eles.isElesCanUp() || eles.isHunyuanCanUp() || dias.getCanUpIndex() >= 0 || dias.checkBreak() === Break_Ready || EleResoMgr.ins().checkCanUp()
      );
    },
  }),
  Badge.FiveElementsUpgrade,
);
