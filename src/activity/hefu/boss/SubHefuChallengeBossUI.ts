/*
 * Fills a tab that shows the activity's dates and has two buttons, each of which jumps to another
 * boss screen. It keeps no state of its own and sets everything up once, in initCommon.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { getActivityOpenDateStr } from '../../../common/dateTexts';
import { Activity_HefuChallengeBoss } from '../../../ids/activities';
import { Skip_JindiBoss, Skip_LingjieBoss } from '../../../ids/skips';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { HefuActivityCfg } from '../HefuActivityCfg';

/** Leads to two kinds of bosses that give more for some days after a merge. */
export class SubHefuChallengeBossUI extends PanelUILayer {
  readonly pskinName = 'subChallengeBossUISkin';
  declare timeLabel: Label;
  declare bgImg: Image;
  declare lingjieBtn: Button;
  declare jindiBtn: Button;

  protected override initCommon(): void {
    // The picture goes by the activity's current plan. The check below keeps whatever the image
    // already shows when the plan names none, instead of blanking it.
    const background = HefuActivityCfg.ins().getBgImgUrl(act(Activity_HefuChallengeBoss).plan());
    if (background) this.bgImg.source = background;
    this.timeLabel.text = getActivityOpenDateStr(Activity_HefuChallengeBoss);
    this.bindTap(this.lingjieBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_LingjieBoss));
    this.bindTap(this.jindiBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_JindiBoss));
  }
}
