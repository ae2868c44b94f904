import { attrList2Str, percentStr } from '../../../common/uiFormat';
import { BagCfg } from '../../../common/item/BagCfg';
import { Aux2BaseCfg } from '../Aux2BaseCfg';
import type { ValueLine, ValueRow } from '../Aux2LevelCfg';
import { type AttrVal, toAttrPairs } from '../attrVals';

interface SkillRow {
  /** The skill's value for each star. */
  param1: number[];
  param2: number[];
  param3: number[];
}
interface BookRow {
  attr_1: number;
  val_1: number;
  attr_2: number;
  val_2: number;
}
/** The table of stages has names of its own for some columns. */
const stageColumns: Readonly<Partial<Record<keyof ValueRow, string>>> = { item_cost: 'cost', per_def: 'per_defense' };

/** The tables of the faxiang: forms that learn skill books, which are items. */
export class Aux2FaxiangCfg extends Aux2BaseCfg {
  getBaseCrit(typeId: number): number {
    return this.kind(typeId, 'crit', 0);
  }
  getBaseCritAdd(typeId: number): number {
    return this.kind(typeId, 'crit_add', 0);
  }
  /** Of each type only one faxiang may stand in the slots. */
  getType(typeId: number): number {
    return this.kind(typeId, 'type', 0);
  }
  isRare(typeId: number): boolean {
    return this.isPrecious(typeId);
  }

  /** By how many per cent the level raises what the bare faxiang has. */
  getUpgradeTotalAttr(typeId: number, lv: number): number {
    return this.at<{ total_attr: number }>('faxiang_upgrade', { type: typeId, lv })?.total_attr ?? 0;
  }
  /** By what share the stage raises what the bare faxiang has. */
  getUpstageAttrUpgrade(typeId: number, stage: number): number {
    return this.stage(typeId, stage)?.attr_upgrade ?? 0;
  }
  protected override value(line: ValueLine, typeId: number, lv: number, column: keyof ValueRow): number {
    if (line !== 'upstage') return super.value(line, typeId, lv, column);
    return this.stage(typeId, lv)?.[stageColumns[column] ?? column] ?? 0;
  }
  private stage(typeId: number, stage: number): Record<string, number> | undefined {
    return this.at('faxiang_upstage', { faxiang_id: typeId, stage });
  }

  getActSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.col('faxiang_actskill', skillId, 'battlename', ''));
  }
  override getActSkillDescByStarLv(skillId: number, star: number): string {
    const row = this.row<SkillRow>('faxiang_actskill', skillId);
    const [p1, p2, p3] = [row?.param1, row?.param2, row?.param3].map((values) => values?.[star - 1] ?? 0);
    const desc = this.getActSkillDesc(skillId).replace('param1', percentStr(p1));
    const second = desc.includes('param2%') ? desc.replace('param2%', percentStr(p2)) : desc.replace('param2', String(p2));
    return p3 ? second.replace('param3', String(p3)) : second;
  }

  getBookName(bookId: number): string {
    return BagCfg.ins().getItemName(bookId);
  }
  getBookQuality(bookId: number): number {
    return BagCfg.ins().getItemQuality(bookId);
  }
  getBookIconUrl(bookId: number): string {
    return BagCfg.ins().getItemIconUrl(bookId);
  }
  /** A faxiang learns one book of a type; 0 for an item that is no book. */
  getBookType(bookId: number): number {
    return this.col('faxiang_book', bookId, 'type', 0);
  }
  getBookDesc(bookId: number, lv: number): string {
    const desc = this.col('faxiang_book', bookId, 'desc', '');
    return toAttrPairs(this.getBookAttrs(bookId, lv)).reduce((text, attr, i) => text.replace(`PARAM${i + 1}`, attrList2Str([attr], '')), desc);
  }
  getBookAttrs(bookId: number, lv: number): AttrVal[] {
    const row = bookId ? this.at<BookRow>('faxiang_book_upgrade', { book_id: bookId, level: lv }) : undefined;
    if (!row) return [];
    return [
      { attrType: row.attr_1, attrVal: row.val_1 },
      { attrType: row.attr_2, attrVal: row.val_2 },
    ];
  }
}
