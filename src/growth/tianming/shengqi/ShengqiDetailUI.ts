import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import { NetMsg_TIANMING_onShengqiInfoNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Image, Label } from '../../../platform/ui/controls';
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
  declare attrLabel1: Label;
  declare skillAttrLabel1: Label;
  declare shengheAttrLabel1: Label;
  declare keyinAttrLabel1: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    standShengqi(this.mcGrp, this.nameLabel)(this.data.id);
  }
  protected override refresh(): void {
    const mgr = ShengqiMgr.ins();
    const { id } = this.data;
    const active = mgr.isShengqiActive(id);
    const form = { sep: '：', colour: GREEN_COLOR1_STR, none: SN.GS('wu') };
    show(active, this.lvGrp);
    show(!active, this.inactImg);
    this.lvLabel.text = String(mgr.getShengqiLv(id));
    fillAttrs(this.numbered(this.attrLabel1), mgr.getShengqiAttrs(id), form);
    fillAttrs(this.numbered(this.skillAttrLabel1), mgr.getShengqiSkillAttrs(id), form);
    fillAttrs(this.numbered(this.shengheAttrLabel1), active ? mgr.getShengheAttrs(id) : [], form);
    fillAttrs(this.numbered(this.keyinAttrLabel1), mgr.getKeyinAttrs(id), form);
    setFcComp(this.fcComp, mgr.getShengqiFc(id));
  }
}
