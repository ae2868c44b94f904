import { fcOfMerged, fcOfTotals, sumAttrs } from '../../../common/growth/fcSums';
import { canRaise, type Line } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { rewardLine } from './rewardLine';
import { TujianCfg } from './TujianCfg';
import { Tujian_AllOrdinary, Tujian_AllRare, TujianTypeOrdinaryList, TujianTypeRareList } from './TujianUtil';

/** The star of a card that has just been activated, and of a spare copy. */
export const FIRST_STAR = 1;
const NO_CARD = -1;
const NO_SUIT = -1;
const cfg = (): TujianCfg => TujianCfg.ins();
const nothing = () => ({
  /** The stars of the active cards. */
  stars: new Map<number, number>(),
  awardIds: new Set<number>(),
  jibanIds: new Set<number>(),
});

/** The steps from star to star. */
const starLine: Line = {
  lv: (cardId) => TujianMgr.ins().getStar(cardId),
  top: (cardId) => cfg().getMaxUpStarByQuality(cfg().getCateGory(cardId), cfg().getQuality(cardId)),
  price: (cardId) => [
    [cfg().getFragmentItemId(), cfg().getUpStarCostCount(cfg().getCateGory(cardId), cfg().getQuality(cardId), TujianMgr.ins().getStar(cardId))],
  ],
};

/** The player's album: cards that can be activated, raised by stars, and count together. */
export class TujianMgr {
  static ins = singleState(() => new TujianMgr());
  private album = nothing();
  private selectCardId = 0;
  private tmpActiveCardId = NO_CARD;

  clear(): void {
    this.album = nothing();
    this.selectCardId = 0;
    this.tmpActiveCardId = NO_CARD;
  }
  init({ cards, awardIds, jibanIds }: Messages['TuJianInfoNty']): void {
    this.album = {
      stars: new Map(cards.map(({ cardId, star }) => [cardId, star])),
      awardIds: new Set(awardIds),
      jibanIds: new Set(jibanIds),
    };
  }

  activeTujian(cardId: number): void {
    this.album.stars.set(cardId, FIRST_STAR);
  }
  setStar(cardId: number, star: number): void {
    this.album.stars.set(cardId, star);
  }
  /** The stars of a card; 0 while it is not active. */
  getStar(cardId: number): number {
    return this.album.stars.get(cardId) ?? 0;
  }
  isTujianActive(cardId: number): boolean {
    return this.album.stars.has(cardId);
  }
  markAwardDraw(awardId: number): void {
    this.album.awardIds.add(awardId);
  }
  hasAwardDraw(awardId: number): boolean {
    return this.album.awardIds.has(awardId);
  }
  markJibanActive(bondId: number): void {
    this.album.jibanIds.add(bondId);
  }
  isJibanActive(bondId: number): boolean {
    return this.album.jibanIds.has(bondId);
  }

  canTujianActive(cardId: number): boolean {
    return !this.isTujianActive(cardId) && hasCopy(cardId);
  }
  canTujianUpStar(cardId: number): boolean {
    return this.isTujianActive(cardId) && canRaise(starLine, cardId);
  }
  canAwardDraw(awardId: number): boolean {
    return rewardLine.state(awardId) === 'ready';
  }
  canJibanActive(bondId: number): boolean {
    const cards = cfg().getJibanTujianIds(bondId);
    return cards.length > 0 && !this.isJibanActive(bondId) && cards.every((id) => this.isTujianActive(id));
  }

  getActIdsByType(type: number): number[] {
    return cfg()
      .getTujianIdsByType(type)
      .filter((id) => this.isTujianActive(id));
  }
  getActCntByType(type: number): number {
    return this.getActIdsByType(type).length;
  }
  /** Active cards of an album, or of all ordinary or all rare albums together. */
  getActCntByType2(type: number): number {
    const albums = { [Tujian_AllOrdinary]: TujianTypeOrdinaryList, [Tujian_AllRare]: TujianTypeRareList }[type] ?? [type];
    return albums.reduce((sum, one) => sum + this.getActCntByType(one), 0);
  }
  /** Active cards of which the bag holds another copy. */
  getDecomposeIdsByType(type: number): number[] {
    return this.getActIdsByType(type).filter(hasCopy);
  }
  canDecompose(): boolean {
    return [...TujianTypeOrdinaryList, ...TujianTypeRareList].some((type) => this.getDecomposeIdsByType(type).length > 0);
  }

  /** The fragments that all spare copies of these cards give together. */
  countFragments(cardIds: readonly number[]): number {
    return cardIds.reduce((sum, id) => sum + copiesOf(id) * cfg().getDecomposeCount(id), 0);
  }

  getCurFc(cardId: number): number {
    return this.getFcByStar(cardId, this.getStar(cardId));
  }
  getFcByStar(cardId: number, star: number): number {
    const [hp, atk, defense] = starValues(cardId, star);
    return fcOfTotals(cfg().getBaseHp(cardId) + hp, cfg().getBaseAtk(cardId) + atk, cfg().getBaseDefense(cardId) + defense);
  }
  getCurUpStarHp(cardId: number): number {
    return starValues(cardId, this.getStar(cardId))[0];
  }
  getCurUpStarAtk(cardId: number): number {
    return starValues(cardId, this.getStar(cardId))[1];
  }
  getCurUpStarDefense(cardId: number): number {
    return starValues(cardId, this.getStar(cardId))[2];
  }
  getCurUpStarFc(cardId: number): number {
    return fcOfTotals(...starValues(cardId, this.getStar(cardId)));
  }

  getTotalHpByType(type: number): number {
    return this.sum(type, (id) => cfg().getBaseHp(id) + this.getCurUpStarHp(id));
  }
  getTotalAtkByType(type: number): number {
    return this.sum(type, (id) => cfg().getBaseAtk(id) + this.getCurUpStarAtk(id));
  }
  getTotalDefenseByType(type: number): number {
    return this.sum(type, (id) => cfg().getBaseDefense(id) + this.getCurUpStarDefense(id));
  }
  private sum(type: number, of: (cardId: number) => number): number {
    return this.getActIdsByType(type).reduce((sum, id) => sum + of(id), 0);
  }
  /** The capacity of an album: its cards with their suit. Bonds don't count, since they reach over several albums. */
  getTotalFcByType(type: number): number {
    const suit = Object.entries(this.getCurSuitAttrs(type)).map(([attrType, value]) => [Number(attrType), value] as const);
    const cards = [
      [AttrType_Hp, this.getTotalHpByType(type)],
      [AttrType_Atk, this.getTotalAtkByType(type)],
      [AttrType_Defense, this.getTotalDefenseByType(type)],
    ] as const;
    return fcOfMerged(sumAttrs([...cards, ...suit]));
  }
  /** Negative while the active cards make no suit. */
  getCurSuitIdByType(type: number): number {
    const count = this.getActCntByType(type);
    let reached = NO_SUIT;
    for (let id = cfg().get1stSuitIdByType(type); id > 0; id = cfg().getNextSuitIdById(id)) if (cfg().getSuitCount(id) <= count) reached = id;
    return reached;
  }
  getCurSuitAttrs(type: number): Readonly<Record<number, number>> {
    const attrs = cfg().getSuitAttrList(this.getCurSuitIdByType(type));
    return Object.fromEntries(attrs.map(({ attrType, attrVal }) => [attrType, attrVal]));
  }

  /** The card that the album panel points at. */
  getSelectCardId(): number {
    return this.selectCardId;
  }
  setSelectCardId(cardId: number): void {
    this.selectCardId = cardId;
  }
  /** The card whose activation is just being told to the panels, else -1. */
  getTmpActiveCardId(): number {
    return this.tmpActiveCardId;
  }
  setTmpActiveCardId(cardId: number): void {
    this.tmpActiveCardId = cardId;
  }
}

/** How often what is in the bag would activate the card. */
function copiesOf(cardId: number): number {
  const need = cfg().getActItemCnt(cardId);
  return need > 0 ? Math.floor(BagMgr.ins().getItemCountByItemId(cfg().getActItemId(cardId)) / need) : 0;
}
const hasCopy = (cardId: number): boolean => copiesOf(cardId) > 0;
/** What a card's stars give: life, attack, defence. */
function starValues(cardId: number, star: number): [number, number, number] {
  const key = [cfg().getCateGory(cardId), cfg().getQuality(cardId), star] as const;
  return [cfg().getUpStarHp(...key), cfg().getUpStarAtk(...key), cfg().getUpStarDefense(...key)];
}
