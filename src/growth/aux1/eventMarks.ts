import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { addImgToDisplayObj } from '../../common/uiEffect';
import type { Button } from '../../platform/ui/controls';
import { AuxUtil } from './AuxUtil';

/** The pictures of the words on buttons: an event rewards what is behind them, or its steps bring more by chance. */
export const MARK_FEAST = '65kuanghuan';
export const MARK_CRITICAL = '65baoji';

/**
 * A word on the upper right corner of a button, as long as its event runs. Stands in `refresh`, for events end at midnight.
 * It is made with the panel, before the button gets its badge: that lies above it.
 */
export function markEvent(button: Button, word: string, runs: boolean): void {
  addImgToDisplayObj(button, word, 2, 1).visible = runs;
}
/** Of these growth lines, each with its button, marks the one that the opening of the server rewards today. */
export function markRewardedLine(buttons: Readonly<Record<number, Button>>): void {
  const rewarded = AuxUtil.peronUpId2FirstType(KaifuActivityMgr.ins().getPersonUpId());
  for (const [auxType, button] of Object.entries(buttons)) markEvent(button, MARK_FEAST, Number(auxType) === rewarded);
}
