/*
 * Sorts the guild's log entries and draws them as list rows. A shared base row takes the entry's
 * words from GuildUtil, while its subclasses supply the time format and, for the benefit log, a
 * height that depends on luck. dataChanged does the drawing, from the entry that the row holds at
 * that moment.
 */
import { GuildTimestampStr, timestampStr } from '../common/dateTexts';
import { sortBy } from '../common/lists/sortBy';
import type { Messages } from '../ids/messages';
import { ItemRenderer, type Label } from '../platform/ui/controls';
import { GuildUtil } from './GuildUtil';

export type GuildLog = Messages['GuildLogTrace'];
/** Records of one time keep their order. */
export const newestFirst = (logs: readonly GuildLog[]): GuildLog[] => sortBy(logs, ({ logTimeUtc }) => -logTimeUtc);
/**
 * Text that does not start with a number parses to NaN, which fails the comparison and counts as
 * no luck; 2 has luck, 1 has none.
 */
export const hasLuck = ({ param2 }: GuildLog): boolean => Number.parseInt(param2, 10) > 1;

abstract class LogRow extends ItemRenderer<GuildLog> {
  declare timeLabel: Label;
  declare logLabel: Label;
  protected abstract timeText(seconds: number): string;

  override dataChanged(): void {
    const { logTimeUtc, logType, param1, param2, param3 } = this.data;
    this.timeLabel.text = this.timeText(logTimeUtc);
    this.logLabel.htmlText = GuildUtil.logFormat(logType, param1, param2, param3);
  }
}
/** What happened in the guild. */
export class GuldLogItem_IR extends LogRow {
  protected timeText = GuildTimestampStr;
}
/** Who burned incense. */
export class GuildIncenseLogItem_IR extends LogRow {
  protected timeText = timestampStr;
}
/** Who drew the benefit; luck takes a second line. */
export class GuildBenefitLogItem_IR extends LogRow {
  protected timeText = timestampStr;
  override dataChanged(): void {
    super.dataChanged();
    this.height = hasLuck(this.data) ? 54 : 30;
  }
}
