/*
 * Links each tab number of the opening activities to the activity ids behind it and to its badges,
 * and turns that into the entry a feature registers for its page. `places` holds what is fixed for
 * a tab, built with `only` for one activity and `oneOf` for a run of ids. `kaifuTab` then lays
 * three things over each other: the default hub, the tab's place, and the tab number with the page
 * maker of the caller. A place that names its own hub therefore wins over the default, as the tab
 * for total spending does.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import type { AnyPanel } from '../../app/PanelUILayer';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Func_KaifuActivity } from '../../ids/functions';
import { Panel_KaifuActivityUI, Panel_TotalConsumeUI } from '../../ids/panels';
import type { ActivityTab, TabData } from '../base/activityTabs';

/**
 * These numbers are the keys of `places` and also the `tabType` with which the hub is opened. Each
 * has to stay unique, because a repeated key in `places` would silently replace the earlier entry.
 */
export const Tab_DiscountShop = 173;
export const Tab_TotalRecharge = 174;
export const Tab_ChallengeGuanqia = 175;
export const Tab_AllUpgrade = 176;
export const Tab_PersonUp = 177;
export const Tab_GroupRecharge = 178;
export const Tab_ChallengeActivity = 179;
export const Tab_UpRank = 180;
export const Tab_AllUp = 181;
export const Tab_PerfectPartner = 182;
export const Tab_ContinuousRecharge = 183;
export const Tab_ShenqiUp = 184;
export const Tab_ShenqiRank = 185;
export const Tab_ShenqiShop = 186;
export const Tab_ShenqiRecharge = 187;
export const Tab_ContinuousConsume = 188;
export const Tab_UpDiscount = 189;
export const Tab_EightDayTarget = 200;
export const Tab_TotalConsume = 201;
export const Tab_GuildFight = 213;

/** Badges that only ask for a visit. */
const VISIT_HUB = (): number => DotUtil.genLoginDotType(Func_KaifuActivity);

/**
 * An entry without the parts that `kaifuTab` fills in. The hub is optional here, since the default
 * applies where none is given.
 */
type Place = Omit<ActivityTab, 'hub' | 'tab' | 'page'> & { hub?: number };
/**
 * `more` is spread last, so it can add badges or a hub, and would also replace `acts` if it held
 * them.
 */
const only = (activityId: number, more: Partial<Place> = {}): Place => ({ acts: [activityId], ...more });
/** A tab that several activities share, of which one runs at a time. */
const oneOf = (first: number, last: number): Place => ({ acts: Array.from({ length: last - first + 1 }, (_, i) => first + i) });

/**
 * `oneOf` takes both ends and every id between them: from 5 to 8 it gives 5, 6, 7 and 8. The ids
 * of such a family must stay consecutive, or foreign activities slip into the tab. A tab passed to
 * `kaifuTab` needs an entry here, as spreading a missing one adds nothing and leaves the result
 * without `acts`.
 */
const places: Readonly<Record<number, Place>> = {
  [Tab_UpDiscount]: only(Activity.Activity_KaifuUpDiscount, { dot: VISIT_HUB, visitDot: VISIT_HUB }),
  [Tab_DiscountShop]: only(Activity.Activity_KaifuDiscountShop),
  [Tab_TotalRecharge]: only(Activity.Activity_KaifuTotalRecharge),
  [Tab_AllUpgrade]: only(Activity.Activity_KaifuAllUpgrade),
  [Tab_GroupRecharge]: only(Activity.Activity_KaifuGroupRecharge),
  [Tab_ChallengeActivity]: only(Activity.Activity_KaifuChallengeActivity),
  [Tab_PersonUp]: oneOf(Activity.Activity_KaifuPersonUpMount, Activity.Activity_KaifuPersonUpShouhun),
  [Tab_AllUp]: oneOf(Activity.Activity_KaifuAllUpMount, Activity.Activity_KaifuAllUpShouhun),
  [Tab_ChallengeGuanqia]: oneOf(Activity.Activity_KaifuChallengeGuanqia, Activity.Activity_KaifuChallengePartnerLv),
  [Tab_UpRank]: oneOf(Activity.Activity_KaifuUpRankMount, Activity.Activity_KaifuUpRankShouhun),
  [Tab_PerfectPartner]: only(Activity.Activity_KaifuPerfectPartner),
  [Tab_ContinuousRecharge]: only(Activity.Activity_KaifuContinuousRecharge, { visitDot: Badge.ContinuousRechargeVisit }),
  [Tab_ShenqiUp]: only(Activity.Activity_KaifuShenqiUp, { dot: Badge.ShenqiUp }),
  [Tab_ShenqiRank]: only(Activity.Activity_KaifuShenqiRank, { dot: Badge.ShenqiRank }),
  [Tab_ShenqiShop]: only(Activity.Activity_KaifuShenqiShop, { dot: Badge.ShenqiRankShop }),
  [Tab_ShenqiRecharge]: only(Activity.Activity_KaifuShenqiRecharge, { dot: Badge.ShenqiRecharge }),
  [Tab_ContinuousConsume]: only(Activity.Activity_KaifuContinuousConsume, { visitDot: Badge.ContinuousConsumeVisit }),
  [Tab_EightDayTarget]: only(Activity.Activity_KaifuEightDayTargetTask, { dot: Badge.EightDayTarget }),
  [Tab_GuildFight]: only(Activity.Activity_KaifuGuildFight, { dot: Badge.GuildFightDraw }),
  [Tab_TotalConsume]: only(Activity.Activity_KaifuTotalConsume, { hub: Panel_TotalConsumeUI, dot: Badge.TotalConsume }),
};

/** For a feature's `activityTabs`: the page of a tab of the server's opening. */
export const kaifuTab = (tab: number, page: (data: TabData) => AnyPanel): ActivityTab => ({ hub: Panel_KaifuActivityUI, ...places[tab]!, tab, page });
