/*
 * Reads the table of skin sets: which are shown and in what order, their pieces, and the bonus for
 * two, three or four active ones. Missing pieces or bonuses read as empty lists, so callers need
 * no null check.
 */
import { type AttrPair, fcOfMerged } from '../../common/growth/fcSums';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const SUIT = 'skinsuit_gongming';
/**
 * The skin id comes first and the type second; both are numbers, so a swap would go unnoticed by
 * the compiler.
 */
export type SuitPiece = readonly [skinId: number, firstType: number];
/** Active pieces that a bonus needs. */
export type SuitBonus = 2 | 3 | 4;
const columns: Readonly<Record<SuitBonus, string>> = { 2: 'two_suit', 3: 'three_suit', 4: 'four_suit' };

/** Skins that resonate when the role owns several of a set. */
export class SkinSuitGongmingCfg extends TableCfg {
  static ins = single(() => new SkinSuitGongmingCfg());

  /** The suits that are shown, in their order. */
  getAllIds = (): number[] =>
    this.ids(SUIT)
      .filter((id) => !this.col(SUIT, id, 'invisible'))
      .sort((a, b) => this.col(SUIT, a, 'order', 0) - this.col(SUIT, b, 'order', 0));
  getName = (id: number): string => this.col(SUIT, id, 'name', '');
  getIconUrl = (id: number): string => this.image('skinSuit', this.col(SUIT, id, 'icon'));
  getPieces = (id: number): readonly SuitPiece[] => this.col(SUIT, id, 'suitIds', []);
  getBonus = (id: number, pieces: SuitBonus): readonly AttrPair[] => this.col(SUIT, id, columns[pieces], []);

  /**
   * Counts this step alone. The bonuses add up, so four active pieces need the sum of all three.
   */
  getTwoSuitFc = (id: number): number => fcOfMerged(this.getBonus(id, 2));
  getThreeSuitFc = (id: number): number => fcOfMerged(this.getBonus(id, 3));
  getFourSuitFc = (id: number): number => fcOfMerged(this.getBonus(id, 4));
}
