import { type BreakLine, canStep } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { UPGRADE_EXP } from '../../../common/growth/values';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { duePrice } from './lines';

/** What a panel shows of a line that is filled step by step and then broken through. */
export interface StepParts {
  /** A picture for each step of exp. */
  steps: readonly Image[];
  stepBtn: Button;
  /** Takes the place of `stepBtn` when the exp is full. */
  breakBtn: Button;
  /** The price with its caption. */
  costGrp?: Group;
  costImg: Image;
  costLabel: Label;
}

/** Shows the steps and the price; returns whether the player can pay for what comes next. */
export function showSteps({ steps, stepBtn, breakBtn, costGrp, costImg, costLabel }: StepParts, line: BreakLine, id: number, exp: number): boolean {
  const full = line.full(id);
  const [itemId, need] = duePrice(line, id);
  steps.forEach((step, i) => (step.source = i < exp / UPGRADE_EXP ? '202baoshi1' : '202baoshi2'));
  show(!full, stepBtn);
  show(full, breakBtn);
  costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
  showHeld(costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
  showEnd(line.lv(id) >= line.top(id), [costGrp, costImg, costLabel], [stepBtn, breakBtn]);
  return canStep(line, id);
}
