/*
 * Shows one avatar with its level and the attributes it gives at present. Figure and name are set
 * once, while level and attributes are redrawn when the server sends new avatar info.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import { NetMsg_FLY_onHuashenInfoNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { FlyHuashenMgr } from './FlyHuashenMgr';
import { showHuashenName, standHuashen } from './showHuashen';

/** One avatar by itself: its figure, and what it gives now. */
export class HuashenDetailUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'huashenDetailUISkin';
  protected override readonly redrawsOn = [NetMsg_FLY_onHuashenInfoNty];
  declare bkImg?: SceneNode;
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  declare nameBgImg?: Image;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare mcGrp: Group;
  declare attrLabelList: Parts<Label, 4>;
  declare fcComp: FcCell;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    standHuashen(this.mcGrp)(this.data.id);
    showHuashenName(this.nameLabel, this.nameBgImg, this.data.id);
  }
  protected override refresh(): void {
    const { id } = this.data;
    const mgr = FlyHuashenMgr.ins();
    // The level and the picture for an inactive avatar exclude each other. Active means here that
    // the level has reached the config's minimum; it does not ask whether the activation item was
    // used.
    show(mgr.isHuashenActive(id), this.lvGrp);
    show(!mgr.isHuashenActive(id), this.inactImg);
    this.lvLabel.text = String(mgr.getHuashenLv(id));
    // Already scaled by activation and level: a value of 250 with activation (100) and a level
    // rate of 20 gives 300, and without activation 50.
    const attrs = mgr.getHuashenAttrs(id);
    const form = { sep: '：', colour: GREEN_COLOR1_STR };
    fillAttrs(this.attrLabelList, attrs, form);
    // Counts the avatar's own attributes without its faqi, so it can be lower than the capacity in
    // SubFlyHuashenUI.
    setFcComp(this.fcComp, fcOfEach(attrs));
  }
}
