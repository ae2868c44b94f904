/*
 * Builds the lines of a list that tells how points are earned: first the recharge steps, then the
 * tasks. Amounts and texts come from NationalDayHighCfg, the player's progress from
 * NationalDayHighMgr, and lineOf turns both into one shape of line.
 */
import { StrUtil } from '../../../boot/StrUtil';
import { SN } from '../../../boot/SN';
import { Activity_FestivalNationalDayHigh } from '../../../ids/activities';
import { CustomDescScroller_IR, type DescLine, DescLinesUI } from '../CustomDescScrollerUI';
import { NationalDayHighCfg } from './NationalDayHighCfg';
import { NationalDayHighMgr } from './NationalDayHighMgr';

export class NationHighDescItem_IR extends CustomDescScroller_IR {}

/**
 * The count shown is capped at the need while isGot compares the full value: 70 of 50 reads
 * (50/50) and is got, 30 of 50 reads (30/50) and is not.
 */
const lineOf = (text: string, have: number, need: number, points: number): DescLine => ({
  contentText: `${text}(${Math.min(have, need)}/${need}):`,
  progressText: points + SN.GS('nation_high_point'),
  isGot: have >= need,
});

/** What brings points, and what of it is done. */
export class NationalHighDescUI extends DescLinesUI<{ activityId: number } | void> {
  readonly pskinName = 'nationalHighDescUISkin';

  protected override getItemIR(): typeof NationHighDescItem_IR {
    return NationHighDescItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'national_high_desc_item';
  }
  protected getLines(): DescLine[] {
    const cfg = NationalDayHighCfg.ins();
    const mgr = NationalDayHighMgr.ins();
    const activityId = this.data?.activityId || Activity_FestivalNationalDayHigh;
    // Each step is measured against the same recharged total, so one recharge can fulfil several
    // lines.
    const recharges = cfg.getAllRechIds(activityId).map((id) => {
      const rmb = cfg.getRmb(id);
      return lineOf(StrUtil.ins().getParamStr('qixi_totalrech_totalrech', rmb), mgr.getRmb(activityId), rmb, cfg.getPoint(id));
    });
    const tasks = cfg
      .getAllTaskIds(activityId)
      .map((id) => lineOf(cfg.getTaskDesc(id), mgr.getTaskProgress(id, activityId), cfg.getTaskCond(id), cfg.getTaskPoint(id)));
    return [...recharges, ...tasks];
  }
}
