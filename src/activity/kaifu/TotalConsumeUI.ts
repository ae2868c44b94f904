/*
 * Holds a hub panel and the page about gold spent in total. The hub supplies its skin, its title
 * and the ids of its activities, while the page draws the claim rows from the goal line. What the
 * page exhibits is set up once from the plan's table; later refreshes only rewrite the total
 * beside the rows.
 */
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { show } from '../../common/item/cellParts';
import { showcase } from '../../common/model/showcase';
import { Activity_KaifuTotalConsume } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import { Panel_TotalConsumeUI } from '../../ids/panels';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { ClaimTab } from '../base/ClaimTab';
import { CommonActivityHubUI } from '../base/CommonActivityHubUI';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { totalConsume } from './totalConsume';
import { TotalConsumeCfg } from './TotalConsumeCfg';

/** What the server's first weeks give back for gold that is spent. */
export class TotalConsumeUI extends CommonActivityHubUI {
  protected readonly hub = Panel_TotalConsumeUI;

  override get pskinName(): string {
    return 'totalConsumeUISkin';
  }
  protected getTitleImg(): string {
    return 'leijixiaofei';
  }
  /**
   * No choice is made here: all ids that the manager knows are passed on to the hub.
   */
  protected getActivityIds(): number[] {
    return KaifuActivityMgr.ins().getAllActivityIds();
  }
}

/** An amount to spend. */
export class TotalConsumeItem_IR extends ClaimRow_IR {
  declare goBtn?: undefined;
}

export class SubTotalConsumeUI extends ClaimTab {
  declare bgImg: Image;
  declare totalConsumeLabel: Label;
  /** What can be won, in one of the three groups below. */
  declare showGrp: Group;
  declare showImg: Image;
  declare mcGrp: Group;
  declare particleGrp: Group;
  protected readonly activityId = Activity_KaifuTotalConsume;
  protected readonly line = totalConsume;
  protected override readonly redrawsOn = [Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet, Net.NetMsg_KAIFUACTIVITY_onTotalConsumeNty];

  protected override getSkinName(): string {
    return 'subTotalConsumeUISkin';
  }
  protected override getItemIR(): new () => TotalConsumeItem_IR {
    return TotalConsumeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'totalconsume_item01';
  }
  protected override initCommon(): void {
    super.initCommon();
    const cfg = TotalConsumeCfg.ins();
    // Background and exhibit both hang on this one reading of the plan, so they stay as they are
    // until initCommon runs again.
    const plan = this.activity.plan();
    // The parts are renamed so that their keys match those of the exhibit: showImg goes with the
    // picture, mcGrp with the model and particleGrp with the particle system.
    const { showImg: image, mcGrp: model, particleGrp: particle } = this;
    this.bgImg.source = cfg.getBgImgUrlByPlanId(plan);
    const exhibit = { image: cfg.getShowImageUrl(plan), model: cfg.getModel(plan), particle: cfg.getParticle(plan) };
    // showcase fills the parts first, and its result then decides whether the group around them is
    // visible. The offset is 0 for a plan that sets none, which leaves the exhibit at its usual
    // height.
    show(showcase({ image, model, particle }, exhibit, { y: cfg.getYOffset(plan), frameRate: 12 }), this.showGrp);
  }
  protected override refresh(): void {
    super.refresh();
    this.totalConsumeLabel.text = String(KaifuActivityMgr.ins().getTotalConsume());
  }
}
