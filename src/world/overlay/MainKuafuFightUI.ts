/*
 * Draws the battle for the towns: camp scores, town cards, a mini map, a score task and the offer
 * to become a chariot. initCommon builds the parts that live as long as the overlay, namely the
 * town markers, the MiniMapPlayers and the ScoreTask; messages and ticks then redraw them from
 * KuafuFightMgr, while KuafuFightCfg gives positions and scores. Town numbers run from 1 and lists
 * from 0, so each loop over the cards adds one. The chariot is tested by canBecomeCar both for
 * showing the button and again at the tap.
 */
import { ActivityBuffCfg } from '../../battle/ActivityBuffCfg';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { lettering } from '../../common/picture';
import { askWhile, type Question } from '../../common/tip/confirm';
import * as UIUtil from '../../common/UIUtil';
import { Activity_KuafuFight } from '../../ids/activities';
import { FightType_KuafuFight31 } from '../../ids/fightTypes';
import { LocalMsg_CreateAoiPlayer, LocalMsg_KUAFUFIGHT_OccupyTown } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_KuafuFightBuffDetailedUI, Panel_KuafuFightRank, Panel_KuafuFightTownUI, Panel_SysDescUI } from '../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { KuafuFightCfg } from '../../pvp/arena/hegemony/KuafuFightCfg';
import { KuafuFightMgr } from '../../pvp/arena/hegemony/KuafuFightMgr';
import { KuafuFightUtil } from '../../pvp/arena/hegemony/KuafuFightUtil';
import { MiniTown, type MiniTownData } from '../../pvp/arena/hegemony/MiniTown';
import { RoleMgr } from '../../role/RoleMgr';
import type { MapLayerImpl } from '../map/MapLayerImpl';
import { MiniMapPlayers } from './MiniMapPlayers';
import { countdownTo, leaveSpecialMap, openTeam, refuseNonLeader, setHpBar } from './overlayParts';
import { ScoreTask } from './ScoreTask';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';
import type { TownComp } from './TownComp';

/** The frame of a town's card, and its row in the table of scores. */
const borderTown = { frame: '158bianchengkuang', scoreRow: 1 };
const royalCity = { frame: '158wangchengkuang', scoreRow: 2 };
/** The table has the score of half a minute. */
const SCORES_A_MINUTE = 2;
/**
 * The town whose id equals getGuardId takes this text and colour, every other town the next pair.
 */
const defend = { key: 'kuafufight_on_defend', colour: 0x0b9f00 };
const attack = { key: 'kuafufight_go_atack', colour: 0xdb0101 };

/** Three camps fight over seven towns; once a camp has lost its towns, its players may turn into chariots. */
export class MainKuafuFightUI extends SpecialMapOverlay<MapLayerImpl> {
  /**
   * Must match the seven cards of townCompList; it also sets how many markers initMiniTownGrp
   * creates.
   */
  static readonly TOWN_MAX_COUNT = 7;
  /** Map pixels per pixel of the mini map. */
  static readonly MINI_MAP_MULTIPLE = 11;
  static readonly BECOME_CAR_BUFF_ID = 4;
  readonly pskinName = 'mainKuafuFightUISkin';
  declare campRankGrp: Group;
  declare campRankLabelList: Parts<Label, 3>;
  declare scoreLabelList: Parts<Label, 3>;
  declare myCampScoreLabel: Label;
  declare miniMapGrp: Group;
  declare remainTimeLabel: Label;
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare rankBtn: Button;
  declare buffBtn: Button;
  declare recordBtn: Button;
  declare townGrp: Group;
  declare townCompList: Parts<TownComp, 7>;
  declare leftSysGrp: Group;
  declare campImg: Image;
  declare campLabel: Label;
  declare taskGrp: Group;
  declare taskRewardLabel: Label;
  declare taskStateLabel: Label;
  declare rightSysGrp: Group;
  declare teamBtn: Button;
  declare carGrp: Group;
  declare returnBtn: Button;
  private readonly _mapLayer = this.data;
  private readonly mgr = KuafuFightMgr.ins();
  private readonly cfg = KuafuFightCfg.ins();
  /** By town id. */
  private readonly _miniTowns = new Map<number, MiniTown>();
  /**
   * This and players are assigned in initCommon; refresh and the tick use them without a check, so
   * that must have run first.
   */
  private task!: ScoreTask;
  private players!: MiniMapPlayers;

  protected groups(): OverlayGroups {
    const { campRankGrp, miniMapGrp, leftTopSysGrp, townGrp, leftSysGrp, taskGrp, rightSysGrp } = this;
    return {
      right: [rightSysGrp, miniMapGrp],
      centre: [townGrp],
      bottom: [leftSysGrp, taskGrp, rightSysGrp, townGrp],
      hidden: [campRankGrp, miniMapGrp, leftTopSysGrp, townGrp, leftSysGrp, taskGrp, rightSysGrp],
    };
  }
  protected override initCommon(): void {
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'kuafufight_desc' });
    this.bindPanel(this.rankBtn, Panel_KuafuFightRank);
    this.bindPanel(this.buffBtn, Panel_KuafuFightBuffDetailedUI);
    this.bindPanel(this.recordBtn, Panel_KuafuFightTownUI, undefined);
    this.initTownGrp();
    this.initRightSysGrp();
    this.initMiniTownGrp();
    // Players get the same scale as the town markers, or the two would drift apart on the mini
    // map.
    this.players = new MiniMapPlayers(this.miniMapGrp, this._mapLayer, Activity_KuafuFight, MainKuafuFightUI.MINI_MAP_MULTIPLE);
    this.task = new ScoreTask(this, {
      ladder: this.mgr.ladder,
      allTaken: 'kuafufight_all_reward_draw',
      reward: 'kuafufight_reward',
      claim: () => requestOnce(Net.NetMsg_KUAFUFIGHT_AwardHegemonyScore, undefined),
    });
  }
  private initTownGrp(): void {
    this.townCompList.forEach((card, i) => this.bindTap(card, () => this.onTownCompTab(i + 1), false));
  }
  private initRightSysGrp(): void {
    this.bindTap(this.teamBtn, () => openTeam(FightType_KuafuFight31));
    this.bindTap(this.carGrp, () => this.onCarGrpTab());
    this.bindTap(this.returnBtn, leaveSpecialMap);
  }
  private initMiniTownGrp(): void {
    const { TOWN_MAX_COUNT, MINI_MAP_MULTIPLE } = MainKuafuFightUI;
    for (let town = 1; town <= TOWN_MAX_COUNT; town++) {
      // Map position to mini map position: a town at x 2200 is drawn at 2200 / 11 = 200.
      const x = this.cfg.getTownPosX(town) / MINI_MAP_MULTIPLE;
      const y = this.cfg.getTownPosY(town) / MINI_MAP_MULTIPLE;
      this._miniTowns.set(town, this.createMiniTown(MiniTown.genData(town, this.mgr.getTownCamp(town), x, y)));
    }
  }
  private createMiniTown(data: MiniTownData): MiniTown {
    const marker = this.miniMapGrp.addChild(new MiniTown());
    marker.init(data);
    return marker;
  }
  protected override regLocalMsgHdlrs(): void {
    // A new player appears on the mini map at once instead of at the next tick; the message about
    // objects leaving the map does the same the other way round.
    this.addLocalMsgListener(LocalMsg_CreateAoiPlayer, () => this.players.refresh());
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_KUAFUFIGHT_onKFHegemonyInfoNty, Net.NetMsg_KUAFUFIGHT_onKFHegemonyScoreNty], () => this.refresh());
    this.redrawOn([Net.NetMsg_KUAFUFIGHT_onKFHegemonyCampScoreNty], () => this.refreshCampRankGrp());
    this.redrawOn([Net.NetMsg_KUAFUFIGHT_onKFHegemonyTownInfoNty], () => this.onNetMsg_KUAFUFIGHT_onKFHegemonyTownInfoNty());
    this.redrawOn([Net.NetMsg_KUAFUFIGHT_KFHegemonyChariot], () => this.refreshRightGrp());
    this.redrawOn([Net.NetMsg_MAP_MapObjLeaveMapNty], () => this.players.refresh());
  }
  /**
   * News of the towns can also bring the last loss that allows the chariot, so the right group is
   * tested again here.
   */
  private onNetMsg_KUAFUFIGHT_onKFHegemonyTownInfoNty(): void {
    for (const [town, marker] of this._miniTowns) marker.refreshCampImg(this.mgr.getTownCamp(town));
    this.refreshTownHpBarList();
    this.refreshRightGrp();
  }

  protected override refresh(): void {
    this.refreshCampRankGrp();
    this.refreshTownGrp();
    this.task.refreshTaskGrp();
    this.refreshLeftSysGrp();
    this.refreshRightGrp();
    this.refreshTownHpBarList();
  }
  protected override refreshTimeTick(): void {
    this.remainTimeLabel.text = countdownTo(this.mgr.getCloseTime());
    // No message about movement is listened for here, so the players' marks follow the tick. The
    // role may also step into or out of its revival area, which changes the chariot button.
    this.players.refresh();
    this.refreshRightGrp();
  }
  refreshCampRankGrp(): void {
    const camps = this.mgr.getCampRankIds();
    // With camps [3, 1] the first two rows show camps 3 and 1; the third has no camp, shows 0 and
    // leaves its name label alone.
    this.scoreLabelList.forEach((scoreLabel, row) => {
      const isRanked = row < camps.length;
      scoreLabel.text = String(isRanked ? this.mgr.getCampScore(camps[row]) : 0);
      if (isRanked) this.campRankLabelList[row].text = SN.GS(KuafuFightUtil.getCampNameStr(camps[row]));
    });
    this.myCampScoreLabel.text = String(this.mgr.getScore());
  }
  /** The own camp. */
  refreshLeftSysGrp(): void {
    const camp = this.mgr.getCamp();
    this.campImg.source = KuafuFightUtil.getCampImgStr(camp);
    this.campLabel.text = camp ? SN.GS(KuafuFightUtil.getCampNameStr(camp)) : '';
  }

  refreshTownGrp(): void {
    this.townCompList.forEach(({ townNameImg, bgImg, scoreLabel, attackLabel }, i) => {
      const town = i + 1;
      const { frame, scoreRow } = town === KuafuFightUtil.ROYAL_CITY ? royalCity : borderTown;
      const { key, colour } = town === this.mgr.getGuardId() ? defend : attack;
      townNameImg.source = lettering(KuafuFightUtil.getTownCompNameImgStr(town));
      bgImg.source = frame;
      // The table value is doubled for a full minute: 5 becomes 10 per minute.
      scoreLabel.text = `${SCORES_A_MINUTE * this.cfg.getOccupyTownScore(scoreRow)}${SN.GS('jifen')}/${SN.GS('minute')}`;
      attackLabel.text = SN.GS(key);
      attackLabel.textColor = colour;
      UIUtil.underline(attackLabel);
    });
  }
  /**
   * A card may lack a bar, and a town may have no data; the bar is hidden in the second case, and
   * setHpBar runs only for a town that exists.
   */
  refreshTownHpBarList(): void {
    this.townCompList.forEach(({ hpBar }, i) => {
      const town = this.mgr.getTown(i + 1);
      if (hpBar) hpBar.visible = !!town;
      if (town) setHpBar(hpBar, undefined, town.hp, town.maxHp);
    });
  }
  onTownCompTab(town: number): void {
    if (refuseNonLeader(FightType_KuafuFight31, 'kuafufight_only_leader_can_occupy_town')) return;
    SN.DLM(LocalMsg_KUAFUFIGHT_OccupyTown, { entity_id: town });
  }

  refreshRightGrp(): void {
    this.carGrp.visible = this.canBecomeCar();
  }
  /**
   * All three must hold: not a chariot before, every town of the camp destroyed, and the role at
   * its revival point. The position is tested last, so the map layer is searched only when the
   * others hold.
   */
  private canBecomeCar(): boolean {
    return !this.mgr.getHasBecameCar() && this.mgr.isAllCampTownDestroy() && this.isAtRevivalPoint();
  }
  /** A role without a camp has no revival point, and passes. */
  private isAtRevivalPoint(): boolean {
    const camp = this.mgr.getCamp();
    if (!camp) return true;
    const player = this._mapLayer.getPlayer(RoleMgr.ins().getRoleId());
    // The own player may not be on the map layer; without a position the answer is no.
    if (!player) return false;
    const { x, y } = player;
    // Edges count as inside: with [100, 200, 300, 400] the point (300, 400) passes and (301, 400)
    // does not.
    return this.cfg.getRevivalPoint(camp).every(([left, top, right, bottom]) => left <= x && x <= right && top <= y && y <= bottom);
  }
  onCarGrpTab(): void {
    askWhile(this, () => this.chariot());
  }
  /**
   * Returns the question, or nothing when there is nothing to ask: the offer has lapsed, or the
   * revival countdown still runs and a message says so.
   */
  private chariot(): Question | void {
    if (!this.canBecomeCar()) return;
    if (this.mgr.getReviveCountdown() > 0) return SN.AMTK('kuafufight_in_revive_cd');
    // The stored value is in hundredths of a percent: 2500 gives 25%.
    const bonus = ActivityBuffCfg.ins().getPlayerHurtBuffVal(MainKuafuFightUI.BECOME_CAR_BUFF_ID) / 100;
    return {
      msg: `${SN.GS('kuafufight_become_car_tip')}${bonus}%`,
      // Sent on confirmation and not before. The message of the same name is listened for in
      // regNetMsgHdlrs, which takes the button away once getHasBecameCar holds.
      confirmFunc: () => requestOnce(Net.NetMsg_KUAFUFIGHT_KFHegemonyChariot, undefined),
    };
  }
}
