import { fromTables } from '../../../common/cnfRows';
import { SN } from '../../../boot/SN';
import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { aboutElement, WxlbUtil } from './WxlbUtil';

const CHAINS = 'wuxing_resonance';
/** The icon of a chain, by the number of its elements. */
const ICONS: Record<number, string> = { 2: '201erchong', 3: '201sanchong', 4: '201sichong', 5: '201wuchong' };
/** How many elements a chain can have. */
export const CHAIN_LENGTHS = [2, 3, 4, 5];

/** Chains of two to five elements that resonate with each other. */
export class EleResoCfg extends TableCfg {
  static ins = single(() => new EleResoCfg());
  /** The rows of each chain, in the order of its levels. */
  private readonly chains = fromTables(() => this.readChains());

  getId(chainId: number, lv: number): number | undefined {
    return this.chains().get(chainId)?.rowIds.get(lv);
  }
  getAllChainIds(length: number): number[] {
    return [...this.chains()].filter(([, chain]) => chain.length === length).map(([chainId]) => chainId);
  }
  getMaxLv(chainId: number): number {
    return Math.max(0, ...(this.chains().get(chainId)?.rowIds.keys() ?? []));
  }
  /** What the chain must hold to rise from this level to the next. */
  getNeedPower(chainId: number, lv: number): readonly (readonly [eleId: number, power: number])[] {
    return this.col(CHAINS, this.getId(chainId, lv) ?? 0, 'need_wuxing_power', []);
  }
  /** The attributes of all levels so far; before the first one they stand there with 0. */
  getAttrArr(chainId: number, lv: number): AttrPair[] {
    const levels = Array.from({ length: Math.min(Math.max(lv, 1), this.getMaxLv(chainId)) }, (_, i) => this.getId(chainId, i + 1) ?? 0);
    const sum = WxlbUtil.merge(levels.map((id) => this.col<AttrPair[]>(CHAINS, id, 'attrs', [])));
    return lv > 0 ? sum : WxlbUtil.mutipleArr2(sum, 0);
  }
  getIconUrl(length: number): string {
    return ICONS[length] ?? '';
  }
  getElePowerName(eleId: number): string {
    return aboutElement('five_eles_power', eleId);
  }
  getLeftCanUseName(eleId: number): string {
    return aboutElement('ele_left_canuse', eleId);
  }
  getEleInfoName(length: number, suffix = ''): string {
    return SN.GS(`ele_resonance${length}`) + suffix;
  }

  private readChains(): Map<number, { length: number; rowIds: Map<number, number> }> {
    const chains = new Map<number, { length: number; rowIds: Map<number, number> }>();
    for (const id of this.ids(CHAINS)) {
      const chainId = this.col(CHAINS, id, 'chain_id', 0);
      const chain = chains.get(chainId) ?? { length: this.col(CHAINS, id, 'element_cnt', 0), rowIds: new Map() };
      chains.set(chainId, chain);
      chain.rowIds.set(this.col(CHAINS, id, 'lv', 0), id);
    }
    return new Map([...chains].sort(([one], [other]) => one - other));
  }
}
