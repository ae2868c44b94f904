/*
 * Shows the holder of one vein and offers the one action that fits: leaving the own vein or
 * fighting for another's. The vein is looked up in the manager by the id the panel was opened
 * with, so a push that changes the holders or the own vein redraws the panel with the new state. A
 * fight goes through several checks first, and the shared challenge step then starts it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { fillRole } from '../../../common/rank/person';
import { sameId } from '../../../engine/ids';
import { GuildMgr } from '../../../guild/GuildMgr';
import * as Net from '../../../ids/netMessages';
import type { Button, Image, Label, ProgressBar } from '../../../platform/ui/controls';
import { LingmaiMgr, type OccupiedVein } from './LingmaiMgr';
import { tellProtection } from './LingmaiMsgHdlr';
import { LingmaiUtil } from './LingmaiUtil';

/** Who holds a vein: another one can be fought for it, the own one left. */
export class LingmaiConfirmUI extends PanelUILayer<{ mountainId: number }> {
  readonly pskinName = 'lingmaiConfirmUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_LINGMAI_MineInfoNty, Net.NetMsg_LINGMAI_MineUserInfoNty];
  declare bgComp: BgComp;
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare hpBar: ProgressBar;
  declare hpLabel: Label;
  declare battleBtn: Button;
  declare leaveBtn: Button;
  private readonly mgr = LingmaiMgr.ins();

  private get vein(): OccupiedVein | undefined {
    return this.mgr.getMountainInfo(this.data.mountainId);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.battleBtn, () => this.battle());
    this.bindTap(this.leaveBtn, () => this.leave());
    if (!this.vein) this.requestMsg(Net.NetMsg_LINGMAI_MineList, undefined);
  }
  protected override refresh(): void {
    const isOwn = this.mgr.isMyMountain(this.data.mountainId);
    this.leaveBtn.visible = isOwn;
    this.battleBtn.visible = !isOwn;
    // A vein missing from the manager's list has no holder to show. Closing is put off by a timer
    // so that it does not happen in the middle of this redraw.
    if (this.vein) this.showHolder(this.vein);
    else this.after(0, () => this.close()); // nobody holds it any more
  }
  private showHolder({ imageInfo }: OccupiedVein): void {
    // A holder may come without imageInfo; the defaults then give an empty name and zeros instead
    // of an error.
    const { name = '', lv = 0, career = 1, fc = 0, lmtHp = 0, totalHp = 0 } = imageInfo ?? {};
    fillRole(this, { name, lv, career, fc }, { lv: 'Lv.' });
    show(false, this.hpBar.labelDisplay);
    this.hpBar.maximum = 100;
    // For 300 of 1200 the bar stands at 25. A total of 0 would divide by zero, so the bar is empty
    // then.
    this.hpBar.value = totalHp ? (lmtHp / totalHp) * 100 : 0;
    this.hpLabel.text = `${lmtHp}/${totalHp}`;
  }

  /**
   * The first check that fails tells its own tip and leaves the panel open. Only a fight that is
   * really asked for closes it.
   */
  private battle(): void {
    const { vein } = this;
    if (!vein) return;
    const cd = this.mgr.getCdLeft();
    const guildId = vein.imageInfo?.guildId ?? 0;
    if (cd > 0) return SN.AMT(SN.GS('lingmai_challenge_cd_tip').replace('NUM', String(Math.floor(cd))));
    // A holder without a guild gets id 0 above. Asking hasGuild first keeps a role without a guild
    // from counting as that holder's fellow member.
    if (GuildMgr.ins().hasGuild() && sameId(guildId, GuildMgr.ins().getGuildId())) return SN.AMTK('lingmai_same_guild_tip');
    if (tellProtection(vein.protectTick)) return;
    LingmaiUtil.challenge(this.data.mountainId);
    this.close();
  }
  private leave(): void {
    this.requestMsg(Net.NetMsg_LINGMAI_LeaveMine, undefined);
    this.close();
  }
}
