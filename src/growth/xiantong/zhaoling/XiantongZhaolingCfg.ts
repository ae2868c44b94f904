import type { AttrPair } from '../../../common/growth/fcSums';
import { single } from '../../../platform/single';
import { type Prize, Prizes_Advanced, Prizes_Ordinary, PrizeViewCfg } from '../../aux2/treasure/PrizeViewCfg';

const CALLS = 'xiantong_treasure';

/** The calls for xiantong, and what they can bring. */
export class XiantongZhaolingCfg extends PrizeViewCfg {
  static ins = single(() => new XiantongZhaolingCfg());
  protected readonly stem = 'xiantong';

  getZhaolingIds = (): number[] => this.ids(CALLS);
  getZhaolingCostItem = (id: number): readonly [itemId: number, need: number] | undefined => this.col(CALLS, id, 'cost_item');
  /** What a call costs while the items are short. */
  getZhaolingCostMoney = (id: number): AttrPair | undefined => this.col(CALLS, id, 'cost_kvs');
  getZhaolingGiftItem = (id: number): number => this.col(CALLS, id, 'gift_item', 0);
  getZhaolingCount = (id: number): number => this.col(CALLS, id, 'count', 0);
  /** Calls for xiantong earn no points. */
  getScore = (_id: number): number => 0;

  getOrdinaryXiantongTypes = (): number[] => this.types(Prizes_Ordinary);
  getAdvancedXiantongTypes = (): number[] => this.types(Prizes_Advanced);
  /** 0 where the prize is an item. */
  xiantongIdOf = (prize: Prize): number => this.of(prize, 'xiantong_id', 0);
  getOrdinaryXiantongId = (id: number): number => this.xiantongIdOf({ id, kind: Prizes_Ordinary });
  getAdvancedXiantongId = (id: number): number => this.xiantongIdOf({ id, kind: Prizes_Advanced });
}
