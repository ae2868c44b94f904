import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

/** How a buff is drawn: a particle system, or a movie clip. */
export const BuffRes_Particle = 1;
export const BuffRes_Clip = 2;
const keyWords: Readonly<Record<number, string>> = { [BuffRes_Particle]: 'skills_buff_', [BuffRes_Clip]: 'buff_' };

const TABLE = 'buff_detail';
const TEST_TABLE = 'test_buff_detail';

/** Buffs as fighters wear them. */
export class BuffCfg extends TableCfg {
  static ins = single(() => new BuffCfg());
  /** From here on ids are test buffs. */
  static readonly TEST_BUFF_ID = 20000;
  /** Above it an id is one more instance of a base buff. */
  static readonly ADD_BUFF_ID = 100000;

  calcBuffId = (id: number): number => (id > BuffCfg.ADD_BUFF_ID ? id % BuffCfg.ADD_BUFF_ID : id);
  /** The only question that takes added instances as well; for the others ask `calcBuffId` first. */
  getType = (id: number): number => this.buff(this.calcBuffId(id), 'type', 0);
  getResType = (id: number): number => this.buff(id, 'res_type', 0);
  /** 1: at the head, 3: at mid-height, else at the feet. */
  getResPos = (id: number): number => this.buff(id, 'res_pos', 0);
  getOffsetX = (id: number): number => this.buff(id, 'offset_x', 0);
  getOffsetY = (id: number): number => this.buff(id, 'offset_y', 0);
  getOffsetZ = (id: number): number => this.buff(id, 'offset_z', 0);
  /** 0 leaves it as it is. */
  getScale = (id: number): number => this.buff(id, 'scale', 0);
  getBuffDesc = (id: number): string => this.buff(id, 'type_name', '');
  /** Nothing is drawn for an empty key. */
  getResKey(id: number): string {
    const word = keyWords[this.getResType(id)];
    const res = this.buff<string | number>(id, 'res', '');
    return word && res ? `${word}${res}` : '';
  }
  getParamFormula = (id: number): string => this.col(TABLE, id, 'param1_formula', '');

  getTestResType = (id: number): number => this.col(TEST_TABLE, id, 'res_type', 0);
  getTestResPos = (id: number): number => this.col(TEST_TABLE, id, 'res_pos', 0);
  getTestOffsetX = (id: number): number => this.col(TEST_TABLE, id, 'offset_x', 0);
  getTestOffsetY = (id: number): number => this.col(TEST_TABLE, id, 'offset_y', 0);
  getTestOffsetZ = (id: number): number => this.col(TEST_TABLE, id, 'offset_z', 0);
  getTestScale = (id: number): number => this.col(TEST_TABLE, id, 'scale', 0);
  getTestBuffDesc = (id: number): string => this.col(TEST_TABLE, id, 'type_name', '');

  private buff<T>(id: number, column: string, none: T): T {
    return this.col<T>(id >= BuffCfg.TEST_BUFF_ID ? TEST_TABLE : TABLE, id, column, none);
  }
}
