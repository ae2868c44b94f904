/*
 * Reads the album's config tables: cards, star steps, suits, bonds and collecting rewards. Lookups
 * go by row id and name a fallback for most columns, so callers such as TujianMgr can add up the
 * numbers without checking for gaps. Stars are the exception: their rows are found by category,
 * quality and star together, so cards that share category and quality share one star table. Suits
 * form a chain per album that is walked from the first suit to the next until 0 comes back. What
 * the player owns is not kept here; TujianMgr combines these values with it.
 */
import { fromTables } from '../../../common/cnfRows';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { fcOfTotals } from '../../../common/growth/fcSums';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import * as Quality from '../../../common/uiQuality';
import { single } from '../../../platform/single';

const BASE = 'tujian_base';
const STARS = 'tujian_upstar';
const SUITS = 'tujian_suit';
const BONDS = 'tujian_jiban';
const REWARDS = 'tujian_reward';
/** Attributes of a suit. */
const SUIT_ATTRS = 4;

/**
 * The values belong to a star of a category and quality, not to a single card. Columns may be
 * missing; the getters read a missing one as 0.
 */
interface StarRow {
  hp?: number;
  atk?: number;
  defense?: number;
  /** Fragments for the step from this star to the next. */
  cost?: number;
}

/** The cards of the album, their stars, and what whole groups of them give. */
export class TujianCfg extends TableCfg {
  static ins = single(() => new TujianCfg());
  /** The cards of each album, made on first use. */
  private readonly albums = fromTables(() => this.byAlbum());

  /** The card that an item activates, 0 for none. */
  getTypeIdByActItemId(itemId: number): number {
    // Scans the cards in table order, so the first match wins if two cards name the same item.
    return this.ids(BASE).find((id) => this.getActItemId(id) === itemId) ?? 0;
  }
  /** The album that has the card. */
  getRace(cardId: number): number {
    return this.col(BASE, cardId, 'race', 0);
  }
  getCateGory(cardId: number): number {
    return this.col(BASE, cardId, 'category', 0);
  }
  /**
   * Falls back to 1, not 0, because the quality also picks colours and images: a card without one
   * gets '152kapai1' from getQualityBgImg.
   */
  getQuality(cardId: number): number {
    return this.col(BASE, cardId, 'quality', 1);
  }
  getName(cardId: number): string {
    return this.col(BASE, cardId, 'name', '');
  }
  getNameColorLCBG(cardId: number): number {
    return Quality.getQualityColorLCBG(this.getQuality(cardId));
  }
  getNameColorDCBG(cardId: number): number {
    return Quality.getQualityColorDCBG(this.getQuality(cardId));
  }
  getQualityBgImg(cardId: number): string {
    return `152kapai${this.getQuality(cardId)}`;
  }
  getQualityBgImg2(cardId: number): string {
    return Quality.getQualityImg(this.getQuality(cardId));
  }
  getQualityBaseImg(cardId: number): string {
    return Quality.getQualityBaseImg(this.getQuality(cardId));
  }
  getTitleImg(cardId: number): string {
    return this.col(BASE, cardId, 'title_img', '');
  }
  getResUrl(cardId: number): string {
    return this.image('tujian', this.col(BASE, cardId, 'res'));
  }
  getIconUrl(cardId: number): string {
    return this.image('item', this.col(BASE, cardId, 'icon'));
  }
  getActItemId(cardId: number): number {
    return this.col(BASE, cardId, 'act_item_id', 0);
  }
  /**
   * Items needed for one activation. TujianMgr divides the bag count by it: 7 items at 3 per
   * activation make 2 copies. A count of 0 is read there as "cannot be activated", which also
   * avoids a division by zero.
   */
  getActItemCnt(cardId: number): number {
    return this.col(BASE, cardId, 'act_item_cnt', 0);
  }
  /**
   * Base values hold without regard to stars; TujianMgr adds the value of the current star on top.
   */
  getBaseHp = (cardId: number): number => this.col(BASE, cardId, 'hp', 0);
  getBaseAtk = (cardId: number): number => this.col(BASE, cardId, 'atk', 0);
  getBaseDefense = (cardId: number): number => this.col(BASE, cardId, 'defense', 0);
  /** Fragments that one spare copy gives. */
  getDecomposeCount = (cardId: number): number => this.col(BASE, cardId, 'fragment', 0);

  /**
   * The list is the cached one itself, not a copy, hence readonly: changing it would change the
   * album for later callers. An album without cards gives an empty list.
   */
  getTujianIdsByType(type: number): readonly number[] {
    return this.albums().get(type) ?? [];
  }
  private byAlbum(): Map<number, number[]> {
    const albums = new Map<number, number[]>();
    // Appends by building a new list, so the ids stay in table order within their album. Cards 1,
    // 2 and 3 with races 5, 6 and 5 give 5 → [1, 3] and 6 → [2].
    for (const id of this.ids(BASE)) albums.set(this.getRace(id), [...(albums.get(this.getRace(id)) ?? []), id]);
    return albums;
  }
  getTujianCntByType(type: number): number {
    return this.getTujianIdsByType(type).length;
  }

  /** The item that raises stars, the same for all cards. */
  getFragmentItemId(): number {
    return GlobalUtil.ins().getValue('tujian_fragment_item_id') ?? 0;
  }
  /**
   * Undefined where the table has no such row, for example one step past the highest star. The
   * getters below turn that into 0.
   */
  private star(category: number, quality: number, star: number): StarRow | undefined {
    return this.at(STARS, { category, quality, star });
  }
  /**
   * TujianUpStarUI and the star line in TujianMgr use this as the limit, so a longer star table
   * for one category and quality raises the limit for its cards without a code change.
   */
  getMaxUpStarByQuality(category: number, quality: number): number {
    return this.top(STARS, { category, quality }, 'star');
  }
  /** Fragments for the next star; 0 where there is none. */
  getUpStarCostCount = (category: number, quality: number, star: number): number => this.star(category, quality, star)?.cost ?? 0;
  /**
   * The star's whole bonus, not the gain over the star before: TujianMgr adds just the current
   * star's row to the base. With base 100, 30 at star 2 and 50 at star 3, a card at star 3 has
   * 150, not 180.
   */
  getUpStarHp = (category: number, quality: number, star: number): number => this.star(category, quality, star)?.hp ?? 0;
  getUpStarAtk = (category: number, quality: number, star: number): number => this.star(category, quality, star)?.atk ?? 0;
  getUpStarDefense = (category: number, quality: number, star: number): number => this.star(category, quality, star)?.defense ?? 0;

  /** The suits of an album, beginning with the one that needs the fewest cards. */
  private suitIds(type: number): number[] {
    // Nothing is sorted here, so the order is that of the table's ids. TujianMgr keeps the last
    // suit whose count is reached while walking this chain, so the counts have to rise along it.
    return this.ids(SUITS).filter((id) => this.col(SUITS, id, 'race') === type);
  }
  /** The first suit of an album; 0 for one without suits. */
  get1stSuitIdByType(type: number): number {
    return this.suitIds(type)[0] ?? 0;
  }
  /** The suit that follows; 0 after the last. */
  getNextSuitIdById(suitId: number): number {
    // The fallback -1 keeps an unknown suit from matching an album. Otherwise indexOf would give
    // -1, and -1 + 1 would point at the album's first suit instead of ending the chain.
    const chain = this.suitIds(this.col(SUITS, suitId, 'race', -1));
    return chain[chain.indexOf(suitId) + 1] ?? 0;
  }
  getSuitCount(suitId: number): number {
    return this.col(SUITS, suitId, 'count', 0);
  }
  getSuitAttrList(suitId: number): { attrType: number; attrVal: number }[] {
    // TujianMgr passes a negative id while no suit is reached, and the suit tip passes 0 to clear
    // a block; both get an empty list.
    if (suitId <= 0) return [];
    const attrs = this.attrs(this.row(SUITS, suitId), SUIT_ATTRS);
    // Drops unused slots, where type or value is 0, so the result can be shorter than SUIT_ATTRS.
    return attrs.filter(([attrType, attrVal]) => attrType && attrVal).map(([attrType, attrVal]) => ({ attrType, attrVal }));
  }

  getJibanIds(): number[] {
    return this.ids(BONDS);
  }
  /**
   * A bond without cards gives an empty list, which TujianMgr.canJibanActive has to test for,
   * since a check that every card is active would pass on it.
   */
  getJibanTujianIds(bondId: number): readonly number[] {
    return this.col(BONDS, bondId, 'tujian_ids', []);
  }
  getJibanName(bondId: number): string {
    return this.col(BONDS, bondId, 'name', '');
  }
  getJibanHp = (bondId: number): number => this.col(BONDS, bondId, 'hp', 0);
  getJibanAtk = (bondId: number): number => this.col(BONDS, bondId, 'atk', 0);
  getJibanDefense = (bondId: number): number => this.col(BONDS, bondId, 'defense', 0);
  /**
   * Worked out from the bond's three totals alone. Album capacity in TujianMgr leaves it out.
   */
  getJibanFc(bondId: number): number {
    return fcOfTotals(this.getJibanHp(bondId), this.getJibanAtk(bondId), this.getJibanDefense(bondId));
  }

  getTujianRewardIds(): number[] {
    return this.ids(REWARDS);
  }
  getTujianRewardType(awardId: number): number {
    return this.col(REWARDS, awardId, 'type', -1);
  }
  getTujianRewardCount(awardId: number): number {
    return this.col(REWARDS, awardId, 'count', 0);
  }
  getTujianRewardReward(awardId: number): RewardList {
    return this.col(REWARDS, awardId, 'reward', []);
  }
}
