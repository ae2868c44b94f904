/*
 * Completes the shared boss screen for the merged server: hefuBosses supplies the data, while this
 * class sends the requests and opens the panels. The reply with the boss list is not read here,
 * since the message handler puts it into HefuBossMgr, where hefuBosses finds it.
 */
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { ActivityBossItem_IR } from '../../base/boss/ActivityBossItem_IR';
import { ActivityBossUI } from '../../base/boss/ActivityBossUI';
import { HefuBossCfg } from './HefuBossCfg';
import { hefuBosses } from './hefuBosses';

export class HefuBossItem_IR extends ActivityBossItem_IR {
  protected readonly event = hefuBosses;
}

/** The bosses of a merged server. */
export class SubHefuBossUI extends ActivityBossUI {
  readonly pskinName = 'subHefuBossUISkin';
  protected readonly event = hefuBosses;
  protected readonly rowIR = HefuBossItem_IR;
  protected readonly rankRewardPanel = Panel.Panel_HefuBossRankRewardUI;
  /**
   * This push brings the number of challenges used, on which the number left depends.
   */
  protected override readonly redrawsOn = [Net.NetMsg_HEFUBOSS_onHefuInfoNty];

  protected reqBossInfo(): void {
    this.requestOnce(Net.NetMsg_HEFUBOSS_ViewHefuBossInfo, undefined, () => this.refresh());
  }
  protected reqRankInfo(bossId: number): void {
    this.requestOnce(Net.NetMsg_HEFUBOSS_ViewHefuBossRank, { bossId }, ({ myRank, myScore, rankList }) => {
      // The id is the one that was asked for, so even a late reply stays tied to its own boss.
      this.showSelf(bossId, myRank, myScore);
      // With nobody ranked yet there is no first entry, and the name passed on is undefined.
      this.showFirst(bossId, rankList[0]?.name);
    });
  }
  protected openKillReward(bossId: number): void {
    // The reward comes from the config by boss id, so no request is needed; a boss without one
    // gives an empty list.
    const open = { rewardData: HefuBossCfg.ins().getKillReward(bossId), tipsTxt: SN.GS('hefu_boss_kill_reward') };
    openPanel(Panel.Panel_FireworksGiftPreViewUI, open);
  }
  protected openRank(bossId: number): void {
    openPanel(Panel.Panel_HefuBossRankUI, { bossId });
  }
}
