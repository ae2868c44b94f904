/*
 * Fits the shared draw panel to one activity by giving it the activity's id, the settings, the
 * skin and the key of the description; the drawing itself stays with the base class.
 */
import { XunBaoBaseUI } from '../../../activity/base/draw/XunBaoBaseUI';
import { Activity_KaifuTianshuTreasure } from '../../../ids/activities';
import { TianshuTreasureCfg } from './TianshuTreasureCfg';

/** Draws chips of books, and what they are cultivated with. */
export class TianshuTreasureUI extends XunBaoBaseUI {
  protected readonly cfg = TianshuTreasureCfg.ins();

  constructor() {
    super({ activityId: Activity_KaifuTianshuTreasure });
  }
  protected override getSkinName(): string {
    return 'tianshuTreasureUISkin';
  }
  protected getDescKey(): string {
    return 'tianshu_xunbao_desc';
  }
}
