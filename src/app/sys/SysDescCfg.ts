import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'sysdesc';

/** The help texts of the panels. */
export class SysDescCfg extends TableCfg {
  static ins = single(() => new SysDescCfg());

  /** 0 for a key without a text. */
  getSysDescIdByKey(key: string): number {
    return this.ids(TABLE).find((id) => this.col(TABLE, id, 'key') === key) ?? 0;
  }
  getSysDescTitle = (id: number): string => this.col(TABLE, id, 'title', '');
  /** `column`: "desc1" and so on, a line each. */
  getSysDesc = (id: number, column: string): string => this.col(TABLE, id, column, '');
  /** Up to the first one that is missing. */
  getLines(key: string, most: number): string[] {
    const lines = Array.from({ length: most }, (_, i) => this.getSysDesc(this.getSysDescIdByKey(key), `desc${i + 1}`));
    const end = lines.indexOf('');
    return end < 0 ? lines : lines.slice(0, end);
  }
}
