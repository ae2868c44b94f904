/*
 * Draws the rows of the two cross-server rankings and of the growth rewards. A shared base row
 * writes place, name, stripe, score and rewards, and asks its subclass for three things: the label
 * for the score, the score itself and the rewards of a place. Rewards are looked up in the tables
 * by place, so the entries from the server carry only the player and his figure.
 */
import { PanelRow } from '../../../app/PanelRow';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { RewardList } from '../../../common/item/records';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { REWARD_COLORS } from '../../../common/rank/place';
import type { Image, Label, Scroller } from '../../../platform/ui/controls';
import { CrossServerCsmRankCfg, CrossServerFcRankCfg } from './crossServerCfgs';

export interface RankEntry {
  rank: number;
  name: string;
  serverId: number;
}
/** A player of a ranking as the list wraps him. */
export interface RankRow<Entry extends RankEntry> {
  metadata: Entry;
}
const NAME_COLOR = REWARD_COLORS[3];
const FIGURE_COLOR = 0xff8400;

/** A place in a race of several servers, with what it wins. */
abstract class CrossServerRow<Entry extends RankEntry> extends PanelRow<RankRow<Entry>> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare rewardScroller: Scroller;

  /**
   * A getter, so that the label is looked up while drawing, when the skin's parts are there, and
   * not while the object is built.
   */
  protected abstract get figure(): Label;
  protected abstract scoreOf(entry: Entry): number;
  protected abstract rewardOf(place: number): RewardList;
  /** Whether the row has a ground of its own. */
  protected isStriped(place: number): boolean {
    // Odd places are striped. That suits pages of an even length: with 8 rows, page 2 begins at
    // place 9, which is odd again.
    return place % 2 === 1;
  }
  override dataChanged(): void {
    const { metadata: entry } = this.data;
    const { rank, name, serverId } = entry;
    this.bgImg.source = this.isStriped(rank) ? '147neirongdi' : '';
    this.rankLabel.text = String(rank);
    // Place 1 takes the colour at index 0, place 2 the one at index 1; places past the end of the
    // list share the colour at index 3.
    this.rankLabel.textColor = REWARD_COLORS[rank - 1] ?? REWARD_COLORS[3];
    this.nameLabel.text = `${name}.S${serverId}`;
    this.nameLabel.textColor = NAME_COLOR;
    // The score goes into a label that has a different name in each skin, which is why it is
    // reached through the getter.
    this.figure.text = String(this.scoreOf(entry));
    this.figure.textColor = FIGURE_COLOR;
    const look = { irsn: 'rankReward_item01', ir: RewardAuxItem_IR, gap: 6 };
    rewardStrip(this.rewardScroller, this.rewardOf(rank), look);
  }
}

export interface CsmEntry extends RankEntry {
  gold: number;
}
export class RankRewardItem_IR extends CrossServerRow<CsmEntry> {
  declare csmGoldLabel: Label;
  protected get figure(): Label {
    return this.csmGoldLabel;
  }
  protected scoreOf({ gold }: CsmEntry): number {
    return gold;
  }
  protected rewardOf(place: number): RewardList {
    return CrossServerCsmRankCfg.ins().getReward(place);
  }
}

export interface FcEntry extends RankEntry {
  fc: number;
}
/** Rows of a page. Each page begins with a striped row. */
export const FC_PAGE = 7;
export class FcRankItem_IR extends CrossServerRow<FcEntry> {
  declare fcUpLabel: Label;
  protected get figure(): Label {
    return this.fcUpLabel;
  }
  protected scoreOf({ fc }: FcEntry): number {
    return fc;
  }
  protected rewardOf(place: number): RewardList {
    return CrossServerFcRankCfg.ins().getFcRankReward(place);
  }
  protected override isStriped(place: number): boolean {
    // Counts within the page, because 7 is odd: place 8 opens page 2 and gives 8 % 7 = 1, striped,
    // whereas plain parity would leave it bare.
    return (place % FC_PAGE) % 2 === 1;
  }
}

/** What gaining so much fighting capacity brings. */
export class FcUpRewardItem_IR extends ClaimRow_IR {
  declare fcUpLabel: Label;
  /**
   * Typed as undefined to state that rows of this kind come without such a button.
   */
  declare goBtn?: undefined;
  protected override readonly opensPacks = true;
  protected override get goalLabel(): Label {
    return this.fcUpLabel;
  }
}
