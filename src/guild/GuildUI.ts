/*
 * Sets up the guild hub as a set of tabs, each with an id, an optional button and badge, and a
 * factory for its page. The opener may choose the first page through tabType, and a local message
 * can change it while the hub is open.
 */
import { type Tab, TabHubUI } from '../app/TabHubUI';
import { Badge } from '../ids/badges';
import { FightType_GuildTeamFuben } from '../ids/fightTypes';
import { LocalMsg_GUILD_SwitchTab } from '../ids/localMessages';
import type { Button } from '../platform/ui/controls';
import { SubTeamFubenUI } from '../pve/team/SubTeamFubenUI';
import * as Tabs from './guildTabs';
import { SubGuildHallUI } from './hall/SubGuildHallUI';
import { SubGuildIncenseUI } from './hall/SubGuildIncenseUI';
import { SubGuildAdvanceSkillUI } from './skill/SubGuildAdvanceSkillUI';
import { SubGuildSkillUI } from './skill/SubGuildSkillUI';

/** The home of the guild. The page of the advanced skills has no button: that of the skills leads there. */
export class GuildUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'guildUISkin';
  declare hallBtn: Button;
  declare skillBtn: Button;
  declare incenseBtn: Button;
  declare fubenBtn: Button;

  /**
   * Reads the button fields, so it must not run before they are filled. The advanced skills are
   * listed without a button so that their id is still a known tab.
   */
  protected override createTabs(): Tab[] {
    return [
      { id: Tabs.Tab_GuildHall, button: this.hallBtn, dot: Badge.GuildHall, page: () => new SubGuildHallUI(), tellAgain: true },
      { id: Tabs.Tab_GuildSkill, button: this.skillBtn, dot: Badge.GuildSkill, page: () => new SubGuildSkillUI() },
      { id: Tabs.Tab_GuildAdvanceSkill, button: undefined, page: () => new SubGuildAdvanceSkillUI() },
      { id: Tabs.Tab_GuildIncense, button: this.incenseBtn, dot: Badge.GuildIncense, page: () => new SubGuildIncenseUI(), tellAgain: true },
      {
        id: Tabs.Tab_GuildTeamFuben,
        button: this.fubenBtn,
        dot: Badge.GuildTeamFuben,
        page: () => new SubTeamFubenUI({ fight_type: FightType_GuildTeamFuben }),
      },
    ];
  }
  protected override get firstTab(): number {
    // The panel may be opened without data, hence the fallback. A number that is not among the
    // tabs leads to the hall.
    const wanted = this.data?.tabType ?? 0;
    return this.tabTypes.includes(wanted) ? wanted : Tabs.Tab_GuildHall;
  }

  protected override regLocalMsgHdlrs(): void {
    // GuildTaskItem_IR sends this when the hub is already open, in place of opening it a second
    // time.
    this.addLocalMsgListener(LocalMsg_GUILD_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
}
