/*
 * Shows a title reward with its two conditions and the one button that fits the player's progress.
 * PerfectPartnerMgr supplies the progress and PerfectPartnerCfg the texts; a push redraws the
 * page, which moves the player from marrying to furnishing the house, then to claiming, then to
 * the mark of a claimed title. The claim itself is just a request, and its effect shows with the
 * next push.
 */
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { openPanel } from '../../../common/openPanel';
import { type FcComp, setFcComp2 } from '../../../common/uiFormat';
import { AuxType_title } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import { NetMsg_KAIFUACTIVITY_onPerfectPartnerNty, NetMsg_KAIFUACTIVITY_PerfectPartner } from '../../../ids/netMessages';
import { Panel_MarryUI } from '../../../ids/panels';
import { type Button, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { SkinMgr } from '../../../role/skin/SkinMgr';
import { MarryMgr } from '../../../social/marry/MarryMgr';
import { Tab_MarryHouse } from '../../../social/marry/marryTabs';
import { ActivityListTab } from '../../base/ActivityListTab';
import { PerfectPartnerCfg } from './PerfectPartnerCfg';
import { PerfectPartnerMgr } from './PerfectPartnerMgr';

/** The first condition; without it the player has to marry, with it to furnish the house. */
const Condition_Married = 1;
/**
 * These numbers serve twice: as the condition ids in the server's conIds and as the endings of the
 * condition_desc_ columns in the table.
 */
const CONDITIONS = [Condition_Married, 2];

export class PerfectPartnerItem_IR extends ItemRenderer<number> {
  declare conDescLabel: Label;
  declare completeImg: Image;
  declare notCompleteImg: Image;

  /**
   * Exactly one of the two images is visible, so a renderer that is given another condition
   * carries nothing over from the last.
   */
  override dataChanged(): void {
    const completed = PerfectPartnerMgr.ins().isConCompleted(this.data);
    this.conDescLabel.text = PerfectPartnerCfg.ins().getConDesc(this.data);
    this.completeImg.visible = completed;
    this.notCompleteImg.visible = !completed;
  }
}

/** A title for couples whose marriage is grand enough. */
export class SubPerfectPartnerUI extends ActivityListTab<number> {
  declare desc: Label;
  /** What is to be won. */
  declare titleImg?: Image;
  declare fcComp: FcComp;
  declare drawBtn: Button;
  declare hasDrawImg: Image;
  declare gotoMarryBtn: Button;
  declare gotoDecorateBtn: Button;
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_onPerfectPartnerNty];

  protected override getSkinName(): string {
    return 'subPerfectPartnerUISkin';
  }
  protected getItemIR(): new () => PerfectPartnerItem_IR {
    return PerfectPartnerItem_IR;
  }
  protected getItemSkinName(): string {
    return 'perfectpartner_item01';
  }
  /**
   * The id comes with the data the tab was created with, not from a constant.
   */
  protected get activityId(): number {
    return this.data.activityId;
  }
  protected getRows(): readonly number[] {
    return CONDITIONS;
  }

  protected override initCommon(): void {
    super.initCommon();
    this.desc.htmlText = SN.GS('perfect_partner_desc');
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_KAIFUACTIVITY_PerfectPartner, undefined));
    this.bindPanel(this.gotoMarryBtn, Panel_MarryUI);
    this.bindTap(this.gotoDecorateBtn, () => this.openHouse());
  }
  /**
   * Asks for a mate again although the button appears only after the first condition: that
   * condition stays completed after a divorce, and then a tip takes the place of the house.
   */
  private openHouse(): void {
    if (MarryMgr.ins().hasMate()) openPanel(Panel_MarryUI, { tabType: Tab_MarryHouse });
    else SN.AMTK('perfect_partner_no_marry_tip');
  }
  protected override refresh(): void {
    super.refresh();
    const titles = SkinMgr.ins().getCfg(AuxType_title);
    const titleId = GlobalUtil.ins().getValue('perfect_partner_title_id');
    // The title's picture is optional in the skin, while its fighting capacity is set in any case.
    if (this.titleImg) this.titleImg.source = titles.getTitleResUrl(titleId);
    setFcComp2(this.fcComp, titles.getSkinFc(titleId));
    this.refreshButtons();
  }
  private refreshButtons(): void {
    const mgr = PerfectPartnerMgr.ins();
    const todo = mgr.isConCompleted(Condition_Married) ? this.gotoDecorateBtn : this.gotoMarryBtn;
    const done = mgr.isRewardReceived() ? this.hasDrawImg : this.drawBtn;
    const shown = mgr.isAllConsCompleted() ? done : todo;
    for (const part of [this.drawBtn, this.hasDrawImg, this.gotoMarryBtn, this.gotoDecorateBtn]) part.visible = part === shown;
  }
  /**
   * Ties the badge to the claim button, so the dot is seen only while that button is the visible
   * one.
   */
  protected override regDots(): void {
    this.regDot(Badge.PerfectPartnerDraw, this.drawBtn);
  }
}
