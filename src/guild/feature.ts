/*
 * Describes the guild to the app as one object: panels by id, message handlers, the reward for
 * incense, two shops, badge rules and what the guild adds to the role's own info. Level and name
 * are read from `GuildMgr` through functions, so a caller gets the present value and not the one
 * from start-up. Beside the object, the payload of the guild's local message is declared for the
 * type checker.
 */
import type { Feature } from '../app/Feature';
import { RewardType_GuildIncense } from '../common/reward/rewardKinds';
import * as dots from '../dot/rules/guild';
import type { LocalMsg_GUILD_SwitchTab } from '../ids/localMessages';
import * as Panel from '../ids/panels';
import { Shop_Guild, Shop_GuildWelfare } from '../ids/shops';
import { GuildBenefitMsgHdlr } from './benefit/GuildBenefitMsgHdlr';
import { GuildApplicantUI } from './list/GuildApplicantUI';
import { GuildBenefitDetailShowUI } from './benefit/GuildBenefitDetailShowUI';
import { GuildBenefitUI } from './benefit/GuildBenefitUI';
import { GuildConvertUI } from './donate/GuildConvertUI';
import { GuildCreateUI } from './list/GuildCreateUI';
import { GuildDonateUI } from './donate/GuildDonateUI';
import { GuildListUI } from './list/GuildListUI';
import { GuildLogUI } from './manage/GuildLogUI';
import { GuildMergeApplyUI } from './manage/GuildMergeApplyUI';
import { GuildNoticeEditUI } from './manage/GuildNoticeEditUI';
import { GuildRenameUI } from './manage/GuildRenameUI';
import { incenseReward } from './hall/incense';
import { GuildMgr } from './GuildMgr';
import { GuildMsgHdlr } from './GuildMsgHdlr';
import { GuildProgressMsgHdlr } from './GuildProgressMsgHdlr';
import { GuildUI } from './GuildUI';

/**
 * Merges with the interface of that module and leaves nothing at run time, so a type import of the
 * message id is enough. Code typed by `LocalPayloads` then has to give this message a numeric
 * `tabType`.
 */
declare module '../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_GUILD_SwitchTab]: { tabType: number };
  }
}
/**
 * One object serves both shops, so their progress cannot drift apart. The level is 0 once the role
 * has left its guild.
 */
const ofItsLevel = { progress: () => GuildMgr.ins().getGuildLv() };

export const guild = {
  panels: {
    [Panel.Panel_GuildUI]: GuildUI,
    [Panel.Panel_GuildApplicantUI]: GuildApplicantUI,
    [Panel.Panel_GuildCreateUI]: GuildCreateUI,
    [Panel.Panel_GuildListUI]: GuildListUI,
    [Panel.Panel_GuildLogUI]: GuildLogUI,
    [Panel.Panel_GuildMergeApplyUI]: GuildMergeApplyUI,
    [Panel.Panel_GuildNoticeEditUI]: GuildNoticeEditUI,
    [Panel.Panel_GuildRenameUI]: GuildRenameUI,
    [Panel.Panel_GuildDonateUI]: GuildDonateUI,
    [Panel.Panel_GuildConvertUI]: GuildConvertUI,
    [Panel.Panel_GuildBenefitUI]: GuildBenefitUI,
    [Panel.Panel_GuildBenefitDetailShowUI]: GuildBenefitDetailShowUI,
  },
  handlers: [GuildMsgHdlr, GuildProgressMsgHdlr, GuildBenefitMsgHdlr],
  rewards: { [RewardType_GuildIncense]: incenseReward },
  shops: { [Shop_Guild]: ofItsLevel, [Shop_GuildWelfare]: ofItsLevel },
  // A function, since the name can change during play, as when the guild is renamed or left.
  selfInfo: () => ({ guildName: GuildMgr.ins().getGuildName() }),
  dots,
} satisfies Feature;
