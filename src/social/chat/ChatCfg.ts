import { fromTables } from '../../common/cnfRows';
import { TableCfg } from '../../common/TableCfg';
import { MathUtil } from '../../engine/MathUtil';
import { single } from '../../platform/single';

const SYSTEM = 'sysmsg';
const BRIEF = 'chatbriefmsg';
const HINTS = 'localsysmsg';
const PERSONAL = 'personsysmsg';

/** What chat reads from tables: templates of the server's messages, what the client itself tells, and lines to pick instead of typing. */
export class ChatCfg extends TableCfg {
  static ins = single(() => new ChatCfg());
  private readonly idsByKey = fromTables(() => new Map(this.ids(SYSTEM).map((id) => [this.col(SYSTEM, id, 'key', ''), id])));

  /** Markup with PARAM1, PARAM2 ... and ATTRS in it. */
  getSysMsg = (id: number): string => this.col(SYSTEM, id, 'msg', '');
  getSysMsgType = (id: number): number => this.col(SYSTEM, id, 'type', 0);
  key2Id = (key: string): number | undefined => this.idsByKey().get(key);

  getAllBriefMsgs(): string[] {
    return this.ids(BRIEF).map((id) => this.col(BRIEF, id, 'msg', ''));
  }
  getRandBriefMsg(): string {
    const all = this.getAllBriefMsgs();
    return all[MathUtil.randInRange(0, all.length - 1)] ?? '';
  }

  /** Ids of the hints for roles of this level. */
  getHintIds(lv: number): number[] {
    return this.ids(HINTS).filter((id) => this.col(HINTS, id, 'min_lv', 0) <= lv && lv <= this.col(HINTS, id, 'max_lv', 0));
  }
  getGreetingId = (): number | undefined => this.ids(HINTS).find((id) => this.col(HINTS, id, 'type', 0) > 0);
  getHint = (id: number): string => this.col(HINTS, id, 'msg', '');
  getPersonalMsg = (id: number): string => this.col(PERSONAL, id, 'msg', '');
}
