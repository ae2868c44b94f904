/*
 * Small overlay for the barbecue map that shows how many roasts are left, with a button for the
 * rules and one for leaving. The count is read from GuildBarbecueMgr at each refresh and nothing
 * is kept here.
 */
import { SN } from '../../boot/SN';
import { GuildBarbecueMgr } from '../../guild/barbecue/GuildBarbecueMgr';
import { NetMsg_GUILDBARBECUE_onMyInfoNty } from '../../ids/netMessages';
import { Panel_SysDescUI } from '../../ids/panels';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { leaveSpecialMap } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The guild's barbecue. */
export class MainGuildBarbecueUI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildBarbecueUISkin';
  /**
   * The class registers no handler of its own; a further message that changes the count belongs in
   * this list.
   */
  protected override readonly redrawsOn = [NetMsg_GUILDBARBECUE_onMyInfoNty];
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare infoGrp: Group;
  declare infoLabel: Label;
  declare rightSysGrp: Group;
  declare returnBtn: Button;

  protected groups(): OverlayGroups {
    const { leftTopSysGrp, infoGrp, rightSysGrp } = this;
    return { right: [rightSysGrp, infoGrp], bottom: [rightSysGrp], hidden: [leftTopSysGrp, infoGrp, rightSysGrp] };
  }
  protected override initCommon(): void {
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'guild_barbecue_sys_desc' });
    this.bindTap(this.returnBtn, leaveSpecialMap);
  }
  /** Roasts that may still be eaten. */
  protected override refresh(): void {
    // Replaces just the first NUM, so the translated text should contain it once. A count of 3
    // puts 3 in its place.
    this.infoLabel.text = SN.GS('guild_barbecue_left_times').replace('NUM', String(GuildBarbecueMgr.ins().getUseToastLeftTimes()));
  }
}
