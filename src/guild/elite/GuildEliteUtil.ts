import { lettering } from '../../common/picture';

export const Member_Vanguard = 1;
export const Member_Military = 2;
export const Member_General = 3;
/** May take the place of any other. */
export const Member_Alternate = 4;
/** The posts in a guild's elite, in the order in which they are listed. */
export const GuildEliteMemberTypeList: readonly number[] = [Member_Vanguard, Member_Military, Member_General, Member_Alternate];

const members: Readonly<Record<number, readonly [nameKey: string, title: string]>> = {
  [Member_Vanguard]: ['guild_elite_vanguard', 'xianfeng'],
  [Member_Military]: ['guild_elite_military', 'junshi'],
  [Member_General]: ['guild_elite_general', 'dajiang'],
  [Member_Alternate]: ['guild_elite_alternate', 'tibu'],
};

export class GuildEliteUtil {
  static memberTypeToStr(type: number): string {
    return members[type]?.[0] ?? '';
  }
  static memberTypeToTitleStr(type: number): string {
    return members[type]?.[1] ?? '';
  }
  static memberTypeToImgStr(type: number): string {
    return members[type] ? `305${members[type][1]}` : '';
  }
  /** The path of that picture; nothing is drawn for who is none. */
  static memberTypeToImgUrl(type: number): string {
    return lettering(GuildEliteUtil.memberTypeToImgStr(type));
  }
}
