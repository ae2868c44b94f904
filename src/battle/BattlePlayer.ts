import { UILayerMgr } from '../app/UILayerMgr';
import { BaseParam } from '../boot/BaseParam';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { SN } from '../boot/SN';
import { letXingjunSuppress } from '../common/model/fighters';
import { IntfcProxy } from '../engine/IntfcProxy';
import * as Fight from '../ids/fightTypes';
import { LocalMsg_Battle_End, LocalMsg_Battle_StartRound } from '../ids/localMessages';
import { NetMsg_BATTLE_BattleEndNtf, NetMsg_DUNGEON_MonsterAward } from '../ids/netMessages';
import { Sound_BattleMusic, Sound_MainMusic } from '../ids/sounds';
import { clamp } from '../platform/math';
import { keepStatics, single } from '../platform/single';
import { withProps } from '../platform/withProps';
import { BattleCalculator } from './BattleCalculator';
import * as Rec from './battleRecord';
import { fightRules } from './fightRules';
import { playback } from './object/playback';
import { calcPlaySpeedFactor } from './playSpeed';
import { ActionPlayer } from './stage/ActionPlayer';
import { attempt } from './stage/attempt';
import { switchAutoChallenge } from './stage/autoChallenge';
import type { BattleLayer } from './stage/BattleLayer';
import { BattleStatistics } from './stage/BattleStatistics';
import { ASKS_AWARD, BOSS_FIGHTS, FIELD_FIGHTS, STAGE_FIGHTS } from './stage/fightKinds';
import { BattleState, PlayState } from './stage/PlayState';
import { preloadRoundRes } from './stage/preload';
import { showResult, tellGains } from './stage/results';
import * as V from './stage/values';

/** Plays a recorded battle on the stage that is bound to it. */
export class BattlePlayer {
  static ins = single(() => new BattlePlayer());
  /** A long battle begins to play when so many of its rounds are here. */
  static readonly RECV_FRAG_ROUND_CNT = 3;
  /** Of developers: the speed factor when above 0. */
  static BATTLE_SPEED = 0;
  /** Of developers: prints every record that is played. */
  static LOG_BATTLE_RESULT = false;

  private layer: BattleLayer | null = null;
  private actions: ActionPlayer | null = null;
  private now = new PlayState();
  private _monWinAwardTips: Rec.GainTipsNty | null = null;
  private _guanqiaWinAwardTips: Rec.GainTipsNty | null = null;

  bindBattleLayer(layer: BattleLayer): void {
    this.layer = layer;
    this.actions = new ActionPlayer(layer);
  }
  /** Without its stage a battle can't go on, and there is no scene left for a result panel. */
  unbindBattleLayer(layer: BattleLayer): void {
    if (layer !== this.layer) return;
    if (this.isInBattle()) this.leave((played) => this.tellBrokenOff(played));
    this.layer = this.actions = null;
  }
  /** The scene was left, or the next battle begins in the middle of this one: no panel will show what it has brought. */
  private tellBrokenOff({ _fight_type, _gainTipsNty }: PlayState): void {
    if (!BaseParam.ENTER_MAIN_SCENE) return;
    if (_fight_type === Fight.FightType_Guaji) this.tellOnField();
    else if (STAGE_FIGHTS.includes(_fight_type)) this.playGuanqiaAwardTips();
    else if (_gainTipsNty) tellGains(_gainTipsNty);
  }

  getState = (): BattleState => this.now._state;
  isInBattle = (): boolean => this.now._state !== BattleState.None;
  /** A battle that hides parts of the HUD. */
  isInBossBattle = (): boolean => BOSS_FIGHTS.includes(this.now._fight_type);
  isInGuajiBattle = (): boolean => this.now._fight_type === Fight.FightType_Guaji;
  /** Whether the battle being played may be left now. */
  canBreakBattle = (): boolean => !this.isInBattle() || this.isInGuajiBattle();
  /** Whether it is a capture that may be left now. */
  canBreakPetCapture = (): boolean => this.now._fight_type === Fight.FightType_PetCapture;
  isPause = (): boolean => this.now._pause;
  /** A capture starts paused, until the player confirms it. */
  setPause = (pause: boolean): void => void (this.now._pause = pause);

  /** Every time of the playback is divided by it. */
  getPlaySpeedFactor = (): number => playback().speed;
  refreshPlaySpeedFactor(): void {
    playback().speed = BattlePlayer.BATTLE_SPEED > 0 ? BattlePlayer.BATTLE_SPEED : calcPlaySpeedFactor(this.now._fight_type);
  }

  enterBattle(record: Rec.BattleRecorder_Result): void {
    if (!this.layer) return;
    if (BattlePlayer.LOG_BATTLE_RESULT) console.log(record);
    if (this.isInBattle()) attempt('BattlePlayer.enterBattle', () => this.tellBrokenOff(this.now));
    this.now = withProps(new PlayState(), {
      _battle_result: record,
      _round_list: [...record.battle_round_list],
      _fight_type: record.fight_type,
      _param1: record.param1,
      _win_grp: record.win_grp || -1,
      _gainTipsNty: record.gainTipsNty ?? null,
      _pause: record.fight_type === Fight.FightType_PetCapture,
    });
    try {
      this.start(this.layer, record);
    } catch (error) {
      console.error('BattlePlayer.enterBattle', error);
      this.exitBattle();
    }
  }
  private start(layer: BattleLayer, record: Rec.BattleRecorder_Result): void {
    const { fight_type } = record;
    if (STAGE_FIGHTS.includes(fight_type)) this.setGuanqiaAwardTips(record.gainTipsNty ?? null);
    fightRules(fight_type).onEnter?.(record.battle_round_list.length);
    this.refreshPlaySpeedFactor();
    this.enterState_ENTERBATTLE();
    letXingjunSuppress(record.suppressor);
    layer.enterBattle(record);
    layer.alpha = 0; // a frame may be drawn before the first step of the fade
    BattleStatistics.ins().init(fight_type);
    if (BattleStatistics.ins().isNeedStatistics()) BattleStatistics.ins().initRankInfo(record.hurt_ranks);
    if (!FIELD_FIGHTS.includes(fight_type)) IntfcProxy.getSoundMgr().playBGMusic(Sound_BattleMusic);
    if (ASKS_AWARD.includes(fight_type) && record.win_grp === 1) this.askAward(record);
    this.initBattleLive(record.battle_live);
    if (this.hasNextRound) preloadRoundRes(layer, this.now._round_list[this.now._round_idx + 1]); // while the stage fades in
    switchAutoChallenge(fight_type, record.win_grp === 1);
  }
  private askAward({ fight_type, param1 }: Rec.BattleRecorder_Result): void {
    const { now } = this;
    const sceneId = fight_type === Fight.FightType_GuanqiaClient ? -param1 : param1;
    NetMsgHdlr.ins().requestMsg(NetMsg_DUNGEON_MonsterAward, { sceneId }, ({ winAwardTips }) => {
      now._gainTipsNty = winAwardTips; // of this fight, also when the next one plays by now
    });
  }
  /** A battle that was joined late goes on from the round that it has reached. */
  private initBattleLive(live?: Rec.BattleLive): void {
    if (!live) return;
    const { now } = this;
    const wave = now._round_list[live.round_idx]?.cur_wave ?? 0;
    const earlier = now._round_list.slice(0, live.round_idx);
    now._round_idx = live.round_idx - 1;
    now._end_round_act_ids.add(now._round_idx);
    now._wave_idx = wave;
    now._display_round_idx = earlier.filter((round) => this.countsAcrossWaves || round.cur_wave === wave).length - 1;
  }
  /** Most fights count the rounds of each wave from 1. */
  private get countsAcrossWaves(): boolean {
    return BattleCalculator.calcFightType(this.now._fight_type) === Fight.FightType_MineFightRob;
  }

  update(dt: number): void {
    try {
      this.steps[this.now._state]?.(dt);
    } catch (error) {
      console.error('BattlePlayer.update', error);
      this.exitBattle();
    }
  }
  private readonly steps: Partial<Record<BattleState, (dt: number) => void>> = {
    [BattleState.Entering]: (dt) => this.updateState_ENTERBATTLE(dt),
    [BattleState.Playing]: (dt) => this.updateState_PLAY(dt),
    [BattleState.Closing]: (dt) => this.updateState_CLOSING(dt),
  };

  private enterState_ENTERBATTLE(): void {
    this.now._state = BattleState.Entering;
  }
  private updateState_ENTERBATTLE(dt: number): void {
    this.layer!.alpha = 1 - this.fade(dt);
    if (this.now._fade_tick <= 0) this.now._state = BattleState.Playing;
  }
  /** Ends the playback: the result follows. `delay` in seconds, for a last look. */
  enterState_CLOSING(delay = 0): void {
    if (!this.isInBattle() || this.now._state === BattleState.Closing) return;
    this.now._state = BattleState.Closing;
    this.now._fade_tick = V.BATTLE_FADE + delay;
  }
  private updateState_CLOSING(dt: number): void {
    this.layer!.alpha = this.fade(dt);
    if (this.now._fade_tick <= 0) this.exitBattle();
  }
  /** What is left of a fade, from 1 to 0. */
  private fade(dt: number): number {
    this.now._fade_tick -= dt;
    return clamp(this.now._fade_tick / V.BATTLE_FADE, 0, 1);
  }

  private updateState_PLAY(dt: number): void {
    if (this.isPaused(dt)) return;
    const { main, summon } = this.now;
    main.pass(dt);
    summon.pass(dt);
    if (summon.hasNext && !summon.isWaiting) this.actions!.playAction(summon, summon.next());
    if (main.isWaiting || summon.isBusy) return;
    main.wait(0);
    if (!main.hasNext && this.hasNextRound && this.goToNextRound()) return;
    if (main.hasNext) this.playNextAction();
    else if (!this.hasNextRound) this.unrecvAllRoundAndClose(dt);
  }
  private isPaused(dt: number): boolean {
    const { now } = this;
    if (now._pause && (now.pause_tick -= dt) <= 0) now._pause = false;
    return now._pause;
  }
  private get hasNextRound(): boolean {
    return this.now._round_idx + 1 < this.now._round_list.length;
  }
  private playNextAction(): void {
    const { now } = this;
    const action = now.main.next();
    const called = now.main.triggerSummonAction();
    now.summon.load(called);
    now._unrecv_all_round_and_close_tick = V.END_TICK;
    this.refreshPlaySpeedFactor();
    this.actions!.playAction(now.main, action, called.length ? Rec.Summon.Calls : Rec.Summon.None);
  }
  /** Every round that is here has been played: it ends, or waits for its end, but not for ever. */
  private unrecvAllRoundAndClose(dt: number): void {
    const { now } = this;
    if (now._battle_result?.recv_all_round || !now._round_list.length) return this.enterState_CLOSING(V.LAST_LOOK / playback().speed);
    now._unrecv_all_round_and_close_tick -= dt;
    if (now._unrecv_all_round_and_close_tick <= 0) this.enterState_CLOSING();
  }

  /** True when what happens between the rounds needs time. */
  private goToNextRound(): boolean {
    return this.takesTime(this.endRound()) || this.takesTime(this.beginRound());
  }
  private takesTime(seconds: number): boolean {
    if (seconds > 0) this.now.main.wait(seconds / playback().speed);
    return seconds > 0;
  }
  private endRound(): number {
    const { now } = this;
    if (now._end_round_act_ids.has(now._round_idx)) return 0;
    now._end_round_act_ids.add(now._round_idx);
    return this.actions!.playEndRoundAct(now._round_list[now._round_idx].end_round_action);
  }
  private beginRound(): number {
    const { now, layer, actions } = this;
    const isFirst = now._round_idx < 0;
    const round = now._round_list[++now._round_idx];
    now._display_round_idx++;
    if (!this.countsAcrossWaves && round.cur_wave > now._wave_idx) withProps(now, { _wave_idx: round.cur_wave, _display_round_idx: 0 });
    now.main.load(round.battle_action_list);
    this.tellRound(round);
    layer!.onNewRound(now._round_idx, round);
    preloadRoundRes(layer!, round);
    const starts = isFirst ? layer!.battle_start_skill_act_list : [];
    return actions!.playRoundStartSkillAct([...starts, ...round.round_start_skill_act_list]);
  }
  private tellRound({ cur_wave }: Rec.BattleRecorder_Round): void {
    const maxRound = Math.trunc(this.now._battle_result?.max_round ?? 0);
    SN.DLM(LocalMsg_Battle_StartRound, { curRound: this.now._display_round_idx + 1, maxRound, curWave: cur_wave });
  }

  exitBattle(): void {
    this.leave((played) => this.handleBattleResult(played));
  }
  /** Whatever fails on the way out, the battle is over afterwards. */
  private leave(onResult: (played: PlayState) => void): void {
    const { now, layer } = this;
    const { _fight_type: fight_type, _battle_result: record } = now;
    if (!FIELD_FIGHTS.includes(fight_type)) attempt('BattlePlayer.exitBattle', () => IntfcProxy.getSoundMgr().playBGMusic(Sound_MainMusic));
    attempt('BattlePlayer.exitBattle', () => SN.DLM(LocalMsg_Battle_End, { fight_type }));
    const isLast = this.now === now; // a listener may have started the next one
    if (isLast) attempt('BattlePlayer.exitBattle', () => layer?.exitBattle());
    attempt('BattlePlayer.exitBattle', () => (record?.recv_all_round ? onResult(now) : NetMsgHdlr.ins().notifyMsg(NetMsg_BATTLE_BattleEndNtf)));
    if (this.now === now) this.clear();
  }
  clear(): void {
    this.now = new PlayState();
    this._monWinAwardTips = this._guanqiaWinAwardTips = null;
    BattleStatistics.ins().clear();
  }
  private handleBattleResult(played: PlayState): void {
    if (played._fight_type === Fight.FightType_Guaji) this.tellOnField();
    showResult({ fightType: played._fight_type, param1: played._param1, won: played._win_grp === 1, gainTipsNty: played._gainTipsNty });
  }
  /** Idle fights go on behind a panel; what they bring every few seconds would cover it. */
  private tellOnField(): void {
    if (!UILayerMgr.ins().getUILayerCount()) this.playMonWinAwardTips();
  }

  /** A round of the record that arrived while it plays. */
  pushRound(recordId: number, round: Rec.BattleRecorder_Round): void {
    if (this.now._battle_result?.id === recordId) this.now._round_list.push(round);
  }
  /** The end of a record that plays while its rounds arrive. */
  setBattleResult(recordId: number, gains: Rec.GainTipsNty | null, winner: Rec.Side): void {
    if (this.now._battle_result?.id === recordId) withProps(this.now, { _gainTipsNty: gains, _win_grp: winner });
  }
  attrChangeByPSkillAttrChangeList(list: readonly Rec.BattleRecorder_PSkillAttrChangeData[]): void {
    this.actions?.attrChangeByPSkillAttrChangeList(list);
  }

  /** What an idle fight brought; it shows when the fight is over. */
  setMonsterAwardTips(gains: Rec.GainTipsNty): void {
    this._monWinAwardTips = gains;
    if (!this.isInGuajiBattle()) this.tellOnField(); // the answer came late
  }
  private setGuanqiaAwardTips(gains: Rec.GainTipsNty | null): void {
    this._guanqiaWinAwardTips = gains;
  }
  playMonWinAwardTips(): void {
    if (this._monWinAwardTips) tellGains(this._monWinAwardTips);
    this._monWinAwardTips = null;
  }
  playGuanqiaAwardTips(): void {
    if (this._guanqiaWinAwardTips) tellGains(this._guanqiaWinAwardTips);
    this._guanqiaWinAwardTips = null;
  }
}
keepStatics(BattlePlayer);
