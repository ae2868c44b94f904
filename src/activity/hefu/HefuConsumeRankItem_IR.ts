import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import type { RewardList } from '../../common/item/records';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuConsumeRankCfg } from './HefuConsumeRankCfg';
import { type RankBand, RankBand_IR } from '../base/RankBand_IR';

interface Entry {
  /** A row of the reader. */
  id: number;
  activityId: number;
}
interface Cfg {
  getRanking(id: number): readonly [from: number, to: number];
  getDesc(id: number): string;
  getCond(id: number): number;
  getDisplayReward(id: number): RewardList;
}

/** A row of a ranking by what was spent. The festival's has another reader and list. */
export class HefuConsumeRankItem_IR extends RankBand_IR<Entry> {
  protected getCfg(): Cfg {
    return HefuConsumeRankCfg.ins();
  }
  protected getRanks(): readonly Messages['ActivityRankRow'][] {
    return HefuActivityMgr.ins().getRankList(this.data.activityId);
  }
  protected getBand(): RankBand {
    const cfg = this.getCfg();
    const { id } = this.data;
    const [from, to] = cfg.getRanking(id);
    return { from, to, desc: cfg.getDesc(id), rewards: cfg.getDisplayReward(id) };
  }
  /** The key of the text that tells what the place asks for. */
  protected readonly tipKey: string = 'hefu_consume_paiming_tip';
  protected getTip({ desc }: RankBand): string {
    const cond = this.getCfg().getCond(this.data.id);
    return SN.GS(this.tipKey)
      .replace('NUM', String(cond))
      .replace('RANK', () => desc);
  }
}
