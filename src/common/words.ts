import { PlatformUtil } from '../boot/PlatformUtil';

/** The review build hides links to sources, shops and some dungeons. */
export const isShenheVer = (): boolean => PlatformUtil.isShenhe();
/** pending */
export const attrType2Str = (_attrType: number): string | undefined => undefined;
export const str2AttrType = (_word: string): number | undefined => undefined;
export const firstType2BaseStr = (_firstType: number): string => '';
export const firstType2Str = (_auxType: number): string => '';
export const fightType2BaseStr = (_fightType: number): string => '';
export const RewardType2Str = (_rewardType: number): string => '';
export const RewardType2DesStr = (_rewardType: number): string => '';
export const channelType2Img = (_channelType: number): string => '';
export const GmType2NameStr = (_gmType: number): string => '';
export function openRestartModal(): void {}
