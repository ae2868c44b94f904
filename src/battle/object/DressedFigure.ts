/*
 * Builds what surrounds a figure, from shadow and title to name and bars, and fills the bars from
 * its hit points. `initDisplay` asks overridable getters for a look, turns the look into a
 * resource key and adds the part; a look of 0 leaves it out. Parts are kept in fields that stay
 * null or empty when absent, so later refreshes can skip them. Hit points and group have to be set
 * before `initDisplay`, because bars are filled and sides chosen while it runs. Positions count
 * from the figure's origin, with y negative towards the head.
 */
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { isTitleImg, lookId } from '../../common/model/lookKeys';
import { kunPlace } from '../../common/model/fighters';
import { standing } from '../../common/model/standing';
import { FAZHEN_SCALE } from '../../common/model/values';
import { setImageAndAnchor } from '../../common/uiLayout';
import { TITLE_MIN_ID } from '../../common/uiValues';
import type { MCAdv } from '../../engine/mc/MCAdv';
import type { SceneNode } from '../../platform/SceneNode';
import { Image, Label, ProgressBar } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { state2Str_LINGJIE } from '../actStates';
import { BattleFigure } from './BattleFigure';
import * as V from './values';

export type Place = readonly [x: number, y: number];
const CENTER: Place = [0, 0];

/** A figure with its name, its bars, and what surrounds it. Which of it a kind has, and with which look, the subclasses say: 0 or an empty key is nothing. */
export class DressedFigure extends BattleFigure {
  hp = 0;
  maxHp = 0;
  shieldHp = 0;
  /**
   * Starts at 1 and not 0, so the bar has a usable maximum when it is refreshed before any shield
   * has come: it then shows 0 of 1.
   */
  shieldMaxHp = 1;
  protected title: Image | null = null;
  protected title_mc: MCAdv | null = null;
  /** In front of the figure and behind it. */
  protected readonly magic: SceneNode[] = [];
  protected shouhun: SceneNode | null = null;
  protected huakun: SceneNode | null = null;
  protected fazhen_xia: SceneNode | null = null;
  protected lingjie: MCAdv | null = null;
  protected hpBar: ProgressBar | null = null;
  protected shieldHpBar: ProgressBar | null = null;

  getHeight(): number {
    // The cap keeps title, bars and pop-ups, which are all placed by this height, from moving
    // further up on a very large figure.
    return Math.min(V.DEF_HEIGHT * this.spriteScale, V.MAX_HEIGHT);
  }

  /**
   * Run it once: shadow, magic and bars are added without a look at earlier ones, so a second run
   * would double them. `refreshAuxVisible` has to follow the steps that create the parts, since it
   * skips fields that are still null and a part made later would stay visible against the setting.
   */
  initDisplay(): void {
    this.initSprite();
    this.initShadow();
    this.initTitle();
    this.initMagic();
    this.initCompanions();
    this.initLingjie();
    this.initHpBar();
    this.refreshAuxVisible();
    this.standAct();
  }
  private initShadow(): void {
    // The anchor is half of 72 by 28, which centres the shadow on the figure's origin.
    this.addChild(withProps(new Image(), { source: 'shadow', width: 72, height: 28, anchorOffsetX: 36, anchorOffsetY: 14 }));
  }
  /** A part beside the figure. */
  protected put<Node extends SceneNode>(node: Node, zorder: number, [x, y]: Place = CENTER): Node {
    withProps<SceneNode>(node, { zorder, x, y });
    return this.addChild(node);
  }

  private initTitle(): void {
    const look = this.getTitleId();
    if (!look) return;
    const place: Place = [0, this.getTitleY()];
    // A picture and a clip exclude each other, so at most one of `title` and `title_mc` is set. A
    // clip without a key is left out.
    if (this.isTitleImg(look)) this.title = this.makeTitle(this.getTitleResKey(look), this.getTitleScale(), place);
    else if (this.getTitleMcResKey(look)) this.title_mc = this.put(standing(this.getTitleMcResKey(look)), V.Z.title, place);
  }
  protected makeTitle(source: string, scale: number, place: Place): Image {
    const title = this.put(withProps(new Image(), { scaleX: scale, scaleY: scale }), V.Z.title, place);
    setImageAndAnchor(title, source, 0.5, 0.5);
    return title;
  }
  private initMagic(): void {
    const key = this.getMagicId() > 0 ? this.getMagicResKey(this.getMagicId()) : '';
    if (!key) return;
    const place: Place = [0, this.getMagicY()];
    // Both halves come from one key, the second with the animation 'standback', and lie on
    // different layers so that the figure stands between them.
    this.magic.push(this.put(standing(key), V.Z.magic, place), this.put(standing(key, 'standback'), V.Z.magicBack, place));
  }
  private initCompanions(): void {
    const shouhunId = this.getShouhunId();
    // The default here is -1, which fails the test for more than 0 just as 0 does. The key getter
    // is then not called, which also avoids its warning.
    const huakunId = this.getHuakunId();
    const fazhenId = this.getFazhenId();
    const shouhun = shouhunId > 0 ? this.getShouhunResKey(shouhunId) : '';
    if (shouhun) this.shouhun = this.beside(this.createShouhun(shouhun), this.getShouhunTarPos(), this.getShouhunScale());
    const huakun = huakunId > 0 ? this.getHuakunResKey(huakunId) : '';
    if (huakun) this.huakun = this.beside(this.createHuakun(huakun), kunPlace(this.group), 1);
    const fazhen = fazhenId > 0 ? this.getFazhenXiaResKey(fazhenId) : '';
    if (fazhen) this.fazhen_xia = this.put(withProps(SN.PSC(fazhen), { scaleX: FAZHEN_SCALE, scaleY: FAZHEN_SCALE }), V.Z.fazhen);
  }
  private beside(node: SceneNode | null, place: Place, scale: number): SceneNode | null {
    // The mirror goes into the horizontal scale only: with a scale of 1.5 and a mirror of -1 the
    // part gets -1.5 by 1.5, turned round but not upside down. A null node is handed back as null,
    // so a factory may decline to make one.
    return node && this.put(withProps(node, { scaleX: scale * this.mirror, scaleY: scale }), V.Z.top, place);
  }
  private initLingjie(): void {
    const key = this.getLingjieId() > 0 ? this.getLingjieResKey(this.getLingjieId()) : '';
    // Group 1 wears it one layer behind the sprite, the other side one layer in front.
    this.lingjie = this.wear(key, this.group === 1 ? V.Z.sprite - 1 : V.Z.sprite + 1, state2Str_LINGJIE, this);
  }

  /** Monsters have none. */
  protected initName(name: string): void {
    if (!name) return;
    // Plate and label are both centred by an anchor of half their width, 53.5 of 107 and 75 of
    // 150, so they line up at the same place just below the origin.
    const plate = withProps(new Image(), { source: '09wanjiamingzidi', width: 107, height: 23, anchorOffsetX: 53.5 });
    this.put(plate, V.Z.top, [0, 10]);
    const look = { size: 16, textColor: 0x0cff00, stroke: 1, strokeColor: 0x333333, fontFamily: 'Microsoft YaHei' };
    const label = withProps(new Label(), {
      ...look,
      textAlign: 'center',
      verticalAlign: 'bottom',
      width: 150,
      height: 20,
      anchorOffsetX: 75,
      text: name,
      drawnWhole: true,
    });
    this.put(label, V.Z.top, [0, 10]);
  }

  private bar(skinName: string, y: number): ProgressBar {
    return this.put(withProps(new ProgressBar(), { skinName, width: 53, height: 11, anchorOffsetX: 26.5 }), V.Z.hpBar, [0, y]);
  }
  private initHpBar(): void {
    this.hpBar = this.bar('actorProgressBarSkin1', this.getHpBarY());
    this.shieldHpBar = this.bar('actorProgressBarSkin2', this.getShieldHpBarY());
    this.shieldHpBar.visible = false;
    // This call can reach an override: for a boss it also passes the hit points on to the bar at
    // the top of the screen.
    this.refreshHpBar();
  }
  refreshHpBar(): void {
    if (this.hpBar) fill(this.hpBar, this.hp, this.maxHp);
  }
  protected refreshShieldHpBar(): void {
    if (this.shieldHpBar) fill(this.shieldHpBar, this.shieldHp, this.shieldMaxHp);
  }
  protected showShieldHpBar(visible: boolean): void {
    if (this.shieldHpBar) this.shieldHpBar.visible = visible;
    // The bar is refilled even when it is being hidden, so it holds the current numbers whenever
    // it is shown again.
    this.refreshShieldHpBar();
  }
  hideHpBar(): void {
    // Nothing in this class shows the main bar again. The shield bar does come back if a new
    // shield arrives later.
    if (this.hpBar) this.hpBar.visible = false;
    this.showShieldHpBar(false);
  }
  protected getHpBarY(): number {
    return -this.getHeight() - V.HP_BAR_GAP;
  }
  protected getShieldHpBarY(): number {
    return -this.getHeight() - V.SHIELD_BAR_GAP;
  }

  /** What the player does not want to see is hidden. */
  refreshAuxVisible(): void {
    // Sets visibility both ways, so it can be run again after a setting was changed, and parts
    // that were hidden come back.
    const setting = SysSettingMgr.ins();
    setHidden(setting.getHideLingjie(), this.lingjie);
    setHidden(setting.getHideMagic(), ...this.magic);
    setHidden(setting.getHideHuakun(), this.huakun);
  }

  // what the subclasses answer: the composite look, its clip, particle system or picture, and where it is
  protected getTitleId(): number {
    return 0;
  }
  /** Else it is a movie clip. */
  protected isTitleImg(look: number): boolean {
    // Low ids count as pictures without a lookup; for the others the shared `isTitleImg` decides.
    return lookId(look) <= TITLE_MIN_ID || isTitleImg(look);
  }
  protected getTitleResKey(_look: number): string {
    return '';
  }
  protected getTitleMcResKey(_look: number): string {
    return '';
  }
  protected getTitleY(): number {
    return -this.getHeight() - V.TITLE_GAP;
  }
  protected getTitleScale(): number {
    return 1;
  }
  protected getMagicId(): number {
    return 0;
  }
  protected getMagicResKey(_look: number): string {
    return '';
  }
  protected getMagicY(): number {
    return 0;
  }
  protected getShouhunId(): number {
    return 0;
  }
  protected getShouhunResKey(_look: number): string {
    return '';
  }
  protected createShouhun(key: string): SceneNode {
    return standing(key, this.group === 1 ? 'standback' : 'standfront');
  }
  protected getShouhunTarPos(): Place {
    return CENTER;
  }
  protected getShouhunScale(): number {
    return 1;
  }
  protected getHuakunId(): number {
    return -1;
  }
  protected getHuakunResKey(_look: number): string {
    // Reached when a subclass gives a positive huakun id but does not override this getter. The
    // empty key then leaves the part out.
    console.warn('BattleObject.getHuakunResKey invalid');
    return '';
  }
  protected createHuakun(_key: string): SceneNode | null {
    console.warn('ActorImpl.createHuakun invalid');
    return null;
  }
  protected getFazhenId(): number {
    return 0;
  }
  protected getFazhenXiaResKey(_look: number): string {
    return '';
  }
  protected getLingjieId(): number {
    return 0;
  }
  protected getLingjieResKey(_look: number): string {
    return '';
  }
}

/** A living fighter's bar is never shorter than a tenth. */
function fill(bar: ProgressBar, value: number, max: number): void {
  bar.maximum = max;
  // With a factor of a tenth, 3 of 1005 is drawn as 101, the tenth of 100.5 rounded up, while 500
  // stays 500. Zero is not lifted, so an empty bar still means a dead fighter.
  bar.value = value > 0 ? Math.max(value, Math.ceil(V.LOW_HP_FACTOR * max)) : value;
}
export function setHidden(hidden: boolean, ...parts: (SceneNode | null)[]): void {
  for (const part of parts) if (part) part.visible = !hidden;
}
