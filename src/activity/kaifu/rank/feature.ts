/*
 * Gathers what the rank activities add to the client into one object: panels, message handler,
 * town icons, dot rules, a shop and the tabs with their pages. Nothing is calculated here. The
 * families (xingjun, change of profession, fly, tianxian and shenqi) each bring a config and a set
 * of pages, which familyTabs joins into tabs. A new page has to be entered here to be reachable
 * through these lists.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kaifuRank';
import * as Panel from '../../../ids/panels';
import { Shop_ShenqiRank } from '../../../ids/shops';
import type { ActivityTab } from '../../base/activityTabs';
import { kaifuTab, Tab_ShenqiRank, Tab_ShenqiRecharge, Tab_ShenqiShop, Tab_ShenqiUp, Tab_UpRank } from '../kaifuTabs';
import { ChangeProConfig } from './changepro/ChangeProConfig';
import * as changepro from './changepro/changeproPages';
import { ChangeProRankTipUI } from './changepro/ChangeProRankTipUI';
import { CommonRankMsgHdlr } from './CommonRankMsgHdlr';
import { FlyConfig } from './fly/FlyConfig';
import * as fly from './fly/flyPages';
import { familyTabs } from './RankFamily';
import { ShenqiConfig } from './shenqi/ShenqiConfig';
import * as shenqi from './shenqi/shenqiPages';
import { ShenqiShopCfg, ShenqiShopMgr } from './shenqi/shenqiShop';
import { ShenqiRankDetailedUI } from './ShenqiRankDetailedUI';
import { SubUpRankUI } from './SubUpRankUI';
import { TianxianConfig } from './tianxian/TianxianConfig';
import * as tianxian from './tianxian/tianxianPages';
import { townIcons } from './townIcons';
import { XingjunConfig } from './xingjun/XingjunConfig';
import * as xingjun from './xingjun/xingjunPages';
import { UpRankRankUI } from './UpRankRankUI';

/**
 * The pages of a family stand in the order of actIds in its config: for ChangeProConfig limit,
 * rank, shop, recharge, up, then the two hunts and the faxiang race. familyTabs gets no ids beside
 * the classes, so a change to one list calls for the same change in the other. The shenqi pages
 * appear twice, once as a family and once under kaifu tabs of their own, and there each call makes
 * a new page.
 */
const activityTabs: readonly ActivityTab[] = [
  ...familyTabs(XingjunConfig, [
    xingjun.SubXingjunLimitUI,
    xingjun.SubXingjunRankUI,
    xingjun.SubXingjunShopUI,
    xingjun.SubXingjunRechargeUI,
    xingjun.SubXingjunUpUI,
  ]),
  ...familyTabs(ChangeProConfig, [
    changepro.SubCommonLimitUI,
    changepro.SubChangeProRankUI,
    changepro.SubChangeProShopUI,
    changepro.SubChangeProRechargeUI,
    changepro.SubChangeProUpUI,
    changepro.SubJindiHuntUI,
    changepro.SubXunbaoHuntUI,
    changepro.SubFaxiangRankUI,
  ]),
  ...familyTabs(FlyConfig, [fly.SubFlyLimitUI, fly.SubFlyRankUI, fly.SubFlyShopUI, fly.SubFlyRechargeUI, fly.SubFlyUpUI]),
  ...familyTabs(TianxianConfig, [
    tianxian.SubTianxianLimitUI,
    tianxian.SubTianxianRankUI,
    tianxian.SubTianxianShopUI,
    tianxian.SubTianxianRechargeUI,
    tianxian.SubTianxianUpUI,
  ]),
  ...familyTabs(ShenqiConfig, [shenqi.SubShenqiUpUI, shenqi.SubShenqiRankUI, shenqi.SubShenqiShopUI, shenqi.SubShenqiRechargeUI]),
  kaifuTab(Tab_UpRank, () => new SubUpRankUI()),
  kaifuTab(Tab_ShenqiUp, () => new shenqi.SubShenqiUpUI()),
  kaifuTab(Tab_ShenqiRank, () => new shenqi.SubShenqiRankUI()),
  kaifuTab(Tab_ShenqiShop, () => new shenqi.SubShenqiShopUI()),
  kaifuTab(Tab_ShenqiRecharge, () => new shenqi.SubShenqiRechargeUI()),
];

/**
 * Panels listed in smallPanels must also have their class under panels. The shop passes the ins
 * functions themselves, so table and manager aren't created by loading this object. The satisfies
 * check holds the object to Feature while its own narrower type is kept.
 */
export const kaifuRank = {
  panels: {
    [Panel.Panel_UpRankRankUI]: UpRankRankUI,
    [Panel.Panel_ShenqiRankUI]: shenqi.ShenqiRankUI,
    [Panel.Panel_ShenqiRankDetailedUI]: ShenqiRankDetailedUI,
    [Panel.Panel_ChangeProRankUI]: changepro.ChangeProRankUI,
    [Panel.Panel_ChangeProRankTipUI]: ChangeProRankTipUI,
    [Panel.Panel_XingjunRankUI]: xingjun.XingjunRankUI,
    [Panel.Panel_FlyRankUI]: fly.FlyRankUI,
    [Panel.Panel_TianxianRankUI]: tianxian.TianxianRankUI,
  },
  smallPanels: [Panel.Panel_UpRankRankUI, Panel.Panel_ShenqiRankDetailedUI, Panel.Panel_ChangeProRankTipUI],
  handlers: [CommonRankMsgHdlr],
  townIcons,
  dots,
  shops: { [Shop_ShenqiRank]: { cfg: ShenqiShopCfg.ins, mgr: ShenqiShopMgr.ins } },
  activityTabs,
} satisfies Feature;
