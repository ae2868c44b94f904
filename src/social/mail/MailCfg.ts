import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The texts of mails that the game itself sends. */
export class MailCfg extends TableCfg {
  static ins = single(() => new MailCfg());
  getTitle = (cfgId: number): string => this.col('mail', cfgId, 'title', '');
  getContent = (cfgId: number): string => this.col('mail', cfgId, 'content', '');
}
