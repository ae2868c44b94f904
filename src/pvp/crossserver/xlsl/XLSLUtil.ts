import { num2ChineseStr } from '../../../common/numerals';

export class XLSLUtil {
  /** "三", before the word for a group; empty for who is in none. */
  static getGroupIdStr = (groupId: number): string => num2ChineseStr(groupId);
}
