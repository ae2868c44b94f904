import { SN } from '../../boot/SN';
import { VectorUtil } from '../../engine/VectorUtil';
import { LocalMsg_Battle_RefreshBossHp } from '../../ids/localMessages';
import { Tween } from '../../platform/Tween';
import { withProps } from '../../platform/withProps';
import { getAtkFrmRate } from '../actStates';
import type {
  BattleRecorder_Action_ATTACK,
  BattleRecorder_Action_PET_CAPTURE,
  BattleRecorder_Actor,
  BattleRecorder_BuffData,
  BattleRecorder_PSkillAttrChangeData,
} from '../battleRecord';
import { SkillActCfg, type SpActRow } from '../SkillActCfg';
import { activeSkillRow, getSkillActId, motionOf } from '../skillSources';
import type { BattleLayer } from '../stage/BattleLayer';
import { BattleStatistics } from '../stage/BattleStatistics';
import { along, getDir, getPos, type Point } from '../standGrid';
import { BattleObjST, BattleObjSTData } from './BattleObjSTData';
import { BattleObjState } from './BattleObjState';
import { HitFigure } from './HitFigure';
import { playSpAct } from './spActs';
import { ENTERSTAGE_DIST, MAX_STATE_TIME } from './values';

/** What an attack shows from one of its frames on. */
interface FrameAct {
  frame: number;
  row: SpActRow;
}

/** A fighter on the stage of a battle. It plays the states that are queued for it; each kind of fighter is a subclass. */
export class BattleObject extends HitFigure {
  static getSkillCnf = activeSkillRow;
  static getSkillActId = getSkillActId;

  ownerId = 0;
  standPos = 1;
  /** Where it stands between its actions. */
  protected oriPos: Point = { x: 0, y: 0 };
  /** Draws it in front of others that are further down. */
  zOffset = 0;
  /** A copy of another fighter, for one attack. */
  fenshen = false;
  summon_obj_flag = false;
  private readonly state = new BattleObjState(this);
  private readonly queue: BattleObjSTData[] = [BattleObjSTData.createState_IDLE(MAX_STATE_TIME)];
  private frameActs: readonly FrameAct[] = [];
  private targets: readonly BattleObject[] = [];

  init(stage: BattleLayer, actor: BattleRecorder_Actor): void {
    this._stage = stage;
    this.initData(actor);
    this.initDisplay();
  }
  initData(actor: BattleRecorder_Actor): void {
    const { id, ownerId, protoId, group, position: standPos, name, shenyinId, skin_data, hp, maxHp } = actor;
    withProps<BattleObject>(this, { id, ownerId, protoId, group, standPos, name, shenyinId, skin_data, hp, maxHp });
    this.dir = getDir(group);
    this.initPos(actor);
    const { x, y } = actor.enter_stage ? this.getEnterStagePos() : this.oriPos;
    this.moveTo(x, y);
    if (this.isBoss()) this.tellBossHp();
  }
  protected initPos({ group, position }: BattleRecorder_Actor): void {
    this.oriPos = getPos(group, position);
  }
  private getEnterStagePos(): Point {
    return along(this.oriPos, this.dir, -ENTERSTAGE_DIST);
  }
  override initDisplay(): void {
    super.initDisplay();
    if (!this.fenshen) this.initName(this.name);
  }
  /** Takes it off the stage with all that it began. */
  release(): void {
    for (const node of [this, ...this.children]) Tween.removeTweens(node);
    this.removeSelf();
  }

  getBattleLayer(): BattleLayer {
    return this._stage;
  }
  getPos(): Point {
    return { x: this.x, y: this.y };
  }
  getOriPos(): Point {
    return this.oriPos;
  }
  getDir(): Point {
    return this.dir;
  }
  isSummonObjFlag(): boolean {
    return this.summon_obj_flag;
  }

  /** Its hit points also stand at the top of the screen. */
  isBoss(): boolean {
    return false;
  }
  private tellBossHp(): void {
    BattleStatistics.ins().setBossHp(Math.max(this.hp, 0));
    BattleStatistics.ins().setBossMaxHp(this.maxHp);
    SN.DLM(LocalMsg_Battle_RefreshBossHp);
  }
  override refreshHpBar(): void {
    super.refreshHpBar();
    if (this.isBoss()) this.tellBossHp();
  }

  override update(dt: number): void {
    super.update(dt);
    this.state.updateState(dt);
    while (this.state.isOver && this.queue.length) {
      this.state.leave();
      const next = this.queue.shift()!;
      this.state.enterState(next.type, next);
    }
    this.refreshZorder();
  }
  moveTo(x: number, y: number): void {
    this.x = x;
    this.y = y;
    this.refreshZorder();
  }
  /** It may have fallen far from its place, or been struck off the stage. */
  protected override revive(): void {
    if (this.isDead) this.moveTo(this.oriPos.x, this.oriPos.y);
    super.revive();
  }
  /** Moves to its new home. */
  protected settle(home: Point): void {
    this.oriPos = home;
    this.moveTo(home.x, home.y);
  }
  approach({ x, y }: Point, distance: number): void {
    const way = VectorUtil.calcLength(x - this.x, y - this.y);
    const part = way > distance ? distance / way : 1;
    this.moveTo(this.x + (x - this.x) * part, this.y + (y - this.y) * part);
  }
  private refreshZorder(): void {
    this.zorder = this.y + this.zOffset;
  }

  pushBattleObjSTData(data: BattleObjSTData): void {
    this.queue.push(data);
  }
  /** What it does ends here. Hits that were still to come are taken now, so that none is lost. */
  clearBattleObjState(): void {
    this.state.leave();
    for (const data of this.queue.splice(0)) if (data.type === BattleObjST.BEATKED) this.state.enterState(data.type, data);
    this.state.leave();
  }
  /** All that was asked of it is done. */
  isAtRest(): boolean {
    return !this.queue.length && this.state.isResting;
  }

  attack(
    action: BattleRecorder_Action_ATTACK,
    buff?: BattleRecorder_BuffData,
    change?: BattleRecorder_PSkillAttrChangeData,
    attack2_act = false,
  ): void {
    this.playSkillAct(motionOf(action), action, attack2_act);
    if (!this.fenshen) {
      if (action.skill_id > 0) this.playSkillBattleName(action.skill_id);
      if (buff) this.changeBuff(buff);
      this.playPSkillAttrChangeEff(change);
      for (const pskillId of [action.pskill_id, ...action.pskillact_list]) if (pskillId > 0) this.playPSkillBattleName(pskillId);
    }
    this.onAttack();
  }
  /** Plays a skill's motion, with its sounds, and its effects as the frames come that they belong to. */
  playSkillAct(motionId: number, { def_list }: BattleRecorder_Action_ATTACK | BattleRecorder_Action_PET_CAPTURE, attack2_act = false): void {
    const cfg = SkillActCfg.ins();
    for (const sound of cfg.getSounds(motionId)) SN.PE(sound);
    this.targets = [...new Set(def_list.map((def) => def.def_id))].flatMap((id) => this._stage.getBattleObject(id) ?? []);
    this.frameActs = cfg.getParticles(motionId, this.group).map((row) => ({ frame: Number(row[0]), row }));
    const hearsFrames = this.attackAct(motionId, attack2_act, getAtkFrmRate(motionId));
    if (!hearsFrames) this.playFrameActs(Infinity);
  }
  protected override onAtkFrame(frame: number): void {
    super.onAtkFrame(frame);
    if (this.frameActs.some((act) => act.frame <= frame)) this.playFrameActs(frame);
  }
  private playFrameActs(frame: number): void {
    const due = this.frameActs.filter((act) => act.frame <= frame);
    this.frameActs = this.frameActs.filter((act) => act.frame > frame);
    for (const { row } of due) this.playSpAct_PARTICLE(row, this.targets);
  }
  /** Shows what the motion's frames did not reach. */
  finishSkillAct(): void {
    this.playFrameActs(Infinity);
  }
  playSpAct_PARTICLE(row: SpActRow, targets: readonly BattleObject[]): void {
    playSpAct(this, row, targets);
  }
}
