import type { AnyPanel } from '../../app/PanelUILayer';
import { PlatformUtil } from '../../boot/PlatformUtil';
import * as Look from '../../common/roleLooks';
import * as Activity from '../../ids/activities';
import * as Aux from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { Panel_KaifuActivityUI, Panel_ShenqiRankUI, Panel_TotalConsumeUI } from '../../ids/panels';
import * as Rank from '../../ids/rankTypes';
import { openTabs, type TabData, tabByNumber, tabOf } from '../base/activityTabs';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { goToLineOf } from './growthRoutes';
import { challengeText } from './targets/challengeGuanqia';
import { challengeKinds } from './targets/challengeKinds';
import { isDayLit } from './targets/eightDayTarget';

type UserInfo = Messages['UserInfo'];
type Looks = Look.Looks;

/** Why goods of the discount shop are locked, by the growth line that has to rise first. */
const lockTexts: Readonly<Record<number, string>> = {
  [Aux.AuxType_mount]: 'discountShop_mount_deblocking',
  [Aux.AuxType_wing]: 'discountShop_wing_deblocking',
  [Aux.AuxType_tongling]: 'discountShop_fazhen_deblocking',
  [Aux.AuxType_shouhun]: 'discountShop_neidan_deblocking',
  [Aux.AuxType_fazhen]: 'discountShop_fahuan_deblocking',
  [Aux.AuxType_xianwei]: 'discountShop_daohang_deblocking',
  [Aux.AuxType_jingling]: 'discountShop_jingling_deblocking',
  [Aux.AuxType_shenbing]: 'discountShop_shenbing_deblocking',
};
/** The lettering of the growth line that an activity rewards. */
const titles: Readonly<Record<number, string>> = {
  [Activity.Activity_KaifuPersonUpMount]: 'kaifu_zuoqi',
  [Activity.Activity_KaifuPersonUpJingling]: 'kaifu_jingling',
  [Activity.Activity_KaifuPersonUpShenbing]: 'kaifu_shenbing',
  [Activity.Activity_KaifuPersonUpWing]: 'kaifu_yuyi',
  [Activity.Activity_KaifuPersonUpTongling]: 'kaifu_tongling',
  [Activity.Activity_KaifuPersonUpXianwei]: 'kaifu_xianwei',
  [Activity.Activity_KaifuPersonUpFazhen]: 'kaifu_fazhen',
  [Activity.Activity_KaifuPersonUpShouhun]: 'kaifu_shouhun',
};
/** Rankings by the fighting capacity that was gained with a growth line. */
const gains: Readonly<Record<number, number>> = {
  [Rank.RankType_Magic]: Aux.AuxType_magic,
  [Rank.RankType_TianxianUp]: Aux.AuxType_tianxian,
  [Rank.RankType_FaxiangUp]: Aux.AuxType_faxiang,
};
export const KaifuRankTypeList: readonly number[] = Object.keys(gains).map(Number);

/** What the leader of a race for stages looks like, wearing the race's line. `ranked`: the stage that the ranking gives. */
const raceLooks: Readonly<Record<number, (info: UserInfo, ranked?: { param1?: number }) => Looks>> = {
  [Rank.RankType_Mount]: Look.userInfo2MountSkinDatas,
  [Rank.RankType_Jingling]: Look.userInfo2JinglingSkinDatas,
  [Rank.RankType_Shenbing]: Look.userInfo2ShenbingSkinDatas,
  [Rank.RankType_Wing]: Look.userInfo2WingSkinDatas,
  [Rank.RankType_Fazhen]: (info, ranked) => Look.userInfo2PartnerSkinDatas(info, ranked, Aux.AuxType_fazhen),
  [Rank.RankType_Xianwei]: (info, ranked) => Look.userInfo2PartnerSkinDatas(info, ranked, Aux.AuxType_xianwei),
  [Rank.RankType_Tongling]: (info, ranked) => Look.userInfo2PetSkinDatas(info, ranked, Aux.AuxType_tongling),
  [Rank.RankType_Shouhun]: (info, ranked) => Look.userInfo2PetSkinDatas(info, ranked, Aux.AuxType_shouhun),
};

/** The hub of the server's opening: which tab shows an activity, and what its tabs share. */
export class KaifuActivityUtil {
  /** The activity's tab in the hub; 0 for none. */
  static getKaifuActivitySubLayerIds = (activityId: number): number => tabOf(Panel_KaifuActivityUI, activityId)?.tab ?? 0;
  static getTotalConsumeSubLayerIds = (activityId: number): number => tabOf(Panel_TotalConsumeUI, activityId)?.tab ?? 0;
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_KaifuActivityUI, tab)?.page;
  static subLayerId2DotType = (tab: number): number | undefined =>
    openTabs(Panel_KaifuActivityUI, tabByNumber(Panel_KaifuActivityUI, tab)?.acts.slice(0, 1) ?? [])[0]?.dot;
  /** Where the host hides recharging, the race of the artifacts has its own panel alone. */
  static getActivityIds(): number[] {
    const ids = KaifuActivityMgr.ins().getAllActivityIds();
    return PlatformUtil.canShowRecharge() ? ids : ids.filter((id) => !tabOf(Panel_ShenqiRankUI, id));
  }
  /** Whether it has anything to show. */
  static checkKaifuActivityOpen = (): boolean => openTabs(Panel_KaifuActivityUI, KaifuActivityUtil.getActivityIds()).length > 0;

  /** The day has something to claim, whether it has come or not. */
  static isEightDayTargetTabDotActive = (day: number): boolean => isDayLit(day);
  /** How far one is in what a challenge activity looks at; -1: the player now. */
  static getCurGuanqiaStr = (activityId: number, value: number): string => challengeText(activityId, value);
  static ChallengeGuanqiaGoToUILayer = (activityId: number): void => challengeKinds[activityId]?.go();
  static PersonUpGoToUILayer = (activityId: number): void => goToLineOf(activityId);

  static condType2Str = (auxType: number): string | undefined => lockTexts[auxType];
  static getTypeImgByActivityId = (activityId: number): string => titles[activityId] ?? '';
  static rankType2FirstType = (rankType: number): number | undefined => gains[rankType];
  static toUpSkinData = (rankType: number, info: UserInfo, ranked?: { param1?: number }): Looks => raceLooks[rankType]?.(info, ranked) ?? {};
}
