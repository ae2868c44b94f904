import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import type { BgComp } from '../../boot/ui/BgComp';
import { getFcValueStr } from '../../common/uiFormat';
import { sameId } from '../../engine/ids';
import { LocalMsg_JIEBAI_LeaderChanged } from '../../ids/localMessages';
import { NetMsg_JIEBAI_TranPromoter } from '../../ids/netMessages';
import { escapeText } from '../../platform/text/markup';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { confirmJieBai } from './confirmJieBai';
import { type JieBaiMember, JieBaiMgr } from './JieBaiMgr';

/** The initiator hands the group to another member. */
export class JieBaiLeaderChangeUI extends PanelUILayer {
  readonly pskinName = 'jieBaiLeaderChangeUISkin';
  declare bgComp: BgComp;
  declare memberScroller: Scroller;
  declare cancelBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    const others = JieBaiMgr.ins()
      .getBrohtersInfo()
      .filter(({ id }) => !sameId(id, RoleMgr.ins().getRoleId()));
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 10 });
    this.bindList(this.memberScroller, { dp: new ArrayCollection(others), ir: JieBaiLeaderChangeItem_IR, irsn: 'jieBaiLeaderChange_item', layout });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_JIEBAI_LeaderChanged, () => this.close());
  }
}

export class JieBaiLeaderChangeItem_IR extends PanelRow<JieBaiMember> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare selBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.selBtn, () => this.ask());
  }
  override dataChanged(): void {
    const { career, name, fighting } = this.data;
    this.headImg.source = RoleCfg.ins().getMainUIHeadUrlByProfession(career);
    this.nameLabel.text = name;
    this.fcLabel.text = getFcValueStr(fighting);
  }
  private ask(): void {
    const { id: roleId, name } = this.data;
    const changed = (): void => {
      SN.DLM(LocalMsg_JIEBAI_LeaderChanged);
      SN.AMTK('jiebai_change_leader_success_tip');
    };
    confirmJieBai({
      msg: StrUtil.ins().getParamStr('jiebai_is_sure_give_leader_to_other_tip', escapeText(name)),
      confirmFunc: () => this.requestMsg(NetMsg_JIEBAI_TranPromoter, { roleId }, changed),
    });
  }
}
