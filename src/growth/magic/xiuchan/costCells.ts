import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { getValueStr } from '../../../common/uiFormat';
import type { Image, Label } from '../../../platform/ui/controls';
import type { EnergyCost } from './FoqiCfg';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';

const held = (id: number): number => XiuchanMgr.ins().getLingnengTotalVal(id);

/** What a step takes in energies, one cell each; cells that are left over are hidden. */
export function showEnergyCost(icons: readonly Image[], labels: readonly Label[], cost: EnergyCost = []): void {
  labels.forEach((label, i) => {
    show(i < cost.length, icons[i], label);
    if (i >= cost.length) return;
    const [id, need] = cost[i]!;
    icons[i]!.source = XiuchanCfg.ins().getLingnengMoneyIconUrl(id);
    label.text = `${getValueStr(held(id))}/${getValueStr(need)}`;
    label.textColor = held(id) >= need ? GREEN_COLOR1 : RED_COLOR1;
  });
}
/** The first energy of which there is not enough. */
export const shortEnergy = (cost: EnergyCost = []): number | undefined => cost.find(([id, need]) => held(id) < need)?.[0];
