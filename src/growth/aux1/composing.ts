import { BagMgr } from '../../common/item/BagMgr';
import { sortBy } from '../../common/lists/sortBy';
import { Aux2Mgr } from '../aux2/Aux2Mgr';

/** Above every item id: added to the sort weight of what lacks chips. */
const NOT_YET = 1_000_000;

/** The chips of which the row makes its item, and how many of them the bag holds. */
export function chipsOf(auxType: number, composeId: number): { chipId: number; need: number; have: number } {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  const chipId = cfg.getComposeChipId(composeId);
  return { chipId, need: cfg.getComposeChipNum(composeId), have: BagMgr.ins().getItemCountByItemId(chipId) };
}
export function canCompose(auxType: number, composeId: number): boolean {
  const { need, have } = chipsOf(auxType, composeId);
  return need > 0 && have >= need;
}
/** What the chips of a companion line can become; first what there are enough chips for. */
export const composeRows = (auxType: number): number[] =>
  sortBy(Aux2Mgr.ins().getCfg(auxType).getAllComposeCnfIds(), (id) => id + (canCompose(auxType, id) ? 0 : NOT_YET));
