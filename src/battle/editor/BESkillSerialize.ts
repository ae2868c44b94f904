/*
 * Turns rows of the motion table into editable text records and writes such records back. Reading
 * takes a value from the row or the default from its description; writing converts the text to the
 * column's type first. Changes stay in the loaded table until its text is exported. Rows may be
 * objects or, in compact tables, lists whose columns are named in tblkeys, and one private writer
 * handles both forms.
 */
import { SN } from '../../boot/SN';
import { changeRows } from '../../common/cnfPatch';
import { TableCfg } from '../../common/TableCfg';
import type { CnfTable } from '../../engine/CnfMgr';
import { single } from '../../platform/single';
import type { SpActRow } from '../SkillActCfg';
import { type AttrDesc, BaseType_Number, ParticleAttrDesc, ParticleAttrList, SkillAttrDesc, SkillAttrList } from './attrDescs';

/** One value in the editor, as text. */
export interface AttrData {
  attrType: number;
  attrDesc: AttrDesc;
  /**
   * Numbers are text here too, and are converted only when the record is written.
   */
  attrVal: string;
}
type Values = (number | string)[];
const TABLE = 'skillact';
const listOf = (side: number): string => (side === 1 ? 'particle_grp_a' : 'particle_grp_b');

/** Reads and changes the motions of skills in the loaded table; battles show them as they are at once. */
export class BESkillSerialize extends TableCfg {
  static ins = single(() => new BESkillSerialize());

  getSkillActIds = (): number[] => this.ids(TABLE);
  hasSkillAct = (id: number): boolean => !!this.table[id];
  addSkillAct(id: number): void {
    // The new row takes the form of the table's other rows. An id already in use would lose its
    // row, so callers check hasSkillAct first.
    changeRows(this.table, (rows) => (rows[id] = rows.tblkeys ? [] : {}));
    for (const attrType of SkillAttrList) this.write(id, SkillAttrDesc[attrType].key, SkillAttrDesc[attrType].def);
    // Each column gets an array of its own; a shared one would make a particle added to one side
    // appear on the other.
    for (const column of ['particle_grp_a', 'particle_grp_b', 'sound']) this.write(id, column, []);
  }
  delSkillAct(id: number): void {
    changeRows(this.table, (rows) => delete rows[id]);
  }

  readSkillAttrList = (id: number): AttrData[] =>
    SkillAttrList.map((attrType) => ({ attrType, attrDesc: SkillAttrDesc[attrType], attrVal: this.readSkillAttr(id, attrType) }));
  readSkillAttr(id: number, attrType: number): string {
    const { key, def, baseType } = SkillAttrDesc[attrType];
    // A missing value, 0 and an empty text all read as the default.
    return this.base_type_2_str(baseType, this.col(TABLE, id, key) || def);
  }
  writeSkillAttrList(id: number, list: readonly AttrData[]): void {
    for (const { attrType, attrVal } of list) this.writeSkillAttr(id, attrType, attrVal);
  }
  writeSkillAttr(id: number, attrType: number, text: string): void {
    this.write(id, this.skill_attr_type_2_tbl_key(attrType), this.str_2_base_type(SkillAttrDesc[attrType].baseType, text));
  }

  getParticles = (id: number, side: number): readonly SpActRow[] => this.particles(id, side);
  /**
   * Writes the list back after the push, because a row without one hands out a new array that the
   * table does not hold yet. Defaults are laid down in the order of ParticleAttrList, so that
   * order has to match the numeric keys used for reading.
   */
  addParticle(id: number, side: number): void {
    const list = this.particles(id, side);
    list.push(ParticleAttrList.map((attrType) => ParticleAttrDesc[attrType].def));
    this.write(id, listOf(side), list);
  }
  /**
   * Callers must rule out a negative index, which splice would count from the end.
   */
  delParticle(id: number, index: number, side: number): void {
    this.particles(id, side).splice(index, 1);
  }
  readParticleAttrList = (id: number, index: number, side: number): AttrData[] =>
    ParticleAttrList.map((attrType) => ({
      attrType,
      attrDesc: ParticleAttrDesc[attrType],
      attrVal: this.readParticleAttr(id, index, attrType, side),
    }));
  /**
   * An index past the end reads as defaults instead of failing.
   */
  readParticleAttr(id: number, index: number, attrType: number, side: number): string {
    const { key, def, baseType } = ParticleAttrDesc[attrType];
    return this.base_type_2_str(baseType, this.particles(id, side)[index]?.[key] || def);
  }
  writeParticleAttrList(id: number, index: number, list: readonly AttrData[], side: number): void {
    for (const { attrType, attrVal } of list) this.writeParticleAttr(id, index, attrType, attrVal, side);
  }
  writeParticleAttr(id: number, index: number, attrType: number, text: string, side: number): void {
    const action = this.particles(id, side)[index];
    if (action) action[this.particle_attr_type_2_tbl_key(attrType)] = this.str_2_base_type(ParticleAttrDesc[attrType].baseType, text);
  }

  skill_attr_type_2_tbl_key = (attrType: number): string => SkillAttrDesc[attrType].key;
  particle_attr_type_2_tbl_key = (attrType: number): number => ParticleAttrDesc[attrType].key;
  base_type_2_str = (_baseType: number, value: number | string): string => String(value);
  /**
   * "1.5" gives 1.5, "12px" gives 12, and "abc" or an empty text gives 0.
   */
  str_2_base_type = (baseType: number, text: string): number | string => (baseType === BaseType_Number ? Number.parseFloat(text) || 0 : text);

  /** The whole table as a file of the sample game: a row a line. */
  exportText(): string {
    const rows = this.getSkillActIds().map((id) => `  "${id}": ${JSON.stringify(this.row(TABLE, id))}`);
    return `{\n${rows.join(',\n')}\n}\n`;
  }

  private get table(): CnfTable {
    return SN.CNF(TABLE) ?? {};
  }
  /**
   * Side 1 reads the first list, any other number the second.
   */
  private particles(id: number, side: number): Values[] {
    return this.col<Values[]>(TABLE, id, listOf(side)) || [];
  }
  /** Compact tables have lists for rows; a column that they lack comes last. */
  private write(id: number, column: string, value: unknown): void {
    changeRows(this.table, (rows) => {
      const columns = rows.tblkeys as string[] | undefined;
      // With the columns ["id", "name"], writing "sound" appends it and the value goes to index 2
      // of the row. Older rows stay shorter and simply lack the value.
      if (columns && !columns.includes(column)) {
        columns.push(column);
        // Dropped whenever a column is added, so that nothing kept there still describes the
        // shorter list.
        delete rows.tblkeyidxs;
      }
      // The row must exist already; an unknown id throws here.
      rows[id][columns ? columns.indexOf(column) : column] = value;
    });
  }
}
