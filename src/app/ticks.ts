import { ActivityMgr } from '../activity/base/ActivityMgr';
import { PetCaptureMgr } from '../battle/PetCaptureMgr';
import { H5NetMgr } from '../boot/H5NetMgr';
import type { Tick } from '../boot/Scene';
import { SceneMgr } from '../boot/SceneMgr';
import { SMsgTipMgr } from '../boot/ui/SMsgTipMgr';
import { CoinEffMgr } from '../common/CoinEffMgr';
import { GCMgr } from '../common/GCMgr';
import { FcTipMgr } from '../common/tip/FcTipMgr';
import { MsgTipMgr } from '../common/tip/MsgTipMgr';
import { NoticeMgr } from '../common/tip/NoticeMgr';
import { WeakNetTipMgr } from '../common/tip/WeakNetTipMgr';
import { XiuchanMgr } from '../growth/magic/xiuchan/XiuchanMgr';
import { MijiFightMgr } from '../growth/xiantong/miji/MijiFightMgr';
import { GuildBossMgr } from '../guild/boss/GuildBossMgr';
import { GuildWarMgr } from '../guild/war/GuildWarMgr';
import { Shop_Lingmai } from '../ids/shops';
import { single } from '../platform/single';
import { JindiBossMgr } from '../pve/mapBoss/JindiBossMgr';
import { KuafuBossMgr } from '../pve/mapBoss/KuafuBossMgr';
import { KuafuFisheryMgr } from '../pve/fishery/KuafuFisheryMgr';
import { LingjieBossMgr } from '../pve/mapBoss/LingjieBossMgr';
import { TeamFubenMgr } from '../pve/team/TeamFubenMgr';
import { WildBossMgr } from '../pve/boss/WildBossMgr';
import { WorldBossMgr } from '../pve/boss/WorldBossMgr';
import { ArenaMgr } from '../pvp/arena/arena/ArenaMgr';
import { FlyUpFightMgr } from '../pvp/arena/flyUpFight/FlyUpFightMgr';
import { KingFightMgr } from '../pvp/arena/kingFight/KingFightMgr';
import { KuafuFightMgr } from '../pvp/arena/hegemony/KuafuFightMgr';
import { BLCXMgr } from '../pvp/crossserver/blcx/BLCXMgr';
import { CQZDMgr } from '../pvp/crossserver/cqzd/CQZDMgr';
import { TTBZMgr } from '../pvp/crossserver/ttbz/TTBZMgr';
import { XLSLMgr } from '../pvp/crossserver/xlsl/XLSLMgr';
import { FuliLvLimitShopMgr } from '../shop/fuli/FuliLvLimitShopMgr';
import { FuliMoonCardMgr } from '../shop/card/FuliMoonCardMgr';
import { FuliWeekCardMgr } from '../shop/card/FuliWeekCardMgr';
import { FuliWeiDuanWeekCardMgr } from '../shop/card/FuliWeiDuanWeekCardMgr';
import { FuliOnlineGiftMgr } from '../shop/fuli/FuliOnlineGiftMgr';
import { MarketingActivityMgr } from '../shop/marketing/MarketingActivityMgr';
import { RechargeMgr } from '../shop/recharge/RechargeMgr';
import { ResidentMysteryShopMgr } from '../shop/base/ResidentMysteryShopMgr';
import { ShopMgr } from '../shop/base/ShopMgr';
import { LocalMsgTrigger } from '../social/chat/LocalMsgTrigger';
import { MarryMgr } from '../social/marry/MarryMgr';
import { RankMgr } from '../social/rank/RankMgr';
import { YabiaoMsgTrigger } from '../social/chat/YabiaoMsgTrigger';
import { GuideMgr } from '../task/guide/GuideMgr';
import { LilianZhuoguiMgr } from '../task/lilian/LilianZhuoguiMgr';
import { StoryMgr } from '../task/story/StoryMgr';
import { DotMgr } from './dot/DotMgr';
import { NetTimer } from './NetTimer';
import { PopupQueue } from './popups';
import { SavePowerMgr } from './sys/SavePowerMgr';
import { SpTipMgr } from './sys/SpTipMgr';

type Ticked<Name extends Tick> = { ins(): Record<Name, (dt: number) => void> };

/**
 * Ticks the managers in the order of the list; one that throws does not stop the others.
 * The list is built once, at the first tick, when all its classes have loaded.
 */
function fanOut<Name extends Tick>(tick: Name, list: () => readonly Ticked<Name>[]): (dt: number) => void {
  const all = single(list);
  return (dt) => {
    for (const one of all()) {
      try {
        one.ins()[tick](dt);
      } catch (error) {
        console.error(`GameApp.${tick}`, error);
      }
    }
  };
}
const skipped = { update() {}, update_1s() {}, update_1min() {} };
const whileConnected = <Name extends Tick>(one: Ticked<Name>): Ticked<Name> => ({
  ins: () => (H5NetMgr.ins().isConnected() ? one.ins() : skipped),
});

// oxfmt-ignore
export const everyFrame = fanOut('update', () => [
  SceneMgr, MsgTipMgr, SMsgTipMgr, FcTipMgr, SpTipMgr, NoticeMgr, WeakNetTipMgr, CoinEffMgr, MarryMgr, NetTimer,
]);
export const everySecond = fanOut('update_1s', () => [SceneMgr]);
export const everyMinute = fanOut('update_1min', () => [SceneMgr]);

// Only once a role plays:
export const everyFrameInGame = fanOut('update', () => [GuideMgr, StoryMgr, whileConnected<'update'>(DotMgr)]);
// oxfmt-ignore
export const everySecondInGame = fanOut('update_1s', () => [
  SavePowerMgr, LilianZhuoguiMgr, ArenaMgr, TeamFubenMgr, WildBossMgr, WorldBossMgr, PetCaptureMgr, CQZDMgr, KuafuBossMgr, GuildBossMgr, GuildWarMgr,
  FuliLvLimitShopMgr, FuliOnlineGiftMgr, LocalMsgTrigger, KingFightMgr, ResidentMysteryShopMgr, KuafuFightMgr, XLSLMgr, KuafuFisheryMgr,
  MijiFightMgr, LingjieBossMgr, JindiBossMgr, { ins: () => ShopMgr.getMgr(Shop_Lingmai) }, TTBZMgr, MarketingActivityMgr, FlyUpFightMgr,
  RechargeMgr, BLCXMgr, XiuchanMgr, FuliMoonCardMgr, FuliWeekCardMgr, FuliWeiDuanWeekCardMgr, PopupQueue,
]);
export const everyMinuteInGame = fanOut('update_1min', () => [DotMgr, YabiaoMsgTrigger, whileConnected<'update_1min'>(RankMgr), GCMgr, ActivityMgr]);
