/*
 * Holds the fixed look of each event in the hall and answers the row renderers' questions about
 * it: pictures, visible buttons and weekday text. The looks table decides what is shown, while the
 * enter methods decide by activity id which panel a tap opens. The two must agree, since a button
 * shown for an activity that its enter method doesn't know does nothing when tapped.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { SN } from '../../boot/SN';
import { toWeekStr, weekdayNames } from '../../common/dateTexts';
import { openPanel } from '../../common/openPanel';
import * as Activity from '../../ids/activities';
import { Func_ActivityHall157 } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { ShopTab_XLSL } from '../../shop/base/playShopTabs';
import { PlayActivityCfg } from './PlayActivityCfg';

/**
 * An optional field that is left out hides its control. The shop and rank fields are both the
 * button's picture and the switch that shows it; hasHelp and hasRank only show a group.
 */
interface HallLook {
  bg: string;
  title: string;
  shop?: string;
  rank?: string;
  hasHelp?: true;
  hasRank?: true;
}
/** Pictures and buttons of the rows, by activity. */
const looks: Readonly<Record<number, HallLook | undefined>> = {
  [Activity.Activity_PlayYabiao]: { bg: 'huodongtu1', title: 'yabiaohusong', shop: '98yabiaoshangdian' },
  [Activity.Activity_PlayAnswerTest]: { bg: 'huodongtu2', title: 'kejudati', shop: '98datishangdian' },
  [Activity.Activity_PlayActivity30004]: { bg: 'huodongtu4', title: 'bangpaiBOSS', shop: '98xianshishangdian' },
  [Activity.Activity_PlayFlyTrail]: { bg: '267feishengshilianbg1', title: 'feishengshilianmeishuzi' },
  [Activity.Activity_PlayFishing]: { bg: '275diaoyuhuodongrukou', title: 'diaoyuhuodong' },
  [Activity.Activity_PlayWeekendMonopoly]: { bg: 'huodongtu9', title: 'dafuweng' },
  [Activity.Activity_PlayGuildBarbecue]: { bg: 'huodongtu10', title: 'bangpaishaokao' },
  [Activity.Activity_KuafuCQZD]: { bg: 'huodongtu3', title: 'cangqiongzhidian', hasHelp: true, hasRank: true },
  [Activity.Activity_GuildWar]: { bg: 'huodongtu7', title: 'bangpaizhan' },
  [Activity.Activity_KuafuFight]: { bg: 'kuafuzhengbadatu', title: 'kuafuzhengba', hasHelp: true, hasRank: true },
  [Activity.Activity_KuafuXLSL]: { bg: 'xiuluoshiliandatu', title: 'xiuluoshilian', shop: '159xiuluoshangdian' },
  [Activity.Activity_KuafuFishery]: { bg: 'kuafuyuchangdatu3', title: 'diaoyufangjian2', rank: '65paihangbang', hasHelp: true },
  [Activity.Activity_KuafuHJXB]: { bg: 'huodongtu6', title: 'huanjingxunbao04', hasRank: true },
  [Activity.Activity_KuafuLingjieBoss]: { bg: 'huodongtu5', title: 'lingjieBOSS' },
  [Activity.Activity_KuafuBLCX]: { bg: 'huodongtu8', title: 'binglinchengxia', rank: '313chakanjiangli', hasHelp: true },
};

/** How the hall of daily events shows them, and where its buttons lead. */
export class ActivityHallUtil {
  /**
   * An activity without a look gives an empty string here and in the getters below, and false in
   * the show methods, so callers need no check of their own.
   */
  static getBgImgStr = (activityId: number): string => looks[activityId]?.bg ?? '';
  static getTitleImgStr = (activityId: number): string => looks[activityId]?.title ?? '';
  static getShopImgStr = (activityId: number): string => looks[activityId]?.shop ?? '';
  static getRankImgStr = (activityId: number): string => looks[activityId]?.rank ?? '';
  static showShopBtn = (activityId: number): boolean => !!looks[activityId]?.shop;
  static showRankBtn = (activityId: number): boolean => !!looks[activityId]?.rank;
  static showExplainGrp = (activityId: number): boolean => !!looks[activityId]?.hasHelp;
  static showRankGrp = (activityId: number): boolean => !!looks[activityId]?.hasRank;

  /** "周一、三、五"; the finals of the heavenly overlord stand behind. */
  static getWeekStr(activityId: number): string {
    const cfg = PlayActivityCfg.ins();
    // Finals are looked up for this one activity; 0 means none and adds no text. The names 周一 and
    // 三 without finals join to 周一、三.
    const finals = activityId === Activity.Activity_KuafuTTBZ ? cfg.getFinalWeek(activityId) : 0;
    return [...weekdayNames(cfg.getWeek(activityId)), ...(finals ? [SN.GS(toWeekStr(finals))] : [])].join('、');
  }

  static enterShop(activityId: number): void {
    // Among the cross-server looks this is the one with a shop. The id is compared first, so for
    // other activities the function check doesn't run.
    if (activityId === Activity.Activity_KuafuXLSL && FuncUtil.checkFuncOpen(Func_ActivityHall157))
      openPanel(Panel.Panel_Shop, { tabType: ShopTab_XLSL });
  }
  static enterRankGrp(activityId: number): void {
    // These three ids are the ones with hasRank in the looks table; a new one needs its own line
    // here.
    if (activityId === Activity.Activity_KuafuCQZD) openPanel(Panel.Panel_CQZDRankUI, { currentFlag: false });
    if (activityId === Activity.Activity_KuafuFight) openPanel(Panel.Panel_KuafuFightRank);
    if (activityId === Activity.Activity_KuafuHJXB) openPanel(Panel.Panel_HJXBRank);
  }
  static enterRankBtn(activityId: number): void {
    // Serves the rank button, not the rank group: these two ids are the ones whose look has a rank
    // picture.
    if (activityId === Activity.Activity_KuafuFishery) openPanel(Panel.Panel_KuafuFisheryScoreRank);
    if (activityId === Activity.Activity_KuafuBLCX) openPanel(Panel.Panel_BLCXRewardDetailUI);
  }
}
