import { NetTimer } from '../../app/NetTimer';
import { sceneMaps } from '../../app/sceneMaps';
import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { Scene_KuafuMarry2 } from '../../ids/scenes';
import { singleState } from '../../platform/single';

/** The phases in which the hall is open. */
export const Marry_Hall = 3;
export const Marry_Ceremony = 4;

const fresh = () => ({ event: SN.PBMSG('CrossMarryActInfoNty'), marryStartTime: 0, hall: SN.PBMSG('MarrySceneInfoNty'), sugerDrawCount: 0 });

/** The cross-server wedding, as the server last told it. pending: enrolment, scores, tasks and the welcome */
export class KuafuMarryMgr {
  static ins = singleState(() => new KuafuMarryMgr());
  private told = fresh();
  clear(): void {
    this.told = fresh();
  }

  initActInfo(event: Messages['CrossMarryActInfoNty']): void {
    this.told.event = event;
    if (event.state === Marry_Hall) this.told.marryStartTime = event.nextStateTick;
  }
  isOpen = (): boolean => this.told.event.state > 0 && this.told.event.closeTime > NetTimer.ins().getServerTime();
  /** 1 enrolment, 2 welcome, then `Marry_...`. */
  getState = (): number => this.told.event.state;
  /** Server times; the first is still known once the ceremony runs. */
  getMarryStartTime = (): number => this.told.marryStartTime;
  getHallCloseTime = (): number => this.told.event.closeTime;

  initSceneInfo(scene: Messages['MarrySceneInfoNty']): void {
    if (scene.sceneId === sceneMaps[Scene_KuafuMarry2]) this.told.hall = scene;
  }
  /** The stage of the candies that is reached, and the way to the next one. */
  getSugerState = (): number => this.told.hall.state;
  getSugerExp = (): number => this.told.hall.score;
  /** Candies that the role has picked up in the hall. */
  getSugerDrawCount = (): number => this.told.sugerDrawCount;
  setSugerDrawCount(count: number): void {
    this.told.sugerDrawCount = count;
  }
}
