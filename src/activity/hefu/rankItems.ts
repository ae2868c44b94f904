/*
 * Fills in the hooks of the shared ranking row for three rankings: the key of its tip and the
 * table of its rewards. PlaceRow sits between them and the base row, so all three write fighting
 * capacity through getFcValueStr. The refining pot's row also swaps the source of its ranks for
 * the ranking between servers and writes its own tip after the base has drawn.
 */
import { getFcValueStr } from '../../common/uiFormat';
import { Activity_HefuLianyaoRank } from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuConsumeRankItem_IR } from './HefuConsumeRankItem_IR';
import { HefuLianyaoRankCfg } from './HefuLianyaoRankCfg';
import { HefuMasterRankCfg } from './HefuMasterRankCfg';
import type { HefuRankTable } from './HefuRankTable';
import { HefuRechargeRankCfg } from './HefuRechargeRankCfg';

type RankRow = Messages['ActivityRankRow'];

export abstract class PlaceRow extends HefuConsumeRankItem_IR {
  protected override getFcText(fc: number): string {
    return getFcValueStr(fc);
  }
}
/** What places of the recharge ranking win. */
export class HefuRechargeRankItem_IR extends PlaceRow {
  protected override readonly tipKey = 'hefu_recharge_paiming_tip';
  protected override getCfg(): HefuRankTable {
    return HefuRechargeRankCfg.ins();
  }
}
/** What places by score win. */
export class HefuMasterRankItem_IR extends PlaceRow {
  protected override readonly tipKey = 'hefu_rank_cond';
  protected override getCfg(): HefuRankTable {
    return HefuMasterRankCfg.ins();
  }
}

/** Players of several servers stand in one ranking. Empty for a vacant place. */
export const nameWithServer = ({ name, serverId }: RankRow): string => name && `${name}.s${serverId}`;
/** What places of the refining pot's ranking win. */
export class SubHefuLianyaoRankItem extends PlaceRow {
  protected override readonly tipKey = 'hefu_lianyao_paiming_tip';
  protected override getCfg(): HefuRankTable {
    return HefuLianyaoRankCfg.ins();
  }
  protected override getRanks(): readonly RankRow[] {
    const rows = HefuActivityMgr.ins().getCommonCrossRankRanks(Activity_HefuLianyaoRank);
    // Spreading makes new rows, so the manager's own rows keep the bare name. Name Ann on server 3
    // becomes Ann.s3 here.
    return rows.map((row) => ({ ...row, name: nameWithServer(row) }));
  }
  override dataChanged(): void {
    super.dataChanged();
    // Has to follow super.dataChanged(), so that this text is the one that stays in the label.
    this.tipLabel.htmlText = this.getTip(this.getBand());
  }
}
