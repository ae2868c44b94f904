import type { TabData } from '../activityTabs';
import type { XunBaoBaseCfg } from './XunBaoBaseCfg';
import { XunBaoBaseUI } from './XunBaoBaseUI';

/** A treasure hunt as a page of the wonderful activities. */
export class SubHuntUI extends XunBaoBaseUI {
  constructor(
    data: TabData,
    protected override readonly cfg: XunBaoBaseCfg,
    private readonly rulesKey: string,
  ) {
    super(data);
  }
  protected override getSkinName(): string {
    return 'subHuntUISkin';
  }
  protected getDescKey(): string {
    return this.rulesKey;
  }
}
