/*
 * Frames the contest's two pages, members and rules, and leads on to the shop and the reward
 * preview. The base class gets the tab ids, buttons and page factories from createTabs and the
 * starting page from firstTab; initCommon adds the two buttons that leave the hub.
 */
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { Badge } from '../../ids/badges';
import { Panel_GuildEliteRewardPreviewUI } from '../../ids/panels';
import { Skip_GuildEliteShop } from '../../ids/skips';
import { Sound_BtnTap } from '../../ids/sounds';
import type { Button } from '../../platform/ui/controls';
import { Tab_GuildReward } from './GuildEliteRewardPreviewUI';
import { SubGuildEliteMemberUI } from './SubGuildEliteMemberUI';
import { SubGuildEliteRuleUI } from './SubGuildEliteRuleUI';

/**
 * These ids are also what a caller passes as tabType: opening the panel with 564 starts on the
 * rules.
 */
const Tab_Member = 563;
const Tab_Rule = 564;

/** The contest of the guilds' elites. */
export class GuildEliteUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'guildEliteUISkin';
  protected override readonly descKey = 'guildelite_desc';
  protected override readonly descSound = Sound_BtnTap;
  declare memberBtn: Button;
  declare ruleBtn: Button;
  declare shopBtn: Button;
  declare rewardBtn: Button;

  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Member, button: this.memberBtn, page: () => new SubGuildEliteMemberUI(), tellAgain: true },
      { id: Tab_Rule, button: this.ruleBtn, dot: Badge.GuildEliteRule, page: () => new SubGuildEliteRuleUI(), tellAgain: true },
    ];
  }
  protected override get firstTab(): number {
    // The panel may be opened without data, hence the optional chain. The fallback applies to null
    // and undefined alone.
    return this.data?.tabType ?? Tab_Member;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.shopBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_GuildEliteShop));
    this.bindPanel(this.rewardBtn, Panel_GuildEliteRewardPreviewUI, { tabType: Tab_GuildReward });
  }
}
