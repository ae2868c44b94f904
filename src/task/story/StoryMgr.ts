import { SN } from '../../boot/SN';
import { DEF_ANIM } from '../../common/uiValues';
import { LocalMsg_StoryClosing, LocalMsg_StoryPlaying } from '../../ids/localMessages';
import { single } from '../../platform/single';
import type { StoryActor } from '../../world/actor/StoryActor';
import type { MapLayerImpl } from '../../world/map/MapLayerImpl';
import { StoryCfg, type StoryStep } from './StoryCfg';
import { StoryStage } from './StoryStage';

/** Seconds for which the clip of an effect stays, where the step says nothing. */
const EFFECT_STAYS = 3;

type Action = (step: StoryStep, stage: StoryStage) => void;
/** An action of one actor; a step that names nobody on the map does nothing. */
const ofActor =
  (act: (actor: StoryActor, args: readonly number[], stage: StoryStage, step: StoryStep) => void): Action =>
  (step, stage) => {
    const actor = stage.map.getStoryActor(Number(step[1]));
    if (actor) act(actor, step.slice(2).map(Number), stage, step);
    else console.warn('StoryMgr: no such actor on the map', step);
  };

/** Plays cut scenes on the map, one at a time. */
export class StoryMgr {
  static ins = single(() => new StoryMgr());
  private map: MapLayerImpl | null = null;
  private stage: StoryStage | null = null;
  private steps: (StoryStep | undefined)[] = [];
  /** Seconds until the next step. */
  private wait = 0;

  enterScene(mapLayer: MapLayerImpl): void {
    this.map = mapLayer;
  }
  /** Ends the story, which belongs to its map. */
  exitScene(): void {
    this.close();
    this.map = null;
  }

  /** Plays a story; nothing without a map or a row. */
  playStory(id: number): void {
    const cfg = StoryCfg.ins();
    this.close();
    if (!this.map || !cfg.getStepList(id).length) return;
    SN.DLM(LocalMsg_StoryPlaying);
    this.stage = new StoryStage(this.map, cfg.getActorList(id));
    for (const step of cfg.getInitStepDataList(id)) this.doAction(step);
    this.steps = cfg.getStepDataList(id);
    this.wait = 0;
  }
  private close(): void {
    if (!this.stage) return;
    this.stage.clear();
    this.stage = null;
    SN.DLM(LocalMsg_StoryClosing);
  }
  /** Runs the steps at once one after the other, but for those that wait. */
  update(dt: number): void {
    if (!this.stage) return;
    this.stage.update(dt);
    this.wait -= dt;
    while (this.wait <= 0 && this.steps.length) this.doAction(this.steps.shift());
    if (this.wait <= 0) this.close();
  }

  /** A code that nobody knows does nothing. */
  doAction(step: StoryStep | undefined): void {
    if (step && this.stage) this.actions[Math.trunc(Number(step[0]))]?.(step, this.stage);
  }
  private readonly doAction_BLOCK: Action = ([, seconds]) => void (this.wait = Math.max(this.wait, 0) + (Number(seconds) || 0));
  private readonly doAction_ACTOR_SHOW = ofActor((actor) => void (actor.visible = true));
  private readonly doAction_ACTOR_HIDE = ofActor((actor) => void (actor.visible = false));
  private readonly doAction_ACTOR_POS = ofActor((actor, [x, y]) => {
    actor.stopMove();
    actor.x = x;
    actor.y = y;
  });
  private readonly doAction_ACTOR_MOVE = ofActor((actor, [x, y]) => actor.moveTo(x, y));
  /** The key of what it says, and for how many seconds. */
  private readonly doAction_ACTOR_DLG = ofActor((actor, [, seconds], stage, [, , key]) => stage.say(actor, SN.GS(String(key)), seconds));
  private readonly doAction_ACTOR_DIR = ofActor((actor, [dir], stage) => {
    stage.turn(actor, dir);
    actor.standAct();
  });
  /** The clip of an effect on the actor. */
  private readonly doAction_ACTOR_ANIM = ofActor((actor, [, seconds = EFFECT_STAYS], stage, [, , key]) => stage.playOn(actor, String(key), seconds));
  private readonly doAction_ACTOR_ACTSTAT = ofActor((actor, [state, loop, dir], stage) => {
    if (dir > 0) stage.turn(actor, dir);
    actor.setActionState(state, loop === 1);
  });
  private readonly doAction_CAMERA_POS: Action = ([, x, y], stage) => stage.lookAt(Number(x), Number(y), 0);
  private readonly doAction_CAMERA_MOVE: Action = ([, x, y, seconds], stage) => stage.lookAt(Number(x), Number(y), Number(seconds));
  /** Particles or a clip at a place of the screen, for so many seconds. */
  private readonly doAction_UI_PS_EFFECT: Action = ([, key, x, y, seconds], stage) =>
    stage.show(SN.PSC(String(key)), Number(x), Number(y), Number(seconds));
  private readonly doAction_UI_MC_EFFECT: Action = ([, key, x, y, seconds], stage) => {
    const clip = SN.MCC(String(key));
    clip.playAnimation(DEF_ANIM, -1);
    stage.show(clip, Number(x), Number(y), Number(seconds));
  };
  /** Petals fall over the whole screen. */
  private readonly doAction_FLOWER_EFF: Action = ([, key, seconds], stage) => stage.show(SN.PSC(String(key)), 0, 0, Number(seconds));

  private readonly actions: Readonly<Record<number, Action | undefined>> = {
    1: this.doAction_BLOCK,
    101: this.doAction_ACTOR_SHOW,
    102: this.doAction_ACTOR_HIDE,
    103: this.doAction_ACTOR_POS,
    104: this.doAction_ACTOR_MOVE,
    105: this.doAction_ACTOR_DLG,
    106: this.doAction_ACTOR_DIR,
    107: this.doAction_ACTOR_ANIM,
    108: this.doAction_ACTOR_ACTSTAT,
    201: this.doAction_CAMERA_POS,
    202: this.doAction_CAMERA_MOVE,
    301: this.doAction_UI_PS_EFFECT,
    302: this.doAction_UI_MC_EFFECT,
    401: this.doAction_FLOWER_EFF,
  };
}
