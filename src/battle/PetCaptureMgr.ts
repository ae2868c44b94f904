import { NetTimer } from '../app/NetTimer';
import { SN } from '../boot/SN';
import { LocalMsg_PETCAPTURE_showCaptureBtn } from '../ids/localMessages';
import type { Messages } from '../ids/messages';
import { singleState } from '../platform/single';
import { FuliLifeLongCardMgr } from '../shop/card/FuliLifeLongCardMgr';

/** The wild pet that can be captured on the map. */
export class PetCaptureMgr {
  static ins = singleState(() => new PetCaptureMgr());
  private info: Messages['PetCaptureInfoNty'] | null = null;
  /** The HUD knows of it already. */
  private has_msg_nty = false;
  private isSuc = false;

  clear(): void {
    this.info = null;
    this.has_msg_nty = this.isSuc = false;
  }
  init(info: Messages['PetCaptureInfoNty']): void {
    this.info = info;
    this.has_msg_nty = false;
  }
  update_1s(_dt: number): void {
    if (this.has_msg_nty || !this.canCapture()) return;
    this.has_msg_nty = true;
    SN.DLM(LocalMsg_PETCAPTURE_showCaptureBtn, true);
  }
  /** A wild pet is announced and its time has come. */
  canCapture(): boolean {
    return this.getPetId() > 0 && NetTimer.ins().getServerTime() > this.info!.timeUtc;
  }
  /** 0 for none. */
  getPetId(): number {
    return this.info?.petId ?? 0;
  }
  /** With the lifelong card pets are captured automatically. */
  canAutoPetCapture(): boolean {
    return FuliLifeLongCardMgr.ins().hasLifeLongCard();
  }
  /** What the server said to the last capture. */
  setIsSuc(isSuc: boolean): void {
    this.isSuc = isSuc;
  }
  isCaptureSuc(): boolean {
    return this.isSuc;
  }
}
