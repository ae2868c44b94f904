/*
 * Lights a badge when at least one score reward of the cross-server marriage can be drawn.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_CrossMarryUserInfo, DotEvent_OnlineGiftTime, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { KuafuMarryCfg } from '../../social/kuafuMarry/KuafuMarryCfg';
import { KuafuMarryMgr } from '../../social/kuafuMarry/KuafuMarryMgr';

export const Dot_kuafuMarryUI_subKuafuMarryQueqiaoUI_draw = rule(
  () => ({
    events: [DotEvent_PlayerUpgrade, DotEvent_CrossMarryUserInfo, DotEvent_OnlineGiftTime],
    // The rule names no function or activity, so the test asks isOpen() itself, before it walks
    // the reward ids.
    test: () =>
      KuafuMarryMgr.ins().isOpen() &&
      KuafuMarryCfg.ins()
        .getScoreRewardIds()
        .some((id) => KuafuMarryMgr.ins().canDrawScoreReward(id)),
  }),
  Badge.KuafuMarryQueqiaoDraw,
);
