/*
 * Shows the guild's activity in two tabs, tasks and daily rewards, and leads back to the guild hub
 * when its frame is closed.
 */
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { UILayerMgr } from '../../app/UILayerMgr';
import { openPanel } from '../../common/openPanel';
import { Badge } from '../../ids/badges';
import { Panel_GuildUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { SubGuildActiveUI } from './SubGuildActiveUI';
import { SubGuildRewardUI } from './SubGuildRewardUI';

/**
 * These ids tie firstTab to the entries of createTabs, so both must use the same constants.
 */
const Tab_Active = 63;
const Tab_DailyAward = 64;

/** How active the guild is, and what that brings. */
export class GuildActiveUI extends TabHubUI {
  readonly pskinName = 'guildActiveUISkin';
  declare activeBtn: Button;
  declare rewardBtn: Button;
  protected readonly firstTab = Tab_Active;

  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Active, button: this.activeBtn, dot: Badge.GuildActivePage, page: () => new SubGuildActiveUI() },
      { id: Tab_DailyAward, button: this.rewardBtn, dot: Badge.GuildReward, page: () => new SubGuildRewardUI() },
    ];
  }
  protected override bindFrame(frame = this.bgComp): void {
    // Replaces the plain close: this panel goes first, then the hub is opened unless it is already
    // there, which avoids opening it twice.
    super.bindFrame(frame, () => {
      this.close();
      if (!UILayerMgr.ins().hasUILayer(Panel_GuildUI)) openPanel(Panel_GuildUI);
    });
  }
}
