import { ActivityMgr } from '../activity/base/ActivityMgr';
import { PetCaptureMgr } from '../battle/PetCaptureMgr';
import { H5NetMgr } from '../boot/H5NetMgr';
import { SMsgTipMgr } from '../boot/ui/SMsgTipMgr';
import { CoinEffMgr } from '../common/CoinEffMgr';
import { GCMgr } from '../common/GCMgr';
import { FcTipMgr } from '../common/tip/FcTipMgr';
import { MsgTipMgr } from '../common/tip/MsgTipMgr';
import { NoticeMgr } from '../common/tip/NoticeMgr';
import { WeakNetTipMgr } from '../common/tip/WeakNetTipMgr';
import { XiuchanMgr } from '../growth/magic/xiuchan/XiuchanMgr';
import { MijiFightMgr } from '../growth/xiantong/MijiFightMgr';
import { GuildBossMgr } from '../guild/GuildBossMgr';
import { GuildWarMgr } from '../guild/GuildWarMgr';
import { JindiBossMgr } from '../pve/JindiBossMgr';
import { KuafuBossMgr } from '../pve/KuafuBossMgr';
import { KuafuFisheryMgr } from '../pve/KuafuFisheryMgr';
import { LingjieBossMgr } from '../pve/LingjieBossMgr';
import { TeamFubenMgr } from '../pve/TeamFubenMgr';
import { WildBossMgr } from '../pve/WildBossMgr';
import { ArenaMgr } from '../pvp/arena/ArenaMgr';
import { FlyUpFightMgr } from '../pvp/arena/FlyUpFightMgr';
import { KingFightMgr } from '../pvp/arena/KingFightMgr';
import { KuafuFightMgr } from '../pvp/arena/KuafuFightMgr';
import { BLCXMgr } from '../pvp/crossserver/BLCXMgr';
import { CQZDMgr } from '../pvp/crossserver/CQZDMgr';
import { TTBZMgr } from '../pvp/crossserver/TTBZMgr';
import { XLSLMgr } from '../pvp/crossserver/XLSLMgr';
import { FuliLvLimitShopMgr } from '../shop/FuliLvLimitShopMgr';
import { FuliOnlineGiftMgr } from '../shop/FuliOnlineGiftMgr';
import { MarketingActivityMgr } from '../shop/MarketingActivityMgr';
import { RechargeMgr } from '../shop/recharge/RechargeMgr';
import { ResidentMysteryShopMgr } from '../shop/ResidentMysteryShopMgr';
import { ShopMgr } from '../shop/ShopMgr';
import { LocalMsgTrigger } from '../social/LocalMsgTrigger';
import { MarryMgr } from '../social/MarryMgr';
import { RankMgr } from '../social/RankMgr';
import { YabiaoMsgTrigger } from '../social/YabiaoMsgTrigger';
import { GuideMgr } from '../task/GuideMgr';
import { LilianZhuoguiMgr } from '../task/LilianZhuoguiMgr';
import { StoryMgr } from '../task/StoryMgr';
import { DotMgr } from './dot/DotMgr';
import { NetTimer } from './NetTimer';
import { SavePowerMgr } from './sys/SavePowerMgr';
import { SpTipMgr } from './sys/SpTipMgr';

const CONNECTED = 3;
const TIMED_SHOP = 42;

export const isConnected = (): boolean => H5NetMgr.ins().getNetState() === CONNECTED;

/** Who is told of time, in this order. One that fails does not keep it from the others. */
function tell<Who>(all: readonly (Who | false)[], run: (who: Who) => void): void {
  for (const who of all) {
    try {
      if (who) run(who);
    } catch (error) {
      console.error('in a tick', error);
    }
  }
}

export function everyFrame(dt: number): void {
  const all = [MsgTipMgr, SMsgTipMgr, FcTipMgr, SpTipMgr, NoticeMgr, WeakNetTipMgr, CoinEffMgr, MarryMgr, NetTimer];
  tell(all, (who) => who.ins().update(dt));
}
/** Once a role plays. */
export function everyFrameInGame(dt: number): void {
  tell([GuideMgr, StoryMgr, isConnected() && DotMgr], (who) => who.ins().update(dt));
}

export function everySecondInGame(dt: number): void {
  const all = [
    SavePowerMgr,
    LilianZhuoguiMgr,
    ArenaMgr,
    TeamFubenMgr,
    WildBossMgr,
    PetCaptureMgr,
    CQZDMgr,
    KuafuBossMgr,
    GuildBossMgr,
    GuildWarMgr,
    FuliLvLimitShopMgr,
    FuliOnlineGiftMgr,
    LocalMsgTrigger,
    KingFightMgr,
    ResidentMysteryShopMgr,
    KuafuFightMgr,
    XLSLMgr,
    KuafuFisheryMgr,
    MijiFightMgr,
    LingjieBossMgr,
    JindiBossMgr,
    { ins: () => ShopMgr.getMgr(TIMED_SHOP) },
    TTBZMgr,
    MarketingActivityMgr,
    FlyUpFightMgr,
    RechargeMgr,
    BLCXMgr,
    XiuchanMgr,
  ];
  tell(all, (who) => who.ins().update_1s(dt));
}

export function everyMinuteInGame(dt: number): void {
  tell([DotMgr, YabiaoMsgTrigger, isConnected() && RankMgr, GCMgr, ActivityMgr], (who) => who.ins().update_1min(dt));
}
