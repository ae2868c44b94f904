/*
 * Draws the stage display of a beast and sends the request that raises its stage. A panel hands
 * over its controls together with a beast id. The drawing reads attributes, stage and progress
 * from TianmingMgr, the size of the stage from TianmingCfg and the price from stageLine, and keeps
 * nothing between calls. The raising step works from the same id and price line, so what is
 * displayed and what is asked for agree.
 */
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { isBelowTop } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { UPGRADE_EXP } from '../../../common/growth/values';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { NetMsg_TIANMING_TmQishouUpgrade } from '../../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { stageLine } from '../tianming/lines';
import { Raise_Stage } from '../tianming/steps';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';

const EMPTY = '202baoshi2';
const FILLED = '202baoshi1';
/** Pixels: from star to star, and of the whole row. */
const STEP = 50;
const ROW = 450;

export interface StageParts {
  upStageBtn: Button;
  /** The price with its caption. */
  upStageCostGrp?: Group;
  upStageCostImg: Image;
  upStageCostLabel: Label;
}
/**
 * The number of star images caps what can be drawn: a stage with more steps than images shows no
 * more stars than there are images.
 */
export interface StageRows {
  now: readonly Label[];
  next: readonly Label[];
  stars: readonly Image[];
}

/** How far a beast's stage is filled, what it gives, and what the next step takes. */
export function showStage(parts: StageParts, { now, next, stars }: StageRows, id: number): void {
  const { upStageBtn, upStageCostGrp, upStageCostImg, upStageCostLabel } = parts;
  const form = { sep: '+', colour: GREEN_COLOR1_STR };
  const isTop = !isBelowTop(stageLine, id);
  fillAttrs(now, TianmingMgr.ins().getQishouUpstageAttrs(id), { ...form, none: SN.GS('wu') });
  // At the top there is no next stage to ask about, so an empty list goes in, with the max-stage
  // text as its fallback.
  fillAttrs(next, isTop ? [] : TianmingMgr.ins().getQishouUpstageAttrs(id, true), { ...form, none: SN.GS('common_max_stage') });
  showStars(stars, id);
  // Just the first item of the price is used, here as well as in upStage.
  const [[itemId, need]] = stageLine.price(id);
  // A price of zero counts as the end too, just as upStage sends no request for it.
  showEnd(isTop || !need, [upStageCostGrp, upStageCostImg, upStageCostLabel], [upStageBtn]);
  upStageCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
  upStageCostLabel.text = `${BagMgr.ins().getItemCountByItemId(itemId)}/${need}`;
}
/** Shows a star for each step of the stage, in the middle of the row. */
function showStars(stars: readonly Image[], id: number): void {
  // Experience is counted in portions of UPGRADE_EXP, one star for each portion. A stage that
  // takes five portions, with two gathered, shows five stars, the first two filled.
  const steps = TianmingCfg.ins().getQishouUpstageExp(id, TianmingMgr.ins().getQishouStage(id)) / UPGRADE_EXP;
  const made = TianmingMgr.ins().getQishouStageExp(id) / UPGRADE_EXP;
  stars.forEach((star, i) => {
    star.visible = i < steps;
    // Keeps the visible stars centred for any step count: five steps start at (450 - 200) / 2 =
    // 125 and end at 325, nine run from 25 to 425.
    star.x = (ROW - STEP * (steps - 1)) / 2 + STEP * i;
    star.source = i < made ? FILLED : EMPTY;
  });
}
/**
 * Changes just the pictures; which stars are visible and where they stand remains as it was.
 */
export function fillStars(stars: readonly Image[]): void {
  for (const star of stars) star.source = FILLED;
}

/**
 * Checks activation first, then the top, then the price, and the first check that fails decides
 * what the player sees. With a need of 10 and 7 held, the source or shop panel opens for the
 * missing 3. Nothing is changed locally; the request goes out and the outcome is left to the
 * answer.
 */
export function upStage(id: number): void {
  if (!TianmingMgr.ins().isQishouActive(id)) return SN.AMTK('tianming_qishou_zizhi_tip');
  if (!isBelowTop(stageLine, id)) return SN.AMTK('common_max_stage');
  const [[itemId, need]] = stageLine.price(id);
  const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
  if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
  else if (need) requestOnce(NetMsg_TIANMING_TmQishouUpgrade, { type: Raise_Stage, id });
}
