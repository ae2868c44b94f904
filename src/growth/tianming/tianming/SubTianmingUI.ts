/*
 * Shows what the current level of destiny gives beside what the next one gives, and sends the
 * request for an upgrade. StepPanel supplies the stepping and the cost display; this class hands
 * it the line, the cost parts and `send`. Each redraw reads the level from TianmingMgr and looks
 * up its attributes in TianmingCfg. It runs again on the destiny notification and when the upgrade
 * item changes in the bag.
 */
import { fcOfEach } from '../../../common/growth/fcSums';
import { fillAttrs } from '../../../common/growth/attrLines';
import { StepPanel } from '../../../common/growth/StepPanel';
import { standOwnFigure } from '../../../common/model/ownFigure';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { tianmingLine } from './lines';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

/** Raises the level of destiny, and leads to the true bodies, the guard and the tempering. */
export class SubTianmingUI extends StepPanel {
  readonly pskinName = 'subTianmingUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_ontianming2Nty];
  declare descBtn: Button;
  declare detailBtn: Button;
  declare zhenshenBtn: Button;
  declare huyouBtn: Button;
  declare duantiBtn: Button;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare lvLabel: Label;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare upgradeCostLabel: Label;
  declare upgradeCostImg: Image;
  protected override readonly descKey = 'tianming_desc';
  protected readonly line = tianmingLine;
  protected readonly lineId = 0;
  protected override readonly buying = { buy: 'gold' } as const;

  /**
   * A getter, so that the parts are read when they are asked for and not while the panel is being
   * constructed.
   */
  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeCostLabel, img: this.upgradeCostImg };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.detailBtn, Panel.Panel_TianmingDetailUI);
    this.bindPanel(this.zhenshenBtn, Panel.Panel_TianmingZhenshenUI);
    this.bindPanel(this.huyouBtn, Panel.Panel_TianmingHuyouUI);
    this.bindPanel(this.duantiBtn, Panel.Panel_TianmingDuantiUI);
    standOwnFigure(this.mcGrp)();
  }
  protected override regNetMsgHdlrs(): void {
    // Only the upgrade item matters to what is drawn here, so changes to other items cause no
    // redraw.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      if (itemId === TianmingCfg.ins().getTianmingUpgradeItemId()) this.refresh();
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.TianmingZhenshen, this.zhenshenBtn);
    this.regDot(Badge.TianmingHuyou, this.huyouBtn);
  }

  protected override refresh(): void {
    const cfg = TianmingCfg.ins();
    const lv = TianmingMgr.ins().getTianmingLv();
    const attrs = cfg.getTianmingLvAttrs(lv);
    this.lvLabel.text = String(lv);
    // Both lists always hold three pairs, with [0, 0] for a missing attribute; keepPlace keeps the
    // positions, so current and next values stay side by side.
    const form = { sep: '：', colour: UIUtil.GREEN_COLOR1_STR, keepPlace: true };
    fillAttrs(this.attrLabelList, attrs, form);
    // Clamped to the top: with a maximum of 100, level 99 previews 100, and level 100 shows 100
    // again instead of asking for a row 101.
    fillAttrs(this.nextAttrLabelList, cfg.getTianmingLvAttrs(Math.min(lv + 1, cfg.getTianmingMaxLv())), form);
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
    this.refreshCost();
  }

  /**
   * Leaves the outcome to the two callbacks and draws nothing itself.
   */
  protected send(autoCost: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    this.requestMsg(Net.NetMsg_TIANMING_UpgrateTianMing, { autoCost }, replied, refused);
  }
}
