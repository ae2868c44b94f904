import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_KUAFUFISHERY_LookFishingScoreRank } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { KuafuFisheryRankItem_IR, LAST_SINGLE_PLACE, type ScoreRank } from './fisheryRows';
import { KuafuFisheryCfg } from './KuafuFisheryCfg';

/** The best fishers of the event, and what each place wins. */
export class KuafuFisheryScoreRankUI extends PanelUILayer {
  readonly pskinName = 'kuafuFisheryScoreRankUISkin';
  declare bgComp?: BgComp;
  declare rankScroller: Scroller;
  private readonly places = new ArrayCollection<ScoreRank>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.rankScroller, { dp: this.places, ir: KuafuFisheryRankItem_IR, irsn: 'kuafufishery_rank_item' });
    this.show([]);
    this.requestMsg(NetMsg_KUAFUFISHERY_LookFishingScoreRank, {}, ({ ranks }) => this.show(ranks));
  }
  /** `ranks`: the best first. All who come after the last single place share a row. */
  private show(ranks: readonly NonNullable<ScoreRank['rankdata']>[]): void {
    const rows = Math.min(KuafuFisheryCfg.ins().getLastRank(), LAST_SINGLE_PLACE + 1);
    this.places.replaceAll(Array.from({ length: rows }, (_, i) => ({ rank: i + 1, rankdata: i < LAST_SINGLE_PLACE ? ranks[i] : undefined })));
  }
}
