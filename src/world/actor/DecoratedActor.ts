/*
 * Hangs decorations around a map actor and keeps them in step with ids, facing and settings. A
 * setter stores an id and calls the matching refresh method, which asks a hook for the resource
 * key, swaps the node through decorate and then applies the player's hiding settings. An empty key
 * means that nothing is shown, and the key hooks here answer just that, so a subclass opts in by
 * overriding them. Shouhun and huakun also need their update methods called with the elapsed time,
 * since they drift to their place and turn with the figure.
 */
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { standing } from '../../common/model/standing';
import { FAZHEN_SCALE } from '../../common/model/values';
import { setImageAndAnchor } from '../../common/uiLayout';
import { TITLE_MIN_ID } from '../../common/uiValues';
import { Actor } from '../../engine/map/Actor';
import { type ActorDir, EntityUtil } from '../../engine/map/EntityUtil';
import type { MCAdv } from '../../engine/mc/MCAdv';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import { VectorUtil } from '../../engine/VectorUtil';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import { parseCompSkinId } from '../../growth/aux1/auxTypes';
import { AD_EASTNORTH, AD_EASTSOUTH, AD_WESTNORTH } from '../../ids/actorStates';
import { AuxType_title } from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { ActorUtil } from './ActorUtil';
import { DEF_SPEED, DEF_TITLE_Y, Z } from './values';

export type Place = readonly [x: number, y: number];
const CENTER: Place = [0, 0];
/**
 * Three directions have a row; the remaining one falls to kunElsewhere through the ?? in
 * getHuakunTarPos.
 */
const kunPlaces: Readonly<Record<ActorDir, Place>> = {
  [AD_EASTNORTH]: [TheKunCfg.HUAKUN_OFFSET_EastNorth_X, TheKunCfg.HUAKUN_OFFSET_EastNorth_Y],
  [AD_EASTSOUTH]: [TheKunCfg.HUAKUN_OFFSET_EastSouth_X, TheKunCfg.HUAKUN_OFFSET_EastSouth_Y],
  [AD_WESTNORTH]: [TheKunCfg.HUAKUN_OFFSET_WestNorth_X, TheKunCfg.HUAKUN_OFFSET_WestNorth_Y],
};
const kunElsewhere: Place = [TheKunCfg.HUAKUN_OFFSET_WestSouth_X, TheKunCfg.HUAKUN_OFFSET_WestSouth_Y];

/** An actor with what surrounds it. Who wears which of it, and with which clips, the subclasses say; ids above 0 are worn. */
export class DecoratedActor extends Actor {
  protected _title_id = -1;
  /** In place of the own title while it is above 0. */
  protected _tmp_title_id = -1;
  protected _lingjie_id = -1;
  protected _magic_id = -1;
  protected _fazhen_id = -1;
  protected _shouhun_id = -1;
  /**
   * The direction last passed to refreshShouhunDir, so that the hook runs on a change and not on
   * every update.
   */
  protected _shouhun_dir_last = 0;
  /**
   * The size without its sign: drift makes scaleX negative when the figure looks west.
   */
  protected _shouhun_scale = 1;
  protected _huakun_id = -1;
  protected _huakun_dir_last = 0;
  protected _huakun_scale = 1;
  /** The server streams what stands on the map; here an actor has no companions that float. */
  protected _aoi_flag = false;

  /**
   * At most one of _title and _title_mc is set: refreshTitle clears both and then fills one.
   */
  protected _title: Image | null = null;
  protected _title_mc: MCAdv | null = null;
  protected _lingjie: MCAdv | null = null;
  protected _fazhen_xia: PSParticleSystem | null = null;
  protected _shouhun: SceneNode | null = null;
  /** In front of the figure and behind it. */
  protected _magic: MCAdv | null = null;
  protected _magic2: MCAdv | null = null;
  protected _huakun: SceneNode | null = null;

  /** Takes the old decoration away and puts the new one on, if there is one. */
  private decorate<Node extends SceneNode>(
    old: SceneNode | null,
    key: string,
    make: (key: string) => Node,
    zorder: number,
    [x, y]: Place,
  ): Node | null {
    // The old node goes even when the key is empty; that is how setting an id to 0 or -1 takes a
    // decoration off. Callers must store the result, or their field would still hold the removed
    // node.
    old?.removeSelf();
    if (!key) return null;
    const node = make(key);
    withProps<SceneNode>(node, { x, y, zorder, touchEnabled: false, touchChildren: false });
    return this.addChild(node);
  }

  refreshTitle(): void {
    this._title?.removeSelf();
    this._title_mc?.removeSelf();
    this._title = this._title_mc = null;
    // With an own title 7 and a temporary title 9, 9 is shown; after setTmpTitle(-1) it is 7
    // again, because _title_id was never touched.
    const shown = this._tmp_title_id > 0 ? this._tmp_title_id : this._title_id;
    if (shown <= 0) return;
    // The choice between clip and picture goes by the second part of the parsed id, while the key
    // hooks receive the whole id.
    if (this.isTitleClip(parseCompSkinId(shown)[1]))
      this._title_mc = this.decorate(null, this.getTitleMcResKey(shown), (key) => this.createTitleMc(key), Z.title, [0, -DEF_TITLE_Y]);
    else this._title = this.makeTitle(this.getTitleResKey(shown), this.getTitleScale());
    // Both kinds are made at a provisional height; this moves them to what getTitleY answers,
    // which a subclass may override.
    this.repositionTitle();
    this.refreshAuxVisible();
  }
  /**
   * Ids up to TITLE_MIN_ID, and those the title manager lists as pictures, are drawn as an Image.
   */
  protected isTitleClip(titleId: number): boolean {
    return titleId > TITLE_MIN_ID && !SkinMgr.ins().getMgr(AuxType_title).isTitleImg(titleId);
  }
  protected makeTitle(source: string, scale: number): Image | null {
    // No old node is passed, since refreshTitle has already removed it. An empty source gives null
    // and leaves the actor without a title.
    const title = this.decorate(null, source, () => new Image(), Z.title, CENTER);
    if (!title) return null;
    title.scaleX = title.scaleY = scale;
    setImageAndAnchor(title, source, 0.5, 0.5);
    return title;
  }
  /** Above the head, and higher on a mount. */
  protected repositionTitle(): void {
    for (const title of [this._title, this._title_mc]) if (title) title.y = -this.getTitleY();
  }
  /**
   * A height above the actor's origin, given as a positive number; repositionTitle negates it
   * because y grows downwards.
   */
  getTitleY(): number {
    return DEF_TITLE_Y;
  }

  refreshLingjie(): void {
    const key = this._lingjie_id > 0 ? this.getLingjieResKey(this._lingjie_id) : '';
    // The order, like the clip in createLingjie, follows the action state at the moment of the
    // call: 6 when standing or running to the front, otherwise 2.
    const zorder = ActorUtil.lingjieActSt2Order(this._actionState);
    this._lingjie = this.decorate(this._lingjie, key, (clip) => this.createLingjie(clip), zorder, CENTER);
    this.refreshAuxVisible();
  }
  refreshFazhen(): void {
    const key = this._fazhen_id > 0 ? this.getFazhenXiaResKey(this._fazhen_id) : '';
    this._fazhen_xia = this.decorate(this._fazhen_xia, key, (name) => SN.PSC(name), Z.fazhen, CENTER);
    if (this._fazhen_xia) this._fazhen_xia.scaleX = this._fazhen_xia.scaleY = FAZHEN_SCALE;
    this.refreshAuxVisible();
  }
  refreshShouhun(): void {
    // Returns before the old node is touched: with the flag set, a new id is stored but the
    // display stays as it is.
    if (this._aoi_flag) return;
    const key = this._shouhun_id > 0 ? this.getShouhunResKey(this._shouhun_id) : '';
    // A new node starts at its target, so drift has nothing to do until that place changes.
    this._shouhun = this.decorate(this._shouhun, key, (name) => this.createShouhun(name), Z.shouhun, this.getShouhunTarPos());
    this._shouhun_dir_last = 0; // the new one has yet to turn
    this.refreshAuxVisible();
  }
  refreshMagic(): void {
    const key = this._magic_id > 0 ? this.getMagicResKey(this._magic_id) : '';
    const place: Place = [0, this.getMagicY()];
    // Both halves share one key and one place; they differ in clip and order, so that the figure
    // stands between them.
    this._magic = this.decorate(this._magic, key, (clip) => this.createMagic(clip), Z.magic, place);
    this._magic2 = this.decorate(this._magic2, key, (clip) => this.createMagic2(clip), Z.magicBack, place);
    this.refreshAuxVisible();
  }
  refreshHuakun(): void {
    if (this._aoi_flag) return;
    const key = this._huakun_id > 0 ? this.getHuakunResKey(this._huakun_id) : '';
    this._huakun = this.decorate(this._huakun, key, (clip) => this.createHuakun(clip), Z.huakun, this.getHuakunTarPos());
    this._huakun_dir_last = 0;
    this.refreshAuxVisible();
  }

  /**
   * dt has to be in the unit of time that DEF_SPEED is measured by, as their product is taken as a
   * distance.
   */
  updateShouhun(dt: number): void {
    if (!this._shouhun || this._shouhun_id <= 0) return;
    this.drift(this._shouhun, this.getShouhunTarPos(), this._shouhun_scale, dt);
    // The drift above runs on every call, the turn below only when the direction has changed.
    if (this._dir === this._shouhun_dir_last) return;
    this._shouhun_dir_last = this._dir;
    this.refreshShouhunDir(this._dir);
  }
  updateHuakun(dt: number): void {
    if (!this._huakun || this._huakun_id <= 0) return;
    this.drift(this._huakun, this.getHuakunTarPos(), this._huakun_scale, dt);
    if (this._dir === this._huakun_dir_last) return;
    this._huakun_dir_last = this._dir;
    this.refreshHuakunDir(this._dir);
  }
  /** Companions float to their places at walking speed, and look where the figure looks. */
  private drift(node: SceneNode, place: Place, scale: number, dt: number): void {
    const scaleX = EntityUtil.isEast(this._dir) ? scale : -scale;
    if (node.scaleX !== scaleX) node.scaleX = scaleX;
    const dx = place[0] - node.x;
    const dy = place[1] - node.y;
    // Already there. Without this return, a dt of 0 would make the division below 0 / 0 and write
    // NaN into the position.
    if (!dx && !dy) return;
    const distance = VectorUtil.calcLength(dx, dy);
    // The share of the remaining way covered in this step. With 30 and 40 to go the distance is
    // 50; a step of 5 gives 0.1 and moves the node by 3 and 4. With a distance of 4 the same step
    // gives 1.25, and the node is set on its place instead of overshooting.
    const part = (DEF_SPEED * dt) / distance;
    node.x = part > 1 ? place[0] : node.x + dx * part;
    node.y = part > 1 ? place[1] : node.y + dy * part;
  }
  /**
   * The place depends on the direction, so a turn of the figure gives drift a new target, reached
   * over several updates.
   */
  getHuakunTarPos(): Place {
    return kunPlaces[this._dir] ?? kunElsewhere;
  }

  setTitle(id: number): void {
    this._title_id = id;
    this.refreshTitle();
  }
  /** -1 brings the own title back. */
  setTmpTitle(id: number): void {
    this._tmp_title_id = id;
    this.refreshTitle();
  }
  setLingjie(id: number): void {
    this._lingjie_id = id;
    this.refreshLingjie();
  }
  setFazhen(id: number): void {
    this._fazhen_id = id;
    this.refreshFazhen();
  }
  setShouhun(id: number): void {
    this._shouhun_id = id;
    this.refreshShouhun();
  }
  setMagic(id: number): void {
    this._magic_id = id;
    this.refreshMagic();
  }
  setHuakun(id: number): void {
    this._huakun_id = id;
    this.refreshHuakun();
  }

  /** Hides what the player does not want to see. */
  refreshAuxVisible(): void {
    // The settings are read at the time of the call, so this has to run again after one changes,
    // and after a node is replaced. Title, fazhen and shouhun are left alone here; a subclass that
    // lets them be hidden extends this method.
    const setting = SysSettingMgr.ins();
    if (this._lingjie) this._lingjie.visible = !setting.getHideLingjie();
    if (this._magic) this._magic.visible = !setting.getHideMagic();
    if (this._magic2) this._magic2.visible = !setting.getHideMagic();
    if (this._huakun) this._huakun.visible = !setting.getHideHuakun();
  }

  // what the subclasses answer: the clip, particle system or picture of a look, and how it is made
  protected getTitleResKey(_titleId: number): string {
    return '';
  }
  protected getTitleScale(): number {
    return 1;
  }
  protected getTitleMcResKey(_titleId: number): string {
    return '';
  }
  protected createTitleMc(key: string): MCAdv {
    return standing(key);
  }
  protected getLingjieResKey(_id: number): string {
    return '';
  }
  protected createLingjie(key: string): MCAdv {
    return standing(key, ActorUtil.lingjieActSt2Str(this._actionState));
  }
  protected getFazhenXiaResKey(_id: number): string {
    return '';
  }
  protected getShouhunResKey(_id: number): string {
    return '';
  }
  protected createShouhun(key: string): SceneNode {
    return standing(key);
  }
  protected getShouhunTarPos(): Place {
    return CENTER;
  }
  /**
   * Mirroring is already done by drift; this is for looks that need another clip or pose for each
   * direction.
   */
  protected refreshShouhunDir(_dir: ActorDir): void {}
  protected getMagicResKey(_id: number): string {
    return '';
  }
  protected createMagic(key: string): MCAdv {
    return standing(key);
  }
  protected createMagic2(key: string): MCAdv {
    return standing(key, 'standback');
  }
  protected getMagicY(): number {
    return 0;
  }
  protected getHuakunResKey(_id: number): string {
    return '';
  }
  /**
   * Typed as SceneNode and not as a clip, so that a subclass may build the huakun from something
   * else.
   */
  protected createHuakun(key: string): SceneNode {
    return standing(key);
  }
  protected refreshHuakunDir(_dir: ActorDir): void {}
}
