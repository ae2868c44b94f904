import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { OptionalFashionMgr } from '../../activity/misc/gift/OptionalFashionMgr';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import * as Activity from '../../ids/activities';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { KfbzMgr } from '../../pvp/crossserver/kfbz/KfbzMgr';
import { PaimaiMgr } from '../../shop/auction/PaimaiMgr';
import { ExclusiveGiftType, PetGiftMgr } from '../../shop/gift/PetGiftMgr';
import { NetTimer } from '../../app/NetTimer';
import { type Countdown, iconOrDetail } from '../countdowns';
import type { HudParts } from './HudParts';

const kaifu = (activityId: number) => (): number => KaifuActivityMgr.ins().getActivityEndTime(activityId);
const general = (activityId: number) => (): number => ActivityMgr.ins().getActivityEndTime(activityId);

/** The time left under the icons and tip buttons of the field HUD. */
export const countdownRows = (hud: HudParts): Countdown[] => [
  {
    label: hud.optionalFashionTickLabel,
    image: hud.opfashionImg,
    end: () => OptionalFashionMgr.ins().getActivityEndTime(),
    hides: () => OptionalFashionMgr.ins().isRechFull(),
    format: iconOrDetail,
  },
  { label: hud.exclusiveGiftTickLabel, end: kaifu(Activity.Activity_KaifuExclusiveGift) },
  { label: hud.exclusiveRechargeGiftTickLabel, end: kaifu(Activity.Activity_KaifuExclusiveRechargeGift) },
  { label: hud.paimaiTimeLabel, end: () => PaimaiMgr.ins().getEndTime(), format: iconOrDetail },
  { label: hud.strongestTeamTimeLabel, end: () => StrongestTeamMgr.ins().getEndTick(), format: toCountDownTimeStr },
  { label: hud.weekActivityTickLabel, end: general(Activity.Activity_WeekendGiftReward) },
  { label: hud.guildEliteShopTimeLabel, end: () => GuildEliteMgr.ins().getNextStateTick(), format: iconOrDetail },
  { label: hud.KFBZActTimeLabel, end: () => KfbzMgr.ins().getNextStateTick(), format: iconOrDetail },
  { label: hud.rechargeDirectlyTickLabel, end: () => NetTimer.ins().getNextDateServerTime() },
  { label: hud.limitActivityTickLabel, end: general(Activity.Activity_LimitActivity_11001) },
  { label: hud.limitTimeGiftTickLabel, end: () => PetGiftMgr.ins().getEndTime(ExclusiveGiftType.LimitTimePushGift) },
  { label: hud.fengmoGiftTickLabel, end: kaifu(Activity.Activity_KaifuFengmoGift) },
  { label: hud.shengqiGiftTickLabel, end: kaifu(Activity.Activity_KaifuShengqiGift) },
  { label: hud.magicDeviceGiftTickLabel, end: kaifu(Activity.Activity_KaifuMoqiGift) },
  { label: hud.animalsAwakeTickLabel, end: kaifu(Activity.Activity_KaifuAnimalsAwake) },
];
