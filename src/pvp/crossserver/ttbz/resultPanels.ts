import { type EventResult, EventResultUI, toRewards } from '../../../common/event/EventResultUI';
import type { Messages } from '../../../ids/messages';
import type { ChampionsCell } from './ChampionsCell';

/** The last place that is told. */
export const MAX_RANK = 100;
interface Ended {
  tianting_end_nty: Messages['TiantingEndNty'];
}

/** How the qualifying rounds ended for the role. */
export class TTBZRewardUI extends EventResultUI<Ended> {
  override readonly pskinName = 'ttbzRewardUISkin';
  protected override readonly strip = { irsn: 'reward_item19', gap: 12, columns: 5 };

  protected override result(): EventResult {
    const { ownerRank: rank, ownerScore: score, reward } = this.data.tianting_end_nty;
    return { own: { rank, lastRank: MAX_RANK, score }, rewards: [toRewards(reward)] };
  }
}

/** Who has won the finals, and what they have brought the role. */
export class TTBZRewardFinalUI extends EventResultUI<Ended> {
  override readonly pskinName = 'ttbzRewardFinalUISkin';
  declare championsComp: ChampionsCell;

  protected override result(): EventResult {
    return { rewards: [toRewards(this.data.tianting_end_nty.reward)] };
  }
  protected override refresh(): void {
    super.refresh();
    this.championsComp.show(this.data.tianting_end_nty.king);
  }
}
