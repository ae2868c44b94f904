/*
 * Shows the opening activities in one hub, split into two groups with a button and a badge each.
 * KaifuActivityUtil supplies the activity ids, KaifuActivityCfg decides which of them are targets,
 * and the base hub builds the tabs from both. The data given on opening picks the first tab.
 */
import { Badge } from '../../ids/badges';
import { Panel_KaifuActivityUI } from '../../ids/panels';
import type { Button, Scroller } from '../../platform/ui/controls';
import type { OpenTab } from '../base/activityTabs';
import { CommonActivityHubUI, type HubGroup } from '../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../base/RankBaseTitleItem_IR';
import { KaifuActivityCfg } from './KaifuActivityCfg';
import { KaifuActivityUtil } from './KaifuActivityUtil';
import { Tab_UpRank } from './kaifuTabs';

const Group_Activities = 208;
const Group_Targets = 209;

export class KaifuActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** The activities of the server's opening. */
export class KaifuActivityUI extends CommonActivityHubUI {
  declare kaifuScroller: Scroller;
  /**
   * This skin's scroller is kaifuScroller, handed to the base by iconScroller; the type never
   * keeps code here from using the other name.
   */
  declare activityScroller: never;
  declare activityBtn: Button;
  declare targetBtn: Button;
  protected readonly hub = Panel_KaifuActivityUI;

  override get pskinName(): string {
    return 'kaifuActivityUISkin';
  }
  protected override get iconScroller(): Scroller {
    return this.kaifuScroller;
  }
  protected getTitleImg(): string {
    return 'kaifuhuodong';
  }
  protected override getBtnListItemIR(): new () => KaifuActivityTitleItem_IR {
    return KaifuActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return KaifuActivityUtil.getActivityIds();
  }
  /** The tab that was asked for; for the targets in general, the first of them. */
  protected override askedTab(): number {
    // Group 209 gives 0 even if a tabType came along. Otherwise a missing or zero tabType falls
    // back to Tab_UpRank.
    return this.data?.baseType === Group_Targets ? 0 : this.data?.tabType || Tab_UpRank;
  }
  protected override createGroups(): HubGroup[] {
    const isTarget = ({ activityId }: OpenTab): boolean => KaifuActivityCfg.ins().getKaifuTargetIds().includes(activityId);
    // The two tests are opposites, so a tab lands in exactly one group.
    return [
      { id: Group_Activities, button: this.activityBtn, has: (tab) => !isTarget(tab), dot: Badge.KaifuActivities },
      { id: Group_Targets, button: this.targetBtn, has: isTarget, dot: Badge.KaifuTargets },
    ];
  }
}
