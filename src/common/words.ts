import { BCUtil } from '../boot/BCUtil';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import * as Attr from '../ids/attrTypes';
import * as Aux from '../ids/auxTypes';
import * as Fight from '../ids/fightTypes';

/** Attribute types by the names of their columns. */
const attrTypes: Readonly<Record<string, number>> = {
  hp: Attr.AttrType_Hp,
  atk: Attr.AttrType_Atk,
  defense: Attr.AttrType_Defense,
  hit: Attr.AttrType_Hit,
  dodge: Attr.AttrType_Dodge,
  speed: Attr.AttrType_Speed,
  crit: Attr.AttrType_Crit,
  crit_def: Attr.AttrType_CritDef,
  direct_atk: Attr.AttrType_DirectAtk,
  direct_atk_del: Attr.AttrType_DirectAtkDel,
  dmg_add: Attr.AttrType_DmgAdd,
  dmg_del: Attr.AttrType_DmgDel,
  crit_add: Attr.AttrType_CritAdd,
  crit_del: Attr.AttrType_CritDel,
  pvp_add: Attr.AttrType_PvpAdd,
  pvp_del: Attr.AttrType_PvpDel,
  pve_add: Attr.AttrType_PveAdd,
  pve_del: Attr.AttrType_PveDel,
  xian_atk: Attr.AttrType_XianAtk,
  xian_atk0: Attr.AttrType_XianAtk0,
  xian_def: Attr.AttrType_XianDef,
  magic_atk: Attr.AttrType_MagicAtk,
  magic_hit: Attr.AttrType_MagicHit,
  magic_dodge: Attr.AttrType_MagicDodge,
};
const attrWords = Object.fromEntries(Object.entries(attrTypes).map(([word, type]) => [type, word]));
export const attrType2Str = (attrType: number): string | undefined => attrWords[attrType];
export const str2AttrType = (word: string): number | undefined => (Object.hasOwn(attrTypes, word) ? attrTypes[word] : undefined);

const firstTypes: Readonly<Record<number, string>> = {
  [Aux.AuxType_role]: 'role',
  [Aux.AuxType_mount]: 'mount',
  [Aux.AuxType_wing]: 'wing',
  [Aux.AuxType_pet]: 'pet',
  [Aux.AuxType_tongling]: 'tongling',
  [Aux.AuxType_shouhun]: 'shouhun',
  [Aux.AuxType_partner]: 'partner',
  [Aux.AuxType_fazhen]: 'fazhen',
  [Aux.AuxType_xianwei]: 'xianwei',
  10: 'tianxian',
  [Aux.AuxType_tiannv]: 'tiannv',
  [Aux.AuxType_xianqi]: 'xianqi',
  [Aux.AuxType_huanian]: 'huanian',
  [Aux.AuxType_lingqi]: 'lingqi',
  [Aux.AuxType_jingling]: 'jingling',
  [Aux.AuxType_shenbing]: 'shenbing',
  [Aux.AuxType_fashion]: 'fashion',
  [Aux.AuxType_title]: 'title',
  19: 'qianghua',
  20: 'jinglian',
  21: 'duanlian',
  22: 'godequip',
  [Aux.AuxType_footprint]: 'footprint',
  [Aux.AuxType_xiantong]: 'xiantong',
  [Aux.AuxType_xingjun]: 'xingjun',
  [Aux.AuxType_tianxian]: 'tianxian',
  [Aux.AuxType_yijieshenmo]: 'yjsm',
};
/** The word of a growth system: the key of its name, and a part of other keys. */
export const firstType2BaseStr = (firstType: number): string => firstTypes[firstType] ?? '';
export const firstType2Str = (auxType: number): string => SN.GS(firstType2BaseStr(auxType));

const fightTypes: Readonly<Record<number, string>> = {
  [Fight.FightType_Guanqia]: 'guanqia',
  [Fight.FightType_GuanqiaClient]: 'guanqia',
  [Fight.FightType_DailyBoss]: 'personalboss',
  [Fight.FightType_MaterialFuben]: 'materialdungeon',
  [Fight.FightType_XiaoLeiYinSi]: 'xiaoleiyinsi',
  [Fight.FightType_EightyOne]: 'bashiyinan',
  [Fight.FightType_LongWang]: 'longwangbaozang',
  8: 'zhuogui',
  [Fight.FightType_Yabiao9]: 'yabiao_concoy',
  [Fight.FightType_Yabiao10]: 'yabiao_concoy',
  [Fight.FightType_Arena]: 'arena',
  [Fight.FightType_KuafuTeamFuben]: 'kuafuteamfuben',
  [Fight.FightType_GuildTeamFuben]: 'guildteamfuben',
  [Fight.FightType_WildBoss]: 'wildboss',
  [Fight.FightType_ChallengeActivity15]: 'challengeactivity',
  [Fight.FightType_ChallengeActivity16]: 'challengeactivity',
  [Fight.FightType_Liudaolunhui]: 'liudaolunhui',
  [Fight.FightType_CQZD]: 'cqzd',
  [Fight.FightType_KuafuBoss]: 'kuafuboss',
  [Fight.FightType_GuildBoss]: 'guildboss',
};
export const fightType2BaseStr = (fightType: number): string => fightTypes[fightType] ?? '';

/** What the reward preview says, by reward type: its title word and the key of its description. */
const rewardTypes: readonly (readonly [title: string, description: string])[] = [
  ['tongguanjiangli', ''],
  ['tongguanjiangli', 'pass_cangbao_fuben_get_reward'],
  ['tongguanjiangli', 'first_pass_get_reward'],
  ['xianghuozhijaingli', 'guild_incense_to_receive'],
  ['jiangliyulan', 'lilian_guaji_reward'],
  ['guanzhifenglu', 'lilian_guanzhi_reward'],
  ['paimingjiangli', 'arena_season_reward'],
  ['jiangliyulan', 'fuli_worldlv_reward'],
  ['tongguanjiangli', 'demon_first_pass_get_reward'],
  ['jiangliyulan', 'treasureleader_reward'],
  ['jiangliyulan', 'expedition_reward'],
  ['jiangliyulan', 'eightday_target_get_reward'],
  ['jiangliyulan', 'children_boss_get_reward'],
  ['tongguanjiangli', 'jzwd_reward_tip'],
  ['xiezhujiangli', 'assist_reward'],
];
export const RewardType2Str = (rewardType: number): string => (rewardTypes[rewardType] ?? rewardTypes[0])[0];
export const RewardType2DesStr = (rewardType: number): string => (rewardTypes[rewardType] ?? rewardTypes[0])[1];

/** The mark before a chat line. */
export const channelType2Img = (channelType: number): string => `pindao_${channelType}`;
export const GmType2NameStr = (gmType: number): string => `gm_type_${gmType}`;

/** The review build hides links to sources, shops and some dungeons. */
export const isShenheVer = (): boolean => PlatformUtil.isShenhe();
/** Asks the player to start the client anew. */
export const openRestartModal = (): void => BCUtil.openRestartModal();
