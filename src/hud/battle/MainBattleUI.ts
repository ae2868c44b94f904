/*
 * Ties the bands of the field HUD together and decides which of its groups are seen. Each band
 * gets the HUD itself, is set up in initCommon and may reach the others through it. Once the skin
 * is there, or when a kept HUD enters another scene, refreshAll brings everything up to date;
 * afterwards messages, pushes and the timers per frame, second and minute refresh single parts.
 * Visibility has two levels: the whole HUD follows the chosen main view and running stories, while
 * the groups follow the scene, the current battle and full-screen panels.
 */
import { BattlePlayer } from '../../battle/BattlePlayer';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SceneMgr } from '../../boot/SceneMgr';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { keepStaticsOfRole } from '../../platform/single';
import { Image } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { CollectionGiftUI } from '../../shop/marketing/CollectionGiftUI';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { FuncCfg } from '../../app/FuncCfg';
import { UILayerMgr } from '../../app/UILayerMgr';
import { Main_Field } from '../../app/values';
import { BossTip } from '../BossTip';
import { type Countdown, tickCountdowns } from '../countdowns';
import { offerChanges } from '../offerChanges';
import { ChatStrip } from './ChatStrip';
import { countdownRows } from './countdownRows';
import { showMissedEnds } from './endPushes';
import { fitHud } from './fitHud';
import { Forenotice } from './Forenotice';
import { badges, paidBadges } from './hudBadges';
import { HudParts } from './HudParts';
import { LeftSysGrp } from './LeftSysGrp';
import { MainTownActivities } from './MainTownActivities';
import { OnlineGift } from './OnlineGift';
import { OpenNotice } from './OpenNotice';
import { PetCapture } from './PetCapture';
import { PlayActivities } from './PlayActivities';
import { PrivateChatBtn } from './PrivateChatBtn';
import { promptClasses, Prompts } from './Prompts';
import { RightSysGrp } from './RightSysGrp';
import { HUD_GROUPS, sceneKind, sceneRules } from './sceneRules';
import { StageBand } from './StageBand';
import { TaskBand } from './TaskBand';
import { TipRows } from './TipRows';

/** Milliseconds until ends of events that the player missed are shown. */
const MISSED_ENDS_DELAY = 1000;

/** The HUD over the map of the world and of special maps. It is kept from scene to scene where the host allows it. */
export class MainBattleUI extends HudParts {
  /** The face pictures of chat are registered; until then no chat view takes new lines. */
  static CHATGRP_INIT = false;
  static CHECK_PLAY_ACT_OPEN = false;
  /** 0: no private chat is open, 1: one is, 2: it has news. */
  static PRIRVATE_CHAT_STATE = 0;
  /** The player has been to the guild boss that runs now. */
  static isGuildBossBtnTab = false;
  /** Where the prompt for the first recharge stands. */
  static FIVETIMES_TIPS_POS_Y = 0;
  /** How much higher the chat strip is while it is open. */
  static CHAT_RAISE = 0;

  readonly pskinName = 'mainBattleUISkin';
  /**
   * Taken at creation for a new HUD; a kept one gets it again in onEnterScene.
   */
  scene_type = SceneMgr.ins().getRunningSceneType();
  /** Of the battle that is shown, -1 for none. */
  fight_type = -1;
  /**
   * Goes together with fight_type: the scene's rule looks at both to tell whether the HUD counts
   * as in battle.
   */
  fight_param1 = -1;
  /**
   * The main view that is selected; the HUD is visible only while this is the field.
   */
  mainuiid_sel = Main_Field;
  protected override readonly subLayerClasses = promptClasses();
  private inStory = false;
  /**
   * Empty until initCommon, since the rows are made from the finished HUD.
   */
  private countdowns: readonly Countdown[] = [];

  /**
   * Field initialisers run in the order written, so a band's constructor sees a HUD whose later
   * bands are still undefined. Work that needs them belongs in the band's init method.
   */
  readonly stage = new StageBand(this);
  readonly leftSys = new LeftSysGrp(this);
  readonly chat = new ChatStrip(this);
  readonly task = new TaskBand(this);
  readonly privateChat = new PrivateChatBtn(this);
  readonly tips = new TipRows(this);
  readonly rightSys = new RightSysGrp(this);
  readonly play = new PlayActivities(this);
  readonly forenotice = new Forenotice(this);
  readonly town = new MainTownActivities(this);
  readonly bossTip = new BossTip(this);
  readonly petCapture = new PetCapture(this);
  readonly onlineGift = new OnlineGift(this);
  readonly notice = new OpenNotice(this);
  readonly prompts = new Prompts(this);

  /**
   * The bands whose listen() is called. One that overrides listen() must be entered here, or its
   * messages are never heard; leftSys has none and is refreshed by the HUD. The list has to stay
   * below the bands, otherwise its entries would be undefined.
   */
  private readonly sections = [
    this.stage,
    this.chat,
    this.task,
    this.privateChat,
    this.tips,
    this.play,
    this.forenotice,
    this.bossTip,
    this.petCapture,
    this.notice,
    this.prompts,
  ];

  constructor() {
    super();
    Image.LAZY_SOURCE = true; // so many icons, and most of them hidden
  }
  protected override onUIComplete(): void {
    // The flag belongs to the Image class and not to this HUD, so it is taken back as soon as the
    // skin is complete.
    Image.LAZY_SOURCE = false;
    super.onUIComplete();
    this.notice.checkPlayActivityOpen();
    CollectionGiftUI.reqAfterCreateQuickByLaunchScene(true);
    this.refreshAll();
  }
  protected override initCommon(): void {
    // Comes first, because the bands measure their parts while they are set up: ChatStrip, for
    // one, takes the positions it finds as its collapsed shape.
    this.adaptScreen();
    if (PlatformUtil.useCacheAsBitmap()) for (const group of [this.chatGrp, this.mapGrp, this.taskStaticGrp]) group.cacheAsBitmap = true;
    this.stage.initMapGrp();
    this.leftSys.initLeftSysGrp();
    this.stage.initBattleGrp();
    this.chat.initChatGrp();
    this.task.initTaskGrp();
    this.privateChat.initPrivateChatGrp();
    this.tips.initTipBtnGrp();
    this.rightSys.initRightSysGrp();
    this.play.initActivityGrp();
    this.forenotice.initForenoticeGrp();
    this.town.initMainTownActivityGrp();
    this.bossTip.initBossTipGrp();
    // Made last, when all the bands have been set up.
    this.countdowns = countdownRows(this);
  }
  /** It is placed by the scene and fits its parts itself. */
  override adaptScreen(): void {
    fitHud(this);
  }

  /**
   * Shared by a new HUD and a kept one, so whatever is put here runs again at each scene entered
   * and has to bear repetition.
   */
  refreshAll(): void {
    this.after(MISSED_ENDS_DELAY, () => this.checkPlayActivityResult());
    this.privateChat.refreshPrivateChatBtn();
    this.chat.refreshChatEdit();
    this.refreshOffers();
    this.tips.refreshTipBtnGrp();
    this.refreshGrpVisible();
    this.stage.refreshBattleGrp();
    this.stage.refreshMapLabel();
    this.task.refreshTaskGrp();
    this.petCapture.refreshPetCapture();
    this.chat.delayRefreshChatGrp();
    this.task.checkTaskGuide();
    this.prompts.checkAnswerTestOpen();
    this.prompts.loadCreateRoleGiftUI();
  }
  /**
   * The scene is tested when the delay is over, not when it began, as a kept HUD may be in another
   * scene by then.
   */
  private checkPlayActivityResult(): void {
    if (SceneUtil.isInMainScene()) showMissedEnds();
  }
  /** For a HUD that was kept from the scene before. */
  onEnterScene(): void {
    this.scene_type = SceneMgr.ins().getRunningSceneType();
    // A battle of the scene before must not go on hiding groups in this one.
    this.fight_type = this.fight_param1 = -1;
    this.mainuiid_sel = Main_Field;
    this.inStory = false;
    // Without a complete skin there is nothing to refresh yet; onUIComplete will call refreshAll
    // itself.
    if (this.skinComplete) this.refreshAll();
  }

  /**
   * Writes the visibility of every group anew, so a value that a band sets on a group by itself
   * lasts only until the next call. A full-screen panel hides them all and brings up the
   * backgrounds instead. In battle just the chat group can stay, and only if the scene's rule
   * shows it; a group that the rule does not name counts as hidden.
   */
  refreshGrpVisible(): void {
    const { shown, inBattle } = sceneRules[sceneKind(this.scene_type)];
    const covered = UILayerMgr.ins().hasAnyFullScreenUI();
    const fights = inBattle(this.fight_type, this.fight_param1);
    const base = shown(this);
    for (const name of HUD_GROUPS) this[name].visible = !covered && !!base[name] && (!fights || name === 'chatGrp');
    this.blackBgImg.visible = this.townBgGrp.visible = covered;
  }
  /** Not under the expanded chat strip, and not once the last task is done. */
  isTaskGrpVisible(): boolean {
    return !this.chat.chatExpandFlag && this.task.hasTask();
  }
  /**
   * Concerns the HUD as a whole and leaves the groups alone, so their state is kept while the town
   * or a story is in front.
   */
  private refreshVisible(): void {
    this.visible = this.mainuiid_sel === Main_Field && !this.inStory;
  }

  override update(dt: number): void {
    super.update(dt);
    this.chat.update(dt);
    this.petCapture.updateAutoPetCapture(dt);
    this.bossTip.update(dt);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshTimeTick();
    this.tips.refreshTipBtnGrp();
    this.play.refreshActivityGrp(); // no push tells of every event's end
    this.followBossBattle();
  }
  /** Asked each second: when a battle's start or end is told, the battle player may not have followed yet. */
  private followBossBattle(): void {
    this.prompts.setFiveTimesRchgTipsVisible(!BattlePlayer.ins().isInBossBattle());
    // The pause after which a waiting tip may open is a span of server time, and its end sends no
    // message; so the tip is tried again each second.
    this.forenotice.checkCache();
    this.notice.checkCache();
  }
  override update_1min(dt: number): void {
    super.update_1min(dt);
    this.refreshOffers();
  }
  refreshTimeTick(): void {
    this.onlineGift.refreshOnlineGiftTimeTick();
    this.town.refreshMainTownActivityGrpTimeTick();
    tickCountdowns(this.countdowns);
  }
  /** The icons that come and go with the server day, the level and the activities, and what opens next. */
  refreshOffers(): void {
    // Also runs refreshGrpVisible in the main scene, so the groups are brought up to date along
    // with the icons.
    this.forenotice.refreshForenoticeGrp();
    this.leftSys.refreshLeftSysGrp();
    this.rightSys.refreshRightSysGrp();
    this.play.refreshActivityGrp();
    this.town.refreshMainTownActivityGrp();
    // Follows the icons, so that their times are right at once and do not wait for the next
    // second.
    this.refreshTimeTick();
  }

  protected override regLocalMsgHdlrs(): void {
    // Here the bands add their handlers for pushes as well as for local messages.
    for (const section of this.sections) section.listen();
    this.addLocalMsgListener(Local.LocalMsg_OpenScreenUI, () => this.refreshGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_CloseScreenUI, () => this.refreshGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_Battle_Start, ({ fight_type, param1 }) => this.showBattle(fight_type, param1));
    // If a battle of type 5 starts before the end of one of type 3 is told, fight_type is already
    // 5 and the late end changes nothing.
    this.addLocalMsgListener(Local.LocalMsg_Battle_End, ({ fight_type }) => {
      if (fight_type === this.fight_type) this.showBattle(-1, -1); // another listener may have started the next battle already
    });
    this.addLocalMsgListener(Local.LocalMsg_ZQZD_ACTIVITY_OPEN_DOOR, () => this.tips.refreshTipBtnGrp2());
    this.addLocalMsgListener(Local.LocalMsg_ACTIVITY_TimeEnd, () => this.refreshOffers());
    // Sent, among others, by the navigation bar when the player goes between town and field.
    this.addLocalMsgListener(Local.LocalMsg_MainUI_Switch, ({ id }) => {
      this.mainuiid_sel = id;
      this.refreshVisible();
    });
    this.addLocalMsgListener(Local.LocalMsg_MainUI_RefreshBossTipVisible, () => this.refreshGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_StoryPlaying, () => this.onStory(true));
    this.addLocalMsgListener(Local.LocalMsg_StoryClosing, () => this.onStory(false));
    this.addLocalMsgListener(Local.LocalMsg_PayModChange, () => {
      this.refreshOffers();
      this.refreshGrpVisible();
    });
  }
  private showBattle(fightType: number, param1: number): void {
    this.fight_type = fightType;
    this.fight_param1 = param1;
    this.refreshGrpVisible();
  }
  private onStory(playing: boolean): void {
    this.inStory = playing;
    this.refreshVisible();
  }

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onPlayerUpgrade, () => this.onNetMsg_PLAYER_onPlayerUpgrade());
    for (const id of offerChanges) this.addNetMsgHdlr(id, () => this.refreshOffers());
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onVipChange, () => {
      const role = RoleMgr.ins();
      this.shine(FuncCfg.ins().checkVipTriggerNewFuncIds(role.getVip(), role.getVipLast() + 1));
    });
  }
  onNetMsg_PLAYER_onPlayerUpgrade(): void {
    this.chat.refreshChatEdit();
    // Runs before the icons shine, so the right group already reflects the new level when
    // particles are added to it.
    this.refreshOffers();
    this.prompts.loadFiveTimesRchgTips();
    this.tips.refreshTipBtnGrp();
    this.forenotice.refreshSysNoticeDrawReward();
    CollectionGiftUI.checkOpenByLv();
    this.stage.refreshBattleGrp();
    const role = RoleMgr.ins();
    // The lower bound is one above the last level: going from 10 to 12 passes 12 and 11, which
    // covers a level that was skipped but not the one already held. The VIP change does the same.
    this.shine(FuncCfg.ins().checkLvTriggerNewFuncIds2(role.getLv(), role.getLvLast() + 1));
  }
  private shine(opened: readonly number[]): void {
    for (const funcId of opened) this.rightSys.addParticleToRightSysGrp(funcId);
  }

  protected override regDots(): void {
    super.regDots();
    // The base class has registered its dots by now; in this mode the HUD adds none of its own.
    if (PlatformUtil.isShenhe()) return;
    for (const [dotType, part] of badges) this.regDot(dotType, this[part]);
    // Each pair names a dot and the HUD part that carries it; those for paid offers are left out
    // where recharging may not be shown.
    if (PlatformUtil.canShowRecharge()) for (const [dotType, part] of paidBadges) this.regDot(dotType, this[part]);
  }
}
keepStaticsOfRole(MainBattleUI);
