import { BOSS_FIGHTS } from '../../battle/stage/fightKinds';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { SceneMgr } from '../../boot/SceneMgr';
import { LocalMsg_Battle_End, LocalMsg_Battle_Start, LocalMsg_Guide_GotoSpType } from '../../ids/localMessages';
import { Ev_Tap } from '../../platform/events';
import type { SceneNode } from '../../platform/SceneNode';
import { onOtherRole, single } from '../../platform/single';
import { Component } from '../../platform/ui/Component';
import { TaskMgr } from '../main/TaskMgr';
import { type GotoData, GuideCfg, type StepData } from './GuideCfg';
import { GuideLayer } from './GuideLayer';
import { LAYER_STAYS, LOOK_INTERVAL, PATIENCE, Sp_TaskDone, STEP_DELAY } from './values';

/** Panels that open with the scene: the finger is part of them, so that it goes where they go. */
const HUD_LAYERS = ['mainUI', 'mainBattleUI', 'mainTownUI'];
const NONE = -1;

/** Leads a new player from tap to tap. It only points: whoever goes another way is met again where he can go on. */
export class GuideMgr {
  static ins = single(() => new GuideMgr());
  guide_id = NONE;
  private step_ids: readonly number[] = [];
  private step_datas: readonly StepData[] = [];
  private step_index = NONE;
  /** The control that the finger points at, and the step that a tap on it leads to. */
  private hashcode_target = NONE;
  private hashcode_tar_step_id = NONE;
  /** Other controls, and other events, that lead to a step. */
  private readonly hashcode_2_goto_data = new Map<number, number>();
  private readonly sptype_2_goto_data = new Map<number, number>();
  private in_boss_battle = false;
  private delay_remove_guide_layer_flag = false;
  private delay_remove_guide_layer_tick = 0;
  /** The step that begins when its time has come and its control is there. */
  private delay_step_id = NONE;
  private delay_step_tick = 0;
  private readonly guide_layer = new GuideLayer();
  private default_root: SceneNode | null = null;
  private heard: { node: SceneNode; stop: () => void }[] = [];
  private look_tick = 0;
  /** Seconds for which the player could not follow the finger. */
  private lost = 0;

  constructor() {
    this.guide_layer.zorder = GuideLayer.DEF_ZORDER;
  }
  init(): void {
    const bus = LocalMsgDispatcher.ins();
    bus.addMsgListener(LocalMsg_Battle_Start, ({ fight_type }) => this.onBattle(BOSS_FIGHTS.includes(fight_type)));
    bus.addMsgListener(LocalMsg_Battle_End, () => this.onBattle(false));
    bus.addMsgListener(LocalMsg_Guide_GotoSpType, ({ sp_type }) => this.jump(this.sptype_2_goto_data.get(sp_type)));
  }
  /** Sets the node from which the finger finds its way into a panel. */
  initDefaultRoot(root: SceneNode): void {
    this.default_root = root;
  }

  /** What the main line wants of the player has changed: his guide goes on, another one takes its place, or there is none. */
  checkTaskGuide(cond: number, taskId: number): void {
    const guide = GuideCfg.ins().getGuideCnfByCond(cond, taskId);
    if (!guide) this.stopGuide();
    else if (guide.id !== this.guide_id) this.startGuide(guide.id);
  }
  startGuide(guideId: number): void {
    const cfg = GuideCfg.ins();
    if (!cfg.hasGuide(guideId)) return console.warn('GuideMgr.startGuide invalid guide_id', guideId);
    this.clearData();
    this.delay_remove_guide_layer_flag = false;
    this.delay_remove_guide_layer_tick = 0;
    this.guide_id = guideId;
    this.guide_layer.init();
    this.step_ids = cfg.getStepList(guideId);
    this.step_datas = cfg.getStepDataList(guideId);
    this.goOn(this.step_ids[0]);
    this.runDelayedStep();
  }
  stopGuide(): void {
    this.clearData();
    this.removeLayer();
  }
  /** Forgets the guide of the former role. */
  startRole(): void {
    this.stopGuide();
    this.in_boss_battle = false;
  }
  inGuide(): boolean {
    return this.guide_id !== NONE;
  }
  private clearData(): void {
    this.stopHearing();
    this.guide_id = this.step_index = this.delay_step_id = NONE;
    this.step_ids = this.step_datas = [];
    this.delay_step_tick = this.look_tick = this.lost = 0;
  }

  /** The next step, or the end. It begins with a later frame: what the tap opens has to be there. */
  private goOn(stepId: number | undefined): void {
    this.stopHearing();
    this.delay_step_tick = this.lost = 0;
    if (stepId !== undefined && this.step_ids.includes(stepId)) this.delay_step_id = stepId;
    else this.finish();
  }
  private finish(): void {
    this.clearData();
    this.delay_remove_guide_layer_flag = true;
    this.delay_remove_guide_layer_tick = 0;
  }
  private jump(stepId: number | undefined): void {
    if (stepId !== undefined) this.goOn(stepId);
  }

  update(dt: number): void {
    if (this.delay_remove_guide_layer_flag) this.updateLayerRemoval(dt);
    if (!this.inGuide()) return;
    if (this.delay_step_id !== NONE) this.updateDelayedStep(dt);
    this.guide_layer.follow();
    this.look_tick += dt;
    if (this.look_tick >= LOOK_INTERVAL) this.look();
  }
  private updateLayerRemoval(dt: number): void {
    this.delay_remove_guide_layer_tick += dt;
    if (this.delay_remove_guide_layer_tick < LAYER_STAYS) return;
    this.removeLayer();
  }
  /** Takes the finger away: the panel that it pointed at may be closed. */
  private removeLayer(): void {
    this.delay_remove_guide_layer_flag = false;
    this.guide_layer.init();
    this.guide_layer.removeSelf();
  }
  private updateDelayedStep(dt: number): void {
    this.delay_step_tick += dt;
    if (this.delay_step_tick >= STEP_DELAY) this.runDelayedStep();
  }
  private runDelayedStep(): void {
    const stepId = this.delay_step_id;
    this.delay_step_tick = 0;
    if (stepId === NONE || !mayBegin(stepId)) return;
    this.step_index = this.step_ids.indexOf(stepId);
    this.doAction_FingerClick(stepId, !!this.guide_layer.finger);
    if (this.hashcode_target !== NONE) this.delay_step_id = NONE;
  }
  /** A player who has left the way goes on with the first step that he can do. */
  private look(): void {
    this.refreshGuideLayerVisible();
    const follows = this.in_boss_battle || this.guide_layer.visible;
    this.lost = follows ? 0 : this.lost + this.look_tick;
    this.look_tick = 0;
    if (this.lost < PATIENCE) return;
    this.lost = 0;
    this.jump(this.step_ids.find((_id, i) => this.guide_layer.canTap(...placeOf(this.step_datas[i]))));
  }
  /** The finger shows only what the player can do now. */
  private refreshGuideLayerVisible(): void {
    this.guide_layer.visible = this.hashcode_target !== NONE && !this.in_boss_battle && this.guide_layer.canBeFollowed;
  }

  /** Points at the control of the step and waits for the tap. `move`: the finger is there already. */
  private doAction_FingerClick(stepId: number, move: boolean): void {
    const place = placeOf(this.step_datas[this.step_index]);
    const target = this.guide_layer.getTargetNode(...place);
    const next = this.step_ids[this.step_index + 1] ?? NONE;
    if (!target) return;
    if (target instanceof Component && !target.enabled) return this.goOn(next); // such as the tab that is shown already
    this.stopHearing();
    this.hear(target);
    this.hashcode_target = target.getObjID();
    this.hashcode_tar_step_id = next;
    if (GuideCfg.ins().canGoto(stepId)) this.hearGotos(stepId);
    this.attachLayer(place[0]);
    if (this.step_index === 0 && !move) {
      this.guide_layer.createFingerClick(...place);
      this.guide_layer.showFingerClick();
    } else this.guide_layer.moveFingerClick(...place);
    this.refreshGuideLayerVisible();
  }
  private hearGotos(stepId: number): void {
    const cfg = GuideCfg.ins();
    for (const data of cfg.getGotoData1(stepId)) this.hearGoto(data, cfg.getGotoType1(stepId));
    for (const data of cfg.getGotoData2(stepId)) this.hearGoto(data, cfg.getGotoType2(stepId));
  }
  /** A list without a step to go to leads nowhere. */
  private hearGoto([first, path = '', locator = NONE]: GotoData, stepId: number): void {
    if (!stepId) return;
    if (this.isSpGotoDataType(first)) return void this.sptype_2_goto_data.set(first, stepId);
    const node = this.guide_layer.getTargetNode(first, path, locator);
    if (!node) return;
    this.hear(node);
    this.hashcode_2_goto_data.set(node.getObjID(), stepId);
  }
  isSpGotoDataType(first: string | number): first is number {
    return typeof first === 'number';
  }
  private attachLayer(layerName: string): void {
    const isHud = HUD_LAYERS.includes(layerName);
    const parent = isHud ? SceneMgr.ins().getRunningScene()?.getUILayerByName(layerName) : this.default_root;
    if (parent) this.guide_layer.attach(parent);
  }

  /** Hears a tap before the control itself does, since the tap may close its panel. */
  private hear(node: SceneNode): void {
    const tapped = (): void => this.triggerTargetNodeTab(node);
    node.aett(tapped, null, true);
    this.heard.push({ node, stop: () => node.off(Ev_Tap, tapped, null, true) });
  }
  private stopHearing(): void {
    for (const { stop } of this.heard.splice(0)) stop();
    this.hashcode_target = this.hashcode_tar_step_id = NONE;
    this.hashcode_2_goto_data.clear();
    this.sptype_2_goto_data.clear();
    this.guide_layer.visible = false; // until there is something to tap again
  }
  /** Taps a control as the player would. */
  triggerTargetNodeTab(node: SceneNode | undefined): void {
    const id = node?.getObjID();
    if (id === undefined || !this.inGuide()) return;
    if (id === this.hashcode_target) this.goOn(this.hashcode_tar_step_id);
    else this.jump(this.hashcode_2_goto_data.get(id));
  }

  /** A panel has opened, which may hold what the step waits for, or another way to go on. */
  onUILayerCreate(_skinBaseName: string): void {
    this.lookAgain();
  }
  /** A panel has closed, so nothing of it is held any longer. */
  onUILayerClose(_skinBaseName: string): void {
    if (this.heard.some(({ node }) => !node.onStage)) this.lookAgain();
  }
  private lookAgain(): void {
    if (this.delay_step_id === NONE) this.goOn(this.step_ids[this.step_index]);
  }
  private onBattle(withBoss: boolean): void {
    this.in_boss_battle = withBoss;
    this.refreshGuideLayerVisible();
  }
}
onOtherRole(() => GuideMgr.ins().startRole());

function mayBegin(stepId: number): boolean {
  const cfg = GuideCfg.ins();
  return cfg.getSpType(stepId) !== Sp_TaskDone || TaskMgr.ins().isTaskUnaward(cfg.getSpParam(stepId));
}
const placeOf = ([, ...place]: StepData): readonly [string, string, number] => place;
