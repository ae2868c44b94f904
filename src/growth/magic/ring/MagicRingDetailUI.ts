/*
 * Shows a single ring's state and what it gives, split into three blocks of attributes: by level,
 * by quality and by lights. The ring is fixed by the typeId that the panel is opened with, and its
 * state is read from MagicMgr afresh at each redraw. All three blocks go through one helper, so
 * they share the same format and the same word for nothing gained.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPairs } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import { NetMsg_MAGIC_onMagicRingInfoNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { qualityName, ringName, standRing } from './showRing';

/** What one ring gives: by its level, its quality and its lights. */
export class MagicRingDetailUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'magicRingDetailUISkin';
  protected override readonly redrawsOn = [NetMsg_MAGIC_onMagicRingInfoNty];
  declare bkImg?: SceneNode;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare qualityLabel: Label;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare fcComp: FcCell;
  declare lvAttrLabelList: Parts<Label>;
  declare qualityAttrLabelList: Parts<Label>;
  declare lightAttrLabelList: Parts<Label>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    // The ring's figure depends on typeId alone, so it is set up once here and not again in
    // refresh.
    standRing(this.mcGrp, this.data.typeId);
  }
  protected override refresh(): void {
    const mgr = MagicMgr.ins();
    const { typeId: id } = this.data;
    const lv = mgr.getMagicRingLv(id);
    const quality = mgr.getMagicRingQuality(id);
    const active = mgr.isMagicRingActive(id);
    this.nameLabel.htmlText = ringName(id);
    this.qualityLabel.htmlText = qualityName(quality);
    this.lvLabel.text = lv + SN.GS('jie');
    // Level and inactive mark exclude each other, so exactly one of them is visible.
    show(active, this.lvLabel);
    show(!active, this.inactImg);
    this.fill(this.lvAttrLabelList, MagicCfg.ins().getMagicRingLvAttrs(lv));
    this.fill(this.qualityAttrLabelList, mgr.getMagicRingQualityAttrs(id, quality));
    this.fill(this.lightAttrLabelList, mgr.getMagicRingLightUpTotalAttrs(id, mgr.getMagicRingLightUpLv(id)));
    // The total adds the same three sources that the blocks above list; a new source of attributes
    // needs a block and a summand.
    setFcComp(this.fcComp, mgr.getMagicRingFc(id) + mgr.getMagicRingQualityFc(id) + mgr.getMagicRingLightUpFc(id));
  }
  private fill(labels: Parts<Label>, attrs: AttrPairs): void {
    // Zero values are dropped before formatting: pairs (2, 0) and (3, 40) leave just (3, 40). If
    // nothing is left, the list is empty and the text given as none applies.
    const gained = [...attrs].filter(([, value]) => value > 0);
    fillAttrs(labels, gained, { sep: '：', colour: GREEN_COLOR1_STR, none: SN.GS('wu') });
  }
}
