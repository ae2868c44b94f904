/*
 * Draws one row of the bond list and the member icons inside it. A row's data is a bond id, and
 * each redraw reads the names, attributes and activation state anew from the table and the
 * tianxian manager before it refills the nested list, whose entries the second renderer draws.
 * Tapping the button sends a request, and the reply raises a local message with the same id so
 * that a listener can redraw the row. The row keeps no activation state of its own.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { resetFrame, show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { LocalMsg_TIANXiAN_replaceXianyuan } from '../../../ids/localMessages';
import { NetMsg_AUX2_TianxianXianyuan } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../Aux2Mgr';
import { TianxianUtil } from './TianxianUtil';
import { TianxianXianyuanCfg } from './TianxianXianyuanCfg';

/** A member of a bond. */
export class TianxianXianyuanItem2_IR extends ItemRenderer<{ id: number }> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare baseImg: Image;
  declare mcGrp?: Group;
  declare nameLabel: Label;
  declare lvLabel?: Label;

  override dataChanged(): void {
    const { id } = this.data;
    resetFrame(this);
    UIUtil.initAuxItem(this, id, AuxType_tianxian);
    show(false, this.lvLabel);
    UIUtil.setGrey(this.iconImg, !Aux2Mgr.ins().getMgr(AuxType_tianxian).isActive(id));
  }
}

/** A bond: its members, and what it gives them and the role. */
export class TianxianXianyuanItem1_IR extends PanelRow<number> {
  declare nameLabel: Label;
  declare actEffLabel: Label;
  declare actAttrLabel: Label;
  declare fcLabel: Label;
  declare activeBtn: Button;
  declare hasActImg: Image;
  declare dotImg: Image;
  declare auxScroller: Scroller;
  private readonly members = new ArrayCollection<{ id: number }>();

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.activeBtn, () => this.activate(), false);
    const layout = new TileLayout({ requestedColumnCount: 4, horizontalGap: 7, verticalGap: 7 });
    this.bindList(this.auxScroller, { dp: this.members, ir: TianxianXianyuanItem2_IR, irsn: 'tianxian_xianyuan_item02', layout });
    this.auxScroller.scrollPolicyH = this.auxScroller.scrollPolicyV = 'off';
  }
  override dataChanged(): void {
    const id = this.data;
    const cfg = TianxianXianyuanCfg.ins();
    const ready = TianxianUtil.checkCanActiveXianyuan(id);
    const done = Aux2Mgr.ins().getMgr(AuxType_tianxian).isXianyuanActive(id);
    const members = cfg.getTianxianIds(id);
    const skills = cfg.getPSSkillIds(id);
    this.nameLabel.text = cfg.getName(id);
    // The pairs run parallel to the members, so the index joins them and `[1]` takes the skill id
    // out of `[kind, skillId]`. A member without a pair falls back to skill id 0.
    this.actEffLabel.htmlText = members.map((member, i) => `${cfg.getSkillDesc(member, skills[i]?.[1] ?? 0)}\n`).join('');
    this.actAttrLabel.htmlText = UIUtil.attrList2Str(cfg.getRoleAttrList(id), ' ');
    this.fcLabel.text = `${SN.GS('fc')}+${cfg.getFc(id)}`;
    // While members are missing the button stays in view, but grey and deaf to taps. Once the bond
    // is active the image takes the button's place, and the dot goes out even though `ready` still
    // holds.
    show(!done, this.activeBtn);
    show(done, this.hasActImg);
    show(ready && !done, this.dotImg);
    this.activeBtn.touchEnabled = ready;
    UIUtil.setGrey(this.activeBtn, !ready);
    this.members.source = members.map((member) => ({ id: member }));
  }
  private activate(): void {
    // Taken before the request, since the row's data may be another bond by the time the reply
    // comes.
    const xianyuanId = this.data;
    this.requestOnce(NetMsg_AUX2_TianxianXianyuan, { xianyuanId }, () => SN.DLM(LocalMsg_TIANXiAN_replaceXianyuan, { xianyuanId }));
  }
}
