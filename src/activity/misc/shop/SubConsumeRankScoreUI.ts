/*
 * Shows the player's points and, below them, what each entry of the score table brings, with a
 * button that leads to recharging. The list itself is run by the base class, which gets the ids,
 * the row class and the skin from the overrides here. Rows receive only an id and read title and
 * score from the config.
 */
import { PanelRow } from '../../../app/PanelRow';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { openPanel } from '../../../common/openPanel';
import { AttrType_HaoliPoints } from '../../../ids/attrTypes';
import { NetMsg_CONSUMERANK_scoreNty } from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { ActivityListTab } from '../../base/ActivityListTab';
import { ConsumeRankCfg } from './ConsumeRankCfg';
import { ConsumeRankMgr } from './ConsumeRankMgr';

export class ConsumeRankScoreItem extends PanelRow<number> {
  declare titleLabel: Label;
  declare scoreLabel: Label;
  declare costImg: Image;
  declare goBtn: Button;

  protected override onUIComplete(): void {
    // Passed as a bare function, so openRechargeUI must not rely on `this`.
    this.bindTap(this.goBtn, VipUtil.openRechargeUI);
  }
  override dataChanged(): void {
    this.titleLabel.text = ConsumeRankCfg.ins().getTitle(this.data);
    this.scoreLabel.text = `x${ConsumeRankCfg.ins().getScore(this.data)}`;
    // The same icon for every row, as all entries bring the same kind of points.
    this.costImg.source = getAttrTypeImg(AttrType_HaoliPoints);
  }
}

/** The points that each recharge brings. */
export class SubConsumeRankScoreUI extends ActivityListTab<number> {
  declare scoreLabel: Label;
  declare ruleLabel: Label;
  /**
   * The total changes by this message, so the page has to redraw on it to keep the label right.
   */
  protected override readonly redrawsOn: readonly number[] = [NetMsg_CONSUMERANK_scoreNty];

  /** The activity that runs now; another one may take over while the page is open. */
  protected get activityId(): number {
    return ConsumeRankMgr.ins().getActivityId();
  }
  protected override getSkinName(): string {
    return 'subConsumeRankScoreUISkin';
  }
  protected getItemIR(): new () => ConsumeRankScoreItem {
    return ConsumeRankScoreItem;
  }
  protected getItemSkinName(): string {
    return 'sub_consumerank_scoreitem';
  }
  protected getRows(): readonly number[] {
    return ConsumeRankCfg.ins().getScoreCnfIds();
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.ruleLabel, () => openPanel(Panel_SysDescScrollerUI, { key: 'consumerank_score_desc' }));
  }
  protected override refresh(): void {
    // The base class refreshes its part first; without this call only the total would be renewed.
    super.refresh();
    this.scoreLabel.text = String(ConsumeRankMgr.ins().getScore());
  }
}
