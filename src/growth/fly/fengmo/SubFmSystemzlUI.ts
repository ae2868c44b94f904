/*
 * Shows the zhuling level as a vessel filled by exp, with the present and next attributes, the
 * skills it unlocks and the price of a step. Single and automatic steps share the steps object,
 * which takes its price from the bill callback, sends through send and reports changes of its
 * running state so that the buttons can follow. Being full, at the top level with its exp
 * complete, ends the upgrades and switches the display to its final form.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { canRaise } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_ZlUp } from '../../../ids/netMessages';
import { Panel_FmSystemSkillTipUI } from '../../../ids/panels';
import {
  ArrayCollection,
  type Button,
  type CheckBox,
  type Group,
  type Image,
  type Label,
  type Parts,
  type Scroller,
} from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';
import { Skill_Zhuling } from './FmSystemSkillTipUI';
import { FmSystemzlItem_IR } from './FmSystemzlItem_IR';
import { zhulingLine } from './lines';
import { buyingRun, stepBill } from './payment';

const BACK = 'UI_172';
const WATER = 'UI_171';
/** The water in the vessel rises by tenths of the level's exp; at the top level it stands one tenth above the brim. */
const TENTHS = 10;
/**
 * As many as the skin has rows for attributes.
 */
const SHOWN_ATTRS = 4;

/** Zhuling: one level that is filled step by step, each of which raises the role. */
export class SubFmSystemzlUI extends PanelUILayer {
  readonly pskinName = 'subFmSystemzlUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange, 'FmSystemNty'];
  declare lvLabel: Label;
  declare expLabel: Label;
  declare expGrp: Group;
  declare maxTipLabel: Label;
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelBtn: Button;
  declare autoBuyCheck: CheckBox;
  declare curAttrImgList: Parts<Image, 4>;
  declare curAttrLabelList: Parts<Label, 4>;
  declare nextAttrImgList: Parts<Image, 4>;
  declare nextAttrLabelList: Parts<Label, 4>;
  declare fcComp: FcCell;
  declare skillScroller: Scroller;
  private readonly upgradeItemId = FmSystemCfg.ins().getZhulingUpgradeItemId();
  private readonly skills = new ArrayCollection<number>();
  /**
   * Stands below upgradeItemId because it uses that field while the panel is being constructed.
   */
  private readonly steps = buyingRun(this.upgradeItemId, {
    panel: this,
    keepsDots: true,
    // No bill once everything is full, so neither a tap nor an automatic run has a further step to
    // pay for. The 0 is the line's single entry, as zhuling has one level for the whole role.
    bill: () => (this.isFull ? undefined : stepBill(zhulingLine.price(0)[0])),
    send: (costType, replied) => this.send(costType, replied),
    changed: () => this.refreshAutoUpBtn(),
  });

  /** The exp of the last level is full. */
  private get isFull(): boolean {
    const mgr = FmSystemMgr.ins();
    // Reaching the top level is not the end: its own exp still has to be filled, so both tests are
    // needed. At the top level with 90 of 100 exp this is false, and steps go on.
    return mgr.getZhulingLv() >= zhulingLine.top(0) && mgr.getZhulingExp() >= FmSystemCfg.ins().getZhulingNeedExpByLv(mgr.getZhulingLv());
  }

  protected override initCommon(): void {
    this.steps.bind({ up: this.upBtn, auto: this.autoUpBtn, cancel: this.cancelBtn, autoBuy: this.autoBuyCheck });
    this.addDotImg(this.upBtn);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(this.upgradeItemId);
    this.bindList(this.skillScroller, {
      dp: this.skills,
      ir: FmSystemzlItem_IR,
      irsn: 'tianxian_skillitem02',
      layout: new HorizontalLayout({ gap: 4 }),
      picked: (skillId) => openPanel(Panel_FmSystemSkillTipUI, { type: Skill_Zhuling, skillId }),
    });
    // Sets which of the auto and cancel buttons shows at the start; after that the changed
    // callback does it.
    this.refreshAutoUpBtn();
  }

  protected override refresh(): void {
    const mgr = FmSystemMgr.ins();
    const { isFull } = this;
    this.lvLabel.text = String(mgr.getZhulingLv());
    this.refreshExp(isFull);
    show(isFull, this.maxTipLabel);
    showEnd(isFull, [this.costGrp], [this.upBtn, this.autoUpBtn]);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(this.upgradeItemId), zhulingLine.price(0)[0][1]);
    this.switchDotImg(this.upBtn, canRaise(zhulingLine, 0));
    this.refreshAttrs();
    // All skills are listed, unlocked or not. Setting the source again lets the cells test their
    // lock against the new level.
    this.skills.source = FmSystemCfg.ins().getZhulingSkillIds();
  }
  private refreshExp(isFull: boolean): void {
    const exp = FmSystemMgr.ins().getZhulingExp();
    const need = FmSystemCfg.ins().getZhulingNeedExpByLv(FmSystemMgr.ins().getZhulingLv());
    // With 37 of 100 exp, 3.7 rounds to 4 tenths; when full it is 11. A need of 0 gives 0 instead
    // of a division by zero.
    const tenths = isFull ? TENTHS + 1 : Math.round(need ? (TENTHS * exp) / need : 0);
    const { width, height } = this.expGrp;
    this.expLabel.text = isFull ? 'max' : `${exp}/${need}`;
    // The group is cut to its own box, so the part of the water that lies below or above the
    // vessel stays out of sight.
    this.expGrp.clip = { x: 0, y: 0, width, height };
    UIUtil.addMcToGrp(this.expGrp, BACK, 0, 0, BACK);
    // y runs downwards, so a fuller vessel means a smaller y. At a height of 200, 4 tenths give
    // 200 - 80 = 120, an empty vessel gives 200, just below the box, and 11 tenths give -20, which
    // lifts the surface past the brim.
    UIUtil.addMcToGrp(this.expGrp, WATER, 0, 0, WATER).y = height - (height / TENTHS) * tenths;
  }
  private refreshAttrs(): void {
    const mgr = FmSystemMgr.ins();
    const cfg = FmSystemCfg.ins();
    const attrs = mgr.getZhulingAttrs().slice(0, SHOWN_ATTRS);
    // Just the skills that the present level has unlocked count towards the total below.
    const skills = cfg.getZhulingSkillIds().filter((id) => cfg.isUnlockByZhulingSkill(id, mgr.getZhulingLv()));
    fillAttrs(this.curAttrLabelList, attrs, { sep: '+', grounds: this.curAttrImgList });
    fillAttrs(this.nextAttrLabelList, mgr.getZhulingAttrs(true), { sep: '+', grounds: this.nextAttrImgList });
    UIUtil.setFcComp(this.fcComp, fcOfEach([...skills.map(cfg.getZhulingSkillAttrs), ...attrs]));
  }
  private refreshAutoUpBtn(): void {
    // The two buttons take turns: one starts the automatic run, the other stops it, so exactly one
    // is shown.
    show(!this.steps.running, this.autoUpBtn);
    show(this.steps.running, this.cancelBtn);
  }
  private send(costType: number, replied: (goOn: boolean) => void): void {
    const done = (): void => {
      // The panel is redrawn before the run hears of the success, so whatever it does next starts
      // from an up-to-date display.
      this.refresh();
      replied(true);
    };
    // A failure passes false, and nothing is redrawn here.
    this.requestMsg(NetMsg_FMSYSTEM_ZlUp, { costType }, done, () => replied(false));
  }
}
