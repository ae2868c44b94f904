/*
 * Shows the CQZD ranking in two parts that one push fills: the first entry goes to the head of the
 * panel as holder of the summit, the others become the rows below it. The panel asks for the
 * ranking when it is set up and keeps none of it. Rewards come from CQZDCfg, where place 0 is the
 * summit.
 */
import { SN } from '../../../boot/SN';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { num2ChineseStr } from '../../../common/numerals';
import { serverOf } from '../../../common/rank/person';
import { RankListUI } from '../../../common/rank/RankListUI';
import { sameId } from '../../../engine/ids';
import type { Messages } from '../../../ids/messages';
import { NetMsg_CQZD_onCqzdRankNty, NetMsg_CQZD_ViewCqzdRank } from '../../../ids/netMessages';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { RewardCellsRow } from '../../../pve/RewardCellsRow';
import { RoleMgr } from '../../../role/RoleMgr';
import { CQZDCfg } from './CQZDCfg';

/**
 * Counts the places below the summit only, so up to 51 entries of a push are used.
 */
const DISPLAY_RANK_CNT = 50;
/**
 * The last own place that is shown as a number: 50 still reads as a place, 51 as not listed.
 */
const OUT_OF_RANGE = 50;

type Person = Messages['CqzdRankNty']['ranks'][number];
/**
 * The panel and its rows name these labels alike, so fillPerson can take either of them as it is.
 */
interface PersonParts {
  nameLabel: Label;
  serverLabel: Label;
  scoreLabel: Label;
}
/**
 * Without a person the labels are emptied, so nothing of an earlier holder or of a reused row
 * stays visible.
 */
function fillPerson({ nameLabel, serverLabel, scoreLabel }: PersonParts, person: Person | undefined): void {
  nameLabel.text = person?.name ?? '';
  serverLabel.text = person ? serverOf(person.roleId) : '';
  scoreLabel.text = person ? String(person.score) : '';
}

/** Who holds the summit, and the places below; `currentFlag` is told to the server. */
export class CQZDRankUI extends RankListUI<{ currentFlag: boolean }> {
  readonly pskinName = 'cqzdRankUISkin';
  declare titleImg: Image;
  declare nameLabel: Label;
  declare serverLabel: Label;
  declare scoreLabel: Label;
  declare scoreTitleLabel: Label;
  declare rewardItemList: Parts<ItemCell, 4>;
  declare selfScoreLabel?: undefined;

  protected override initCommon(): void {
    super.initCommon();
    // Clears the head until the first push arrives.
    this.showSummit(undefined);
    this.showSummitRewards();
    this.showRanking({
      ask: NetMsg_CQZD_ViewCqzdRank,
      params: { currentFlag: this.data.currentFlag },
      push: NetMsg_CQZD_onCqzdRankNty,
      // Entry 0 is the summit and is left out, so the index of an entry is also its place: of 60
      // entries, those at 1 to 50 become places 1 to 50 and the last nine are dropped.
      rows: ({ ranks }) => ranks.slice(1, DISPLAY_RANK_CNT + 1).map((info, i) => ({ rank: i + 1, info })),
      own: ({ myRank }) => [myRank],
      place: { to: OUT_OF_RANGE, ordinal: true },
      ir: CQZDRankItem_IR,
      irsn: 'cqzdrank_item01',
    });
    // Comes after showRanking because showSummit may have to replace the text for the own place
    // that the ranking has put in.
    this.addNetMsgHdlr(NetMsg_CQZD_onCqzdRankNty, ({ ranks }) => this.showSummit(ranks[0]));
  }
  /** A role id of 0 stands for nobody. */
  private showSummit(top1: Person | undefined): void {
    const holder = top1?.roleId ? top1 : undefined;
    fillPerson(this, holder);
    this.scoreTitleLabel.visible = !!holder;
    const isOwn = !!holder && sameId(holder.roleId, RoleMgr.ins().getRoleId());
    if (isOwn && this.selfRankLabel) this.selfRankLabel.text = SN.GS('cqzd_summit'); // it has no place among those below
  }
  private showSummitRewards(): void {
    const rewards = CQZDCfg.ins().getRankRewardByRank(0);
    const cells = this.rewardItemList;
    RewardItemUtil.initRewardItem(rewards, cells);
    // Cell i stands for reward i, so a tap opens the details by the same index.
    cells.forEach((cell, i) => {
      cell.nameLabel.visible = false;
      cell.iconImg.aett(() => RewardItemUtil.showItemDetail(rewards, i));
    });
    // The first summit reward has to be the title item: its id names the picture here, and
    // getCQZDTitleId derives the title worn on the map from the same entry.
    this.titleImg.source = rewards[0] ? `resource/image/title/${rewards[0][0]}.png` : '';
  }
}

/** A place below the summit, and what it wins. */
export class CQZDRankItem_IR extends RewardCellsRow<{ rank: number; info?: Person }> {
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare serverLabel: Label;
  declare scoreLabel: Label;
  declare rewardItemList: Parts<ItemCell, 4>;

  protected get cells(): readonly ItemCell[] {
    return this.rewardItemList;
  }
  override dataChanged(): void {
    const { rank, info } = this.data;
    this.rankLabel.text = SN.GS('di') + num2ChineseStr(rank) + SN.GS('ming');
    fillPerson(this, info);
    this.showRewards(CQZDCfg.ins().getRankRewardByRank(rank));
  }
}
