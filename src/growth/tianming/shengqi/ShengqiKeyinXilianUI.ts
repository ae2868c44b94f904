import { SN } from '../../../boot/SN';
import { LocalMsg_SHENGQI_KeyinXilianLockChange } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { AttrXilianPanel, XILIAN } from '../xilian/AttrXilianPanel';
import { keyinXilian, rollRequest } from './keyinXilian';

/** The engraved attributes of an artifact beside those of the last roll. */
export class ShengqiKeyinXilianUI extends AttrXilianPanel<{ id: number }> {
  readonly pskinName = 'shengqiKeyinXilianUISkin';
  protected override readonly askedOnce = 'shengqi_keyin_change';
  protected readonly line = keyinXilian(
    () => this.data.id,
    (byGold, locks) => this.requestOnce(Net.NetMsg_SHENGQI_KeyinXilian, rollRequest(this.data.id, byGold, locks), undefined, XILIAN),
  );

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_TIANMING_onShengqiInfoNty, () => this.refresh());
  }
  protected tellLock(index: number, lockStatus: boolean): void {
    SN.DLM(LocalMsg_SHENGQI_KeyinXilianLockChange, { index, lockStatus });
  }
  /** Asks before a roll, unless nothing is engraved yet that could be lost. */
  protected override asksBefore(): boolean {
    return this.line.attrs().length > 0;
  }
  protected change(): void {
    this.requestOnce(Net.NetMsg_SHENGQI_KeyinReplace, { shengqiId: this.data.id }, undefined, XILIAN);
  }
}
