import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** Sworn brothers. pending: all but the head of their title and the grades of ceremonies */
export class JieBaiCfg extends TableCfg {
  static ins = single(() => new JieBaiCfg());
  getTitleHeadById = (jiebaiId: number): string => this.col('jiebai_title_map', jiebaiId, 'title_head', '');
  /** The currency of a ceremony, an attribute type. */
  getHouseCostTypeByGrade = (grade: number): number => this.col('jiebai_level', grade, 'cost_type', 0);
  getHouseGradeNameByGrade = (grade: number): string => this.col('jiebai_level', grade, 'name', '');
}
