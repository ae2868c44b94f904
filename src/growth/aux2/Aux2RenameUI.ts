/*
 * Lets the player type a new name for one companion and sends it to the server. The input starts
 * with the current name from `data`, and `rename` checks the text before it sends the request and
 * closes the panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_AUX2_onAux2ChangeName } from '../../ids/netMessages';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, TextInput } from '../../platform/ui/controls';

/** Gives a companion a name. */
export abstract class Aux2RenameUI extends PanelUILayer<{ auxType: number; typeId: number; name: string }> {
  /** Characters, however many bytes they take. */
  static readonly NAME_MAX_BYTE = 6;
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare nameInput: TextInput;
  declare confirmBtn: Button;
  declare cancelBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.confirmBtn, () => this.rename());
    this.nameInput.text = this.data.name;
  }
  private rename(): void {
    const { auxType, typeId, name: oldname } = this.data;
    const name = this.nameInput.text;
    // Each failed check shows its own tip and returns, so the panel stays open with the text still
    // in it.
    if (!name) return SN.AMTK('please_input_name');
    // Six is still allowed and seven is refused. `length` counts UTF-16 units, so a character
    // outside the basic plane, such as many emoji, takes two.
    if (name.length > Aux2RenameUI.NAME_MAX_BYTE) return SN.AMTK('name_too_long');
    if (name === oldname) return SN.AMTK('same_name');
    NetMsgHdlr.ins().requestMsg(NetMsg_AUX2_onAux2ChangeName, { auxType, typeId, name });
    // Closes at once, without waiting for the answer.
    this.close();
  }
}
