import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { hexColor } from '../../common/uiColors';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Panel_FriendUI } from '../../ids/panels';
import { Ev_Change } from '../../platform/events';
import { ArrayCollection, type Button, type CheckBox, type Group, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { JieBaiMgr } from './JieBaiMgr';
import { ENOUGH_COLOUR } from './JieBaiUtil';

type Candidate = Messages['ProposalJieBaiInfoRes']['infos'][number];
const ONLINE = 1_000_000;
const OFFLINE_COLOUR = 'e60404';

/** The initiator chooses friends to swear with. */
export class JieBaiFriendsListUI extends PanelUILayer {
  readonly pskinName = 'jieBaiFriendsListUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_JIEBAI_Nty30601, Net.NetMsg_JIEBAI_Nty30602];
  declare bgComp: BgComp;
  declare listGrp: Group;
  declare friendScroller: Scroller;
  declare emptyGrp: Group;
  /** Friendliness comes from flowers. */
  declare goToFlowerLabel: Label;
  declare countLabel: Label;
  declare sureBtn: Button;
  private readonly friends = new ArrayCollection<Candidate>();

  protected override initCommon(): void {
    const mgr = JieBaiMgr.ins();
    this.bindFrame(this.bgComp, () => {
      mgr.clearPrepareBrotherRoleIds();
      this.close();
    });
    this.bindLink(this.goToFlowerLabel, () => {
      this.close();
      openPanel(Panel_FriendUI);
    });
    this.bindTap(this.sureBtn, () => this.invite());
    this.bindList(this.friendScroller, { dp: this.friends, ir: JieBaiFriendsListItem_IR, irsn: 'jieBaiFriendsList_item' });
    this.listGrp.visible = this.emptyGrp.visible = false;
    this.requestMsg(Net.NetMsg_JIEBAI_ProposalJieBaiInfo, undefined, ({ infos }) => this.show(infos));
  }
  protected override refresh(): void {
    this.countLabel.text = `${JieBaiMgr.ins().getOtherMemberCount()}/${JieBaiMgr.MAX_BROTHER_NUM}`;
  }
  private show(infos: readonly Candidate[]): void {
    const mgr = JieBaiMgr.ins();
    for (const roleId of mgr.getPrepareBrotherRoleIds())
      // ticked before, and perhaps gone since
      if (!infos.some(({ id, online }) => online && sameId(id, roleId))) mgr.delPrepareBrotherRoleId(roleId);
    const places = new Map(infos.map((info, i) => [info, i]));
    this.friends.source = sortBy(infos, (info) => -(places.get(info)! + (info.online ? ONLINE : 0) + info.friendShipPoint));
    this.listGrp.visible = infos.length > 0;
    this.emptyGrp.visible = infos.length === 0;
  }
  private invite(): void {
    const mgr = JieBaiMgr.ins();
    const request = mgr.isHasJieBaiStatus() ? Net.NetMsg_JIEBAI_AfterJiebaiInvit : Net.NetMsg_JIEBAI_ProposalJieBai;
    this.requestOnce(
      request,
      { roleIds: [...mgr.getPrepareBrotherRoleIds()] },
      () => {
        mgr.clearPrepareBrotherRoleIds();
        this.close();
        SN.AMTK('jiebai_send_the_invite_tip');
      },
      'invitation',
    );
  }
}

export class JieBaiFriendsListItem_IR extends PanelRow<Candidate> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare friendlinessLabel: Label;
  declare statusLabel: Label;
  declare selCheck: CheckBox;

  protected override onUIComplete(): void {
    this.selCheck.on(Ev_Change, () => this.toggled());
  }
  override dataChanged(): void {
    const { id, name, career, online, friendShipPoint } = this.data;
    this.headImg.source = RoleCfg.ins().getMainUIHeadUrlByProfession(career);
    this.nameLabel.text = name;
    this.friendlinessLabel.text = String(friendShipPoint);
    this.statusLabel.text = SN.GS(online ? '在线' : '离线');
    this.statusLabel.textColor = hexColor(online ? ENOUGH_COLOUR : OFFLINE_COLOUR);
    this.selCheck.selected = JieBaiMgr.ins()
      .getPrepareBrotherRoleIds()
      .some((one) => sameId(one, id));
  }
  private toggled(): void {
    const mgr = JieBaiMgr.ins();
    const { id, online } = this.data;
    if (!this.selCheck.selected) return mgr.delPrepareBrotherRoleId(id);
    if (!online) return this.refuse('jiebai_cannot_check_no_online_friend');
    const taken = mgr.getOtherMemberCount() + mgr.getPrepareBrotherRoleIds().length;
    if (taken >= JieBaiMgr.MAX_BROTHER_NUM) return this.refuse('jiebai_can_jiebai_max_persons_tip');
    mgr.addPrepareBrotherRoleId(id);
  }
  private refuse(key: string): void {
    this.selCheck.selected = false;
    SN.AMTK(key);
  }
}
