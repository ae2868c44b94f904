/*
 * Lights the draw badge of the peach party while the party is open and a gift can be taken; isOpen
 * is asked first.
 */
import { PeachPartyMgr } from '../../activity/misc/peach/PeachPartyMgr';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityOpenChange, DotEvent_PeachUserInfo } from '../../ids/dotEvents';

export const Dot_PeachPartyUI_draw = rule(
  () => ({
    events: [DotEvent_ActivityOpenChange, DotEvent_PeachUserInfo],
    test: () => PeachPartyMgr.ins().isOpen() && PeachPartyMgr.ins().isHasGiftCanGet(),
  }),
  Badge.PeachPartyDraw,
);
