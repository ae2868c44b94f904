/*
 * Keeps the player's underground state in one object: the board of the present layer, the power,
 * the shop's stock and the layer rewards already taken. One server message replaces the board,
 * another the personal part, and a drawn reward is added singly. The getters derive their answers
 * from this state, from DGTBCfg and, for shovels and keys, from the bag. Until the first messages
 * arrive they describe layer 1 with an empty board.
 */
import { TakenList } from '../../../common/claim/TakenList';
import { BagMgr } from '../../../common/item/BagMgr';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { DGTBCfg } from './DGTBCfg';
import { BORN_POSITION, END_POSITION, isInRound } from './board';

type Layer = Messages['UndergroundTreasureMapNty'];
type Person = Messages['UTPersonalInfoNty'];

/** A cell, and what lies there: a row of "dgtb_product", 0 for nothing. */
export interface BoardCell {
  id: number;
  itemId: number;
}
/**
 * A function rather than a constant, so that clear() gets new arrays and a new TakenList instead
 * of ones that were filled before.
 */
const makeState = () => ({
  board: { layer: 1, positionId: BORN_POSITION, killCount: 0, cells: [], opened: [] } as Layer,
  motivePower: 0,
  products: [] as Person['products'],
  drawn: new TakenList(),
});

/** Where the player is in the underground. */
export class DGTBMgr {
  static ins = singleState(() => new DGTBMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initMap(board: Layer): void {
    this.state.board = board;
  }
  initPerson({ motivePower, products, rewardIds }: Person): void {
    // The copy keeps the board and the same TakenList, which the next line fills anew; the two
    // messages may therefore arrive in either order.
    this.state = { ...this.state, motivePower, products };
    this.state.drawn.init(rewardIds);
  }
  addDrawnReward(id: number): void {
    this.state.drawn.add(id);
  }

  /** The present layer, from 1 on. */
  getCurLayer = (): number => this.state.board.layer;
  getCurPosition = (): number => this.state.board.positionId;
  getCells(): BoardCell[] {
    // The server lists finds as pairs of position and item. Positions missing there become cells
    // with item 0, so the board always has END_POSITION cells, numbered from 1.
    const finds = new Map(this.state.board.cells.map(({ ck, cv }) => [ck, cv]));
    return Array.from({ length: END_POSITION }, (_, i) => ({ id: i + 1, itemId: finds.get(i + 1) ?? 0 }));
  }
  isInRound = (from: number, position: number): boolean => isInRound(from, position);
  /** The player has seen what lies there. */
  isInPositionInfo = (position: number): boolean => this.state.board.opened.includes(position);
  /**
   * Needs enough kills and a deeper layer: with 3 kills required and 10 layers, 3 kills open the
   * door on layer 9 but not on layer 10.
   */
  isDoorActive(): boolean {
    const cfg = DGTBCfg.ins();
    return this.state.board.killCount >= cfg.getPassKillCount() && this.getCurLayer() < cfg.getMaxLayer();
  }

  getPowerCnt = (): number => this.state.motivePower;
  getShovelCnt = (): number => BagMgr.ins().getItemCountByItemId(DGTBCfg.ins().getShovelItemId());
  getKeyCnt = (): number => BagMgr.ins().getItemCountByItemId(DGTBCfg.ins().getKeyItemId());

  getProductIds = (): number[] => this.state.products.map(({ ck }) => ck);
  /** Purchases left; -1 is without limit. */
  getLave = (productId: number): number => this.state.products.find(({ ck }) => ck === productId)?.cv ?? 0;
  /**
   * The -1 of an unlimited product counts as something to buy, hence the test against 0 and not
   * for more than 0.
   */
  hasItemToBuy = (): boolean => this.state.products.some(({ cv }) => cv !== 0);

  hasDrawReward = (id: number): boolean => this.state.drawn.has(id);
  /** The first reward that is not taken; after the last one the number behind it. */
  getMinNotDrawRewardId(): number {
    // Reward ids are taken to run from 1 without gaps. With 1, 2 and 4 taken the answer is 3; with
    // 1 to 4 taken it is 5, even if the table has no such row.
    let id = 1;
    while (this.hasDrawReward(id)) id++;
    return id;
  }
}
