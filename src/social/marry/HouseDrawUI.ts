import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { timestampStr } from '../../common/dateTexts';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';

/** When the house was worked on, and whether the row is the first, third, fifth ... */
type LogRow = readonly [time: number, odd: boolean];

interface HouseLog {
  times: readonly number[];
  totalExp: number;
  /** The request that draws everything. */
  request: number;
  /** The text that tells how much it was, with "COUNT". */
  doneKey: string;
  row: new () => ItemRenderer<LogRow>;
}

/** Experience from a common house that waits for the player, as it is when the panel opens. */
export abstract class HouseDrawUI extends PanelUILayer {
  declare bgComp: BgComp;
  declare expLabel: Label;
  declare logScroller: Scroller;
  declare drawBtn: Button;

  protected abstract log(): HouseLog;

  protected override initCommon(): void {
    const { times, totalExp, row } = this.log();
    this.bindFrame(this.bgComp);
    const dp = new ArrayCollection(times.toSorted((a, b) => a - b).map((time, i): LogRow => [time, i % 2 === 0]));
    this.bindList(this.logScroller, { dp, ir: row, irsn: 'houseupdraw_item01' });
    this.expLabel.text = String(totalExp);
    this.bindTap(this.drawBtn, () => this.draw());
  }
  private draw(): void {
    const { totalExp, request, doneKey } = this.log(); // by the time of the answer the log is empty
    this.close();
    NetMsgHdlr.ins().requestMsg(request, undefined, () => SN.AMT(SN.GS(doneKey).replace('COUNT', String(totalExp))));
  }
}

export abstract class HouseDrawItem_IR extends ItemRenderer<LogRow> {
  declare bgImg: Image;
  declare timeLabel: Label;
  declare logLabel: Label;
  protected abstract readonly logKey: string;

  override dataChanged(): void {
    const [time, odd] = this.data;
    this.bgImg.source = odd ? '86huangdi' : '86baidi';
    this.timeLabel.text = timestampStr(time);
    this.logLabel.htmlText = SN.GS(this.logKey);
  }
}
