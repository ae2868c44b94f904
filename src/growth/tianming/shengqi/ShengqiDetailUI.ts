/*
 * Shows what a single artifact contributes, split by origin into four attribute lists, with its
 * total strength. The id comes with the panel data; the figure and name are placed at setup, while
 * level, lists and strength are read again from ShengqiMgr at every refresh.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import { NetMsg_TIANMING_onShengqiInfoNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShengqiMgr } from './ShengqiMgr';
import { standShengqi } from './showShengqi';

/** What one artifact gives: by itself, by its skills, its core and its engraving. */
export class ShengqiDetailUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'shengqiDetailUISkin';
  protected override readonly redrawsOn = [NetMsg_TIANMING_onShengqiInfoNty];
  declare bkImg?: SceneNode;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label>;
  declare skillAttrLabelList: Parts<Label>;
  declare shengheAttrLabelList: Parts<Label>;
  declare keyinAttrLabelList: Parts<Label>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    // The returned function is called once with the id. Refresh doesn't touch the figure, so
    // another id in the data would not change it.
    standShengqi(this.mcGrp, this.nameLabel)(this.data.id);
  }
  protected override refresh(): void {
    const mgr = ShengqiMgr.ins();
    const { id } = this.data;
    const active = mgr.isShengqiActive(id);
    // The four lists share this form, so a source that gives nothing reads the same in each.
    const form = { sep: '：', colour: GREEN_COLOR1_STR, none: SN.GS('wu') };
    // The level group and the inactive mark exclude each other.
    show(active, this.lvGrp);
    show(!active, this.inactImg);
    this.lvLabel.text = String(mgr.getShengqiLv(id));
    fillAttrs(this.attrLabelList, mgr.getShengqiAttrs(id), form);
    fillAttrs(this.skillAttrLabelList, mgr.getShengqiSkillAttrs(id), form);
    // Cores start at level 0, so the level can't tell an inactive artifact from one with a fresh
    // core. The explicit check keeps the core's attributes out until the artifact is active.
    fillAttrs(this.shengheAttrLabelList, active ? mgr.getShengheAttrs(id) : [], form);
    fillAttrs(this.keyinAttrLabelList, mgr.getKeyinAttrs(id), form);
    setFcComp(this.fcComp, mgr.getShengqiFc(id));
  }
}
