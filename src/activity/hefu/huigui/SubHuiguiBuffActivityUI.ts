/*
 * Shows the dates of the bonus period, which may run under either of two activity ids. The text is
 * set once when the page is set up and isn't updated afterwards.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { timestampStrDate } from '../../../common/dateTexts';
import { Activity_HuiguiBuffActivity_10004, Activity_HuiguiBuffActivity_10005 } from '../../../ids/activities';
import type { Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';

/** A time in which everything that the player does brings more. */
export class SubHuiguiBuffActivityUI extends PanelUILayer {
  readonly pskinName = 'subHuiguiBufferUISkin';
  declare timeTickLabel: Label;

  protected override initCommon(): void {
    // Both ids go into one object, so the page needn't know which of the two is running.
    const bonus = act(Activity_HuiguiBuffActivity_10004, Activity_HuiguiBuffActivity_10005);
    // The times are cut to whole numbers before they are formatted as dates.
    const days = [bonus.startTime(), bonus.endTime()].map((time) => timestampStrDate(Math.floor(time)));
    // Outside the period the label is blanked, so that no stale or meaningless dates are shown.
    this.timeTickLabel.text = bonus.isOpen() ? days.join('—') : '';
  }
}
