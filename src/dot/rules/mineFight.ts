/*
 * Lights the button of the mine fight when hasWork finds something to do, either for a cart or by
 * robbing.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_MineFightRefresh, DotEvent_OnlineGiftTime, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_MineFight } from '../../ids/functions';
import { MineFightMgr } from '../../pvp/arena/mineFight/MineFightMgr';
import { MineFightBattleType } from '../../pvp/arena/mineFight/mineKinds';

/** A cart could dig with more, or somebody can be robbed. */
function hasWork(): boolean {
  const mgr = MineFightMgr.ins();
  // Both checks have to hold for the same kind. One kind passing only the first and another
  // passing only the second don't add up.
  const canDig = (kind: number): boolean => mgr.isHasCarBackByType(kind) && mgr.isHasOtherPersonsCanUPByType(kind);
  return MineFightBattleType.some(canDig) || mgr.isHasRobTimes();
}
export const Dot_adventureUI_subMineFightUI_inUIBtn = rule(
  () => ({ func: Func_MineFight, events: [DotEvent_PlayerUpgrade, DotEvent_MineFightRefresh, DotEvent_OnlineGiftTime], test: hasWork }),
  Badge.MineFightBtn,
);
