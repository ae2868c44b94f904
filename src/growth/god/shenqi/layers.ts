/*
 * Describes the five ways of raising an artifact by one interface, so that the same two checks
 * serve them all. A layer reads the current place from `ShenqiMgr`, works out the next one, and
 * looks up price and attributes in its tables. `canStep` answers silently, while `mayStep` goes
 * through the same conditions for a tap and tells the player what is in the way. Neither sends
 * anything: the request type is only named by the layer.
 */
import { SN } from '../../../boot/SN';
import type { AttrPair } from '../../../common/growth/fcSums';
import { isCovered } from '../../../common/growth/Line';
import { nextStep, type Place } from '../../../common/growth/nextStep';
import { BagMgr } from '../../../common/item/BagMgr';
import * as Net from '../../../ids/netMessages';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { ShenqiAwakeCfg, ShenqiJilingCfg, ShenqiShenyuanCfg, ShenqiYuanhunCfg } from './layerCfgs';
import { type Cost, ShenqiCfg } from './ShenqiCfg';
import { ShenqiMgr } from './ShenqiMgr';

/** One of the ways in which an artifact is raised. Panel, button and badge ask the same. */
export interface Layer {
  request:
    | typeof Net.NetMsg_SHENQI_ShenQiUpgrade
    | typeof Net.NetMsg_SHENQI_YuanhunUpgrade
    | typeof Net.NetMsg_SHENQI_ShenyuanUpgrade
    | typeof Net.NetMsg_SHENQI_AwakeUpgrade
    | typeof Net.NetMsg_SHENQI_JilingUpgrade;
  /**
   * Layers that count a single number keep it in the first half and leave the second at 0.
   */
  at(id: number): Place;
  /** The place that the next step reaches; nothing at the top. */
  next(id: number): Place | undefined;
  /** What the step to that place takes. */
  price(id: number, to: Place): Cost;
  /**
   * Left out by layers that take no coin; `canStep` then reckons with 0.
   */
  coin?(id: number, to: Place): number;
  attrs(id: number, at: Place): AttrPair[];
  text(at: Place): string;
}

/** Levels within an overlay of yuanhun and awakening, and within a stage of the abyss. */
const OVERLAY_LEVELS = 10;
/**
 * The step count must agree with the tables, because `nextStep` gets it to tell where a stage is
 * full.
 */
const SHENYUAN_LEVELS = 4;

const stageText = ([stage]: Place): string => stage + SN.GS('jie');
const overlayText = ([overlay, lv]: Place): string => `${overlay}${SN.GS('chong')}${lv}${SN.GS('ji')}`;
const mgr = (): ShenqiMgr => ShenqiMgr.ins();
/**
 * With a top of 5, stage 4 leads to [5, 0] and stage 5 to nothing.
 */
const above = (stage: number, top: number): Place | undefined => (stage < top ? [stage + 1, 0] : undefined);

export const stages: Layer = {
  request: Net.NetMsg_SHENQI_ShenQiUpgrade,
  at: (id) => [mgr().getShenqiStage(id), 0],
  next: (id) => above(mgr().getShenqiStage(id), ShenqiCfg.ins().getMaxStage(id)),
  price: (id, [stage]) => ShenqiCfg.ins().getUpItem(id, stage),
  coin: (id, [stage]) => ShenqiCfg.ins().getUpCoin(id, stage),
  attrs: (id, [stage]) => ShenqiCfg.ins().getAttrs(id, stage),
  text: stageText,
};
export const yuanhun: Layer = {
  request: Net.NetMsg_SHENQI_YuanhunUpgrade,
  at: (id) => [mgr().getYuanhunOverlay(id), mgr().getYuanhunLv(id)],
  // The layer may name itself here, as the function runs only after the constant has been set.
  next: (id) => nextStep(yuanhun.at(id), ShenqiYuanhunCfg.ins().getMaxOverlay(id), OVERLAY_LEVELS),
  price: (id, to) => ShenqiYuanhunCfg.ins().getConsume(id, to),
  coin: (id, to) => ShenqiYuanhunCfg.ins().getUpCoin(id, to),
  attrs: (id, at) => ShenqiYuanhunCfg.ins().getAttrs(id, at),
  text: overlayText,
};
export const shenyuan: Layer = {
  request: Net.NetMsg_SHENQI_ShenyuanUpgrade,
  at: (id) => [mgr().getShenyuanStage(id), mgr().getShenyuanLv(id)],
  next: (id) => nextStep(shenyuan.at(id), ShenqiShenyuanCfg.ins().getMaxStage(), SHENYUAN_LEVELS),
  // The abyss costs the same for all artifacts, so the id plays no part.
  price: (_id, to) => ShenqiShenyuanCfg.ins().getUpItem(to),
  attrs: (_id, at) => ShenqiShenyuanCfg.ins().getAttrs(at),
  text: ([stage, lv]) => `${stage}${SN.GS('jie')}${lv}${SN.GS('ji')}`,
};
export const awake: Layer = {
  request: Net.NetMsg_SHENQI_AwakeUpgrade,
  at: (id) => [mgr().getAwakeOverlay(id), mgr().getAwakeLv(id)],
  next: (id) => nextStep(awake.at(id), ShenqiAwakeCfg.ins().getMaxOverlay(), OVERLAY_LEVELS),
  price: (_id, to) => ShenqiAwakeCfg.ins().getUpItem(to),
  attrs: (_id, at) => ShenqiAwakeCfg.ins().getAttrs(at),
  text: overlayText,
};
export const jiling: Layer = {
  request: Net.NetMsg_SHENQI_JilingUpgrade,
  at: (id) => [mgr().getJilingLv(id), 0],
  // The top level is looked up by artifact, since each id has its own rows in the spirit's table.
  next: (id) => above(mgr().getJilingLv(id), ShenqiJilingCfg.ins().getMaxLv(id)),
  price: (id, [lv]) => ShenqiJilingCfg.ins().getUpItem(id, lv),
  attrs: (id, [lv]) => ShenqiJilingCfg.ins().getAttrs(id, lv),
  text: stageText,
};

/** The artifact is active and the next step can be paid. */
export function canStep(layer: Layer, id: number): boolean {
  const to = layer.next(id);
  // An artifact that is not active has a stage below 0; stage 0 is already active. Testing `!to`
  // first keeps `price` from being asked for a place beyond the top.
  if (!to || mgr().getShenqiStage(id) < 0 || !isCovered([layer.price(id, to)])) return false;
  return RoleMgr.ins().getCoin() >= (layer.coin?.(id, to) ?? 0);
}
/** `canStep` for the button: the player is told what is missing. */
export function mayStep(layer: Layer, id: number): boolean {
  const to = layer.next(id);
  // At the top both numbers are 0, so the lines below need no case of their own for a missing
  // price.
  const [itemId, need] = to ? layer.price(id, to) : [0, 0];
  // With a need of 9 and 4 held, 5 are missing; zero or less means that the items suffice.
  const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
  // The order decides which message appears: the top comes before missing items, and items before
  // coin. A need of 0 is answered like the top.
  if (!to || !need) SN.AMTK('aux_maxlv_tip');
  else if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
  else if (!canStep(layer, id)) SN.AMTK('role_coin_not_enough');
  else return true;
  // Reached after each branch that has told the player something, so the caller must send nothing.
  return false;
}
