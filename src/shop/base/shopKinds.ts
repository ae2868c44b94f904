import * as Attr from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';

/** Currencies that only shops know: items that pay for gold equipment, pets, partners and awakened gold equipment. */
export const Token_GoldEquip = 1;
export const Token_Pet = 2;
export const Token_Partner = 3;
export const Token_AwakeGoldEquip = 4;

/** The global constants that name these items. */
export const tokenItems: Readonly<Record<number, string>> = {
  [Token_GoldEquip]: 'gold_equip_item_id',
  [Token_Pet]: 'pet_token_item_id',
  [Token_Partner]: 'partner_token_item_id',
  [Token_AwakeGoldEquip]: 'awake_gold_equip_item_id',
};

/** What is fixed about a numbered shop. Texts are keys of the string table. */
export interface ShopKind {
  /** Its goods; several shops may share a table. */
  table: string;
  func?: number;
  title?: string;
  /** An attribute type or a token; bound gold for labels when it is left out. */
  money?: number;
  /** The kind of money that the player's amount is counted in, where that is not `money`. */
  purse?: number;
  /** The item that stands for the currency. */
  item?: number;
  /** The badge type of its tab. */
  dot?: number;
  /** The key of the text that tells how the currency is earned. */
  src?: string;
  /** The key of the text for a player who is short of the currency. */
  short?: string;
  /** The label before the progress that unlocks goods, and whether the number stands behind it. */
  progress?: string;
  showsProgress?: boolean;
  /** The key of the text on a locked row: what unlocks it. */
  locked?: string;
  /** How often its goods are renewed. */
  renewal?: string;
}

const gold = { money: Attr.AttrType_Gold, item: 1, src: 'shop_gain_gold', short: 'role_gold_not_enough' };
const bound = { money: Attr.AttrType_GoldBind, item: 2, src: 'shop_gain_bindgold', short: 'role_goldbind_not_enough' };
const arena = {
  money: Attr.AttrType_ArenaPoints,
  item: 6,
  src: 'shop_gain_jifen',
  short: 'shop_ athleticsshop_not_enough',
  locked: 'shop_ranking_open',
};
const guild = {
  money: Attr.AttrType_GuildContribute,
  item: 5,
  src: 'shop_gain_guilddonate',
  short: 'shop_guildshop_not_enough',
  locked: 'shop_guild_lv_open',
};
const score = { table: 'playshop', locked: 'shop_history_score_cond' };
const shown = (progress: string): Pick<ShopKind, 'progress' | 'showsProgress'> => ({ progress, showsProgress: true });

// oxfmt-ignore
export const shopKinds: Readonly<Record<number, ShopKind>> = {
  1: { table: 'goldshop', func: Func.Func_GoldShop, title: 'yuanbaoshangdian', dot: Badge.ShopGold, ...gold },
  2: { table: 'goldshop', func: Func.Func_UpCrit, title: 'bangyuanshangdian', dot: Badge.ShopGoldBind, ...bound },
  3: { table: 'goldshop', func: Func.Func_PetShop, title: 'chongwushangdian', dot: Badge.ShopPet, money: Token_Pet, item: 8, src: 'shop_gain_pet_point', short: 'shop_petshop_not_enough' },
  4: { table: 'goldshop', func: Func.Func_PartnerShop, title: 'huobanshangdian', dot: Badge.ShopPartner, money: Token_Partner, item: 9, src: 'shop_gain_partner_point', short: 'shop_partnertshop_not_enough' },
  5: { table: 'goldshop', func: Func.Func_DressShop, title: 'zhuangbanshangdian', dot: Badge.ShopDress, ...gold },
  6: { table: 'equipshop', func: Func.Func_EquipShop, title: 'zhuangbeishangdian', dot: Badge.ShopGoldEquip, money: Token_GoldEquip, short: 'shop_goldshop_not_enough', progress: 'shop_xiaolei_count', locked: 'shop_pass_count_open' },
  7: { table: 'jifenshop', func: Func.Func_FriendshipShop, title: 'youqingshangdian', dot: Badge.ShopFriendship, money: Attr.AttrType_BuddyPoints, item: 10, src: 'shop_gain_friend', short: 'shop_friendshipshop_not_enough' },
  8: { table: 'jifenshop', func: Func.Func_PrestigeShop, title: 'weiwangshangdian', dot: Badge.ShopPrestige, money: Attr.AttrType_TeacherPoints, item: 11, src: 'shop_gain_prestige', short: 'shop_ prestigeshop_not_enough' },
  9: { table: 'playshop', func: Func.Func_Yabiao, title: 'husongshangdian', dot: Badge.ShopEscort, ...bound, ...shown('shop_convoy_orange_car_count'), locked: 'shop_convoy_orange_car' },
  10: { table: 'playshop', func: Func.Func_QuizShop, title: 'datishangdian', dot: Badge.ShopQuiz, ...bound, ...shown('shop_answer_count'), locked: 'shop_answer' },
  11: { table: 'playshop', func: Func.Func_MaterialFuben, title: 'cailiaoshangdian', dot: Badge.ShopMaterial, ...bound, ...shown('shop_source_win_count'), locked: 'shop_source_win_open' },
  12: { table: 'playshop', func: Func.Func_HefuArenaRank, title: 'jingjishangdian', dot: Badge.ShopArena, ...arena, ...shown('shop_person_ranking') },
  13: { table: 'playshop', func: Func.Func_HefuArenaRank, title: 'jingjifuli', dot: Badge.ShopArenaWelfare, ...arena, ...shown('shop_person_ranking') },
  14: { table: 'playshop', func: Func.Func_XiaoLeiYinSi, title: 'leiyinshangdian', dot: Badge.ShopXiaoLeiYinSi, money: Token_GoldEquip, item: 7, src: 'shop_gain_jinhua', short: 'shop_goldshop_not_enough', ...shown('shop_xiaolei_count'), locked: 'shop_pass_count_open' },
  15: { table: 'playshop', func: Func.Func_Guild, title: 'bangpaishangdian', dot: Badge.ShopGuild, ...guild },
  16: { table: 'playshop', func: Func.Func_Guild, title: 'bangpaifuli', dot: Badge.ShopGuildWelfare, ...guild },
  17: { table: 'playshop', func: Func.Func_DailyBoss, title: 'gerenBOSS', dot: Badge.ShopDailyBoss, ...bound, ...shown('shop_person_boss_win_count'), locked: 'shop_source_win_open' },
  18: { table: 'playshop', func: Func.Func_Lilian39, title: 'quanminBOSS', dot: Badge.ShopPublicBoss, ...bound, ...shown('shop_all_boss_win_count'), locked: 'shop_source_win_open' },
  19: { table: 'kaifu_discountshop', ...gold },
  20: { table: 'wonderful_mysteryshop' },
  21: { table: 'happy_discountshop', ...gold },
  22: { table: 'happy_bargainshop', ...gold },
  23: { table: 'playshop', func: Func.Func_LDLH, title: 'liudaolunhui', ...bound, ...shown('shop_liudaolunhui_win_count'), locked: 'shop_pass_count' },
  24: { table: 'guildboss_shop', func: Func.Func_GuildBoss },
  25: { table: 'playshop', func: Func.Func_TXDY, title: 'diyishangdian', dot: Badge.ShopTXDY, money: Attr.AttrType_HeavenPoints, item: 27, src: 'shop_gain_txdy', short: 'shop_numberoneshop_not_enough', renewal: 'txdy_shop_refresh_tip' },
  26: { table: 'playshop', func: Func.Func_Demon, title: 'shenqishangdian', dot: Badge.ShopDemon, money: Attr.AttrType_DemonPoints, item: 28, src: 'shop_gain_demon', short: 'shop_demon_not_enough', ...shown('shop_kunlunmijing_win_count'), locked: 'shop_pass_count_open' },
  27: { table: 'resident_mystery_shop', purse: Attr.AttrType_Gold },
  28: { table: 'resident_jifen_shop', title: 'jifenshangdian', purse: Attr.AttrType_MysteryShopPoints, ...shown('resident_mystery_jifen_tip') },
  29: { table: 'welfare_weekly_dicount_shop', func: Func.Func_WeeklyDiscountShop },
  30: { table: 'playshop', func: Func.Func_Treasure, title: 'xunbaoshangdian', dot: Badge.ShopTreasure, money: Attr.AttrType_TreasurePoints, item: 30, short: 'shop_treasure_not_enough' },
  31: { table: 'kaifu_shenqi_shop' },
  32: { table: 'playshop', func: Func.Func_TSLX, title: 'xianyushangdian', dot: Badge.ShopTSLX, money: Attr.AttrType_XianYu, item: 31, short: 'shop_tslx_not_enough', ...shown('tslx_max_pass_count'), locked: 'shop_pass_count_open' },
  34: { table: 'playshop', func: Func.Func_ActivityHall157, title: 'xiuluoshangdian', dot: Badge.ShopXLSL, money: Attr.AttrType_XiuluoPoints, item: 32, src: 'shop_gain_xlsl', short: 'shop_xlsl_not_enough' },
  35: { table: 'kaifu_xiantong_shop' },
  36: { table: 'kaifu_mingge_shop' },
  37: { table: 'rebate_shop' },
  38: { table: 'playshop', func: Func.Func_LuckyDial, title: 'shenyinshangdian', dot: Badge.ShopShenyinDial, money: Attr.AttrType_ShenyinDialPoints, item: 33, short: 'shop_shenyindial_not_enough' },
  39: { table: 'playshop', func: Func.Func_Expedition, title: 'yuanzhengshangdian', dot: Badge.ShopExpedition, money: Attr.AttrType_YuanzhengPoints, item: 34, short: 'shop_expedition_not_enough', renewal: 'shop_refresh_every_day' },
  40: { table: 'expedition_mystery_shop' },
  42: { table: 'lingmai_shop', title: 'n_shoptitle_lingmai' },
  43: { table: 'awakeEquipshop', money: Token_AwakeGoldEquip, short: 'shop_awakegoldequipfrag_not_enough' },
  44: { table: 'playshop', func: Func.Func_Yaowangta, title: 'yaowangta', dot: Badge.ShopYaowangta, money: Attr.AttrType_GoldBind, ...shown('ywt_max_pass_count'), locked: 'shop_pass_count' },
  45: { table: 'zhuanzhi_shop' },
  46: { table: 'festival_shop' },
  47: { table: 'xingjun_shop' },
  48: { table: 'playshop', title: 'feishengshangdian', dot: Badge.ShopFly, money: Attr.AttrType_FlyPoints, item: 36, short: 'shop_flyupfight_not_enough', progress: 'flyupfight_shop_refresh_tip' },
  50: { table: 'feisheng_shop' },
  51: { table: 'tianxian_shop' },
  52: { table: 'playshop', func: Func.Func_RelicExplor, title: 'tansuoshangdian', money: Attr.AttrType_AdventurePoints, item: 37, short: 'shop_relicexplor_not_enough' },
  53: { table: 'happy_consume_shop', money: Attr.AttrType_HappyConsumePoints },
  54: { table: 'playshop', func: Func.Func_StrongestTeamShop, title: 'zhanduishangdian', money: Attr.AttrType_StrongestTeamPoints, short: 'shop_zqzd_money_not_enough', renewal: 'zhandui_shop_tip' },
  55: { table: 'playshop', func: Func.Func_Yaoshendian, title: 'yaoshendian', dot: Badge.ShopYaoshendian, money: Attr.AttrType_YaoshenPoints, ...shown('ysd_max_pass_count'), locked: 'shop_pass_count', renewal: 'yaoshendian_shop_tip' },
  56: { table: 'guildelite_shop', title: 'jingyingshangdian', money: Attr.AttrType_GuildContribute, renewal: 'guild_elite_shop_tip' },
  57: { func: Func.Func_KFBZ, title: 'bazhushangdian', dot: Badge.ShopKFBZ, money: Attr.AttrType_OverLordPoints, ...score },
  58: { title: 'faxiangshangdian', dot: Badge.ShopFaxiang, money: Attr.AttrType_FaxiangPoints, ...score },
  59: { title: 'xingjunshangdian', dot: Badge.ShopXingjun, money: Attr.AttrType_XingjunPoints, ...score },
  60: { title: 'xiantongshangdian', dot: Badge.ShopXiantong, money: Attr.AttrType_XiantongPoints, ...score },
  61: { title: 'tianxianshangdian', dot: Badge.ShopTianxian, money: Attr.AttrType_TianxianPoints, ...score },
  63: { money: Attr.AttrType_HaoliPoints, ...score, table: 'haolijifen_shangcheng' },
  64: { func: Func.Func_JZWD, title: 'jiuzhoushangdian', money: Attr.AttrType_JiuzhouPoints, ...score, renewal: 'shop_refresh_every_day' },
  65: { table: 'shenzhuang_shop' },
  66: { table: 'animals_shop', func: Func.Func_AnimalsShop, title: 'shangdian' },
  67: { table: 'ganen_shop_item', func: Func.Func_FestivalThanksgivingShop, dot: Badge.ThanksgivingShopBuy },
  68: { table: 'ganen_shop_item' },
};

/** Their goods are bought by the place in the server's list, since one thing may stand there twice. */
export const SLOT_SHOPS: ReadonlySet<number> = new Set([27, 42, 66]);
/** The dialog that buys their goods is the one of the shops above. */
export const COMMON_DIALOG_SHOPS: ReadonlySet<number> = new Set([20, 24, 40, ...SLOT_SHOPS]);
/** Shops whose goods are unlocked by a place in a ranking: the smaller the better. */
export const RANK_SHOPS: ReadonlySet<number> = new Set([12, 13]);
/** Shops that sell and refresh with messages of their own. */
export const THANKSGIVING_SHOPS: ReadonlySet<number> = new Set([67, 68]);
/** Shops whose goods are unlocked by all points that the player ever earned. */
export const EARNED_POINTS_SHOPS: readonly number[] = [57, 58, 59, 60, 61, 64];

/** Whether goods of the shop may cost this attribute of the role. Some shops have no currency of their own: each of their goods names one. */
export function isPaidIn(shopId: number, attrType: number): boolean {
  const { money, purse } = shopKinds[shopId] ?? {};
  return (money ?? purse ?? attrType) === attrType;
}
export const shopsPaidIn = (attrType: number): number[] =>
  attrType in tokenItems
    ? []
    : Object.keys(shopKinds)
        .map(Number)
        .filter((shopId) => isPaidIn(shopId, attrType));
