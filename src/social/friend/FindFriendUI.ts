/*
 * Asks for a name and sends the request to follow that role. The button and the submit event of
 * the input lead to the same method, which checks the input and the limit before anything goes to
 * the server.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_FRIEND_onAddBuddyByName } from '../../ids/netMessages';
import { Ev_Submit } from '../../platform/events';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, TextInput } from '../../platform/ui/controls';
import { Friend_Attention, FriendMgr } from './FriendMgr';

/** Follows a role by its name. */
export class FindFriendUI extends PanelUILayer {
  readonly pskinName = 'findFriendUISkin';
  declare bgComp: BgComp;
  declare bkImg: SceneNode;
  declare nameInput: TextInput;
  declare followBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.followBtn, () => this.follow());
    this.nameInput.on(Ev_Submit, () => this.follow());
  }
  private follow(): void {
    const name = this.nameInput.text;
    // Counted anew at each attempt from the stored relations. With 50 followed roles the request
    // is refused here, with 49 it still goes out.
    const followed = FriendMgr.ins().getAllBuddyInfo(Friend_Attention).length;
    if (!name) SN.AMTK('please_input_name');
    else if (followed >= FriendMgr.MAX_ATTENTION) SN.AMTK('friend_your_attention');
    else this.requestOnce(NetMsg_FRIEND_onAddBuddyByName, { name }, () => SN.AMTK('friend_attention_success'));
  }
}
