import type { AttrPair } from '../../../common/growth/fcSums';
import { fcOfMerged } from '../../../common/growth/fcSums';
import type { Bill } from '../../../common/growth/payment';
import { BagMgr } from '../../../common/item/BagMgr';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { type AttrVal, toAttrPairs } from '../../aux2/attrVals';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';

/** Steps of a stage; then it is broken through. */
export const MAX_STAGE_NUM = 10;
const PLACES = [1, 2, 3, 4] as const;
type Place = (typeof PLACES)[number];

/** What the soul power (hunli) gives of its first to fourth attribute: all steps made, and what the last break has brought. */
export function hunliAttr(place: Place, next: boolean, noSteps: boolean): AttrVal {
  const mgr = FlyMgr.ins();
  const cfg = FlyCfg.ins();
  const perStep = (at: number): AttrPair => cfg[`getUpstagePerAttrs${place}`](at);
  const stage = mgr.getXianHunStage() + (next ? 1 : 0);
  let attrVal = stage > 0 ? cfg[`getBreakAttrs${place}`](stage - 1)[1] : 0;
  const climbed = Math.min(stage, cfg.getHunliMaxLv());
  for (let done = 0; done < climbed; done++) attrVal += perStep(done)[1] * MAX_STAGE_NUM;
  if (!noSteps) attrVal += perStep(stage)[1] * mgr.getXianHunLv();
  return { attrType: perStep(stage)[0], attrVal };
}
export const hunliAttrs = (next = false, noSteps = false): AttrVal[] => PLACES.map((place) => hunliAttr(place, next, noSteps));
export const hunliFc = (): number => fcOfMerged(toAttrPairs(hunliAttrs()));

export const isHunliAtTop = (): boolean => FlyMgr.ins().getXianHunStage() >= FlyCfg.ins().getHunliMaxLv();
export const isBreakDue = (): boolean => FlyMgr.ins().getXianHunLv() >= MAX_STAGE_NUM;
export const hunliItems = (): { step: number; break: number } => ({
  step: GlobalUtil.ins().getValue('fly_hunli_upgrade_item'),
  break: GlobalUtil.ins().getValue('fly_hunli_break_item'),
});
/** What the next step or break takes; nothing at the top. */
export function hunliBill(): (Bill & { have: number }) | undefined {
  const stage = FlyMgr.ins().getXianHunStage();
  const items = hunliItems();
  const [itemId, need] = isBreakDue() ? [items.break, FlyCfg.ins().getBreakItemCost(stage)] : [items.step, FlyCfg.ins().getUpstageItemCost(stage)];
  if (isHunliAtTop() || !need) return undefined;
  return { itemId, need, have: BagMgr.ins().getItemCountByItemId(itemId), buy: 'gold' };
}
/** The next step or break can be paid, leaving the coin aside. */
export function canRaiseHunli(): boolean {
  const bill = hunliBill();
  return !!bill && bill.have >= bill.need;
}
