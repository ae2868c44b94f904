import type { AnyPanel } from '../../../app/PanelUILayer';
import { isBelowTop, type Line } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { StepRun } from '../../../common/growth/StepRun';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { Cost } from './TheKunCfg';

interface Presses {
  /** The price of the next press; nothing at the top. */
  price: () => Cost | undefined;
  /** Sends the press. Whoever gets the answer tells by `answered` whether an automatic run may go on. */
  send: (costType: number, answered: (goOn: boolean) => void) => void;
  /** An automatic run has begun or ended. */
  changed?: () => void;
}

/** Presses that are paid with an item, or with gold for what is missing, if the player ticks the box. */
export function pressRun(panel: AnyPanel, { price, send, changed }: Presses): StepRun {
  const bill = (): Bill | undefined => {
    const [itemId, need] = price() ?? [0, 0];
    return need > 0 ? { itemId, need, buy: 'gold', discount: ShopUtil.getUpgradeDiscount(itemId) } : undefined;
  };
  return new StepRun({ panel, bill, send, changed, useGold: true });
}
export const nextPrice = (line: Line, id: number): Cost | undefined => (isBelowTop(line, id) ? line.price(id)[0] : undefined);
