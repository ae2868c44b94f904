import { NewPeopleTreasureMgr } from '../../activity/misc/treasure/NewPeopleTreasureMgr';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_CreateLoginGiftGet, DotEvent_NewcomerLottry } from '../../ids/dotEvents';

/** Draws also come with time, without an event. */
export const Dot_newPeopleTreasure_draw = rule(
  () => ({
    events: [DotEvent_NewcomerLottry, DotEvent_CreateLoginGiftGet], // the second comes with the days since the role was made
    test: () => NewPeopleTreasureMgr.ins().isOpen() && NewPeopleTreasureMgr.ins().getCount() > 0,
  }),
  Badge.NewPeopleTreasure,
);
