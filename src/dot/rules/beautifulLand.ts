/*
 * Lights the dot of a festival page while one of its cards can be activated; the activity id is
 * handed in by whoever makes the dot.
 */
import { BeautifulLandCfg } from '../../activity/festival/nationalDay/BeautifulLandCfg';
import { canActivate } from '../../activity/festival/nationalDay/landCards';
import { planOf } from '../../activity/base/ActivityTimes';
import { rule } from '../../app/dot/rule';
import { DotEvent_ActivityStateChange, DotEvent_BagItemChange } from '../../ids/dotEvents';

/** The bag has the item of a card that is not active yet. */
export const Dot_festivalUI_subBeautifulLand = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [DotEvent_BagItemChange, DotEvent_ActivityStateChange],
  // The activity's plan picks the card ids; one card suffices, and an empty list gives false.
  test: () =>
    BeautifulLandCfg.ins()
      .getCardIds(planOf(activityId), activityId)
      .some((id) => canActivate(id, activityId)),
}));
