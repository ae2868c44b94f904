/*
 * Draws the support sites of a beast: who stands in each, whether it is locked and whether it can
 * be filled. `show` takes the kinds of companion from the configuration and passes them site by
 * site to `showSite`, which reads the rest from `SyzygyMgr`.
 */
import { setGrey } from '../../../common/uiTouch';
import { show } from '../../../common/item/cellParts';
import type { Image } from '../../../platform/ui/controls';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import { canFill } from './lines';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';
import { SyzygyUtil } from './SyzygyUtil';

interface Parts {
  heads: readonly UnitCell[];
  locks: readonly Image[];
  pillars: readonly Image[];
}

/** The four places from which companions support a beast. */
export class SupportSites {
  constructor(private readonly parts: Parts) {}

  show(id: number): void {
    const types = SyzygyCfg.ins().getBeastZhuzhanObjectById(id);
    // A site without a configured kind gets 0, so a short list still lets each head be drawn.
    this.parts.heads.forEach((_head, i) => this.showSite(id, i, types[i] ?? 0));
  }
  private showSite(id: number, i: number, type: number): void {
    const head = this.parts.heads[i]!;
    const lock = this.parts.locks[i]!;
    const pillar = this.parts.pillars[i]!;
    const mgr = SyzygyMgr.ins();
    const supporter = mgr.getZhuzhanInfoBySite(id, i + 1);
    // The head is reset before a supporter is loaded, because the same cells serve one beast after
    // another.
    SyzygyUtil.initTeamAuxComp(head, false);
    if (supporter) SyzygyUtil.loadTeamAuxComp(head, type, supporter.idx);
    show(false, head.nameLabel, head.lvLabel);
    // A filled site shows no lock on its head, even if the beast is not awake.
    show(!supporter && !mgr.isBeastAwakeById(id), head.lockImg);
    show(mgr.isBeastActiveById(id) && canFill(id, i + 1), head.dotImg);
    setGrey(lock, !supporter);
    pillar.source = supporter ? '344haungsezhuzi' : '344zisezhuzi';
  }
}
