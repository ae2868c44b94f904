import { bindTap } from '../../boot/touch';
import { Ev_Resize, Ev_Scroll } from '../../platform/events';
import type { Button, Group, Scroller } from '../../platform/ui/controls';
import { refreshNextBtnVisible, SCROLL_DIR_RIGHT, scrollDirH } from '../uiScroll';

export interface TabStrip {
  btnScroller: Scroller;
  btnGrp: Group;
  /** Never shows. */
  preBtn?: Button;
  nextBtn: Button;
}

/**
 * More tab buttons than a hub has room for: they scroll sideways, and an arrow shows while there are others on the right.
 * `shown`: that of the tab with which the hub opens.
 */
export function initTabStrip({ btnScroller, btnGrp, preBtn, nextBtn }: TabStrip, shown?: Button): void {
  const refresh = (): void => refreshNextBtnVisible(btnScroller, nextBtn);
  btnScroller.viewport = btnGrp;
  btnScroller.scrollPolicyV = 'off';
  btnGrp.on(Ev_Scroll, refresh);
  btnGrp.on(Ev_Resize, refresh);
  bindTap(nextBtn, () => scrollDirH(btnScroller, SCROLL_DIR_RIGHT));
  if (preBtn) preBtn.visible = false;
  if (shown) btnGrp.scrollH = Math.max(shown.x + shown.width - btnScroller.width, 0);
  refresh();
}
