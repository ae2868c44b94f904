import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { fillAttrs } from '../../../common/growth/attrLines';
import { StepPanel } from '../../../common/growth/StepPanel';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { standOwnFigure } from '../../fly/fly/ownFigure';
import { tianmingLine } from './lines';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

const DOT_ZHENSHEN = 1246;
const DOT_HUYOU = 1247;
const POSITIONS = [1, 2, 3];

/** Raises the level of destiny, and leads to the true bodies, the guard and the tempering. */
export class SubTianmingUI extends StepPanel {
  readonly pskinName = 'subTianmingUISkin';
  declare descBtn: Button;
  declare detailBtn: Button;
  declare zhenshenBtn: Button;
  declare huyouBtn: Button;
  declare duantiBtn: Button;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare lvLabel: Label;
  declare attrLabel1: Label;
  declare attrLabel2: Label;
  declare attrLabel3: Label;
  declare nextAttrLabel1: Label;
  declare nextAttrLabel2: Label;
  declare nextAttrLabel3: Label;
  declare upgradeCostLabel: Label;
  declare upgradeCostImg: Image;
  protected override readonly descKey = 'tianming_desc';
  protected readonly line = tianmingLine;
  protected readonly lineId = 0;
  protected override readonly buying = { buy: 'gold' } as const;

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
    this.addNetMsgHdlr(Net.NetMsg_TIANMING_ontianming2Nty, () => this.refresh());
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      if (itemId === TianmingCfg.ins().getTianmingUpgradeItemId()) this.refresh();
    });
  }
  protected override regDots(): void {
    this.regDot(DOT_ZHENSHEN, this.zhenshenBtn);
    this.regDot(DOT_HUYOU, this.huyouBtn);
  }

  protected override refresh(): void {
    const lv = TianmingMgr.ins().getTianmingLv();
    const attrs = attrsAt(lv);
    this.lvLabel.text = String(lv);
    const form = { sep: '：', colour: UIUtil.GREEN_COLOR1_STR };
    fillAttrs([this.attrLabel1, this.attrLabel2, this.attrLabel3], attrs, form);
    fillAttrs([this.nextAttrLabel1, this.nextAttrLabel2, this.nextAttrLabel3], attrsAt(Math.min(lv + 1, TianmingCfg.ins().getTianmingMaxLv())), form);
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
    this.refreshCost();
  }

  protected send(autoCost: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    this.requestMsg(Net.NetMsg_TIANMING_UpgrateTianMing, { autoCost }, replied, refused);
  }
}

const attrsAt = (lv: number): AttrPair[] =>
  POSITIONS.flatMap((position) => {
    const [type, value] = TianmingCfg.ins().getTianmingUpAttr(lv, position);
    return type ? [[type, value!] as const] : [];
  });
