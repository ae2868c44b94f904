/*
 * Hub for the activities after a merge of servers, with its tabs split into two groups: the
 * targets named by HefuActivityCfg and all the rest. The list of target tabs is built once per
 * panel; it decides both the group of a tab and where a request for the targets in general lands.
 * Each change of tab refreshes the description button and sends a local message, on which the
 * score strips of the pages redraw.
 */
import { SN } from '../../boot/SN';
import { Badge } from '../../ids/badges';
import { LocalMsg_HEFUACTIVITY_SelTab } from '../../ids/localMessages';
import { Panel_HefuActivityUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { ActivityMgr } from '../base/ActivityMgr';
import type { OpenTab } from '../base/activityTabs';
import { CommonActivityHubUI, type HubGroup } from '../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../base/RankBaseTitleItem_IR';
import { HefuActivityCfg } from './HefuActivityCfg';
import { HefuActivityUtil } from './HefuActivityUtil';
import { Tab_HefuBoss } from './hefuTabs';

/**
 * The group ids also serve callers: opening the panel with Group_HefuTargets as baseType leads to
 * the first target.
 */
export const Group_HefuActivities = 484;
export const Group_HefuTargets = 485;

export class HefuActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** The activities after a merge of servers. */
export class HefuActivityUI extends CommonActivityHubUI {
  declare activityBtn: Button;
  declare targetBtn: Button;
  protected readonly hub = Panel_HefuActivityUI;
  /**
   * A function, so that the key follows the tab that is current when it is asked for.
   */
  protected override readonly descKey = (): string => (this.tabType === Tab_HefuBoss ? 'hefu_boss_desc' : '');
  /**
   * Targets without a tab are dropped, so the first entry is one that can be opened.
   */
  private readonly targetUsidList = HefuActivityCfg.ins()
    .getHefuTargetIds()
    .map(HefuActivityUtil.getHefuActivitySubLayerIds)
    .filter((tab) => tab);

  override get pskinName(): string {
    return 'hefuActivityUISkin';
  }
  protected getTitleImg(): string {
    return 'hefuhuodong';
  }
  protected override getBtnListItemSkin(): string {
    return 'hefuactivity_titleitem01';
  }
  protected override getBtnListItemIR(): new () => HefuActivityTitleItem_IR {
    return HefuActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return ActivityMgr.ins().getHefuActivityIds();
  }
  /** The tab that was asked for; for the targets in general, the first of them. */
  protected override askedTab(): number {
    // With no target tab at all this gives 0; any other request is left to the base class.
    return this.data?.baseType === Group_HefuTargets ? (this.targetUsidList[0] ?? 0) : super.askedTab();
  }
  protected override createGroups(): HubGroup[] {
    // The second group takes exactly what the first refuses, so no tab is in both groups or in
    // neither.
    const isTarget = ({ tab }: OpenTab): boolean => this.targetUsidList.includes(tab);
    return [
      { id: Group_HefuActivities, button: this.activityBtn, has: (tab) => !isTarget(tab), dot: Badge.HefuActivities },
      { id: Group_HefuTargets, button: this.targetBtn, has: isTarget, dot: Badge.HefuTargets },
    ];
  }
  protected override paramOf(): number | undefined {
    return this.data?.param1;
  }
  protected override onTabChange(): void {
    this.refreshDescBtn();
    SN.DLM(LocalMsg_HEFUACTIVITY_SelTab, {});
  }
}
