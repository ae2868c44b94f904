import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { escapeText } from '../../platform/text/markup';
import { MailCfg } from './MailCfg';

type MailInfo = Messages['MailInfo'];

export class MailUtil {
  static readonly STATUS_READ = 1;

  /** The mail's title, as plain text. */
  static fmtTitleStr = ({ fromBg, title, cfgId }: MailInfo): string => (fromBg ? title : MailCfg.ins().getTitle(cfgId));
  /** The mail's content, as markup. Of what the server fills in, "青衣|1001", only the part before the line is for reading. */
  static fmtContentStr({ fromBg, content, cfgId, params }: MailInfo): string {
    const text = fromBg ? content : MailCfg.ins().getContent(cfgId);
    const left = new Map(params.map((param, i) => [i + 1, param.split('|')[0]!]));
    const filled = text.replace(/PARAM(\d+)/g, (placeholder, n: string) => {
      const value = left.get(Number(n));
      left.delete(Number(n)); // each is filled in once
      return value === undefined ? placeholder : escapeText(value);
    });
    return filled.replaceAll('<br>', '\n');
  }
  static canMailAttachDraw = (drawMark: number): boolean => drawMark !== 0;
  static status2Str = (status: number): string => SN.GS(status === MailUtil.STATUS_READ ? 'mail_read' : 'mail_unread');
}
