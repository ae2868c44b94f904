/*
 * Joins the event's page and the group ranking as two tabs under one panel. The pages are given as
 * functions, so creating the tab list builds neither of them.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import type { Button } from '../../../platform/ui/controls';
import { SubXLSLGroupRankUI } from './rankPanels';
import { SubXLSLUI } from './SubXLSLUI';

const Tab_XLSL = 395;
const Tab_GroupRank = 396;

/** The XLSL event: when it runs and the way in, and the ranking of the role's group. */
export class XLSLEnterUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'xlslEnterUISkin';
  declare xlslBtn: Button;
  declare groupRankBtn: Button;
  protected override readonly tabSound = false;
  protected override readonly descKey = 'xlsl_desc';

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_XLSL, button: this.xlslBtn, page: () => new SubXLSLUI() },
      { id: Tab_GroupRank, button: this.groupRankBtn, page: () => new SubXLSLGroupRankUI() },
    ];
  }
  protected get firstTab(): number {
    // Opened without data, the panel starts on the event's page; a tabType of 396 starts it on the
    // group ranking.
    return this.data?.tabType ?? Tab_XLSL;
  }
}
