/*
 * Dresses a role in layers and keeps them in step through the fight. `initSprite` builds mount,
 * body, weapon and wing; each action then reseats the rider and reorders the weapon. Two
 * substitutes can cover that figure: a change skin and, above it, a buff's shape. Each has its own
 * container, so swapping shapes means hiding containers, and `releaseHuashen` uncovers whichever
 * was below. `refreshAuxVisible` is where the accessories' visibility is worked out again from
 * settings and titles.
 */
import { SysSettingMgr } from '../../../app/sys/SysSettingMgr';
import { RoleCfg } from '../../../boot/RoleCfg';
import { jinglingPlace, mountLift, standsAnotherWay } from '../../../common/model/fighters';
import { Look_Huashen, Look_Lingjie, lookKey } from '../../../common/model/lookKeys';
import { standing } from '../../../common/model/standing';
import type { MCAdv } from '../../../engine/mc/MCAdv';
import * as Aux from '../../../ids/auxTypes';
import { SceneNode } from '../../../platform/SceneNode';
import { Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleUtil } from '../../../role/RoleUtil';
import { Look_SceneTitle } from '../../../world/actor/lookSlots';
import * as Act from '../../actStates';
import type { BattleRecorder_Actor } from '../../battleRecord';
import { BuffCfg } from '../../BuffCfg';
import { fightRules } from '../../fightRules';
import { SkillOwner_Role, skillId2FirstType } from '../../skillOwners';
import { activeSkill } from '../../skillSources';
import { RecordKind } from '../../unitKinds';
import { BattleObject } from '../BattleObject';
import { type Place, setHidden } from '../DressedFigure';
import * as V from '../values';

/** A role with what it rides, wears and carries, or in the shape of something else. */
export class BattleObjPlayer extends BattleObject {
  private zhuanZhi2ActSkills: readonly number[] = [];
  private mount: MCAdv | null = null;
  /** What of the mount is behind its rider. */
  private mount2: MCAdv | null = null;
  /**
   * Stays 0 without a mount. It raises rider, weapon, wing and magic, and also counts in
   * `getHeight`, so what is placed over the head rises too.
   */
  private mount_y_offset = 0;
  private shenbing: MCAdv | null = null;
  private wing: MCAdv | null = null;
  private scene_title: Image | null = null;
  /** In place of the figure: by a change skin, and by a buff. */
  private spmodel: MCAdv | null = null;
  /**
   * The pair last asked for, kept so that a repeated request can be skipped. An id of 0 means the
   * own figure.
   */
  private spmodel_type = 0;
  private spmodel_id = 0;
  private spmodel_container: SceneNode | null = null;
  private huashen: MCAdv | null = null;
  private huashen_container: SceneNode | null = null;

  override getType(): RecordKind {
    return RecordKind.Player;
  }
  override initData(actor: BattleRecorder_Actor): void {
    super.initData(actor);
    this.zhuanZhi2ActSkills = actor.zhuanZhi2ActSkills;
  }
  override getHeight(): number {
    return V.PLAYER_HEIGHT + this.mount_y_offset;
  }
  /**
   * Without `look` it takes the one worn in that slot. A caller passes it when the id comes from
   * elsewhere, such as `protoId` or a buff.
   */
  private keyOf(slot: number, look = this.lookOf(slot)): string {
    return lookKey(slot, look, { profession: this.baseProfession, has_mount: this.hasMount() });
  }
  private get baseProfession(): number {
    return RoleUtil.calcOldProfession(this.protoId);
  }
  hasMount(): boolean {
    return this.getMountId() > 0;
  }
  private getMountId(): number {
    return this.lookOf(Aux.AuxType_mount);
  }

  protected override initSprite(): void {
    const fashion = this.lookOf(Aux.AuxType_fashion);
    // Before the figure, so that the lift is already known when the rider is first seated.
    this.initMount();
    // A fashion replaces the whole body; without one the body comes from `protoId`, not from a
    // look slot.
    this.showFigure(fashion > 0 ? this.keyOf(Aux.AuxType_fashion) : this.keyOf(Aux.AuxType_role, this.protoId), 1);
    const weaponZ = Act.shenbingGrpOrder(this.protoId, this.group);
    // The weapon shares the body's label function, so both switch to the mounted animations
    // together.
    this.shenbing = this.wear(this.getShenbingResKey(this.lookOf(Aux.AuxType_shenbing)), weaponZ, (state) => this.figureLabel(state));
    this.initWing();
    const change = this.lookOf(Aux.AuxType_change);
    if (change > 0) this.setSpModel(Aux.AuxType_change, change);
  }
  protected override figureLabel(state: Act.ActSt): string {
    return this.hasMount() ? Act.state2Str_PLAYER_ON_MOUNT(state) : super.figureLabel(state);
  }
  private initMount(): void {
    const look = this.getMountId();
    const key = look > 0 ? this.keyOf(Aux.AuxType_mount) : '';
    // Leaves both mount parts null and the lift at 0, so the role stands on the ground.
    if (!key) return;
    const secondStand = standsAnotherWay(look);
    this.mount = this.wear(key, Act.mountGrpOrder(this.group), (state) => Act.state2Str_MOUNT(state, secondStand));
    // The same resource a second time, with other labels and another depth: the rider sits between
    // the two halves.
    this.mount2 = this.wear(key, Act.mount2GrpOrder(this.group), (state) => Act.state2Str_MOUNT2(state, secondStand));
    this.mount_y_offset = mountLift(look);
  }
  /** 0 is the profession's own weapon. */
  private getShenbingResKey(look: number): string {
    // A negative look becomes 0 as well, so a role asks for a weapon whatever its slot holds.
    return this.keyOf(Aux.AuxType_shenbing, Math.max(look, 0));
  }
  private initWing(): void {
    const key = this.lookOf(Aux.AuxType_wing) > 0 ? this.keyOf(Aux.AuxType_wing) : '';
    const zorder = this.group === 1 ? V.Z_WING_BACK : V.Z_WING_FRONT;
    this.wing = this.wear(key, zorder, this.hasMount() ? Act.state2Str_WING_ON_MOUNT : Act.state2Str_WING);
  }

  protected override _setActionState(state: Act.ActSt, loop: boolean): void {
    super._setActionState(state, loop);
    const falls = state === Act.ActSt.DieFront || state === Act.ActSt.DieBack;
    if (falls) this.fallDown();
    // A fallen role lies at ground height, as its mount is hidden by then; any other action puts
    // it back in the saddle.
    this.seat(falls ? 0 : this.mount_y_offset);
    // Attack frames change the weapon's depth, so each new action has to reset it.
    if (this.shenbing) this.shenbing.zorder = Act.shenbingGrpOrder(this.protoId, this.group);
  }
  /** Lifts the rider, weapon and wing to that height. */
  private seat(height: number): void {
    // Up is negative: a lift of 60 sets y to -60. The mount's own parts aren't moved.
    for (const part of [this.sprite, this.shenbing, this.wing]) if (part) part.y = -height;
  }
  /** Whoever falls leaves its mount and all that it carries, and its other shape. */
  private fallDown(): void {
    this.releaseHuashen(); // first, as it shows the accessories again
    // `revive` shows mount and weapon again through `refreshAuxVisible`, and its `standAct` then
    // lifts the rider.
    setHidden(true, this.mount, this.mount2, this.shenbing, this.wing, ...this.magic);
  }
  protected override onAtkFrame(frame: number): void {
    super.onAtkFrame(frame);
    // The weapon passes before and behind the body during a swing, so its depth follows the frame.
    if (this.shenbing) this.shenbing.zorder = Act.attackShenbingZorder(this.baseProfession, this.actionState, frame);
  }

  override initDisplay(): void {
    super.initDisplay();
    const sceneTitle = this.lookOf(Look_SceneTitle);
    // Has to exist before `refreshAuxVisible` below, which hides the ordinary title when there is
    // a scene title.
    if (sceneTitle > 0) this.scene_title = this.makeTitle(RoleCfg.ins().getSceneTitleResUrl(sceneTitle), 1, [0, this.getTitleY()]);
    this.initDanImg();
    this.refreshAuxVisible();
  }
  /** Left of the name, in the fights that rank their players. */
  private initDanImg(): void {
    // Ranks count from 1: rank 3 takes entry 2. Rank 0, or a fight without `danOf`, gives index
    // -1, which finds nothing, so no image is added.
    const source = V.DAN_IMG[(fightRules(this._stage.fight_type).danOf?.(this.ownerId) ?? 0) - 1];
    if (source) this.put(withProps(new Image(), { source, ...V.DAN_SIZE }), V.Z.top, V.DAN_PLACE);
  }
  override refreshAuxVisible(): void {
    super.refreshAuxVisible();
    const setting = SysSettingMgr.ins();
    setHidden(false, this.mount, this.shenbing);
    // Unlike the front half, this one depends on the side that the role stands on.
    setHidden(!Act.mount2GrpVisible(this.group), this.mount2);
    setHidden(setting.getHideWing(), this.wing);
    setHidden(setting.getHideTitle() || !!this.scene_title, this.title, this.title_mc);
    setHidden(setting.getHideTitle(), this.scene_title);
    setHidden(setting.getHideJingling(), this.shouhun);
  }

  /** Another figure, by the kind of its look (`AuxType_change`) and its id; 0 and 0 bring the own one back. */
  setSpModel(type: number, id: number): void {
    // Both fields start at 0, so asking for 0 and 0 on an unchanged role does nothing.
    if (type === this.spmodel_type && id === this.spmodel_id) return;
    this.spmodel_type = type;
    this.spmodel_id = id;
    this.refreshSpModel();
    setHidden(id > 0, this._sprite_container);
    setHidden(id <= 0, this.spmodel_container);
  }
  refreshSpModel(): void {
    // The old shape goes first, so two never overlap; with id 0 this removal is all that happens.
    this.spmodel = this.takeOff(this.spmodel);
    if (this.spmodel_id <= 0) return;
    this.spmodel_container ??= this.container();
    const key = this.spmodel_type === Aux.AuxType_change ? this.keyOf(Aux.AuxType_change, this.spmodel_id) : '';
    this.spmodel = this.wear(key, 0, this.shapeLabel, this.spmodel_container);
  }
  private container(): SceneNode {
    return this.put(withProps(new SceneNode(), { $sortChildren: true }), V.Z.sprite);
  }
  private readonly shapeLabel = (state: Act.ActSt): string => Act.state2Str(RecordKind.Player, state);

  protected override setHuashen(buffId: number): void {
    // One buff shape may follow another directly; the first is taken off before the next is worn.
    this.releaseHuashen();
    // The look id is the leading whole number of the buff's formula text: "12" gives look 12.
    const key = this.keyOf(Look_Huashen, Number.parseInt(BuffCfg.ins().getParamFormula(buffId), 10));
    if (!key) return;
    // Before `playHuashenMc`, which plays nothing until this container exists.
    this.huashen_container ??= this.container();
    this.playHuashenMc();
    this.huashen = this.wear(key, 0, this.shapeLabel, this.huashen_container);
    setHidden(true, this._sprite_container, this.spmodel_container, this.title, this.title_mc, this.scene_title, this.shouhun, this.huakun);
    this.playAgain();
  }
  protected override releaseHuashen(): void {
    // Lets `setHuashen` and `fallDown` call this without checking whether a shape is worn.
    if (!this.huashen) return;
    this.playHuashenMc();
    this.huashen = this.takeOff(this.huashen);
    // A change skin set earlier comes back instead of the own figure, since `spmodel_id` is kept
    // while the buff lasts.
    setHidden(this.spmodel_id > 0, this._sprite_container);
    setHidden(this.spmodel_id <= 0, this.spmodel_container);
    this.refreshAuxVisible();
  }
  private playHuashenMc(): void {
    if (this.huashen_container) this.playMc('UI_121', -100, V.HUASHEN_MC_FRAME_RATE, V.HUASHEN_MC_ANIM_TIME);
  }

  /** Which name a role skill shows depends on the profession; the role feature decides. */
  protected override getActSkillBattleNameUrl(skillId: number): string {
    // Skills of other origins, and those whose feature has no `activeNameUrl`, give an empty
    // string.
    if (![Aux.AuxType_fabao, SkillOwner_Role].includes(skillId2FirstType(skillId))) return '';
    return activeSkill(skillId).activeNameUrl?.(skillId, { profession: this.protoId, zhuanZhi2ActSkills: this.zhuanZhi2ActSkills }) ?? '';
  }

  protected override getTitleId(): number {
    // A fenshen shows no title even if its record carries one.
    return this.fenshen ? 0 : this.lookOf(Aux.AuxType_title);
  }
  protected override getTitleResKey(): string {
    return this.keyOf(Aux.AuxType_title);
  }
  protected override getTitleMcResKey(): string {
    return this.keyOf(Aux.AuxType_title);
  }
  protected override getMagicId(): number {
    return this.lookOf(Aux.AuxType_magic);
  }
  protected override getMagicResKey(): string {
    return this.keyOf(Aux.AuxType_magic);
  }
  protected override getMagicY(): number {
    // Lifted as far as the rider, so that it stays with the body rather than the ground.
    return -this.mount_y_offset;
  }
  /** A role carries its jingling in the slot where a pet has its shouhun. */
  protected override getShouhunId(): number {
    return this.lookOf(Aux.AuxType_jingling);
  }
  protected override getShouhunResKey(): string {
    return this.keyOf(Aux.AuxType_jingling);
  }
  protected override getShouhunTarPos(): Place {
    return jinglingPlace(this.mirror);
  }
  protected override getHuakunId(): number {
    return this.lookOf(Aux.AuxType_the_kun_skin);
  }
  protected override getHuakunResKey(): string {
    return this.keyOf(Aux.AuxType_the_kun_skin);
  }
  protected override createHuakun(key: string): SceneNode {
    // Chosen once by side: group 1 is seen from the back, the other from the front.
    return standing(key, this.group === 1 ? 'standback' : 'standfront');
  }
  protected override getLingjieId(): number {
    return this.lookOf(Look_Lingjie);
  }
  protected override getLingjieResKey(): string {
    return this.keyOf(Look_Lingjie);
  }
}
