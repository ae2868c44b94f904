/*
 * Shows the joint bonus of all partners at the current level and at the next, with the condition
 * for reaching it. The level is counted by the partner manager from the total of all levels, and
 * the values come from the table. Each refresh works everything out anew.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner } from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import type { Group, Image, Label } from '../../platform/ui/controls';

const COND_COLOUR = '0af828';

/** What the levels of all partners together bring (qiyuan), now and next. */
export class PartnerQiyuanTipUI extends PanelUILayer {
  readonly pskinName = 'partnerQiyuanTipUISkin';
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare directAtkLabel: Label;
  declare directAtkDelLabel: Label;
  declare nextGrp: Group;
  declare nextDirectAtkLabel: Label;
  declare nextDirectAtkDelLabel: Label;
  declare condLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
  }
  protected override refresh(): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_partner);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_partner);
    const lv = mgr.getQiyuanLv();
    // At the top level there is no next row, so both the next values and the condition are hidden.
    const hasNext = lv < mgr.getMaxQiyuanLv();
    this.lvLabel.text = lv + SN.GS('ji');
    this.showValues(this.directAtkLabel, this.directAtkDelLabel, lv || 1); // without a level, what the first one will bring
    this.showValues(this.nextDirectAtkLabel, this.nextDirectAtkDelLabel, lv + 1);
    show(!lv, this.inactImg);
    // At level 0 the first block already shows what level 1 brings, so the next block would repeat
    // it and stays hidden. At level 3 of 5 the blocks show 3 and 4.
    show(lv > 0 && hasNext, this.nextGrp);
    show(hasNext, this.condLabel);
    // The condition sets the total needed for the next level beside the total reached, and is
    // shown from level 0 on. It is filled even at the top, where it is hidden.
    this.condLabel.htmlText = SN.GS('partner_act_qiyuan_cond')
      .replace('ACT_LV', UIUtil.fontTag(COND_COLOUR, cfg.getQiyuanActLv(lv + 1) + SN.GS('jie')))
      .replace('CUR_LV', UIUtil.fontTag(COND_COLOUR, mgr.getTotalLv()));
  }
  private showValues(atkLabel: Label, delLabel: Label, lv: number): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_partner);
    atkLabel.text = String(cfg.getQiyuanDirectAtk(lv));
    delLabel.text = String(cfg.getQiyuanDirectAtkDel(lv));
  }
}
