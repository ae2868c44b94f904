/*
 * Hosts the tabs of boxFamily, one for each activity that LuckyBoxNewUtil reports as running.
 */
import { NetMsg_FESTIVALSCHOOLOPEN_onKaifuTripleRechargeGiftNty } from '../../../ids/netMessages';
import { openChanges } from '../../base/CommonActivityHubUI';
import { RankFamilyUI } from '../../kaifu/rank/RankFamilyUI';
import { boxFamily } from './boxFamily';
import { LuckyBoxNewUtil } from './LuckyBoxNewUtil';

export class LuckyBoxNewUI extends RankFamilyUI {
  /**
   * Making the recharge closes its activity, so that push has to redraw the tabs too.
   */
  protected override readonly redrawsOn = [...openChanges, NetMsg_FESTIVALSCHOOLOPEN_onKaifuTripleRechargeGiftNty];
  protected readonly family = boxFamily;

  override get pskinName(): string {
    return 'consumeRankUISkin';
  }
  protected override getActivityIds(): number[] {
    return LuckyBoxNewUtil.getOpenedActivityIds();
  }
  protected override askedTab(): number {
    // No data, or a tabType of 0, leads to the first tab, 613.
    return (this.data && this.data.tabType) || boxFamily.tabs[0]!;
  }
}
