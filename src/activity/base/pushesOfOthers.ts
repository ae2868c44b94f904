/*
 * Maps net message ids to the pushes that carry server data into managers of other features. The
 * function given to `push` gets the decoded message and hands it to one manager, mostly whole; the
 * recharge packet and the zero yuan gift are unpacked into single arguments first, so their order
 * has to match the manager's method. The last argument lists the dot events that go with a push,
 * each in an array of its own. For achievements the full message goes to `init` and the single one
 * to `change`, and both name the same dot event, so either can refresh the same view.
 */
import { push } from '../../boot/MsgHdlr';
import {
  DotEvent_achievement_draw,
  DotEvent_attendGiftUI_drawBtn,
  DotEvent_festivalUI_subTotalRechargeTreasure_draw,
  DotEvent_mainTownUI_zeroYuanGiftUI_draw,
  DotEvent_RechargeLuxuryGift,
  DotEvent_TreasureTicketChange,
} from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { ZeroYuanGiftMgr } from '../../shop/gift/ZeroYuanGiftMgr';
import { MarketingActivityMgr } from '../../shop/marketing/MarketingActivityMgr';
import { AchievementMgr } from '../../task/achieve/AchievementMgr';
import { TotalRechargeTreasureMgr } from '../festival/draw/TotalRechargeTreasureMgr';
import { RechargeRedPacketMgr } from '../misc/redPacket/RechargeRedPacketMgr';
import { TreasureMgr } from './treasure/TreasureMgr';

/**
 * A function and not a constant, so `ins()` is called when a message arrives and not while the
 * modules are still loading and importing each other.
 */
const achievements = (): AchievementMgr => AchievementMgr.ins();
/**
 * Six of the pushes below end in this one manager, each in an `init` method of its own; like the
 * achievements it is looked up anew per message.
 */
const marketing = (): MarketingActivityMgr => MarketingActivityMgr.ins();

/** Pushes of this module about what other features keep. Nobody keeps what the share, client and status pushes tell: they only pass it on to whoever listens. */
export const pushesOfOthers = {
  [Net.NetMsg_ACTIVITY_RechargeHongbaoNty]: push('RechargeHongbaoNty', ({ id, name, endTime, type }) =>
    RechargeRedPacketMgr.ins().initRedPacketInfos(id, name, endTime, type),
  ),
  [Net.NetMsg_ACTIVITY_onZeroYuanGiftInfoNty]: push('ZeroYuanGiftInfoNty', ({ infos }) => ZeroYuanGiftMgr.ins().initZeroYuanGiftInfos(infos), [
    [DotEvent_mainTownUI_zeroYuanGiftUI_draw],
  ]),
  [Net.NetMsg_ACTIVITY_onTreasureNty]: push('TreasureNty', (data) => TreasureMgr.ins().initTreasure(data), [
    [DotEvent_TreasureTicketChange],
    [DotEvent_RechargeLuxuryGift],
  ]),
  [Net.NetMsg_ACTIVITY_onGuoqingLeichongZhuanbanNty]: push('GuoqingLeichongZhuanbanNty', (data) => TotalRechargeTreasureMgr.ins().setData(data), [
    [DotEvent_festivalUI_subTotalRechargeTreasure_draw],
  ]),
  [Net.NetMsg_ACTIVITY_onFollowGiftInfoNty]: push('FollowGiftInfoNty', (data) => marketing().initFollowGift(data), [[DotEvent_attendGiftUI_drawBtn]]),
  [Net.NetMsg_ACTIVITY_onShareGiftInfoNty]: push('ShareGiftInfoNty', (data) => marketing().initShareGift(data)),
  [Net.NetMsg_ACTIVITY_onInviteInfoNty]: push('InviteInfoNty', (data) => marketing().initInvite(data)),
  [Net.NetMsg_ACTIVITY_onInviteGiftListNty]: push('InviteGiftListNty', (data) => marketing().initInviteGifts(data)),
  [Net.NetMsg_ACTIVITY_onCollectionGiftInfoNty]: push('CollectionGiftInfoNty', (data) => marketing().initCollectionGift(data)),
  [Net.NetMsg_ACTIVITY_onExchangeByCodeNty]: push('ExchangeByCodeNty', (data) => marketing().initActivationGift(data)),
  [Net.NetMsg_ACTIVITY_onAchievementNty]: push('AchievementNty', (data) => achievements().init(data), [[DotEvent_achievement_draw]]),
  [Net.NetMsg_ACTIVITY_onSingleAchievementNty]: push('SingleAchievementNty', (data) => achievements().change(data), [[DotEvent_achievement_draw]]),
  [Net.NetMsg_ACTIVITY_onShareInfoNty]: push('ShareInfoNty'),
  [Net.NetMsg_ACTIVITY_onColProgramInfoNty]: push('ColProgramInfoNty', (data) => achievements().initSmallGifts(data)),
  [Net.NetMsg_ACTIVITY_onClientActivityInfoNty]: push('ClientActivityInfoNty'),
  [Net.NetMsg_ACTIVITY_onGenerateActivityStatusNty]: push('GenerateActivityStatusNty'),
};
