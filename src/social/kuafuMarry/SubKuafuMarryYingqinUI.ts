/*
 * Shows the couple in procession to the hall, how grand the wedding has become and the time until
 * the hall opens. Players can pay gold to raise it or enter the scene, and both go through the
 * phase check in KuafuMarryUtil. All that is shown comes from KuafuMarryMgr and the config.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { toCountDownTimeStr_DHMORHMS } from '../../common/timeTexts';
import { fillRole } from '../../common/rank/person';
import {
  NetMsg_KUAFUMARRY_onCrossMarryActInfoNty,
  NetMsg_KUAFUMARRY_onMarryRoleInfoNty,
  NetMsg_KUAFUMARRY_onMarrySceneInfoNty,
} from '../../ids/netMessages';
import { Scene_KuafuMarry1 } from '../../ids/scenes';
import type { Button, Image, Label, ProgressBar } from '../../platform/ui/controls';
import { intoScene } from '../../task/play/playActivities';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryMgr, Marry_Welcome } from './KuafuMarryMgr';
import { KuafuMarryUtil } from './KuafuMarryUtil';
import { showProcession } from './showProcession';

/** The couple is on its way to the hall: who gives gold makes the wedding grander. */
export class SubKuafuMarryYingqinUI extends PanelUILayer {
  readonly pskinName = 'subKuafuMarryYingqinUISkin';
  /**
   * Phase and times, the couple, and the state of the procession arrive in separate pushes, so
   * each of them has to redraw the page.
   */
  protected override readonly redrawsOn = [
    NetMsg_KUAFUMARRY_onCrossMarryActInfoNty,
    NetMsg_KUAFUMARRY_onMarryRoleInfoNty,
    NetMsg_KUAFUMARRY_onMarrySceneInfoNty,
  ];
  declare descBtn: Button;
  declare headImg1: Image;
  declare headImg2: Image;
  declare nameLabel1: Label;
  declare nameLabel2: Label;
  declare stateImg: Image;
  declare expBar: ProgressBar;
  declare timeLabel: Label;
  declare costLabel: Label;
  declare goldUpBtn: Button;
  declare enterBtn: Button;
  protected override readonly descKey = 'kuafumarry_desc2';

  protected override initCommon(): void {
    this.bindTap(this.goldUpBtn, () => KuafuMarryUtil.onGoldUpGrpTab());
    this.bindTap(this.enterBtn, () => {
      if (KuafuMarryUtil.checkSecondState()) intoScene(Scene_KuafuMarry1)();
    });
  }
  protected override refresh(): void {
    const mgr = KuafuMarryMgr.ins();
    const cfg = KuafuMarryCfg.ins();
    const { name1, career1, name2, career2 } = mgr.getMarryRoleInfo();
    // A career of 0 is passed on as undefined, that is, as not known.
    fillRole({ headImg: this.headImg1, nameLabel: this.nameLabel1 }, { name: name1, career: career1 || undefined });
    fillRole({ headImg: this.headImg2, nameLabel: this.nameLabel2 }, { name: name2, career: career2 || undefined });
    // The panel hands over itself with its stateImg and expBar, which nothing else in this class
    // sets.
    showProcession(this);
    this.costLabel.text = String(cfg.getUpGoldCost(1) ?? '');
    // While the bridge is still open, the length of the procession is added: a bridge that closes
    // at 1000 and a procession of 600 give 1600. During the procession its own end is used, and
    // from the hall phase on the end is 0.
    this.countdown(this.timeLabel, () => (mgr.getState() <= Marry_Welcome ? mgr.getHallStartTime() : 0), toCountDownTimeStr_DHMORHMS);
  }
}
