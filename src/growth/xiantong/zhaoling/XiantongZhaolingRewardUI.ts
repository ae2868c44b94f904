/*
 * Builds the prize groups for the two tabs and leaves the rest to PrizePreviewUI. The kind passed
 * to groups picks the xiantong types and also travels into each group.
 */
import { PrizePreviewUI } from '../../aux2/treasure/PrizePreviewUI';
import { type PrizeKind, Prizes_Advanced } from '../../aux2/treasure/PrizeViewCfg';
import { XiantongGroupUI } from './XiantongGroupUI';
import { XiantongZhaolingCfg } from './XiantongZhaolingCfg';

export const Tab_Ordinary = 363;
export const Tab_Gold = 364;

/** What the calls for xiantong can bring. */
export class XiantongZhaolingRewardUI extends PrizePreviewUI {
  readonly pskinName = 'xiantongZhaolingRewardUISkin';
  protected readonly tabIds = { ordinary: Tab_Ordinary, gold: Tab_Gold };

  protected groups(kind: PrizeKind): XiantongGroupUI[] {
    const cfg = XiantongZhaolingCfg.ins();
    // A kind other than Prizes_Advanced gets the ordinary types.
    const types = kind === Prizes_Advanced ? cfg.getAdvancedXiantongTypes() : cfg.getOrdinaryXiantongTypes();
    return types.map((xiantongType) => new XiantongGroupUI({ xiantongType, xiantongZhaolingType: kind }));
  }
}
