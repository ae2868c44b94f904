/*
 * Drives the main bar for both views, field and town: it shows money, role, experience and buffs,
 * and its buttons lead into other panels. `mainuiid_sel` holds the current view and follows
 * LocalMsg_MainUI_Switch; `returnsToTown` remembers that a fight was begun from the town, so that
 * the end of the battle can lead back. Most parts are redrawn when a message arrives, but
 * experience goes through ExpProgress, which messages merely notify and update() moves on.
 * Quick-use offers and log-in popups are left to helpers that are told about events here.
 */
import { ActivityListUtil } from '../activity/base/ActivityListUtil';
import { FestivalRedPacketFlyUI } from '../activity/misc/redPacket/FestivalRedPacketFlyUI';
import { BattlePlayer } from '../battle/BattlePlayer';
import { FIELD_FIGHTS } from '../battle/stage/fightKinds';
import { PlatformUtil } from '../boot/PlatformUtil';
import { RoleCfg } from '../boot/RoleCfg';
import { SN } from '../boot/SN';
import { tapMeans } from '../boot/tapMeans';
import { GlobalUtil } from '../common/GlobalUtil';
import { openPanel } from '../common/openPanel';
import { QuickUseOffers } from '../bag/quickuse/QuickUseOffers';
import * as UIUtil from '../common/UIUtil';
import { TiannvGiftUI } from '../growth/aux1/tiannv/TiannvGiftUI';
import { Badge } from '../ids/badges';
import { Func_PartnerBtn, Func_Pet, Func_TownBtn } from '../ids/functions';
import * as Local from '../ids/localMessages';
import * as Net from '../ids/netMessages';
import * as Panel from '../ids/panels';
import { Sound_BtnTap } from '../ids/sounds';
import { Ev_Tap } from '../platform/events';
import type { SceneNode } from '../platform/SceneNode';
import { keepStatics } from '../platform/single';
import { Image } from '../platform/ui/controls';
import { RoleDetailUI } from '../role/RoleDetailUI';
import { RoleMgr } from '../role/RoleMgr';
import { hidePaid } from '../shop/paid';
import { VipUtil } from '../shop/recharge/VipUtil';
import { FuncUtil } from '../app/FuncUtil';
import { SpTipMgr } from '../app/sys/SpTipMgr';
import { UILayerMgr } from '../app/UILayerMgr';
import { Main_Field, Main_Town } from '../app/values';
import { BarParts } from './bar/BarParts';
import { buffs, refreshBuffGrp } from './bar/buffs';
import { ExpProgress } from './bar/ExpProgress';
import { fitBar } from './bar/fitBar';
import { LoginPopups } from './bar/LoginPopups';
import { markers } from './bar/markers';
import { onPartnerBtnTab, onRoleBtnTab, onTownBtnTab, openOrLeave, toField } from './bar/navigation';
import { canShowRoleGrp } from './bar/roleScenes';
import type { SubLayerClass } from './HudPanel';
import { SubLayer_RedPackets, SubLayer_TiannvGift } from './values';

const subLayers: Readonly<Record<number, SubLayerClass>> = { [SubLayer_TiannvGift]: TiannvGiftUI, [SubLayer_RedPackets]: FestivalRedPacketFlyUI };
/** Milliseconds until the portrait is drawn once more. */
const ROLE_REDRAW = 3000;

const moneyChanges = [Net.NetMsg_PLAYER_onCoinChange, Net.NetMsg_PLAYER_onGoldChange, Net.NetMsg_PLAYER_onGoldbindChange];
/**
 * Messages after which the set of buffs may differ; each leads to a full redraw of the buff group.
 */
const buffChanges = [Net.NetMsg_MARRY_MarryInfoNty, Net.NetMsg_SKIN_huanhuaSkin, Net.NetMsg_SKIN_onSkinInfoNty, Net.NetMsg_RECHARGE_RechargeRmbNty];
/**
 * Activities can begin or end with these, which affects both the markers on the buttons and the
 * buffs.
 */
const activityChanges = [
  Net.NetMsg_TIME_ZeroPointNty,
  Net.NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty,
  Net.NetMsg_ACTIVITY_onActivityTimeNty,
  Net.NetMsg_ACTIVITY_onActivityTimeChangeNty,
];

/** The bottom bar with the ways into the game's systems, and at the top money, role and VIP. */
export class MainUI extends BarParts {
  static UI_131_OFFSET_X = 0;
  static UI_131_OFFSET_Y = 0;
  static UI_131_SCALE_TIME = 1;
  /** The player has seen what VIP levels bring. */
  static HAS_POP_Vip_UI = false;

  readonly pskinName = 'mainUISkin';
  /** A fight that was started there has taken the player to the field. */
  private returnsToTown = false;
  /**
   * The view on show, Main_Field or Main_Town. Within this class it changes only in the handler of
   * LocalMsg_MainUI_Switch; other code here reads it when needed and keeps no copy.
   */
  mainuiid_sel = Main_Field;
  protected override readonly subLayerClasses = subLayers;
  private readonly exp = new ExpProgress();
  private readonly quickUse = new QuickUseOffers(this);
  private buffImgWidth = 0;

  protected override onUIComplete(): void {
    // A static of Image, so it applies to images outside this bar as well.
    Image.LAZY_SOURCE = false;
    super.onUIComplete();
    this.forceRefreshRoleGrpForBug(ROLE_REDRAW);
    // Starts a chain of popups: when the offline benefit is closed the activity show is loaded,
    // and when that is closed the recharge popup. Each step waits for the closing message of the
    // one before.
    LoginPopups.reqOfflineBenefit();
    this.refreshAll();
  }
  protected override initCommon(): void {
    this.adaptScreen();
    // Each group is then drawn as a single bitmap, which saves work as long as its content seldom
    // changes.
    if (PlatformUtil.useCacheAsBitmap()) for (const group of [this.bottomSysGrp, this.roleGrp, this.moneyGrp]) group.cacheAsBitmap = true;
    // refreshBuffGrp() is given this width; until it is measured the value would be 0.
    this.buffImgWidth = this.marryBuffImg.width;
    if (this.expBar.labelDisplay) this.expBar.labelDisplay.visible = false;
    this.initTopGrp();
    this.initBottomSysGrp();
  }
  /** It is placed by the scene and fits its parts itself. */
  override adaptScreen(): void {
    fitBar(this);
  }

  private initTopGrp(): void {
    UIUtil.bindTouchAction(this.vipBtnGrp, 0, 2);
    UIUtil.bindTouchAction(this.rankBtnGrp, 0, 2);
    this.bindTap(this.vipBtnGrp, () => openOrLeave(Panel.Panel_VipUI));
    this.bindTap(this.rankBtnGrp, () => openOrLeave(Panel.Panel_RankUI));
    this.bindTap(this.rechargeBtn, () => VipUtil.openRechargeUI());
    this.bindStill(this.coinGrp, () => openOrLeave(Panel.Panel_CoinExchangeUI));
    this.bindStill(this.goldGrp, VipUtil.openRechargeUI);
    this.bindStill(this.roleImg, () => RoleDetailUI.doOpenSelf());
    // The condition is asked again at the tap, so a buff that has ended meanwhile does not open
    // anything.
    for (const { part, shows, onTap } of buffs) this.bindStill(this[part], () => shows() && onTap());
    this.coinAddImg.visible = this.goldAddImg.visible = !PlatformUtil.isShenhe();
    // Comes after the line above, which may just have made the image visible; in the other order
    // that line could undo it.
    hidePaid(this.goldAddImg);
  }
  /** Without press feedback. */
  private bindStill(control: SceneNode, fn: () => void): void {
    // Bypasses bindTap(), so the tap sound has to be played here.
    control.on(Ev_Tap, () => {
      SN.playEffect(Sound_BtnTap);
      fn();
    });
  }
  /**
   * The functions read `mainuiid_sel` at the tap and not at binding, since the same button means
   * something else in the other view.
   */
  private initBottomSysGrp(): void {
    const buttons: [SceneNode, () => void][] = [
      [this.roleBtnGrp, onRoleBtnTab],
      [this.equipBtn, () => openOrLeave(Panel.Panel_EquipUI)],
      [this.partnerBtnGrp, onPartnerBtnTab],
      [this.petBtnGrp, () => openOrLeave(Panel.Panel_PetUI, Func_Pet)],
      [this.battleSceneBtn, () => toField(this.mainuiid_sel)],
      [this.townBtn, () => onTownBtnTab(this.mainuiid_sel)],
    ];
    for (const [button, onTap] of buttons) {
      UIUtil.bindTouchScaleAction(button);
      this.bindTap(button, onTap);
    }
    FuncUtil.refreshFuncNode(Func_PartnerBtn, this.partnerBtnGrp);
    FuncUtil.refreshFuncNode(Func_TownBtn, this.townBtn);
  }

  /**
   * Draws everything once from the present state; afterwards the messages refresh single parts.
   */
  refreshAll(): void {
    this.refreshMoney();
    this.refreshRole();
    this.refreshExp();
    this.refreshLv();
    this.refreshBuffGrp();
    this.refreshBottomSysGrp();
    this.refreshVisible();
  }
  private refreshMoney(): void {
    const role = RoleMgr.ins();
    this.coinLabel.text = UIUtil.getValueStr(role.getCoin());
    this.goldLabel.text = UIUtil.getValueStr(role.getGold());
    this.goldbindLabel.text = UIUtil.getValueStr(role.getGoldbind());
  }
  /**
   * Redraws portrait, name, VIP level and power together, so a change to any one of them can use
   * the same call.
   */
  private refreshRole(): void {
    const role = RoleMgr.ins();
    this.roleImg.source = RoleCfg.ins().getMainUIHeadUrlByProfession(role.getProfession());
    this.nameLabel.text = role.getName();
    this.vipLabel.text = String(role.getVip());
    this.fcLabel.text = UIUtil.getFcValueStr(role.getFinalFC());
  }
  /** A cached bitmap may have been taken before the portrait was there. */
  private forceRefreshRoleGrpForBug(ms: number): void {
    this.after(ms, () => this.refreshRole());
  }
  refreshBuffGrp(): void {
    refreshBuffGrp(this, this.buffImgWidth);
  }
  /**
   * Each marker has its own condition, and the table pairs it with the part it shows or hides.
   */
  refreshBottomSysGrp(): void {
    for (const [part, shows] of markers) this[part].visible = shows();
  }
  private onActivityChange(): void {
    this.refreshBottomSysGrp();
    this.refreshBuffGrp(); // the triple rebate applies for a time only
  }
  /**
   * Called after a switch of view and after a change of the pay mode, because the recharge buttons
   * depend on both.
   */
  private refreshVisible(): void {
    tapMeans(this.townBtn, this.mainuiid_sel); // it leads there and back
    this.roleGrp.visible = canShowRoleGrp(this.mainuiid_sel);
    this.refreshVipBuffGrpVisible();
  }
  /** Boss battles need this part of the screen. */
  private refreshVipBuffGrpVisible(bossBattle = BattlePlayer.ins().isInBossBattle()): void {
    // Counts in the field only: a boss battle that goes on while the player is in the town hides
    // nothing there.
    const inBoss = this.mainuiid_sel === Main_Field && bossBattle;
    this.buffGrp.visible = !inBoss;
    this.vipBtnGrp.visible = this.rechargeBtn.visible = !inBoss && PlatformUtil.canShowRecharge();
  }

  /**
   * Three cases. With 350 of 1200 the bar is partly filled and the text is "350 / 1200". With 1500
   * of 1200 both stop at 1200, and the hint follows if the level has reached the one from which it
   * is raised by hand. At the last level, where `curExpUp` is 0, the bar shows 1 of 1 and no text.
   */
  private refreshExp(): void {
    const { curExpUp } = this.exp;
    const curExp = Math.min(this.exp.curExp, curExpUp); // a role that levels by hand can hold more than the level needs
    // A maximum of 0 would leave the bar without a range, so 1 takes its place.
    this.expBar.maximum = curExpUp || 1;
    this.expBar.value = curExpUp ? curExp : 1; // full at the last level, as on the role's page
    const waits = curExp === curExpUp && this.exp.curLv >= GlobalUtil.ins().getAutoUpLv(); // for the player to raise the level
    const way = waits ? SN.GS('可在角色的装备页升级') : '';
    // Rounded down because the value may stand between whole numbers while it moves. trim()
    // removes the two spaces when there is no hint.
    this.expLabel.text = curExpUp ? `${Math.floor(curExp)} / ${curExpUp}  ${way}`.trim() : '';
  }
  private refreshLv(): void {
    this.lvLabel.text = String(this.exp.curLv);
  }
  /**
   * Moves the shown experience on by one step. 'none' means nothing to draw, and after 'more' the
   * bar is enough; any other result is a new level, which redraws the level as well and plays the
   * effect. An ordinary frame thus costs next to nothing.
   */
  private updateExpAndLv(dt: number): void {
    const step = this.exp.updateExpAndLv(dt);
    if (step === 'none') return;
    this.refreshExp();
    if (step === 'more') return;
    this.refreshLv();
    SpTipMgr.ins().addParticleTip('UI_131', MainUI.UI_131_OFFSET_X, MainUI.UI_131_OFFSET_Y, MainUI.UI_131_SCALE_TIME);
  }
  override update(dt: number): void {
    super.update(dt);
    this.updateExpAndLv(dt);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // Held back during boss battles. LocalMsg_QUICKUSE_CHECK_CACHE makes the same call without
    // this condition.
    if (!BattlePlayer.ins().isInBossBattle()) this.quickUse.checkCache();
  }

  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_Player_ChangeFC, () => this.refreshRole());
    this.addLocalMsgListener(Local.LocalMsg_SwitchToBattleScene, () => {
      // Worked out before toField(), which may change the view. The old mark is included because a
      // second fight can start while the player is already in the field on account of the first;
      // by the view alone the way back to the town would be lost.
      const fromTown = this.returnsToTown || this.mainuiid_sel === Main_Town;
      toField(this.mainuiid_sel);
      // Set after toField(): a LocalMsg_MainUI_Switch sent during that call clears the mark, so
      // setting it earlier would have no effect.
      this.returnsToTown = fromTown;
    });
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_OpenSubUILayer, ({ id }) => this.openSubUILayer(id));
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_CloseSubUILayer, ({ id }) => this.closeSubUILayer(id));
    this.addLocalMsgListener(Local.LocalMsg_MainUI_CloseTiannvGift, ({ id }) => {
      this.closeSubUILayer(id);
      // Set on closing, not on opening. While the gift lies open, openSubUILayer() already refuses
      // a second one.
      MainUI.HAS_POP_Vip_UI = true;
    });
    this.addLocalMsgListener(Local.LocalMsg_MainUI_Switch, ({ id }) => {
      this.mainuiid_sel = id;
      // Any switch ends the wish to return, whether the player made it or the end of a battle did.
      // The mark therefore serves for one return.
      this.returnsToTown = false;
      this.refreshVisible();
    });
    this.addLocalMsgListener(Local.LocalMsg_FULI_OfflineBenefitClosed, () => LoginPopups.loadActivityShow());
    this.addLocalMsgListener(Local.LocalMsg_ACTIVITYSHOW_Closed, () => LoginPopups.loadRechargeDirectly());
    // The bar is hidden as a whole while a story plays; the single parts keep their own visibility
    // and need no refresh afterwards.
    this.addLocalMsgListener(Local.LocalMsg_StoryPlaying, () => (this.visible = false));
    this.addLocalMsgListener(Local.LocalMsg_StoryClosing, () => (this.visible = true));
    this.addLocalMsgListener(Local.LocalMsg_PayModChange, () => this.refreshVisible());
    this.listenToBattles();
    this.listenToQuickUse();
  }
  /**
   * Pausing needs a counterpart: experience is released by an explicit message, by a failed battle
   * request or by the end of a battle. Without the last two, a battle that never started or was
   * never followed by the explicit message would leave the pause in force.
   */
  private listenToBattles(): void {
    const resume = (): void => void (this.exp.paused = false);
    this.addLocalMsgListener(Local.LocalMsg_MainUI_PauseRefreshExp, () => (this.exp.paused = true));
    this.addLocalMsgListener(Local.LocalMsg_MainUI_RefreshExp, resume);
    this.addLocalMsgListener(Local.LocalMsg_Battle_Req_Fail, resume);
    this.addLocalMsgListener(Local.LocalMsg_Battle_Start, () => this.refreshVipBuffGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_Battle_End, ({ fight_type }) => {
      resume();
      // Goes through the message instead of setting the field, so the handler above updates the
      // view and clears the mark. A fight listed in FIELD_FIGHTS leaves both as they are, and a
      // later fight can still lead back.
      if (this.returnsToTown && !FIELD_FIGHTS.includes(fight_type)) SN.DLM(Local.LocalMsg_MainUI_Switch, { id: Main_Town });
      this.refreshVipBuffGrpVisible(false); // the battle player still holds the battle that ends
    });
  }
  private listenToQuickUse(): void {
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_OPEN, (gained) => this.quickUse.offer(gained));
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_CLOSE, () => this.quickUse.close());
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_PAUSE, () => this.quickUse.pause());
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_CHECK_CACHE, () => this.quickUse.checkCache());
  }
  protected override regNetMsgHdlrs(): void {
    // Only tells ExpProgress that there is a new goal; bar and text change in update(), step by
    // step.
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onExpChange, () => this.exp.follow());
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onPlayerUpgrade, () => {
      this.exp.follow();
      // A rise in level is the one occasion on which the gift is offered.
      this.offerTiannv();
    });
    for (const id of moneyChanges) this.addNetMsgHdlr(id, () => this.refreshMoney());
    for (const id of buffChanges) this.addNetMsgHdlr(id, () => this.refreshBuffGrp());
    for (const id of activityChanges) this.addNetMsgHdlr(id, () => this.onActivityChange());
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onVipChange, () => this.refreshRole());
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_RoleReName, () => this.refreshRole());
    // Items may have been used up or added, so a quick-use offer on show has to be checked against
    // the bag again.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.quickUse.refresh());
    this.addNetMsgHdlr(Net.NetMsg_ACTIVITY_RechargeHongbaoNty, () => {
      // Further messages while the panel is open must not open it a second time.
      if (!UILayerMgr.ins().hasUILayer(Panel.Panel_RechargeRedPacketUI)) openPanel(Panel.Panel_RechargeRedPacketUI);
    });
    // Repeated dispatches are harmless, as openSubUILayer() ignores an id that is already open.
    this.addNetMsgHdlr(Net.NetMsg_FESTIVALREDPACKET_festivalRedPacketDispatch, () => this.openSubUILayer(SubLayer_RedPackets));
  }

  /** Once in a run, when the role rises and has no tiannv yet. */
  private offerTiannv(): void {
    // Both the pay mode and the activity must allow it at the moment of the level-up; if one does
    // not, the next level-up tries again.
    const isOffered = PlatformUtil.canShowRecharge() && ActivityListUtil.checkMainBattleDisplayOpen(ActivityListUtil.TIANNVCOMEACTIVITYID);
    if (isOffered && !MainUI.HAS_POP_Vip_UI) this.openSubUILayer(SubLayer_TiannvGift);
  }

  protected override regDots(): void {
    super.regDots();
    const buttons = [
      [Badge.RoleHub, this.roleBtnGrp],
      [Badge.Equip, this.equipBtn],
      [Badge.PartnerHub, this.partnerBtnGrp],
      [Badge.Pet, this.petBtnGrp],
      [Badge.Town, this.townBtn],
    ] as const;
    // The shift of 25 to the left and 25 down moves these badges inward from their default place;
    // those of VIP and rank stay at it.
    for (const [dotType, button] of buttons) this.regDot(dotType, button, -25, 25);
    if (PlatformUtil.canShowRecharge()) this.regDot(Badge.Vip, this.vipBtnGrp);
    this.regDot(Badge.Rank, this.rankBtnGrp);
  }
}
keepStatics(MainUI);
