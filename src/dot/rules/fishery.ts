import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_FishingLog } from '../../ids/dotEvents';
import { Func_KuafuFishery } from '../../ids/functions';
import { KuafuFisheryMgr } from '../../pve/fishery/KuafuFisheryMgr';

/** Somebody has robbed the role; reading the log closes it until there is more. */
export const Dot_kuafuFisheryUI_recordBtn = rule(
  () => ({ func: Func_KuafuFishery, events: [DotEvent_FishingLog], test: () => KuafuFisheryMgr.ins().getKFFisheryLogInfo().length > 0 }),
  Badge.FisheryRecord,
);
