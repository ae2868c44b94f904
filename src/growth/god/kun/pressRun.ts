import { NetTimer } from '../../../app/NetTimer';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { isBelowTop, type Line } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { StepRun } from '../../../common/growth/StepRun';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { Cost } from './TheKunCfg';

/** For so many seconds of the server's clock a press waits for its answer before another can follow. */
export const DEF_INTERVAL = 3;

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
  let last_time = 0;
  const now = (): number => NetTimer.ins().getServerTime();
  const bill = (): Bill | undefined => {
    const [itemId, need] = price() ?? [0, 0];
    if (need <= 0 || now() - last_time < DEF_INTERVAL) return undefined;
    return { itemId, need, buy: 'gold', discount: ShopUtil.getUpgradeDiscount(itemId) };
  };
  const sendOne = (costType: number, replied: (goOn: boolean) => void): void => {
    last_time = now();
    send(costType, (goOn) => {
      last_time = 0;
      replied(goOn);
    });
  };
  return new StepRun({ panel, bill, send: sendOne, changed, useGold: true });
}
export const nextPrice = (line: Line, id: number): Cost | undefined => (isBelowTop(line, id) ? line.price(id)[0] : undefined);
