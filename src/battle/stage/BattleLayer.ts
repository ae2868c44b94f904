/*
 * Holds the fighters, copies and floating numbers of the battle being shown. enterBattle empties
 * the stage, creates the recorded fighters and then greets them; exitBattle empties and hides it
 * again. In between, update passes the time on to fighters, effects and late numbers, while others
 * look fighters up by id and ask for copies, numbers and shocks. Fighters and copies live in
 * separate maps, so a lookup by id finds the fighter itself and not one of its copies.
 */
import { UILayerParam } from '../../boot/UILayerParam';
import { sameId } from '../../engine/ids';
import { Tween } from '../../platform/Tween';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { BattlePlayer } from '../BattlePlayer';
import * as Rec from '../battleRecord';
import { DialogCfg } from '../DialogCfg';
import { HitState } from '../hitStates';
import type { BattleObject } from '../object/BattleObject';
import { fighterClasses } from '../object/kinds/kinds';
import { playback } from '../object/playback';
import { RecordKind } from '../unitKinds';
import { EffectStage } from './EffectStage';
import { STAGE_FIGHTS } from './fightKinds';
import { NumberLayer } from './NumberLayer';
import * as V from './values';

/** The passive type whose changes show late. */
const PASSIVE_LATE = 29;
/** Where the numbers of a summoned fighter's hits begin, so that they don't cover the summoner's. */
const SUMMONED_SHIFT = { x: 30, y: -60 };
/** These changes by passive skills show a number. */
const shownChanges: readonly HitState[] = [
  HitState.Gain,
  HitState.Hit5,
  HitState.Change6,
  HitState.Drain,
  HitState.Hit13,
  HitState.Hit14,
  HitState.Delayed,
  HitState.Change16,
];

type Offset = ReturnType<BattleObject['createNumOffset']>;
interface LateNumber {
  left: number;
  id: number;
  offset: Offset;
  state: HitState;
  value: number;
  passiveType: number;
}

/** The stage on which a battle plays, above the map. It gives itself to the battle player while it is shown. */
export class BattleLayer extends EffectStage {
  /** Of the battle shown, 0 when none. */
  fight_type = 0;
  param1 = 0;
  /** What everybody began with, by id. */
  readonly br_actors = new Map<number, Rec.BattleRecorder_Actor>();
  battle_start_skill_act_list: readonly Rec.BattleRecorder_Action_BATTLE_START_SKILL[] = [];
  private readonly _battleObjs = new Map<number, BattleObject>();
  /** Copies of a fighter, by its id. */
  private readonly _fenshenObjs = new Map<number, BattleObject[]>();
  /**
   * Numbers that wait for their time; updateNum shows them.
   */
  private _numDatas: LateNumber[] = [];
  /** Darkens the map, and shows where the battle is. */
  private readonly backdrop = this.addChild(new Image());
  private readonly battlefield = this.addChild(new Image());
  private readonly numbers = new NumberLayer();

  constructor() {
    super();
    // The two images were added by their field initialisers, before this body runs. Fighters
    // therefore stand in front of them, and the numbers in front of the fighters.
    this.addChild(this._entityLayer);
    this.addChild(this.numbers);
    this.touchEnabled = this.touchChildren = this.visible = false;
  }
  protected override enterStage(): void {
    super.enterStage();
    BattlePlayer.ins().bindBattleLayer(this);
  }
  protected override leaveStage(): void {
    super.leaveStage();
    BattlePlayer.ins().unbindBattleLayer(this);
  }

  update(dt: number): void {
    // A hidden stage stands still: fighters, effects and waiting numbers don't age.
    if (!this.visible) return;
    for (const obj of this._battleObjs.values()) obj.update(dt);
    for (const copies of this._fenshenObjs.values()) for (const obj of copies) obj.update(dt);
    this.updateParticle(dt);
    this.updateMcEff(dt);
    this.updateNum(dt);
  }
  update_1s(_dt: number): void {}

  enterBattle(record: Rec.BattleRecorder_Result): void {
    this.fight_type = record.fight_type || 0;
    this.param1 = record.param1 || 0;
    this.visible = true;
    this.alpha = 1;
    this.stopShock();
    this.showBackground();
    // Has to come before the new fighters are created, or it would release them too.
    this.clearBattle();
    this.battle_start_skill_act_list = record.battle_start_skill_act_list;
    // The groups of battle_live take precedence over those of the record itself.
    const { battle_objs_grp_a: own, battle_objs_grp_b: others } = record.battle_live ?? record;
    for (const actor of [...own, ...others]) this.createBattleObject(actor);
    // A loop of its own, so that everybody is already on the stage when the first one is greeted.
    for (const obj of this._battleObjs.values()) this.greet(obj);
  }
  /** Somebody has come, now or during the battle. */
  greet(obj: BattleObject): void {
    obj.onEnterStage();
    obj.playShenyinEff();
  }
  exitBattle(): void {
    this.clearBattle();
    this.stopShock();
    this.visible = false;
    this.fight_type = this.param1 = 0;
  }
  private clearBattle(): void {
    // Works on a list of its own, so the maps are emptied only after every fighter and copy has
    // been released.
    for (const obj of [...this._battleObjs.values(), ...[...this._fenshenObjs.values()].flat()]) obj.release();
    this._battleObjs.clear();
    this._fenshenObjs.clear();
    this.br_actors.clear();
    this.clearEffects();
    this.numbers.clear();
    this._numDatas = [];
  }
  private showBackground(): void {
    const { LOGIC_WIDTH, LOGIC_HEIGHT, DEF_LOGIC_WIDTH } = UILayerParam;
    const pixel = { x: 1, y: 1, width: 1, height: 1 };
    // Reaches 10 beyond the screen on each side, hence the 20 added to width and height.
    withProps(this.backdrop, { source: 'Black', scale9Grid: pixel, x: -10, y: -10, width: LOGIC_WIDTH + 20, height: LOGIC_HEIGHT + 20 });
    // Half of the extra width is added, which keeps the picture in the middle: a logic width of
    // 720 against a default of 640 gives 21 + 40 = 61.
    const x = 21 + (LOGIC_WIDTH - DEF_LOGIC_WIDTH) / 2;
    withProps(this.battlefield, { source: 'resource/battle/bg4_2.png', x, y: 350, width: 598, height: 363 });
    fadeTo(this.backdrop, V.DEF_BG_ALPHA1);
    fadeTo(this.battlefield, V.DEF_BG_ALPHA2);
  }

  /** Somebody enters, at the start or later. */
  createBattleObject(actor: Rec.BattleRecorder_Actor): BattleObject | undefined {
    // Created before the old fighter with this id is released, so an unknown type leaves the old
    // one in its place.
    const obj = this._createBattleObject(actor);
    if (!obj) return undefined;
    this._battleObjs.get(actor.id)?.release();
    this._battleObjs.set(actor.id, obj);
    this.br_actors.set(actor.id, actor);
    return obj;
  }
  private _createBattleObject(actor: Rec.BattleRecorder_Actor, fenshen = false): BattleObject | undefined {
    const Fighter = fighterClasses[actor.type];
    if (!Fighter) {
      console.error('BattleLayer.createBattleObject invalid type', actor);
      return undefined;
    }
    // The flag is set before init, so that init can already tell a copy from the fighter itself.
    const obj = withProps(new Fighter(), { fenshen });
    obj.init(this, actor);
    return this._entityLayer.addChild(obj);
  }
  getBattleObject(instId: number): BattleObject | undefined {
    return this._battleObjs.get(instId);
  }
  /** The owner's own fighter. */
  getOwnerByOwnerId(ownerId: number): BattleObject | undefined {
    // An ownerId of 0 matches nobody. Other units of the same owner are passed over, because the
    // type has to be that of a player.
    for (const obj of this._battleObjs.values()) if (ownerId && obj.getType() === RecordKind.Player && sameId(obj.ownerId, ownerId)) return obj;
    return undefined;
  }

  getFenshenObjCount(ownerId: number): number {
    return this._fenshenObjs.get(ownerId)?.length ?? 0;
  }
  getFenshenObj(ownerId: number, index: number): BattleObject | undefined {
    // Undefined when there are fewer copies than that, which tells an attack to create one.
    return this._fenshenObjs.get(ownerId)?.[index];
  }
  /** One more copy of a fighter, hidden at its place; those of earlier attacks are used again. */
  createFenshenObj(owner: BattleObject): BattleObject | undefined {
    // The copy is built from the entry its owner was created with, so an owner that never entered
    // through createBattleObject gets none.
    const actor = this.br_actors.get(owner.id);
    const copy = actor && this._createBattleObject(actor, true);
    if (!copy) return undefined;
    // Stays hidden until the attack's queue shows it.
    copy.visible = false;
    copy.alpha = V.COPY_ALPHA;
    copy.hideHpBar();
    this._fenshenObjs.set(owner.id, [...(this._fenshenObjs.get(owner.id) ?? []), copy]);
    return copy;
  }

  /** A round of the record begins; the first has index 0. */
  onNewRound(index: number, round: Rec.BattleRecorder_Round): void {
    const stageId = this.getGuanqiaId();
    for (const obj of this._battleObjs.values()) {
      if (obj.getType() !== RecordKind.Monster || obj.group !== 2) continue;
      // Dialogs count rounds from 1, so index 0 asks for round 1. Only monsters of group 2 are
      // asked, and an id of 0 or less means silence.
      const dialogId = DialogCfg.ins().getMonsterDialogId(stageId, obj.standPos, index + 1);
      if (dialogId > 0) obj.showDialog(dialogId);
    }
    // An id of 0 stands for nobody, and a fighter that isn't on the stage is passed over.
    for (const id of [round.hetiInstId1, round.hetiInstId2]) if (id) this.getBattleObject(id)?.fadeIn(V.FADE_TIME);
  }
  /** Only the fights of stages have one. */
  private getGuanqiaId(): number {
    // Here param1 is the stage's id; for other fights -1 goes into the dialog lookup instead.
    return STAGE_FIGHTS.includes(this.fight_type) ? this.param1 : -1;
  }

  createNum(x: number, y: number, state: HitState, value: number, passiveType = 0): void {
    this.numbers.createNum(x, y, state, value, passiveType);
  }
  /** The numbers of a hit on its target. */
  playDefEff({ def_id, hit_status, def_attr_change, summon_flag }: Rec.BattleRecorder_DefData, { offset_x, offset_y }: Offset): void {
    const obj = this.getBattleObject(def_id);
    if (!obj || hit_status === HitState.Silent) return;
    // Only the hits of a called fighter are moved, by 30 to the right and 60 up.
    const shift = summon_flag === Rec.Summon.IsCalled ? SUMMONED_SHIFT : { x: 0, y: 0 };
    const x = obj.x + shift.x;
    const y = obj.y + shift.y;
    // A dodge shows a single number with value 0 and skips the hp changes.
    if (hit_status === HitState.Dodged) return this.createNum(x + offset_x, y + offset_y, hit_status, 0);
    // Each number goes one offset further than the last. For a target at 300, 400 and an offset of
    // 10, -20 the first appears at 310, 380 and the second at 320, 360.
    Rec.hpDeltas(def_attr_change).forEach((delta, i) => this.createNum(x + (i + 1) * offset_x, y + (i + 1) * offset_y, hit_status, delta));
    if (hit_status === HitState.Crit) this.shockScreen(obj.getDir().x, obj.getDir().y);
  }
  playPSkillAttrChangeEff(change: Rec.BattleRecorder_PSkillAttrChangeData, { offset_x, offset_y }: Offset): void {
    const { instId, hit_status, def_attr_change, passive_type } = change;
    const obj = this.getBattleObject(instId);
    if (!obj || !shownChanges.includes(hit_status)) return;
    // Either the passive type or the hit state is enough to put the number off.
    const late = passive_type === PASSIVE_LATE || hit_status === HitState.Delayed;
    Rec.hpDeltas(def_attr_change).forEach((delta, i) => {
      // Relative to the fighter, because a late number is placed where the fighter stands when it
      // is due.
      const offset = { offset_x: (i + 1) * offset_x, offset_y: (i + 1) * offset_y };
      if (late) this.delayCreateNum(instId, offset, hit_status, delta, passive_type);
      else this.createNum(obj.x + offset.offset_x, obj.y + offset.offset_y, hit_status, delta, passive_type);
    });
  }
  private delayCreateNum(id: number, offset: Offset, state: HitState, value: number, passiveType: number): void {
    // The wait shrinks with the playback speed in force now: at speed 2 it is half of NUM_DELAY. A
    // later change of speed doesn't alter it.
    this._numDatas.push({ left: V.NUM_DELAY / playback().speed, id, offset, state, value, passiveType });
  }
  private updateNum(dt: number): void {
    for (let i = 0; i < this._numDatas.length; i++) {
      const { id, offset, state, value, passiveType } = this._numDatas[i];
      if ((this._numDatas[i].left -= dt) > 0) continue;
      // Removing an entry moves the next one to this index; stepping i back keeps that one from
      // being skipped in this frame.
      this._numDatas.splice(i--, 1);
      const obj = this.getBattleObject(id);
      // If the fighter has left in the meantime, its number is dropped.
      if (obj) this.createNum(obj.x + offset.offset_x, obj.y + offset.offset_y, state, value, passiveType);
    }
  }
}

function fadeTo(image: Image, alpha: number): void {
  // Ends a fade still running from an earlier battle, which would otherwise work on the same alpha
  // as the new one.
  Tween.removeTweens(image);
  image.alpha = 0;
  Tween.get(image).to({ alpha }, V.DEF_FADE_TIME);
}
