/*
 * Lists up to six attributes of one true body, with the fc of just those listed.
 */
import { fcOfEach } from '../../../common/growth/fcSums';
import { setFcComp } from '../../../common/uiFormat';
import { DetailPanel } from './DetailPanel';
import { TianmingMgr } from './TianmingMgr';

const SHOWN = 6;

/** What one true body gives. */
export class TianmingZhenshenDetailUI extends DetailPanel<{ id: number }> {
  readonly pskinName = 'tianmingZhenshenDetailUISkin';

  protected override refresh(): void {
    const attrs = TianmingMgr.ins().getZhenshenAttrs(this.data.id).slice(0, SHOWN);
    // A body that is not active may have level -1, which is shown as 0.
    this.lvLabel.text = String(Math.max(TianmingMgr.ins().getZhenshenLv(this.data.id), 0));
    this.fill(this.attrLabelList, attrs);
    setFcComp(this.fcComp, fcOfEach(attrs));
  }
}
