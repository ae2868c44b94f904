import { SN } from '../../boot/SN';
import { MCCnfMgr } from '../../engine/mc/MCCnfMgr';
import type { MCAdv } from '../../engine/mc/MCAdv';
import { Ev_ClipFrame } from '../../platform/display/MovieClip';
import type { DisplayEvent } from '../../platform/events';
import { SceneNode } from '../../platform/SceneNode';
import { single } from '../../platform/single';
import { withProps } from '../../platform/withProps';
import { ActSt, actStFrmRate, state2Str } from '../actStates';
import type { Side, SkinData } from '../battleRecord';
import { SkillActCfg } from '../SkillActCfg';
import { RecordKind } from '../unitKinds';
import { playback } from './playback';
import { DEF_MCEFF_FRMRATE, FRAMES_UNLOADED, Z, Z_FIGURE } from './values';

type LabelOf = (state: ActSt) => string;
/** A clip that moves with the figure: the figure itself, its mount, weapon, wing ... */
interface Layer {
  clip: MCAdv;
  label: LabelOf;
}

const frameEvents = single(() => new Map<string, readonly string[]>());
const silent: readonly string[] = [];

/** What a fighter looks like and how it moves its limbs. */
export class BattleFigure extends SceneNode {
  /** The profession, or the id of the monster, pet, partner ... */
  protoId = 0;
  group: Side = 1;
  /** What it wears, by the slot of the look. */
  skin_data: SkinData = {};
  spriteScale = 1;
  /** Frames a second of the attack that plays. */
  atk_frm_rate = DEF_MCEFF_FRMRATE;
  protected sprite: MCAdv | null = null;
  protected readonly _sprite_container = this.addChild(withProps(new SceneNode(), { zorder: Z.sprite, $sortChildren: true }));
  readonly #layers: Layer[] = [];
  #state = 0 as ActSt;
  #loops = false;
  #frameRates: Readonly<Record<number, number>> = {};

  constructor() {
    super();
    this.$sortChildren = true;
    this.touchEnabled = this.touchChildren = false;
  }

  getType(): RecordKind {
    return RecordKind.Monster;
  }
  /** What it wears in a slot, 0 for nothing. */
  protected lookOf(slot: number): number {
    return this.skin_data[slot] ?? 0;
  }
  protected initSprite(): void {}
  protected showFigure(key: string, scale: number): void {
    this.spriteScale = scale;
    this.sprite = this.wear(key, Z_FIGURE, (state) => this.figureLabel(state));
    this.sprite?.on(Ev_ClipFrame, ({ data }: DisplayEvent<string>) => this.onAtkFrame(Number(data)));
  }
  protected figureLabel(state: ActSt): string {
    return state2Str(this.getType(), state);
  }
  /** Adds a clip to the figure; side 1 looks to the left. An empty key draws nothing. */
  protected wear(key: string, zorder: number, label: LabelOf, parent: SceneNode = this._sprite_container): MCAdv | null {
    if (!key) return null;
    const clip = parent.addChild(SN.MCC(key));
    withProps(clip, { zorder, scaleX: this.spriteScale * this.mirror, scaleY: this.spriteScale });
    this.#layers.push({ clip, label });
    return clip;
  }
  protected takeOff(clip: MCAdv | null): null {
    const at = this.#layers.findIndex((layer) => layer.clip === clip);
    if (at >= 0) this.#layers.splice(at, 1);
    clip?.removeSelf();
    return null;
  }
  protected get mirror(): number {
    return this.group === 1 ? -1 : 1;
  }

  /** Side 1 is seen from behind. */
  protected facing(front: ActSt): ActSt {
    return this.group === 1 ? front + 1 : front;
  }
  standAct(): void {
    this.setActionState(this.facing(ActSt.StandFront), true);
  }
  runAct(): void {
    this.setActionState(this.facing(ActSt.RunFront), true);
  }
  beAtkedAct(): void {
    this.setActionState(this.facing(ActSt.BeatkedFront), false);
  }
  dieAct(): void {
    this.setActionState(this.facing(ActSt.DieFront), false);
  }
  protected get actionState(): ActSt {
    return this.#state;
  }
  /** Restarts the current animation, so that a layer added since joins in. */
  protected playAgain(): void {
    this._setActionState(this.#state, this.#loops);
  }
  get isBeAtkedAct(): boolean {
    return this.#state === this.facing(ActSt.BeatkedFront);
  }
  /** Not every figure has a second attack. */
  protected attackState(second: boolean): ActSt {
    const state = this.facing(ActSt.Attack2Front);
    return second && this.canPlayActSt(state) ? state : this.facing(ActSt.AttackFront);
  }
  /** A loop that plays already goes on. */
  protected setActionState(state: ActSt, loop: boolean): void {
    if (loop && this.#loops && state === this.#state) return;
    this.#state = state;
    this.#loops = loop;
    if (this.sprite) this.sprite.frameEvents = silent;
    if (this.canPlayActSt(state)) this._setActionState(state, loop);
    else this.sprite?.playAnimation(this.figureLabel(state)); // which tells what is missing
  }
  protected canPlayActSt(state: ActSt): boolean {
    return !!this.sprite && MCCnfMgr.ins().hasMcLabel(this.sprite.key, this.figureLabel(state));
  }
  protected _setActionState(state: ActSt, loop: boolean): void {
    const rate = this.getActStFrmRate(state) * playback().speed;
    for (const { clip, label } of this.#layers) {
      clip.frameRate = rate; // 0 is the clip's own
      clip.playAnimation(label(state), loop ? -1 : 1);
    }
  }
  preloadActStTex(state: ActSt): void {
    for (const { clip, label } of this.#layers) clip.loadMCData(label(state));
  }
  preloadBeAtkedAct(): void {
    this.preloadActStTex(this.facing(ActSt.BeatkedFront));
    this.preloadActStTex(this.facing(ActSt.DieFront)); // any blow may be the last
  }
  preloadRunAct(): void {
    this.preloadActStTex(this.facing(ActSt.RunFront));
  }
  preloadAttackAct(second: boolean): void {
    this.preloadActStTex(this.attackState(second));
  }

  /** Frames a second, 0 for the clips' own. */
  getActStFrmRate(state: ActSt): number {
    return actStFrmRate(this.getType(), state);
  }
  setActStFrmRate(rate: number): void {
    if (rate > 0) for (const { clip } of this.#layers) clip.frameRate = rate * playback().speed;
  }
  getActFrmCount(state: ActSt): number {
    const count = this.sprite?.getAniFrmCount(this.figureLabel(state)) ?? 0;
    return count > 0 ? count : FRAMES_UNLOADED;
  }

  /** Seconds of the first and of the second attack animation, at normal speed. `rate` 0 or below: the animation's own. */
  getSpAtkActTime(rate: number, motionId: number): number {
    return this.attackTime(rate, motionId, false);
  }
  getSpAtk2ActTime(rate: number, motionId: number): number {
    return this.attackTime(rate, motionId, true);
  }
  private attackTime(rate: number, motionId: number, second: boolean): number {
    const state = this.attackState(second);
    const special = SkillActCfg.ins().getFrameRates(motionId, second);
    const base = rate > 0 ? rate : this.getActStFrmRate(state) || DEF_MCEFF_FRMRATE;
    let time = 0;
    for (let frame = this.getActFrmCount(state); frame > 0; frame--) time += 1 / (special[frame] ?? base);
    return time;
  }

  /** Plays an attack; `onAtkFrame` hears of its frames. False while its clip is not loaded: then it hears of none. */
  protected attackAct(motionId: number, second: boolean, rate: number): boolean {
    const state = this.attackState(second);
    this.atk_frm_rate = rate > 0 ? rate : DEF_MCEFF_FRMRATE;
    this.#frameRates = SkillActCfg.ins().getFrameRates(motionId, second);
    this.setActionState(state, false);
    if (rate > 0) this.setActStFrmRate(rate);
    return this.initAtkFrameEvents(state);
  }
  private initAtkFrameEvents(state: ActSt): boolean {
    if (!this.sprite) return false;
    const events = BattleFigure.protoIdAnim2FrameEvents(this.protoId, this.figureLabel(state), this.sprite);
    this.sprite.frameEvents = events;
    return events.length > 0;
  }
  protected onAtkFrame(frame: number): void {
    const rate = this.#frameRates[frame];
    if (rate ?? this.#frameRates[frame - 1]) this.setActStFrmRate(rate ?? this.atk_frm_rate);
  }

  /** The number of each frame of an animation as an event; kept for the run, once the clip's data is there. */
  static protoIdAnim2FrameEvents(protoId: number, label: string, clip: MCAdv): readonly string[] {
    const id = `${protoId}_${clip.key}_${label}`;
    const known = frameEvents().get(id);
    if (known || !clip.isMCDataValid(label)) return known ?? silent;
    const range = [0, 0];
    clip.getFrameStartEndResult(label, range);
    const made = Array.from({ length: range[1] + 1 }, (_, frame) => (frame < range[0] ? '' : String(frame)));
    frameEvents().set(id, made);
    return made;
  }
}
