/*
 * Runs the town view: buildings and system buttons open panels, and rows of offers come and go
 * with the player's state. Tables from townButtons and buildings say what each part opens, when it
 * shows and which badges it carries; this class binds them, lays them out and redraws them. Two
 * refreshes are kept apart: refreshOffers() decides which entries exist, refreshGrpVisible()
 * whether their groups show at all under a full-screen panel. Messages trigger one or the other,
 * and a minute tick repeats the first.
 */
import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { PlatformUtil } from '../boot/PlatformUtil';
import { CommonMgr } from '../common/CommonMgr';
import { openPanel } from '../common/openPanel';
import { GuildMgr } from '../guild/GuildMgr';
import { Badge } from '../ids/badges';
import * as Local from '../ids/localMessages';
import * as Net from '../ids/netMessages';
import { keepStatics } from '../platform/single';
import { RoleMgr } from '../role/RoleMgr';
import { FuliLvLimitShopCfg } from '../shop/fuli/FuliLvLimitShopCfg';
import { FuliUtil } from '../shop/fuli/FuliUtil';
import { ShopUtil } from '../shop/base/ShopUtil';
import { RankMgr } from '../social/rank/RankMgr';
import { UILayerMgr } from '../app/UILayerMgr';
import { BossTip } from './BossTip';
import { layoutVisible } from './layoutVisible';
import { offerChanges } from './offerChanges';
import { buildings, refreshHefuKuanghuanImg, refreshSysFirstOpenDay } from './town/buildings';
import { fitTown } from './town/fitTown';
import { hasStatue, refreshBzMcGrp } from './town/OverlordStatue';
import { TownActivities } from './town/TownActivities';
import { bottomSysBtnInfos, isShown, isTianxianActive, leftSysBtnInfos } from './town/townButtons';
import { TownParts } from './town/TownParts';

/**
 * Left and bottom buttons share the binding of taps and badges; their layout is handled
 * separately.
 */
const sysBtnInfos = [...leftSysBtnInfos, ...bottomSysBtnInfos];
/** From the top of the left column to its first button. */
const LEFT_TOP = 4;
/** Where bosses are reported: beside the halls in which they are fought. */
const BOSS_TIPS = [
  [145, 518],
  [345, 300],
] as const;

/** The second view of the bottom bar: a town whose buildings are the halls of the game, with the icons of the running activities. */
export class MainTownUI extends TownParts {
  /** Whether the upper rows may show at all. */
  static TOPSYSGRP_VISIBLE = true;
  readonly pskinName = 'mainTownUISkin';
  readonly activities = new TownActivities(this);
  private readonly bossTip = new BossTip(this, BOSS_TIPS);

  /**
   * The requests go out first, but the view is drawn at once from what the managers already hold,
   * without waiting for answers.
   */
  protected override onUIComplete(): void {
    super.onUIComplete();
    ShopUtil.reqAllPlayShopData();
    FuliUtil.reqWelfareLvLimiPurList();
    RankMgr.ins().reqRoleFcRankInfo();
    this.reqAllUpCountAndRefresh();
    this.reqGuildInfo();
    this.refreshAll();
    this.refreshBzMcGrp();
    CommonMgr.ins().requestActivePlatforms();
  }
  protected override initCommon(): void {
    this.adaptScreen();
    // Returns a function, so that a panel opens on the tap and not while the buttons are being
    // bound.
    const open = (panel: number, data?: object) => (): void => openPanel(panel, data);
    for (const { img, panel, data } of buildings) this.bindTap(this[img], open(panel, data));
    // An entry's own `open` goes before its panel id.
    for (const { btn, panel, data, open: own } of sysBtnInfos) this.bindTap(this[btn], own ?? open(panel, data));
    this.activities.initTopSysGrp();
    this.bossTip.initBossTipGrp();
  }
  /** The badge of the server's common advancement needs to know how many players have reached each stage. */
  private reqAllUpCountAndRefresh(): void {
    // Without a running advancement there is no id and nothing is asked. The badges are redrawn
    // once the answer is there.
    if (KaifuActivityMgr.ins().getAllUpId()) this.requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuUniversalUpgrade, undefined, () => this.refreshDots());
  }
  /** For the badges of the guild. */
  private reqGuildInfo(): void {
    if (GuildMgr.ins().hasGuild()) this.requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined);
  }
  /** It is placed by the scene and fits its parts itself. */
  override adaptScreen(): void {
    fitTown(this);
  }

  refreshAll(): void {
    this.refreshOffers();
    this.refreshGrpVisible();
  }
  /**
   * Called at every level-up and each minute too, so it must be cheap and give the same result
   * when nothing has changed.
   */
  private refreshOffers(): void {
    this.activities.refreshTopSysGrp();
    this.refreshLeftSysGrp();
    this.refreshBottomSysGrp();
    refreshSysFirstOpenDay(this);
    refreshHefuKuanghuanImg(this);
    // The statue is redone here only when its visibility disagrees with hasStatue(). A new winner
    // while a statue already stands is not noticed by this test, which is why the winner message
    // calls refreshBzMcGrp() directly.
    if (this.bzMcGrp.visible !== hasStatue()) this.refreshBzMcGrp();
  }
  /**
   * Closes the gaps that hidden buttons would leave. With buttons 80 high, the first three shown
   * stand at 4, 84 and 164, whichever entries they are.
   */
  refreshLeftSysGrp(): void {
    const { height } = this.friendBtn;
    const entries = leftSysBtnInfos.map((button) => ({ btn: this[button.btn], shows: () => isShown(button) }));
    layoutVisible(entries, (btn, nth) => (btn.y = LEFT_TOP + nth * height));
    // The badges have to follow the buttons that were just moved.
    this.repositionDots();
    this.refreshDot(Badge.MapImg);
  }
  refreshBottomSysGrp(): void {
    for (const button of bottomSysBtnInfos) this[button.btn].visible = isShown(button);
    this.tianxianActImg.visible = isTianxianActive();
  }
  refreshBzMcGrp(): void {
    refreshBzMcGrp(this.bzMcGrp, this.displayGrp);
  }
  /**
   * Hides the groups under a full-screen panel, where the background parts show in their stead.
   * Showing a group says nothing about its entries, which refreshOffers() decides.
   */
  refreshGrpVisible(): void {
    const covered = UILayerMgr.ins().hasAnyFullScreenUI();
    this.bottomSysGrp.visible = this.leftSysGrp.visible = !covered;
    // a scroller whose content is hidden would go back to its top
    (this.topSysScroller ?? this.topSysGrp).visible = !covered && MainTownUI.TOPSYSGRP_VISIBLE && !PlatformUtil.isShenhe();
    // The countdown goes on while the tip is covered, so a tip can run out unseen; if time is
    // left, it reappears when the cover is gone.
    this.bossTipGrp.visible = !covered && this.bossTip.bossTipTick >= 0;
    this.blackBgImg.visible = this.townBgGrp.visible = covered;
  }

  override update(dt: number): void {
    super.update(dt);
    this.bossTip.update(dt);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // The remaining times of the activities are not redrawn while the town is hidden.
    if (this.visible) this.activities.refreshTimeTick();
  }
  override update_1min(dt: number): void {
    super.update_1min(dt);
    // Catches conditions that changed without one of the messages listened to, at the latest after
    // a minute.
    this.refreshOffers();
  }

  protected override regLocalMsgHdlrs(): void {
    // Opening or closing a panel changes what is covered, not what is offered, so the cheaper
    // refresh is enough.
    for (const id of [Local.LocalMsg_OpenScreenUI, Local.LocalMsg_CloseScreenUI, Local.LocalMsg_MainUI_RefreshBossTipVisible] as const)
      this.addLocalMsgListener(id, () => this.refreshGrpVisible());
    for (const id of [Local.LocalMsg_HEFUGITF_REFRESH_MAINTOWNUI_ICON, Local.LocalMsg_ACTIVITY_TimeEnd, Local.LocalMsg_PayModChange] as const)
      this.addLocalMsgListener(id, () => this.activities.refreshTopSysGrp());
  }
  protected override regNetMsgHdlrs(): void {
    // A level-up is handled twice: here the buttons are redrawn from what is known, and below the
    // server may be asked for further offers.
    for (const id of [...offerChanges, Net.NetMsg_PLAYER_onPlayerUpgrade]) this.addNetMsgHdlr(id, () => this.refreshOffers());
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onPlayerUpgrade, () => reqOffersOfLevel());
    this.addNetMsgHdlr(Net.NetMsg_WEEKENDMONOPOLY_onOpenOrCloseNty, () => this.activities.refreshTopSysGrp());
    this.addNetMsgHdlr(Net.NetMsg_KFBZ_onCrossOverlordWinnerInfoNty, () => this.refreshBzMcGrp());
    this.bossTip.listen();
  }
  protected override regDots(): void {
    super.regDots();
    // One building can carry several badges. They sit on its plate if it has one, otherwise on its
    // image.
    for (const { img, dots, plate } of buildings) for (const dot of dots) this.regDot(dot, this[plate] ?? this[img]);
    for (const { btn, dot } of sysBtnInfos) if (dot) this.regDot(dot, this[btn]);
  }
}
keepStatics(MainTownUI);

/** The town stays for the whole log-in, so its first list of offers grows old. */
function reqOffersOfLevel(): void {
  // Looks at the whole span from the last level to the present one, so that offers at a level that
  // was skipped are found too. Without any in that span no request is sent.
  const role = RoleMgr.ins();
  if (FuliLvLimitShopCfg.ins().hasOffersBetween(role.getLvLast(), role.getLv())) FuliUtil.reqWelfareLvLimiPurList();
}
