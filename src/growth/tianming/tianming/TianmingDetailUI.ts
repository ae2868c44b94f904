/*
 * Gathers the attributes of all the sources of destiny into one list on each redraw, then shows
 * that list and the power worked out from it, so both rest on the same numbers.
 */
import { fcOfEach, sumAttrs } from '../../../common/growth/fcSums';
import { setFcComp } from '../../../common/uiFormat';
import { DetailPanel } from './DetailPanel';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

/** What destiny gives together: its own level, the true bodies, the guard with its skills, and the tempering. */
export class TianmingDetailUI extends DetailPanel {
  readonly pskinName = 'tianmingDetailUISkin';

  protected override refresh(): void {
    const cfg = TianmingCfg.ins();
    const mgr = TianmingMgr.ins();
    const bodies = cfg.getZhenshenIds().filter((id) => mgr.isZhenshenActive(id));
    // The lists of the level, the guard and the tempering can hold [0, 0] pairs for missing
    // attributes. They are dropped after the sum, since `fill` would otherwise keep an empty place
    // for them.
    const attrs = sumAttrs([
      ...cfg.getTianmingLvAttrs(mgr.getTianmingLv()),
      ...bodies.flatMap((id) => mgr.getZhenshenAttrs(id)),
      ...cfg.getHuyouUpAttrs(mgr.getHuyouLv()),
      ...mgr.getHuyouSkillAttrs(),
      ...cfg.getDuantiAttrs(mgr.getDuantiLv()),
    ]).filter(([attrType]) => attrType);
    this.lvLabel.text = String(mgr.getTianmingLv());
    this.fill(this.attrLabelList, attrs);
    setFcComp(this.fcComp, fcOfEach(attrs));
  }
}
