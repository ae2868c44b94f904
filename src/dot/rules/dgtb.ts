/*
 * Lights the reward dot while any goal of the pass rewards is ready, and listens for level-ups and
 * for the page's own event.
 */
import { passRewards } from '../../activity/misc/dgtb/passRewards';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import { DotEvent_DGTBUI_reward, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_DGTB } from '../../ids/functions';

export const Dot_DGTBUI_reward = rule(
  () => ({
    func: Func_DGTB,
    events: [DotEvent_PlayerUpgrade, DotEvent_DGTBUI_reward],
    test: () => anyReady(passRewards),
  }),
  Badge.DGTBReward,
);
