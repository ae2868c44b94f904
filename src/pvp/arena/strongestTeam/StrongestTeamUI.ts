/*
 * Sets up the two tabs of the own team, its standing and its members, and opens on the one that
 * the caller names.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button } from '../../../platform/ui/controls';
import { SubStrongestTeamInfoUI } from './SubStrongestTeamInfoUI';
import { SubStrongestTeamMembersInfoUI } from './SubStrongestTeamMembersInfoUI';
import { Tab_Info, Tab_Members } from './teamPanels';

/** The own strongest team. */
export class StrongestTeamUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'strongestTeamUISkin';
  declare infoBtn: Button;
  declare membersBtn: Button;
  protected override readonly descSound = Sound_BtnTap;

  protected override get firstTab(): number {
    // Without data, or with a tabType of 0, the first tab is the team's standing.
    return this.data?.tabType || Tab_Info;
  }
  /**
   * The members tab carries the same badge as the applications button on its page, so the dot
   * leads from one to the other.
   */
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Info, button: this.infoBtn, page: () => new SubStrongestTeamInfoUI(), descKey: 'strongest_team_info_desc' },
      {
        id: Tab_Members,
        button: this.membersBtn,
        dot: Badge.StrongestTeamMembers,
        page: () => new SubStrongestTeamMembersInfoUI(),
        descKey: 'strongest_team_memberInfo_desc',
      },
    ];
  }
}
