import { ScaleMode_Taller, UILayerParam } from '../../boot/UILayerParam';
import type { SceneNode } from '../../platform/SceneNode';
import type { CommonMsgTip } from './CommonMsgTip';
import * as V from './values';

/** A tip on the screen. */
export interface Floating {
  tip: CommonMsgTip;
  /** Seconds since it was added. */
  time: number;
  st: V.TIP_ST;
  float_type: number;
}
const { TIP_ST } = V;

const rise = (tip: SceneNode, slot: number, distance: number): void => {
  if (tip.y >= slot) tip.y = Math.max(tip.y - distance, slot);
};
const fade = (tip: SceneNode, part: number): void => {
  tip.alpha = Math.max(tip.alpha - part, 0);
};

/** Moves a tip towards its place, which is higher the more newer ones there are. */
export function advanceCommon(it: Floating, newer: number, dt: number): void {
  const slot = V.COMMON_ORI_Y - V.COMMON_MIN_FLOAT_UP_DIST - V.COMMON_TIP_H * newer;
  (it.float_type === V.COMMON_FLOAT_TYPE_DS ? updateCommonTip_DS : updateCommonTip_XM)(it, slot, dt);
}

/** Rises at once, and goes on rising while it fades. */
function updateCommonTip_XM(it: Floating, slot: number, dt: number): void {
  const times = V.COMMON_TIP_ST_TIME_XM;
  const isFading = it.st === TIP_ST.FADE_OUT;
  it.time += dt;
  if (isFading) fade(it.tip, dt / V.COMMON_FADEAWAY_TICK_XM);
  rise(it.tip, slot, dt * (isFading ? V.COMMON_FLOAT_UP_SPEED_FW : V.COMMON_FLOAT_UP_SPEED));
  if (it.st === TIP_ST.FLOAT_UP && it.time > times[TIP_ST.FADE_OUT]) it.st = TIP_ST.FADE_OUT;
  if (it.time > times[TIP_ST.DEL]) it.st = TIP_ST.DEL;
}

/** Reaches its place in a fixed time however far that is, rests, and fades where it is. */
function updateCommonTip_DS(it: Floating, slot: number, dt: number): void {
  const times = V.COMMON_TIP_ST_TIME_DS;
  it.time += dt;
  const firstSpeed = (V.COMMON_ORI_Y - slot) / (times[TIP_ST.STAY] - times[TIP_ST.FLOAT_UP]);
  if (it.st === TIP_ST.FADE_OUT) fade(it.tip, dt / V.COMMON_FADEAWAY_TICK_DS);
  else rise(it.tip, slot, dt * (it.st === TIP_ST.STAY ? V.COMMON_FLOAT_UP_SPEED : firstSpeed));
  if (it.st === TIP_ST.FLOAT_UP && it.time > times[TIP_ST.STAY]) it.st = TIP_ST.STAY;
  if (it.st === TIP_ST.STAY && it.time > times[TIP_ST.FADE_OUT]) it.st = TIP_ST.FADE_OUT;
  if (it.time > times[TIP_ST.DEL]) it.st = TIP_ST.DEL;
}

/** Special tips fade in lower on the screen, rest and fade. */
export function advanceSpecial(it: Floating, newer: number, total: number, dt: number): void {
  const times = V.SP_TIP_ST_TIME;
  const fadeIn = times[TIP_ST.STAY] - times[TIP_ST.FADE_IN];
  it.time += dt;
  const speed = (V.COMMON_MIN_FLOAT_UP_DIST / fadeIn) * (total > 1 ? 1.5 : 1);
  rise(it.tip, specialSlot(it.st, newer), speed * dt);
  if (it.st === TIP_ST.FADE_IN) {
    it.tip.alpha = Math.min(it.tip.alpha + dt / fadeIn, 1);
    if (it.time <= times[TIP_ST.STAY]) return;
    it.tip.alpha = 1;
    it.st = TIP_ST.STAY;
  } else if (it.st === TIP_ST.STAY) {
    if (it.time > times[TIP_ST.FADE_OUT]) it.st = TIP_ST.FADE_OUT;
  } else {
    fade(it.tip, dt / (times[TIP_ST.DEL] - times[TIP_ST.FADE_OUT]));
    if (it.time > times[TIP_ST.DEL]) it.st = TIP_ST.DEL;
  }
}
function specialSlot(st: V.TIP_ST, newer: number): number {
  const taller = UILayerParam.SCALE_MODE === ScaleMode_Taller ? UILayerParam.LOGIC_HEIGHT - UILayerParam.DEF_LOGIC_HEIGHT : 0;
  return V.SP_ORI_Y - V.SP_TIP_H * newer + taller - (st === TIP_ST.FADE_OUT ? V.SP_MIN_FLOAT_UP_DIST : 0);
}
