/*
 * Maps messages about single features to the managers that keep their content. Each entry gives
 * the message name, usually a function that unpacks the data into a manager, and often the badge
 * events that belong to it. An event is written as a list, its number first and then its
 * arguments, as with the animals' shop. An entry with a name alone hands its data to no manager.
 */
import { push } from '../../boot/MsgHdlr';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { Shop_Animals } from '../../ids/shops';
import { TiannvSkinGiftMgr } from '../../shop/gift/TiannvSkinGiftMgr';
import { TotemGiftMgr } from '../../shop/gift/TotemGiftMgr';
import { TujianGiftMgr } from '../../shop/gift/TujianGiftMgr';
import { SubQiXingLZMgr } from '../misc/qixing/SubQiXingLZMgr';
import { AnimalsShopMgr } from '../wonderful/animals/AnimalsShopMgr';
import { HuaKunTargetMgr } from '../wonderful/animals/HuaKunTargetMgr';
import { GodEquipLuxuryGiftMgr } from './godEquip/GodEquipLuxuryGiftMgr';
import { PerfectPartnerMgr } from './single/PerfectPartnerMgr';
import { EightDayTargetMgr } from './targets/EightDayTargetMgr';
import { GuildFightMgr } from './targets/GuildFightMgr';

/**
 * Shared by the two eight-day messages, since tasks and gifts concern the same page.
 */
const eightDayDot = [[Dot.DotEvent_kaifuActivityUI_subEightDayTargetUI_draw]] as const;

/** What single features keep of the pushes about the server's opening. */
export const pushesOfOthers = {
  [Net.NetMsg_KAIFUACTIVITY_onPerfectPartnerNty]: push('PerfectPartnerNty', (data) => PerfectPartnerMgr.ins().initPerfectPartnerInfo(data), [
    [Dot.DotEvent_ActivityGift],
  ]),
  [Net.NetMsg_KAIFUACTIVITY_onTotemGiftNty]: push('TotemGiftNty', ({ gift }) => TotemGiftMgr.ins().initTotemGift(gift)),
  [Net.NetMsg_KAIFUACTIVITY_onTujinGiftNty]: push('TujinGiftNty', ({ gift }) => TujianGiftMgr.ins().initTujianGift(gift)),
  [Net.NetMsg_KAIFUACTIVITY_onTiannvGiftNty]: push('TiannvGiftNty', ({ gift }) => TiannvSkinGiftMgr.ins().initTiannvSkinGift(gift)),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGift2Nty]: push('KaifuActivityGift2Nty'),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuEightDaysTargetNty]: push(
    'KaifuEightDaysTargetNty',
    ({ taskInfos, completeNum }) => {
      // Tasks and the completed number come in one message and are stored together, so neither is
      // left beside an outdated other.
      EightDayTargetMgr.ins().initTaskInfos(taskInfos);
      EightDayTargetMgr.ins().initCompleteNum(completeNum);
    },
    eightDayDot,
  ),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuEightDaysTargetGiftNty]: push(
    'KaifuEightDaysTargetGiftNty',
    ({ targetGifts, progressGifts }) => {
      // Gifts travel apart from the tasks: this message leaves tasks and the completed number as
      // they were.
      EightDayTargetMgr.ins().initTargetGifts(targetGifts);
      EightDayTargetMgr.ins().initProgressGifts(progressGifts);
    },
    eightDayDot,
  ),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuGodRankLotteryNty]: push('KaifuGodRankLotteryNty', (data) => GodEquipLuxuryGiftMgr.ins().initDialInfo(data), [
    [Dot.DotEvent_TreasureAward],
  ]),
  [Net.NetMsg_ANIMALSAWAKE_onHuakunMubiaoNty]: push('HuakunMubiaoNty', (data) => HuaKunTargetMgr.ins().initInfo(data), [
    [Dot.DotEvent_AnimalsAwakeUI_subHuaKunTargetUI_draw],
  ]),
  [Net.NetMsg_ANIMALSAWAKE_onAnimalsShopNty]: push(
    'AnimalsawakeAnimalsShopNty',
    ({ products, curTimes }) => {
      // Goods and the current count are both stored here. The event below carries the shop's id as
      // its argument, which tells this shop from others that use the same event.
      AnimalsShopMgr.ins().initShopList(products);
      AnimalsShopMgr.ins().initCurTimes(curTimes);
    },
    [[Dot.DotEvent_ShopListChange, Shop_Animals]],
  ),
  [Net.NetMsg_KAIFUACTIVITY_onQiXingLZNty]: push(
    'QiXingLianZhuNty',
    (data) => {
      // The data has to be stored first: `refreshData` is given nothing and can only work from
      // what the manager already holds.
      SubQiXingLZMgr.ins().initData(data);
      SubQiXingLZMgr.ins().refreshData();
    },
    [[Dot.DotEvent_QiXingLZ], [Dot.DotEvent_QiXingLZUI_SubQiXingLZUI_draw]],
  ),
  [Net.NetMsg_KAIFUACTIVITY_Nty30589]: push('KaifuGuildWarActivityNty', (data) => GuildFightMgr.ins().initInfo(data), [
    [Dot.DotEvent_kaifuActivityUI_subGuildFightUI_draw],
  ]),
};
