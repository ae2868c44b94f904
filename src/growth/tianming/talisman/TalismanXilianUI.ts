/*
 * Compares a talisman's present attributes with those of its last roll, and lets the player roll
 * again or take the new ones. The slot and the talisman's id come with the panel's data. Server
 * messages about talismans redraw it, and each change of a lock is told to the tab behind it.
 */
import { SN } from '../../../boot/SN';
import { LocalMsg_TALISMAN_XilianLockChange } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import type { Image } from '../../../platform/ui/controls';
import { AttrXilianPanel, XILIAN } from '../xilian/AttrXilianPanel';
import { rollRequest, talismanXilian } from './talismanXilian';

/** The attributes of a worn talisman beside those of its last roll. */
export class TalismanXilianUI extends AttrXilianPanel<{ selIndex: number; fabaoId: number }> {
  readonly pskinName = 'talismanXilianUISkin';
  declare xilianDescImg: Image;
  protected readonly line = talismanXilian(
    () => this.data.selIndex,
    (byGold, locks) => this.requestOnce(Net.NetMsg_Talisman_onFabaoXilian, rollRequest(this.data.selIndex, byGold, locks), undefined, XILIAN),
  );

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.xilianDescImg, Panel_SysDescUI, { key: 'fabao_xilian_desc' });
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [Net.NetMsg_Talisman_onTalismanInfoNty, Net.NetMsg_Talisman_onFabaoXilian, Net.NetMsg_Talisman_onFabaoUpdateXilian])
      this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected tellLock(index: number, lockStatus: boolean): void {
    SN.DLM(LocalMsg_TALISMAN_XilianLockChange, { index, lockStatus });
  }
  /**
   * Names the talisman by its own id, whereas a roll is built from the slot. Both requests carry
   * the key XILIAN.
   */
  protected change(): void {
    this.requestOnce(Net.NetMsg_Talisman_onFabaoUpdateXilian, { id: this.data.fabaoId }, undefined, XILIAN);
  }
}
