import { GodPetComingUtil } from '../../activity/kaifu/single/GodPetComingUtil';
import { godPetOfList, godPetOfOpening } from '../../activity/kaifu/single/godPetLines';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { DotEvent_ActivityGift, DotEvent_ActivityOpenChange, DotEvent_ActivityStateChange, DotEvent_godPetComingUI_draw } from '../../ids/dotEvents';
import { Func_GodPetComing } from '../../ids/functions';

/** Whichever of its two activities runs, both lists count. */
export const Dot_godPetComingUI_draw = rule(
  (): Rule => ({
    func: Func_GodPetComing,
    events: [DotEvent_ActivityGift, DotEvent_ActivityOpenChange, DotEvent_ActivityStateChange, DotEvent_godPetComingUI_draw],
    test: () => GodPetComingUtil.checkGodPetComingOpen() && (anyReady(godPetOfOpening) || anyReady(godPetOfList)),
  }),
  608,
);
