/*
 * Runs the create-role panel from the choice of sex and a random name to the request that makes
 * the role. Every choice ends in `_roleId`, which also selects the figure, and `enterGame` sends
 * it together with the name in the text field. `update` drives two separate clocks: one presses
 * the button for an idle player, the other starts loading the world in the background. Taps and
 * typing lengthen the first clock only.
 */
import { MathUtil } from '../../engine/MathUtil';
import { Panel_BaseConfirmUI } from '../../ids/panels';
import { Sound_BtnTap } from '../../ids/sounds';
import { type DisplayEvent, Ev_Change, Ev_FocusIn, Ev_Tap } from '../../platform/events';
import { type Button, Group, type Image, type Label, type TextInput } from '../../platform/ui/controls';
import { BaseParam } from '../BaseParam';
import { BCUtil } from '../BCUtil';
import { LoginLogic } from '../login/LoginLogic';
import { LoginNoticeCfg } from '../login/LoginNoticeCfg';
import { Op_CreateRole, OPTimeCtrl } from '../OPTimeCtrl';
import { PanelBase } from '../PanelBase';
import { pageFlags } from '../platform/page';
import { PlatformUtil } from '../PlatformUtil';
import { RoleCfg } from '../RoleCfg';
import { SkelCnfMgr } from '../skel/SkelCnfMgr';
import { SkelFtry } from '../skel/SkelFtry';
import { SN } from '../SN';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import { bindTouchAction } from '../touch';
import { AssetAdapter } from '../ui/AssetAdapter';
import { BaseConfirmUI } from '../ui/BaseConfirmUI';
import { BaseUILayerMgr } from '../ui/BaseUILayerMgr';
import { adaptCreateRoleScreen } from './adaptCreateRoleScreen';

/**
 * Compared with `length`, which counts UTF-16 units: a Chinese character usually counts as one, an
 * emoji as two or more.
 */
const MAX_NAME = 9;
/** Seconds that are left at least after each thing that the player types, or he would get half a name. */
const TYPING_TIME = 30;
const Race_Ren = 1;
const Race_Xian = 2;
const Sex_Male = 1;
const Sex_Female = 2;

/** A new player chooses his role's sex and name; a countdown presses the button for those who don't. */
export class CreateRoleUI extends PanelBase {
  readonly pskinName = 'createRoleUISkin';
  /**
   * `declare` emits no field. A plain field could be reset to undefined after the base constructor
   * has run.
   */
  declare bgGrp: Group;
  declare pgGrp: Group;
  declare uiGrp: Group;
  declare bgImg?: Image;
  declare careerSelImg: Image;
  declare renBtn: Button;
  declare xianBtn: Button;
  declare boyBtn: Button;
  declare girlBtn: Button;
  declare btnCreate: Button;
  declare randomNameBtn: Button;
  declare editRoleName: TextInput;
  declare roleSkelGrp: Group;
  declare roleImg: Image;
  declare timeLabel: Label;
  declare UI_300_Grp: Group;
  declare UI_301_Grp: Group;
  private gRoleType = Race_Ren;
  private gSex = MathUtil.randInRange(Sex_Male, Sex_Female);
  /** The profession. */
  private _roleId = 1;
  /**
   * The last name that was drawn; `enterGame` compares it with the text field to tell whether the
   * player kept it.
   */
  private _randName = '';
  /** Seconds until the button is pressed. */
  private tick = PlatformUtil.getCreateRoleTick();
  /** Seconds until a mini-game loads the world behind this screen. */
  private cr_load_res_tick = PlatformUtil.getCRLoadResTick();
  /**
   * Set by the first `enterGame`; from then on the background clock stands still.
   */
  private do_enter_game = false;
  private readonly hide_renzu = PlatformUtil.isShenhe();
  /** By profession − 1. */
  private readonly skelGrpList = new Map<number, Group>();

  constructor() {
    super();
    PhpStatisticsUtil.delayPost_BeforeRegister('create_role_interface');
    if (PlatformUtil.hasMiniGameSDK()) PlatformUtil.SDKReport_XYX(PlatformUtil.Step_CreateRole);
  }

  protected override onUIComplete(): void {
    this.adaptScreen();
    if (PlatformUtil.isUseParticleInCreateRole() || this.hide_renzu) this.careerSelImg.visible = false;
    // With both race buttons hidden the race stays at `Race_Ren`, so the professions chosen here
    // are 1 and 2.
    this.renBtn.visible = this.xianBtn.visible = false;
    this.bindTap(this.btnCreate, () => this.enterGame(), false);
    this.refreshBtn();
    this.refeshRoleImg();
    this.getRandomName();
    this.bindChoices();
    this.decorate();
    PhpStatisticsUtil.post_EnterCreateRoleUI();
  }
  override adaptScreen(): void {
    adaptCreateRoleScreen(this);
  }
  private bindChoices(): void {
    for (const button of [this.renBtn, this.xianBtn, this.boyBtn, this.girlBtn]) {
      bindTouchAction(button);
      button.on(Ev_Tap, this.onBtnTouchHandler, this);
    }
    this.bindTap(this.randomNameBtn, () => this.getRandomName(), false);
    // Focus counts as well as a change, so a player who has only just opened the field also gets
    // his time.
    for (const type of [Ev_FocusIn, Ev_Change]) this.editRoleName.on(type, () => this.raiseTick(TYPING_TIME));
  }
  private decorate(): void {
    if (PlatformUtil.isUseParticleInCreateRole()) {
      BCUtil.addParticleToGrp(this.UI_300_Grp, 'UI_300');
      BCUtil.addParticleToGrp(this.UI_301_Grp, 'UI_301');
    }
    const { CREATE_ROLE_BG } = pageFlags();
    if (CREATE_ROLE_BG && this.bgImg) this.bgImg.source = CREATE_ROLE_BG;
  }

  /** The chosen race has the state "down", but the chosen sex the state "up". */
  private refreshBtn(): void {
    // The chosen button is disabled, so it can't be chosen again; the selection picture below
    // moves to its place.
    const [chosen, other] = this.gRoleType === Race_Ren ? [this.renBtn, this.xianBtn] : [this.xianBtn, this.renBtn];
    chosen.enabled = false;
    chosen.currentState = 'down';
    other.enabled = true;
    other.currentState = 'up';
    if (!PlatformUtil.isUseParticleInCreateRole()) {
      this.careerSelImg.x = chosen.x;
      this.careerSelImg.y = chosen.y;
    }
    this.boyBtn.currentState = this.gSex === Sex_Male ? 'up' : 'down';
    this.girlBtn.currentState = this.gSex === Sex_Male ? 'down' : 'up';
  }
  onBtnTouchHandler({ currentTarget }: DisplayEvent): void {
    SN.playEffect(Sound_BtnTap);
    if (currentTarget === this.renBtn) this.gRoleType = Race_Ren;
    else if (currentTarget === this.xianBtn) this.gRoleType = Race_Xian;
    else {
      const sex = currentTarget === this.boyBtn ? Sex_Male : Sex_Female;
      // A tap on the sex already chosen must not go on: the next lines would replace a name that
      // the player has typed.
      if (sex === this.gSex) return;
      this.gSex = sex;
      this.getRandomName();
    }
    this.refreshBtn();
    this.refeshRoleImg();
    this.raiseTick();
  }

  private refeshRoleImg(): void {
    // Sex 2 of race 1 gives 2 + 2 × 0 = 2; sex 1 of race 2 gives 1 + 2 × 1 = 3.
    const profession = this.gSex + 2 * (this.gRoleType - 1);
    if (PlatformUtil.isUseSkel()) this.showSkeleton(profession);
    else BCUtil.setImageAndAnchor(this.roleImg, RoleCfg.ins().getPortraitUrlByProfession(profession), 0.5, 0.5);
    this._roleId = profession;
  }
  /** Figures that were shown once stay. */
  private showSkeleton(profession: number): void {
    // All figures share one parent, so the others are hidden before the chosen one is shown.
    for (const group of this.skelGrpList.values()) group.visible = false;
    let group = this.skelGrpList.get(profession - 1);
    if (!group) {
      group = this.roleSkelGrp.addChild(new Group());
      // Entered before the texture has arrived, so that switching back and forth meanwhile doesn't
      // start a second load for the same figure.
      this.skelGrpList.set(profession - 1, group);
      this.loadSkeleton(RoleCfg.ins().getSkelByProfession(profession), group);
    }
    group.visible = true;
  }
  private loadSkeleton(name: string, group: Group): void {
    new AssetAdapter().getAsset(SkelCnfMgr.ins().getSkelTexPath(name), () => {
      // The texture may arrive after the panel has closed; then no figure is made. If the player
      // has chosen another sex meanwhile, the figure goes into its hidden group and is ready for
      // later.
      const figure = this.closed ? undefined : SkelFtry.ins().create(name);
      if (!figure) return;
      figure.play('stand');
      // Centred at the bottom edge of the parent, whose size is read only now, when the figure is
      // there.
      group.x = this.roleSkelGrp.width / 2;
      group.y = this.roleSkelGrp.height;
      group.addChild(figure);
    });
  }

  getRandomName(): void {
    SN.playEffect(Sound_BtnTap);
    this.raiseTick();
    // The name comes through a callback, and both places get the same value, so an untouched name
    // counts as random.
    LoginNoticeCfg.ins().getRandomFullName(this.gSex, (name) => (this._randName = this.editRoleName.text = name));
  }
  /** The player is busy: the countdown only ever gets longer. */
  private raiseTick(seconds = PlatformUtil.getCreateRoleTick()): void {
    // With 12 seconds left, typing raises the clock to 30; with 45 left it stays at 45.
    this.tick = Math.max(this.tick, seconds);
  }

  override update(dt: number): void {
    super.update(dt);
    this.updateTick(dt);
    this.updateCRLoadResTick(dt);
  }
  private updateTick(dt: number): void {
    this.tick -= dt;
    if (this.tick < 0) {
      // Started again before the attempt, so that a refused name leads to another full countdown
      // and not to an attempt on every frame.
      this.tick = PlatformUtil.getCreateRoleTick();
      this.enterGame();
    }
    this.timeLabel.text = Math.floor(this.tick) + SN.GS('秒自动进入游戏');
  }
  private updateCRLoadResTick(dt: number): void {
    // A clock below zero also means "done": from 1, with steps of 0.4, it goes to 0.6, 0.2 and
    // −0.2, loads once and is stopped here afterwards. A clock that starts below zero never loads.
    if (!PlatformUtil.isUseLoadingWXScene() || this.do_enter_game || BaseParam.GAME_APP_INIT || this.cr_load_res_tick < 0) return;
    this.cr_load_res_tick -= dt;
    if (this.cr_load_res_tick >= 0) return;
    console.log('CreateRoleUI.updateCRLoadResTick1');
    LoginLogic.LMMAndLoadMainScene();
  }

  enterGame(): void {
    this.raiseTick();
    this.do_enter_game = true;
    // Comes before the name is looked at: on an older server that takes no new roles, the player
    // is asked to change servers and nothing is sent.
    if (!PlatformUtil.canCreateRoleAtOldSrv() && LoginLogic.getCurServerId() !== LoginLogic.getLatestServerId()) return askForLatestServer();
    SN.playEffect(Sound_BtnTap);
    PhpStatisticsUtil.post_ClickCreateRoleBtn();
    const name = this.editRoleName.text;
    if (!name) SN.AMTK('format_usename_empty');
    else if (name.length > MAX_NAME) SN.AMTK('format_usename_long');
    else if (OPTimeCtrl.ins().checkAndDo(Op_CreateRole, false)) LoginLogic.createRole(name, this._roleId, name === this._randName);
  }
}

function askForLatestServer(): void {
  const chooseServer = (): void => PlatformUtil.switchToEnterGame();
  const data = BaseConfirmUI.toConfirmData(SN.GS('please_goto_latest_server'), null, chooseServer, null, null, '', true);
  BaseUILayerMgr.ins().loadUILayer(Panel_BaseConfirmUI, data);
  if (PlatformUtil.hasWXSDK()) PlatformUtil.setToken('');
}
