import { MCAdv } from '../engine/mc/MCAdv';
import { AuxJinglingCfg } from '../growth/aux1/AuxJinglingCfg';
import { AuxUtil } from '../growth/aux1/AuxUtil';
import { TheKunCfg } from '../growth/god/kun/TheKunCfg';
import * as Aux from '../ids/auxTypes';
import type { SceneNode } from '../platform/SceneNode';
import { backOut, Tween, type TweenOf } from '../platform/Tween';
import { Group } from '../platform/ui/controls';
import { RoleUtil } from '../role/RoleUtil';
import { canShow, hasBody, Look_ExcNeidan, lookKey } from './model/lookKeys';
import { type Figure, makeLook, placeLook } from './model/lookNodes';
import * as V from './model/values';
import type { Looks } from './roleLooks';
import { stageTween } from './uiMotion';

/** What one slot shows. */
interface Shown {
  look: number;
  key: string;
  nodes: SceneNode[];
}
export const Mode_JinglingFliesIn = 1;
export const Mode_ShouhunMoves = 2;
/** Pets in their fly look have their ids negated. */
const NEGATED: readonly number[] = [Aux.AuxType_pet, Look_ExcNeidan];
/** The slots that have a running action. */
const RUNNERS = [Aux.AuxType_role, Aux.AuxType_fashion, Aux.AuxType_wing, Aux.AuxType_shenbing, Aux.AuxType_mount];

/** A figure with all that it wears and rides. It stands on the point where it is placed. */
export class McCompGrp extends Group {
  private readonly mcdatas = new Map<number, Shown>();
  private profession: number;
  private need_shenbing = true;
  private _large = false;
  private _mode = 0;
  private flip_x = false;
  private _jingling_offset_x: number = AuxJinglingCfg.JINGLING_OFFSET_X_UI;
  private _jingling_offset_y: number = AuxJinglingCfg.JINGLING_OFFSET_Y_UI;
  private kunOffset: Figure['kun'] = [TheKunCfg.HUAKUN_OFFSET_X_UI, TheKunCfg.HUAKUN_OFFSET_Y_UI];

  /** `force_mount`: it is shown as if it rode. */
  constructor(
    profession = 0,
    private readonly force_mount = false,
  ) {
    super();
    this.profession = RoleUtil.calcOldProfession(profession);
    this.touchEnabled = this.touchChildren = false;
    this.$sortChildren = true;
  }
  /** Puts the figure onto the middle of the group's lower edge. */
  standIn(group: Group, scale = 1): void {
    this.x = group.width / 2;
    this.y = group.height;
    this.scaleX = this.flip_x ? -scale : scale;
    this.scaleY = scale;
    group.addChild(this);
  }
  setProfession(profession: number): void {
    this.profession = RoleUtil.calcOldProfession(profession);
  }
  /** Without a weapon of its own, a role carries that of its profession. */
  setNeedShenbing(need: boolean): void {
    this.need_shenbing = need;
  }
  setLarge(large: boolean): void {
    this._large = large;
  }
  setMode(mode: number): void {
    this._mode = mode;
  }
  /** The figure looks the other way; titles stay readable. */
  setFlipX(flip: boolean): void {
    this.flip_x = flip;
    this.scaleX = Math.abs(this.scaleX) * (flip ? -1 : 1);
  }
  /** How far the spirit floats to the left of the role and above its feet. */
  setJinglingOffset(x: number, y: number): void {
    this._jingling_offset_x = x;
    this._jingling_offset_y = y;
  }

  /** The same for the kun. */
  setKunOffset(x: number, y: number): void {
    this.kunOffset = [x, y];
  }

  /** Look slot to look id; only what differs is built anew. */
  refresh(looks: Readonly<Looks>): void {
    const figure = this.figureOf(looks);
    const all = this.need_shenbing && hasBody(figure) && !this._large ? { [Aux.AuxType_shenbing]: 0, ...looks } : looks;
    for (const [slot, look] of Object.entries(all)) if (canShow(Number(slot))) this.showLook(Number(slot), Number(look), figure);
    this.refreshSpriteYOffset(figure);
    if (this._mode === Mode_JinglingFliesIn) this.jinglingMove();
    if (this._mode === Mode_ShouhunMoves) this.shouhunMove();
  }
  /** The mount lifts its rider and what floats above, so every part is placed again. */
  private refreshSpriteYOffset(figure: Figure): void {
    for (const [slot, { nodes, look }] of this.mcdatas) for (const node of nodes) placeLook(slot, node, figure, look);
  }
  private figureOf(looks: Readonly<Looks>): Figure {
    const has = (slot: number): boolean => looks[slot] > 0;
    const mount = looks[Aux.AuxType_mount] ?? 0;
    return {
      profession: this.profession,
      large: this._large,
      has_mount: this.force_mount || mount > 0,
      has_fashion: has(Aux.AuxType_fashion),
      has_role: has(Aux.AuxType_role),
      has_partner: has(Aux.AuxType_partner),
      _mount_y_offset: mount > 0 ? AuxUtil.getMountYOffset(mount) : 0,
      flip_x: this.flip_x,
      jingling: [this._jingling_offset_x, this._jingling_offset_y],
      kun: this.kunOffset,
    };
  }

  private showLook(slot: number, look: number, figure: Figure): void {
    const isShown = look > 0 || slot === Aux.AuxType_shenbing || (look < 0 && NEGATED.includes(slot));
    const key = isShown ? lookKey(slot, look, figure) : '';
    const old = this.mcdatas.get(slot);
    if (old?.look === look && old.key === key && old.nodes.every((node) => node.parent === this)) return;
    this.remove(old);
    const nodes = makeLook(slot, key, look, figure);
    for (const node of nodes) this.addChild(node);
    this.mcdatas.set(slot, { look, key, nodes });
  }

  clear(): void {
    for (const shown of this.mcdatas.values()) this.remove(shown);
    this.mcdatas.clear();
  }
  /** Clips return to their pool when the figure leaves the stage, so a remembered one may belong to another figure by now. */
  private remove(shown: Shown | undefined): void {
    for (const node of shown?.nodes ?? []) if (node.parent === this) this.removeChild(node);
  }
  /** Runs on the spot, towards the viewer. */
  runfront(): void {
    for (const slot of RUNNERS) {
      const [front, back] = this.clipsOf(slot);
      front?.playAnimation('runfront', -1);
      back?.playAnimation('runfront2', -1);
    }
  }
  private clipsOf(slot: number): MCAdv[] {
    return this.mcdatas.get(slot)?.nodes.filter((node) => node instanceof MCAdv) ?? [];
  }

  /** The spirit flies to its place, strikes once and rests. */
  private jinglingMove(): void {
    const [spirit] = this.clipsOf(Aux.AuxType_jingling);
    if (!spirit) return;
    flyIn(spirit, -AuxJinglingCfg.JINGLING_OFFSET_X_UI, -AuxJinglingCfg.JINGLING_OFFSET_Y_UI).call(() => {
      spirit.playAnimation('attackfront', 1);
      stageTween(spirit)
        .wait((spirit.getAniFrmCount('attackfront') / V.DEF_FRAME_RATE) * 1000)
        .call(() => spirit.playAnimation('standfront', -1));
    });
  }
  private shouhunMove(): void {
    const soul = this.mcdatas.get(Aux.AuxType_shouhun)?.nodes[0];
    if (soul) flyIn(soul, soul.x, soul.y);
  }
}

function flyIn(node: SceneNode, x: number, y: number): TweenOf<SceneNode> {
  Tween.removeTweens(node);
  node.x = V.JINGLING_ORI_X;
  node.y = V.JINGLING_ORI_Y;
  return stageTween(node).to({ x, y }, V.FLY_IN, backOut);
}
