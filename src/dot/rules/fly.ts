/*
 * Decides the dots of the fly panels: level, exchange items, hunli, talents and targets. The rules
 * mostly hand the question to helpers of the fly system and differ in the events that make them
 * ask again. A change of fly level is among the events of all five, since it can move every one of
 * these answers.
 */
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { BagMgr } from '../../common/item/BagMgr';
import { FlyCfg } from '../../growth/fly/fly/FlyCfg';
import { FlyMgr } from '../../growth/fly/fly/FlyMgr';
import { flyTargets } from '../../growth/fly/fly/flyTargets';
import { flyUpObstacle, isFlyLvAtTop } from '../../growth/fly/fly/flyUp';
import { FlyUtil } from '../../growth/fly/fly/FlyUtil';
import { canRaiseHunli, hunliItems } from '../../growth/fly/fly/hunli';
import { Activity_KaifuFlyTarget } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_Fly, Func_FlyHunli, Func_FlyTalent, Func_FlyTarget } from '../../ids/functions';

/** The first exchange takes the role's experience; the others come with an item. */
const BY_ITEM = [2, 3];

export const Dot_flyUI_subFlyUI_upgradeBtn = rule(
  () => ({
    func: Func_Fly,
    events: [Event.DotEvent_ExpChange, Event.DotEvent_FlyExpChange, Event.DotEvent_FlyLvChange],
    // The helper names what stands in the way, so an empty answer means that the level can rise.
    test: () => !flyUpObstacle(),
  }),
  Badge.FlyUpgrade,
);
export const Dot_flyUI_subFlyUI_exchangeItem = rule(
  () => ({
    func: Func_Fly,
    // The ids 2 and 3 are turned into item ids when the list is asked for, so the bag is watched
    // for exactly these items.
    items: () => BY_ITEM.map((id) => FlyCfg.ins().getExchangeItemId(id)),
    events: [Event.DotEvent_FlyLvChange],
    // At the top level no item lights the dot. Below it, exchange 1 is skipped because it takes no
    // item; with 0 items for exchange 2 and 1 for exchange 3 the dot is lit.
    test: () =>
      !isFlyLvAtTop() &&
      FlyCfg.ins()
        .getExchangeIds()
        .some((id) => id !== 1 && BagMgr.ins().getItemCountByItemId(FlyCfg.ins().getExchangeItemId(id)) > 0),
  }),
  Badge.FlyExchangeItem,
);
/**
 * Both items are read once when the rule is built. `break` is a reserved word and cannot name a
 * variable, hence `forBreak`.
 */
export const Dot_flyUI_subFlyHunliUI_up = rule(() => {
  const { step, break: forBreak } = hunliItems();
  return {
    func: Func_FlyHunli,
    items: [step, forBreak],
    events: [Event.DotEvent_FlyHunli, Event.DotEvent_FlyLvChange],
    test: canRaiseHunli,
  };
}, Badge.FlyHunliUp);
/** Only the page in use counts. */
export const Dot_flyUI_subFlyTalentUI_upTalent = rule(
  () => ({
    func: Func_FlyTalent,
    events: [
      Event.DotEvent_PlayerUpgrade,
      Event.DotEvent_FlyExpChange,
      Event.DotEvent_FlyLvChange,
      Event.DotEvent_flyUI_subFlyTalentUI_upTalent,
      Event.DotEvent_flyUI_subFlyTalentUI_upTalent_247,
      Event.DotEvent_flyUI_subFlyTalentUI_upTalent_248,
      Event.DotEvent_flyUI_subFlyTalentUI_upTalent_251,
    ],
    test: () => {
      const page = FlyMgr.ins().getCurTalentPage();
      // Pages count from 1 up to and including `PAGE_COUNT`. The range and the list of active
      // pages are checked first, so the talents are not asked about page 0 or a page that is not
      // active.
      return page >= 1 && page <= FlyUtil.PAGE_COUNT && FlyMgr.ins().getActivePages().includes(page) && FlyUtil.isTalentDotActiveByPage(page);
    },
  }),
  Badge.FlyTalentUpTalent,
);
export const Dot_flyTargetUI_draw = rule(
  () => ({
    func: Func_FlyTarget,
    act: [Activity_KaifuFlyTarget, 'kaifu'],
    events: [
      Event.DotEvent_PlayerUpgrade,
      Event.DotEvent_FlyLvChange,
      Event.DotEvent_FlyExpChange,
      Event.DotEvent_FlyHunli,
      Event.DotEvent_ActivityGift,
      Event.DotEvent_KaifuTime,
    ],
    // Targets may depend on several kinds of progress, which is why the list of events above is
    // longer than the test suggests.
    test: () => anyReady(flyTargets),
  }),
  Badge.FlyTarget,
);
