/*
 * Gives the treasure hunt for magic devices its skin, description and settings, and leaves the
 * rest to the base class.
 */
import { XunBaoBaseUI } from '../../../activity/base/draw/XunBaoBaseUI';
import { Activity_KaifuMagicDeviceTreasure } from '../../../ids/activities';
import { MagicDeviceTreasureCfg } from './MagicDeviceTreasureCfg';

export class MagicDeviceTreasureUI extends XunBaoBaseUI {
  /**
   * Filled in after super() returns, so the base constructor can't use it yet.
   */
  protected readonly cfg = MagicDeviceTreasureCfg.ins();

  /** The town's icon names no activity. */
  constructor(data?: { activityId: number }) {
    super(data ?? { activityId: Activity_KaifuMagicDeviceTreasure });
  }
  protected override getSkinName(): string {
    return 'magicDeviceTreasureUISkin';
  }
  protected getDescKey(): string {
    return 'moqi_xunbao_desc';
  }
}
