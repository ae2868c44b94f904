/*
 * Draws the guard's present and next attributes, its skills and its fc, and sends the request that
 * raises it. StepPanel is given the line (level, top and price), the widgets of the price and the
 * way to send. The new level is not written here: it comes with a server push into TianmingMgr,
 * from which refresh reads it.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { StepPanel } from '../../../common/growth/StepPanel';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { Panel_TianmingHuyouDetailUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type List, type Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { huyouLine } from './lines';
import { TianmingCfg } from './TianmingCfg';
import { TianmingHuyouSkillItem_IR } from './TianmingHuyouSkillItem_IR';
import { TianmingMgr } from './TianmingMgr';

/** Raises the guard (huyou), whose level unlocks and raises its skills. */
export class TianmingHuyouUI extends StepPanel {
  readonly pskinName = 'tianmingHuyouUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_ontianming2Nty];
  declare bgComp?: BgComp;
  declare detailBtn: Button;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare skillList: List<number>;
  declare upgradeCostLabel: Label;
  declare upgradeCostImg: Image;
  protected readonly line = huyouLine;
  /**
   * The functions of huyouLine take no id, as there is only one guard, so this value picks
   * nothing.
   */
  protected readonly lineId = 0;
  protected override readonly buying = { buy: 'gold' } as const;
  /**
   * One collection for the life of the panel: the list is bound to it once, and refresh only
   * exchanges its source.
   */
  private readonly skills = new ArrayCollection<number>();

  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeCostLabel, img: this.upgradeCostImg };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindPanel(this.detailBtn, Panel_TianmingHuyouDetailUI);
    this.bindList(this.skillList, { dp: this.skills, ir: TianmingHuyouSkillItem_IR, irsn: 'tianming_huyouSkill_item' });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      // Of all that the bag may report, only the upgrade item touches this panel, and then only
      // its price.
      if (itemId === TianmingCfg.ins().getHuyouUpgradeItemId()) this.refreshCost();
    });
  }

  protected override refresh(): void {
    const cfg = TianmingCfg.ins();
    const lv = TianmingMgr.ins().getHuyouLv();
    const attrs = cfg.getHuyouUpAttrs(lv).filter(([attrType]) => attrType);
    const form = { sep: '：', colour: UIUtil.GREEN_COLOR1_STR };
    this.lvLabel.text = String(lv);
    fillAttrs(this.attrLabelList, attrs, form);
    // Capped at the top level, so there the next attributes repeat the present ones. With a top of
    // 20, levels 19 and 20 both show those of 20.
    fillAttrs(this.nextAttrLabelList, cfg.getHuyouUpAttrs(Math.min(lv + 1, cfg.getHuyouMaxLv())), form);
    UIUtil.setFcComp(this.fcComp, fcOfEach([...attrs, ...TianmingMgr.ins().getHuyouSkillAttrs()]));
    this.skills.source = cfg.getHuyouSkillIds();
    this.refreshCost();
  }

  protected send(autoCost: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    // Both callbacks go along with the request, so the caller learns whether the step was taken or
    // refused.
    this.requestMsg(Net.NetMsg_TIANMING_UpgrateTianYuan, { autoCost }, replied, refused);
  }
}
