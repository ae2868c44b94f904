/** How ripe a peach is, from 1 on; the last grade can't be raised. */
export const PeachType = { xian: 5 } as const;
/** Grades whose names are pictures. */
const NAMED = 4;

export class PeachPartyUtil {
  /** The picture of a peach's grade; nothing for a grade without one. */
  static getPeachIconImg = (grade: number): string => (grade >= 1 && grade <= PeachType.xian ? `261pantao0${grade}` : '');
  static getPeachNameImg = (grade: number): string => (grade >= 1 && grade <= NAMED ? `resource/ui/meishuzi/261meishuzi01${grade - 1}.png` : '');
}
