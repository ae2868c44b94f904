import { BattlePlayer } from '../../battle/BattlePlayer';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { PetCaptureMgr } from '../../battle/PetCaptureMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { LocalMsg_PETCAPTURE_showCaptureBtn, LocalMsg_QUICKUSE_PAUSE } from '../../ids/localMessages';
import { NetMsg_PETCAPTURE_PetCapture } from '../../ids/netMessages';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { HudSection } from './HudSection';
import { AUTO_PET_CAPTURE_TICK } from './values';

/** Captures the pet that has shown itself: on a tap, or automatically for owners of the life-long card. */
export class PetCapture extends HudSection {
  /** The countdown runs; it stands still in battles and outside of the world. */
  private auto_pet_capture_flag = false;
  /** Seconds. */
  private auto_pet_capture_tick = 0;
  /** The server has not answered yet. */
  private asked = false;

  /** Whether a pet waits for a tap. */
  canCapture(): boolean {
    return !this.asked && PetCaptureMgr.ins().canCapture();
  }

  refreshPetCapture(): void {
    const auto = PetCaptureMgr.ins().canAutoPetCapture();
    this.hud.petCaptureAutoGrp.visible = auto;
    if (!auto || !this.canCapture()) return;
    this.auto_pet_capture_flag = true;
    this.auto_pet_capture_tick = AUTO_PET_CAPTURE_TICK;
    this.showTick();
  }
  /** `dt`: seconds. */
  updateAutoPetCapture(dt: number): void {
    if (!this.auto_pet_capture_flag || BattlePlayer.ins().isInBattle() || !SceneUtil.isInMainScene()) return;
    this.auto_pet_capture_tick -= dt;
    this.showTick();
    if (this.auto_pet_capture_tick > 0) return;
    this.capture();
    this.auto_pet_capture_tick = 0;
  }
  private showTick(): void {
    this.hud.petCaptureTickLabel.text = `${Math.max(Math.floor(this.auto_pet_capture_tick), 0)}s`;
  }

  capture(): void {
    this.auto_pet_capture_flag = false;
    const petId = PetCaptureMgr.ins().getPetId();
    if (petId <= 0 || this.asked) return;
    this.asked = true;
    this.hud.petCaptureBtn.visible = false;
    SN.DLM(LocalMsg_QUICKUSE_PAUSE);
    const answered = ({ isSuc }: { isSuc: boolean }): void => {
      this.asked = false;
      GuajiTrigger.ins().triggerPetCapture(petId, isSuc);
    };
    NetMsgHdlr.ins().requestMsg(NetMsg_PETCAPTURE_PetCapture, undefined, answered, null, () => (this.asked = false));
  }

  override listen(): void {
    this.hud.addLocalMsgListener(LocalMsg_PETCAPTURE_showCaptureBtn, () => {
      this.hud.tips.refreshTipBtnGrp1();
      this.refreshPetCapture();
    });
  }
}
