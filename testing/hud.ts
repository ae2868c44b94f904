/*
 * Sets up the battle HUD for tests and previews without a server. One function puts it into a bare
 * scene; the other replaces methods on shared managers and utilities, so that code asking them
 * finds activities open, running or about to end. Nothing here puts the replaced methods back.
 */
import { ActivityListUtil } from '../src/activity/base/ActivityListUtil';
import { KaifuActivityMgr } from '../src/activity/base/KaifuActivityMgr';
import { ShenqiRankUtil } from '../src/activity/kaifu/rank/shenqi/ShenqiRankUtil';
import { OptionalFashionMgr } from '../src/activity/misc/gift/OptionalFashionMgr';
import { LimitActivityUtil } from '../src/activity/wonderful/limit/LimitActivityUtil';
import { MainBattleUI } from '../src/hud/battle/MainBattleUI';
import { NetTimer } from '../src/app/NetTimer';
import { PetCaptureMgr } from '../src/battle/PetCaptureMgr';
import { Scene } from '../src/boot/Scene';
import { SceneMgr } from '../src/boot/SceneMgr';
import { PlayActState_Closed, PlayActState_Running, PlayActState_Today, PlayActState_Tomorrow } from '../src/ids/playActStates';
import { Scene_Main } from '../src/ids/scenes';
import { Stage } from '../src/platform/Stage';
import { withProps } from '../src/platform/withProps';
import { FlyTrailMgr } from '../src/pve/team/trial/FlyTrailMgr';
import { StrongestTeamMgr } from '../src/pvp/arena/strongestTeam/StrongestTeamMgr';
import { KfbzMgr } from '../src/pvp/crossserver/kfbz/KfbzMgr';
import { PaimaiMgr } from '../src/shop/auction/PaimaiMgr';
import { FuliOnlineGiftCfg } from '../src/shop/fuli/FuliOnlineGiftCfg';
import { FuliOnlineGiftMgr } from '../src/shop/fuli/FuliOnlineGiftMgr';
import { CreateRoleGiftMgr } from '../src/shop/gift/CreateRoleGiftMgr';
import { MarryMgr } from '../src/social/marry/MarryMgr';
import { PlayActivityCfg } from '../src/task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../src/task/play/PlayActivityUtil';

/** The field HUD in an otherwise empty scene, as it looks right after entering, for a role that has its first gift. */
export function openHud(sceneType = Scene_Main): { hud: MainBattleUI; scene: Scene } {
  // The override is a field, so it is set only after Scene's own constructor has returned; a call
  // from within that constructor would not get `sceneType`.
  const scene = new (class extends Scene {
    override getSceneType = (): number => sceneType;
  })();
  // The scene is made the running one and the gift is set before the HUD is constructed below, so
  // the HUD finds both in place from its constructor on.
  SceneMgr.ins().setRunningScene(Stage.ins().addChild(scene));
  CreateRoleGiftMgr.ins().initCreateRoleGift(true);
  return { hud: scene.addChild(new MainBattleUI()), scene };
}

/** Makes many activities look open. It patches the managers for good, so it is for preview pages only. */
export function makeBusy(): void {
  // One second short of half an hour, worked out anew at each call. It moves along with the server
  // time, so the end never comes.
  const soon = (): number => NetTimer.ins().getServerTime() + 1799;
  const states = [PlayActState_Running, PlayActState_Today, PlayActState_Tomorrow, PlayActState_Closed];
  // Spreads the four states over the ids by remainder: id 4 is running, id 5 is today, id 6
  // tomorrow and id 7 closed.
  PlayActivityUtil.getActivityState = (id) => states[id % states.length];
  PlayActivityCfg.ins().getStartTimeStr = () => '20:30';
  ActivityListUtil.isActivityGetAllGift = () => false;
  LimitActivityUtil.checkOpen = ShenqiRankUtil.checkShenqiRankOpen2 = () => true;
  KaifuActivityMgr.ins().getUpRankId = () => 1049;
  OptionalFashionMgr.ins().getActivityEndTime = soon;
  // The only gift, 1, is due at 1 * 600 = 600, while the online time below stays at 5, so it is
  // still being waited for.
  withProps(FuliOnlineGiftCfg.ins(), { getIds: () => [1], getDrawTime: (id: number) => id * 600 });
  withProps(FuliOnlineGiftMgr.ins(), { isGetAllGift: () => false, getOnlineTime: () => 5 });
  withProps(PetCaptureMgr.ins(), { canCapture: () => true, canAutoPetCapture: () => true });
  withProps(PaimaiMgr.ins(), { isOnOpenTime: () => true, getEndTime: soon });
  // The counts differ in length, so both a one-digit and a two-digit number get shown.
  withProps(MarryMgr.ins(), { hasMate: () => true, getRecvFlowerLogCnt: () => 3, getProposalInfoCnt: () => 12 });
  withProps(StrongestTeamMgr.ins(), { isEntranceOpen: () => true, getEndTick: soon });
  withProps(KfbzMgr.ins(), { isKfbzTipVisible: () => true, getNextStateTick: soon });
  // A remaining time, not an end time like `soon`: it stays at 299 and does not count down.
  withProps(FlyTrailMgr.ins(), { isFlyTrailTipVisible: () => true, getOpenRemainTime: () => 299 });
}
