/*
 * Sets up the shared treasure-hunt panel for rings by handing it an activity, the ring hunt's
 * table of prizes and prices, a skin and the key of its description.
 */
import { XunBaoBaseUI } from '../../../activity/base/draw/XunBaoBaseUI';
import { Activity_KaifuMagicRingTreasure } from '../../../ids/activities';
import { MagicRingTreasureCfg } from './MagicRingTreasureCfg';

/** The treasure hunt for magic rings and their chips. */
export class MagicRingTreasureUI extends XunBaoBaseUI {
  protected readonly cfg = MagicRingTreasureCfg.ins();

  constructor() {
    super({ activityId: Activity_KaifuMagicRingTreasure });
  }
  protected override getSkinName(): string {
    return 'magicRingTreasureUISkin';
  }
  protected getDescKey(): string {
    return 'mojie_xunbao_desc';
  }
}
