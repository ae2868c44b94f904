/*
 * Shows the strength, levels, attributes and effect of one ring, and offers to let the role wear
 * its look. The data comes from two sides: strength, attributes and effect are worked out by
 * `genLingjieTipData` before opening, while stage, levels and the worn look are read from the
 * manager at each draw. The request for the look has no reply handler, as the panel redraws on the
 * server's push.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { fillAttrs } from '../../../common/growth/attrLines';
import { type AttrPair, sumAttrs } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { setFcComp } from '../../../common/uiFormat';
import * as Net from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';
import { LingjieUtil } from './LingjieUtil';
import { ringAttrs } from './ringAttrs';
import { showMaterial } from './showCost';
import { GREEN } from './values';

/**
 * A finished picture of the ring, so the panel can draw these values without working them out
 * itself.
 */
export interface LingjieTip {
  /** The id of the ring. */
  id: number;
  fc: number;
  attrs: readonly AttrPair[];
  /** The effect that the enchanting has brought, 0 for none. */
  effectId: number;
}
/**
 * Reads the state of the ring at the time of the call, and the result does not follow later
 * changes. A ring without enchantment data gets effect 0, which hides the effect group.
 */
export const genLingjieTipData = (id: number): LingjieTip => ({
  id,
  fc: LingjieUtil.calcLingjieFc(id),
  attrs: sumAttrs(ringAttrs(id)),
  effectId: LingjieMgr.ins().getLingjieEnchantInfo1(id)?.effectId ?? 0,
});

/** All that an active ring gives; the role can show its look. */
export class LingjieDetailedTipUI extends PanelUILayer<LingjieTip> {
  readonly pskinName = 'lingjieDetailedTipUISkin';
  /**
   * This push redraws the levels and the button. Strength and attributes stay as they came in the
   * data.
   */
  protected override readonly redrawsOn = [Net.NetMsg_LINGJIE_onDouqiNty];
  declare bkImg: SceneNode;
  declare itemComp: ItemCell;
  declare fcComp: FcCell;
  declare stageLabel: Label;
  declare lvLabel: Label;
  declare cuilianLvLabel: Label;
  declare makeLvLabel: Label;
  declare attrLabelList: Parts<Label>;
  declare skillGrp: Group;
  declare skillLabel: Label;
  declare skillDescLabel: Label;
  /** Marks the ring that the role shows. */
  declare huanhuaBtn: Button;

  protected override initCommon(): void {
    const { id } = this.data;
    // Only the background closes the panel, so a tap on the button is not bound to closing.
    this.closesOnTap(this.bkImg);
    this.bindTap(this.huanhuaBtn, () => this.requestOnce(Net.NetMsg_LINGJIE_DouqiHuanhua, { id }));
  }
  protected override refresh(): void {
    const { id, fc, attrs, effectId } = this.data;
    const cfg = LingjieCfg.ins();
    const mgr = LingjieMgr.ins();
    // The item that activates the ring lends it its picture here.
    showMaterial(this.itemComp, cfg.getActiveId(id));
    setFcComp(this.fcComp, fc);
    this.stageLabel.text = String(mgr.getLingjieStage(id));
    this.lvLabel.text = `+${mgr.getLingjieLv(id)}`;
    this.cuilianLvLabel.text = `+${mgr.getLingjieCuilianLv(id)}`;
    this.makeLvLabel.text = String(mgr.getLingjieMakeLv(id));
    fillAttrs(this.attrLabelList, attrs, { sep: '+', colour: GREEN });
    // The labels below are filled even when this group is hidden, so an old effect does not linger
    // in them.
    show(effectId > 0, this.skillGrp);
    this.skillLabel.text = cfg.getEffectName(effectId);
    this.skillDescLabel.text = cfg.getEffectDesc(effectId);
    // Visible while the role shows another ring or none, and hidden once this one is shown, so the
    // same look can not be asked for again.
    show(mgr.getHuanhuaId() !== id, this.huanhuaBtn);
  }
}
