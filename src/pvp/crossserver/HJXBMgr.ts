import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';

/** The HJXB event. pending: all but what maps ask */
export class HJXBMgr {
  static ins = single(() => new HJXBMgr());
  private layer = 0;
  /** Floors count from 1. */
  setCurLayer(layer: number): void {
    this.layer = layer;
  }
  getCurLayer = (): number => this.layer;
  /** pending: the maps of the floors */
  getSceneMapId = (_layer: number): number => 0;
  /** How many of each key the role holds. */
  getSilverKey = (): number => 0;
  getGodKey = (): number => 0;
  getUniversalKey = (): number => 0;
  /** The key that opens every chest. */
  getUniversalKeyItemId(): number {
    return 0;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getHJXBEndNty(): Messages['KFHuanjingEndNty'] | null {
    return null;
  }
  clearHJXBEndNty(): void {}
}
