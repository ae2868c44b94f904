/*
 * Shows one fisher of the room as a row of a list, and opens that fisher's creel when the rob
 * button is tapped. toScrollerItemData packs the values for a row, dataChanged draws them, and a
 * tap asks the server first and opens the panel from the reply.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { openPanel } from '../../common/openPanel';
import { serverName } from '../../common/rank/person';
import { RoleCfg } from '../../boot/RoleCfg';
import { bindTouchAction } from '../../boot/touch';
import { sameId } from '../../engine/ids';
import { NetMsg_KUAFUFISHERY_FishingLook } from '../../ids/netMessages';
import { Panel_KuafuFisheryLook } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { type Button, ItemRenderer, type Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import type { HeadComp } from './HeadComp';

export interface Fisher {
  roleId: number;
  score: number;
  /** From 1. */
  rank: number;
  name: string;
  career: number;
}

/** Somebody in the room, whose creel may be robbed. */
export class KuafuFisheryRoleItem_IR extends ItemRenderer<Fisher> {
  declare rankLabel: Label;
  declare roleComp: HeadComp;
  declare nameLabel: Label;
  declare robBtn: Button;

  /**
   * Score, rank and career are all plain numbers, so the compiler does not notice if two of them
   * are swapped in a call.
   */
  static toScrollerItemData(roleId: number, score: number, rank: number, name: string, career: number): Fisher {
    return { roleId, score, rank, name, career };
  }
  protected override onUIComplete(): void {
    bindTouchAction(this.robBtn);
    // Bound once for the row's life; the handler reads `data` at the tap, so it serves whomever
    // the row shows by then.
    this.robBtn.on(Ev_Tap, () => this.onRobBtnTab());
  }
  override dataChanged(): void {
    const { roleId, rank, name, career } = this.data;
    // Nobody can rob himself, so the own row has no button. It is set for both cases because a
    // reused row may have hidden it before.
    this.robBtn.visible = !sameId(roleId, RoleMgr.ins().getRoleId());
    this.rankLabel.text = String(rank);
    this.roleComp.iconImg.source = RoleCfg.ins().getHeadUrlByProfession(career);
    this.nameLabel.text = serverName(name, roleId);
  }
  private onRobBtnTab(): void {
    const { roleId, name } = this.data; // the row may show somebody else when the reply comes
    NetMsgHdlr.ins().requestMsg(NetMsg_KUAFUFISHERY_FishingLook, { roleId }, () => openPanel(Panel_KuafuFisheryLook, { roleId, nameStr: name }));
  }
}
