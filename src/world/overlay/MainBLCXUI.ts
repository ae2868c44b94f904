/*
 * Overlay of a city's siege, with the servers' ranking, a mini map of players, a score task and
 * the state of the two structures. initCommon builds the helpers for the mini map and the task,
 * which the redraws then rely on. Server messages redraw just the part they concern, while the
 * time tick renews the banner and the players' places. A tap on a structure is checked against
 * leadership and the wall's state, and then goes out as a local message for others to act on.
 */
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { lettering } from '../../common/picture';
import * as UIUtil from '../../common/UIUtil';
import { Activity_KuafuBLCX } from '../../ids/activities';
import { FightType_BLCX } from '../../ids/fightTypes';
import { LocalMsg_BLCX_GotoTown, LocalMsg_CreateAoiPlayer } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { BLCXMgr } from '../../pvp/crossserver/blcx/BLCXMgr';
import { BLCXUtil } from '../../pvp/crossserver/blcx/BLCXUtil';
import type { MapLayerImpl } from '../map/MapLayerImpl';
import { MiniMapPlayers } from './MiniMapPlayers';
import { fillRows, isAhead, leaveSpecialMap, refuseNonLeader, setHpBar, showPhase } from './overlayParts';
import { ScoreTask } from './ScoreTask';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';
import type { TownComp } from './TownComp';

/**
 * Structures are numbered from 1, one more than their index in `townCompList`: the wall is 1 at
 * index 0, the gate 2 at index 1.
 */
const WALL = 1;

/** The siege of a city: first its wall, then its gate. */
export class MainBLCXUI extends SpecialMapOverlay<{ mapLayer: MapLayerImpl; layer: number }> {
  /** Map pixels per pixel of the mini map. */
  static readonly MINI_MAP_MULTIPLE = 11;
  readonly pskinName = 'mainBLCXUISkin';
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare buffBtn: Button;
  declare rewardBtn: Button;
  declare rankGrp: Group;
  declare rankLabelList: Parts<Label, 3>;
  declare scoreLabelList: Parts<Label, 3>;
  declare myScoreLabel: Label;
  declare miniMapGrp: Group;
  declare miniMapImg: Image;
  declare taskGrp: Group;
  declare taskRewardLabel: Label;
  declare taskStateLabel: Label;
  declare townGrp: Group;
  declare townCompList: Parts<TownComp, 2>;
  declare rightSysGrp: Group;
  declare teamBtn: Button;
  declare logBtn: Button;
  declare returnBtn: Button;
  declare tipGrp: Group;
  declare openNameLabel: Label;
  declare openTimeLabel: Label;
  /**
   * These initialisers read `data` during construction, so the base class must have set it before
   * they run.
   */
  private readonly _mapLayer = this.data.mapLayer;
  private readonly _layer = this.data.layer;
  private task!: ScoreTask;
  private players!: MiniMapPlayers;

  /**
   * tipGrp is left out of the hidden list and has a condition instead: it has something to count
   * down to while either the change of map or the start lies ahead. refreshTipGrp reads the same
   * two times, so keep them in step.
   */
  protected groups(): OverlayGroups {
    const { rankGrp, miniMapGrp, leftTopSysGrp, taskGrp, townGrp, rightSysGrp, tipGrp } = this;
    return {
      right: [rightSysGrp, miniMapGrp],
      centre: [townGrp, tipGrp],
      bottom: [taskGrp, rightSysGrp, townGrp, tipGrp],
      hidden: [rankGrp, miniMapGrp, leftTopSysGrp, taskGrp, townGrp, rightSysGrp],
      conditional: [[tipGrp, () => isAhead(BLCXMgr.ins().getSwitchMapTime()) || isAhead(BLCXMgr.ins().getReadyTime())]],
    };
  }
  protected override initCommon(): void {
    this.bindPanel(this.descBtn, Panel.Panel_SysDescUI, { key: 'blcx_desc' });
    this.bindPanel(this.buffBtn, Panel.Panel_BLCXBuffUI);
    this.bindPanel(this.rewardBtn, Panel.Panel_BLCXRewardDetailUI);
    this.bindPanel(this.rankGrp, Panel.Panel_BLCXRankUI);
    this.bindPanel(this.teamBtn, Panel.Panel_BLCXTeamListUI);
    this.bindPanel(this.logBtn, Panel.Panel_BLCXRecordUI);
    this.bindTap(this.returnBtn, leaveSpecialMap);
    // The town and player groups and the score task have to exist before the first redraw, since
    // refresh and refreshTimeTick use them without a check.
    this.initTownGrp();
    this.initPlayerGrp();
    this.task = new ScoreTask(this, {
      ladder: BLCXMgr.ins().ladder,
      allTaken: 'kuafufight_all_reward_draw',
      reward: 'kuafufight_reward',
      claim: (awardId) => requestOnce(Net.NetMsg_BLCX_TaskAward, { awardId }),
    });
  }
  private initTownGrp(): void {
    this.townCompList.forEach(({ attackLabel, townNameImg }, i) => {
      // The index becomes the structure's number, here and in the tap below: index 0 asks for the
      // name of structure 1.
      townNameImg.source = lettering(BLCXUtil.getTownCompNameImgStr(i + 1));
      UIUtil.underline(attackLabel);
      this.bindTap(attackLabel, () => this.onTownCompTab(i + 1), false);
    });
  }
  private initPlayerGrp(): void {
    // The layer's number is part of the picture's path, so layer 2 loads `blcxminimap2.jpg` and a
    // new layer needs a picture named alike.
    this.miniMapImg.source = `resource/ui/bg/blcxminimap${this._layer}.jpg`;
    // At a scale of 11, a distance of 2200 on the map is 200 on the picture. The scale must fit
    // the pictures, or the players are drawn beside their true places.
    this.players = new MiniMapPlayers(this.miniMapGrp, this._mapLayer, Activity_KuafuBLCX, MainBLCXUI.MINI_MAP_MULTIPLE);
  }
  protected override regLocalMsgHdlrs(): void {
    // A player who appears is announced by a local message, one who leaves by a server message
    // below; both redraw the mini map at once instead of at the next tick.
    this.addLocalMsgListener(LocalMsg_CreateAoiPlayer, () => this.players.refresh());
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_BLCX_onBlcxScoreRewardNty], () => this.refresh());
    this.redrawOn([Net.NetMsg_BLCX_onBlcxServerScoreNty], () => this.refreshRankGrp());
    this.redrawOn([Net.NetMsg_MAP_MapObjLeaveMapNty], () => this.players.refresh());
    // refreshTownGrp reads the role's camp as well as the hit points, so the user's info is listed
    // beside the two hit point messages.
    const structures = [Net.NetMsg_BLCX_onBlcxUserInfoNty, Net.NetMsg_BLCX_onCityWallBossHpNty, Net.NetMsg_BLCX_onPalaceBossHpNty];
    this.redrawOn(structures, () => this.refreshTownGrp());
  }

  protected override refresh(): void {
    this.refreshRankGrp();
    this.task.refreshTaskGrp();
    this.refreshTownGrp();
  }
  protected override refreshTimeTick(): void {
    this.refreshTipGrp();
    // No handler here hears of players walking, so between arrivals and departures their places
    // are brought up to date by this tick.
    this.players.refresh();
  }
  refreshTipGrp(): void {
    const mgr = BLCXMgr.ins();
    // A coming change of map goes before the ready time, even when both lie ahead. Once it has
    // passed, the ready time is shown, with a text that depends on whether the wall has fallen.
    if (isAhead(mgr.getSwitchMapTime())) showPhase(this, 'blcx_enter_next_layer_time_tip', mgr.getSwitchMapTime());
    else showPhase(this, mgr.isWallDestroy() ? 'blcx_attack_time_tip' : 'blcx_open_time_tip', mgr.getReadyTime());
  }
  refreshRankGrp(): void {
    const columns = [this.rankLabelList, this.scoreLabelList];
    // An entry with `ck` 12 and `cv` 300 puts `S12` behind the server's word and 300 behind the
    // score's.
    fillRows(columns, BLCXMgr.ins().getRankInfos(), ({ ck, cv }) => [`${SN.GS('blcx_server')}：S${ck}`, `${SN.GS('jifen')}：${cv}`]);
    this.myScoreLabel.text = String(BLCXMgr.ins().getScore());
  }
  /** How much of the wall and the gate still stands, and what the role's camp does there. */
  refreshTownGrp(): void {
    // The key depends on the camp alone, so both structures get the same label. Without a key the
    // text stays empty and no lookup is made.
    const key = BLCXUtil.getAttackLabelStr(BLCXMgr.ins().getCamp());
    this.townCompList.forEach(({ attackLabel, hpBar, scoreLabel }, i) => {
      attackLabel.text = key && SN.GS(key);
      setHpBar(hpBar, scoreLabel, BLCXUtil.getHp(i + 1), BLCXUtil.getMaxHp(i + 1));
    });
  }

  /** The gate lies behind the wall. */
  onTownCompTab(structure: number): void {
    // Comes first, so that someone who is refused here gets no hint about the wall and sends no
    // message.
    if (refuseNonLeader(FightType_BLCX)) return;
    const wallFell = BLCXMgr.ins().isWallDestroy();
    // While the wall stands, 1 is sent on and 2 is refused; once it has fallen, 1 is refused and 2
    // is sent on.
    if (structure === WALL && wallFell) SN.AMTK('blcx_wall_had_be_destroy');
    else if (structure !== WALL && !wallFell) SN.AMTK('blcx_must_destroy_wall');
    else SN.DLM(LocalMsg_BLCX_GotoTown, { entity_id: structure });
  }
}
