/*
 * Draws one applicant and lets the player accept or refuse. Both buttons go through answer, which
 * sends the role's id and then shows a tip with the name. Accepting also asks for the guild's info
 * anew, since the guild has gained a member. The row does not remove itself; GuildApplicantUI
 * redraws the list after either answer.
 */
import { PanelRow } from '../../app/PanelRow';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { fillRole } from '../../common/rank/person';
import * as Net from '../../ids/netMessages';
import { escapeText } from '../../platform/text/markup';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import type { GuildApplicant } from '../GuildTmpMgr';

/** Somebody who would like to join the guild. */
export class GuildApplicantItem_IR extends PanelRow<GuildApplicant> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare contributeLabel: Label;
  declare fcLabel: Label;
  declare refuseBtn: Button;
  declare agreeBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.headImg, () => RoleDetailUI.doOpenOther(this.data.roleId));
    this.bindTap(this.refuseBtn, () => this.answer(Net.NetMsg_GUILD_RefuseGuildApplicant, 'guild_refuse_applicant'));
    this.bindTap(this.agreeBtn, () =>
      this.answer(Net.NetMsg_GUILD_AcceptGuildApplicant, 'guild_agree_applicant', () =>
        NetMsgHdlr.ins().requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined),
      ),
    );
  }
  override dataChanged(): void {
    const { name, career, fighting, contribute } = this.data;
    fillRole(this, { name, career, fc: fighting });
    this.contributeLabel.text = String(contribute);
  }
  private answer(
    id: typeof Net.NetMsg_GUILD_RefuseGuildApplicant | typeof Net.NetMsg_GUILD_AcceptGuildApplicant,
    tip: string,
    after?: () => void,
  ): void {
    // Taken before the request, because the list may have given this row to another applicant by
    // the time the tip is shown.
    const { roleId, name } = this.data;
    this.requestOnce(id, { roleId }, () => {
      // A function as replacement keeps dollar signs in the name literal.
      SN.AMT(SN.GS(tip).replace('NAME', () => escapeText(name)));
      after?.();
    });
  }
}
