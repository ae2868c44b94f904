/*
 * Draws one task in the strip of expeditions, with its state taken from the manager and the tests
 * in `tasks`. The entry itself carries just the id and the selection.
 */
import { show } from '../../../../common/item/cellParts';
import { type Image, ItemRenderer } from '../../../../platform/ui/controls';
import { Task_Running } from '../lists';
import { XiuchanCfg } from '../XiuchanCfg';
import { XiuchanMgr } from '../XiuchanMgr';
import { canCollect, canSend } from './tasks';

export interface TaskEntry {
  id: number;
  sel: boolean;
}

/** An expedition to choose. */
export class XcChuzhengItem_IR extends ItemRenderer<TaskEntry> {
  declare iconImg: Image;
  declare selImg: Image;
  declare doingImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    // Used three times below: for the picture, for its visibility and for the dot.
    const waits = canCollect(id);
    const runs = XiuchanMgr.ins().getTaskStatusByTaskId(id) === Task_Running;
    this.iconImg.source = XiuchanCfg.ins().getCzTaskIconById(id);
    // One image serves two states, so its source is chosen before it is shown: a waiting reward or
    // a running task.
    this.doingImg.source = waits ? '357img_kelignqu' : '357img_jinxingz';
    show(sel, this.selImg);
    show(waits || runs, this.doingImg);
    show(waits || canSend(id), this.dotImg);
  }
}
