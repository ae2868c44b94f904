/*
 * Holds the badges of the guild: applications, donations, merging, the guild shop, incense and the
 * daily benefit. Each rule hands its test to `inGuild`, which supplies the common part of the
 * description, and adds the events or items that matter to it. The tests read the guild managers
 * directly, and no state is kept here.
 */
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { BagMgr } from '../../common/item/BagMgr';
import { GuildBenefitMgr } from '../../guild/benefit/GuildBenefitMgr';
import { Guild2Mgr } from '../../guild/Guild2Mgr';
import { GuildCfg } from '../../guild/GuildCfg';
import { GuildTitle_Chairman, GuildTmpMgr } from '../../guild/GuildTmpMgr';
import { BOXES, incenseBoxState } from '../../guild/hall/incense';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { inGuild } from '../inGuild';

/** Somebody would like to join, and the role may decide. */
export const Dot_guildUI_subGuildHallUI_viewApplyBtn = rule(
  () => inGuild({ test: () => GuildTmpMgr.ins().isOfficer() && GuildTmpMgr.ins().getApplicantCount() > 0 }),
  Badge.GuildApplications,
);
export const Dot_guildUI_subGuildHallUI_donateBtn = rule(() => {
  // The same list serves as the items of the rule and as what the test counts, so the two cannot
  // drift apart. One piece of any of them is enough.
  const items = Guild2Mgr.ins().getAllDonateItemIds();
  return inGuild({ items, test: () => items.some((itemId) => BagMgr.ins().getItemCountByItemId(itemId) > 0) });
}, Badge.GuildDonate);
/** Another guild would like to join this one. */
export const Dot_guildUI_subGuildHallUI_guildListBtn = rule(
  () =>
    inGuild({
      events: [Dot.DotEvent_GuildList77, Dot.DotEvent_GuildList78, Dot.DotEvent_GuildList79],
      // An officer who is not the chairman does not see this badge, unlike the one for
      // applications.
      test: () => GuildTmpMgr.ins().getSelfMemberTitle() === GuildTitle_Chairman && Guild2Mgr.ins().hasGuildMergeApply(),
    }),
  Badge.GuildList,
);

function canConvert(id: number): boolean {
  // An empty cost means the product cannot be converted; without the check on the length, `every`
  // would be true for it. With a cost of 50 and 10 in two attributes, holdings of 50 and 9 fail,
  // as each amount must be covered.
  const cost = GuildCfg.ins().getConvertCost(id);
  return cost.length > 0 && cost.every(([attrType, amount]) => Guild2Mgr.ins().getAttrVal(attrType) >= amount);
}
export const Dot_guildUI_subGuildHallUI_mainGuildUI_buyBtn = rule(
  () =>
    inGuild({
      events: [Dot.DotEvent_GuildActiveChange, Dot.DotEvent_FestivalConvertGuildBuy, Dot.DotEvent_GuildContributeChange],
      // A product list that is not there yet counts as empty. Bought products are passed over
      // before their cost is looked up.
      test: () => (Guild2Mgr.ins().getProductList() ?? []).some(({ id, isBuy }) => !isBuy && canConvert(id)),
    }),
  Badge.GuildMapBuy,
);
export const Dot_guildUI_subGuildIncenseUI_incense = rule(
  () =>
    inGuild({
      events: [Dot.DotEvent_GuildIncense73, Dot.DotEvent_GuildIncense74],
      // One box in the state `ready` is enough.
      test: () => BOXES.some((box) => incenseBoxState(box) === 'ready'),
    }),
  Badge.GuildIncenseBtn,
);

/** Today's benefit waits. */
const Dot_guildBenefitUI_draw = rule(
  () => inGuild({ events: [Dot.DotEvent_GuildBenefit], test: () => GuildBenefitMgr.ins().isKnown() && !GuildBenefitMgr.ins().isGetReward() }),
  Badge.GuildBenefitDraw,
);
/**
 * Passes the rule itself instead of its name, so the rule need not be exported.
 */
export const reg_guildBenefitUI = [dot(Dot_guildBenefitUI_draw)];
