import { TableCfg } from '../../common/TableCfg';
import { MathUtil } from '../../engine/MathUtil';
import { single } from '../../platform/single';

const BRIEF = 'chatbriefmsg';

/** What chat reads from tables. pending: the templates of system messages */
export class ChatCfg extends TableCfg {
  static ins = single(() => new ChatCfg());

  /** Lines that the player can pick instead of typing. */
  getAllBriefMsgs(): string[] {
    return this.ids(BRIEF).map((id) => this.col(BRIEF, id, 'msg', ''));
  }
  getRandBriefMsg(): string {
    const all = this.getAllBriefMsgs();
    return all[MathUtil.randInRange(0, all.length - 1)] ?? '';
  }
}
