import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FestivalActivityUtil } from '../../activity/festival/FestivalActivityUtil';
import { ChangeProRankUtil } from '../../activity/kaifu/rank/changepro/ChangeProRankUtil';
import { FlyRankUtil } from '../../activity/kaifu/rank/fly/FlyRankUtil';
import { MinggeRankUtil } from '../../activity/kaifu/themes/MinggeRankUtil';
import { ShenqiRankUtil } from '../../activity/kaifu/rank/shenqi/ShenqiRankUtil';
import { TianxianRankUtil } from '../../activity/kaifu/rank/tianxian/TianxianRankUtil';
import { XiantongRankUtil } from '../../activity/kaifu/themes/XiantongRankUtil';
import { XingjunRankUtil } from '../../activity/kaifu/rank/xingjun/XingjunRankUtil';
import { AnimalsAwakeUtil } from '../../activity/wonderful/animals/AnimalsAwakeUtil';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { openPanel } from '../../common/openPanel';
import { Activity_KaifuUpRankShouhun, Activity_KaifuUpRankTongling } from '../../ids/activities';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import type { Group } from '../../platform/ui/controls';
import { FuliOnlineGiftMgr } from '../../shop/fuli/FuliOnlineGiftMgr';
import { Tab_OnlineGift } from '../../shop/fuli/tabIds';
import { FuncMgr } from '../../app/FuncMgr';
import { layoutVisible } from '../layoutVisible';
import { addAttention, type Attention, endAttention } from '../attention';
import type { PartName } from '../HudPanel';
import type { HudParts } from './HudParts';
import { HudSection } from './HudSection';

interface SysEntry {
  btn: Group;
  func: number;
  panel: number;
  data?: () => object;
  /** Besides its function. */
  also?: () => boolean;
}
const ROWS = 3;
/** Advancement ranks that have their place elsewhere. */
const HIDDEN_RANKS = [0, Activity_KaifuUpRankShouhun, Activity_KaifuUpRankTongling];
/** What shines when its function opens: the key of its setting, its group, the effect's place. */
const attentions: Readonly<Record<number, readonly [setting: number, group: PartName<HudParts>, dx: number, dy: number]>> = {
  [Func.Func_Strengthen]: [8, 'strengthenGrp', 0, 2],
  [Func.Func_KaifuShenqi]: [31, 'shenqiRankGrp', 0, 2],
  [Func.Func_KaifuXiantong]: [32, 'xiantongRankGrp', 0, 2],
  [Func.Func_KaifuMingge]: [33, 'minggeRankGrp', 0, 2],
  [Func.Func_FlyRank]: [53, 'flyRankGrp', 0, 2],
  [Func.Func_TianxianRank]: [55, 'tianxianRankGrp', -1, -3],
  [Func.Func_XingjunRank]: [42, 'xingjunRankGrp', 0, 2],
  [Func.Func_ChangeProRank]: [36, 'changeProRankGrp', 0, 2],
};

/** Ranks that run now, and ways to grow, in columns from the right. */
export class RightSysGrp extends HudSection {
  private rightSysBtnInfos: readonly SysEntry[] = [];

  initRightSysGrp(): void {
    const lingbao = PlatformUtil.canShowLingbao();
    this.hud.strengthenImg.source = `resource/ui/activityicon/${lingbao ? '01lingbao' : '01bianqiang'}.png`;
    this.rightSysBtnInfos = this.createEntries(lingbao);
    for (const entry of this.rightSysBtnInfos) this.hud.bindTap(entry.btn, () => this.open(entry));
  }
  private createEntries(lingbao: boolean): SysEntry[] {
    const { hud } = this;
    // oxfmt-ignore
    return [
      { btn: hud.kaifuRankGrp, func: Func.Func_KaifuActivity, panel: Panel.Panel_KaifuActivityUI, also: () => !HIDDEN_RANKS.includes(upRank()) },
      { btn: hud.nationalRankGrp, func: Func.Func_FestivalActivity, panel: Panel.Panel_FestivalActivityUI, data: festivalRank, also: () => FestivalActivityUtil.getShowRankActivityId() > 0 },
      { btn: hud.shenqiRankGrp, func: Func.Func_KaifuShenqi, panel: Panel.Panel_ShenqiRankUI, also: () => ShenqiRankUtil.checkShenqiRankOpen2() },
      { btn: hud.xiantongRankGrp, func: Func.Func_KaifuXiantong, panel: Panel.Panel_XiantongRankUI, also: () => XiantongRankUtil.checkXiantongRankOpen() },
      { btn: hud.minggeRankGrp, func: Func.Func_KaifuMingge, panel: Panel.Panel_MinggeRankUI, also: () => MinggeRankUtil.checkMinggeRankOpen() },
      { btn: hud.xingjunRankGrp, func: Func.Func_XingjunRank, panel: Panel.Panel_XingjunRankUI, also: () => XingjunRankUtil.checkRankOpen() },
      { btn: hud.flyRankGrp, func: Func.Func_FlyRank, panel: Panel.Panel_FlyRankUI, also: () => FlyRankUtil.checkRankOpen() },
      { btn: hud.tianxianRankGrp, func: Func.Func_TianxianRank, panel: Panel.Panel_TianxianRankUI, also: () => TianxianRankUtil.checkRankOpen() },
      { btn: hud.changeProRankGrp, func: Func.Func_ChangeProRank, panel: Panel.Panel_ChangeProRankUI, also: () => ChangeProRankUtil.checkChangeProRankOpen() },
      { btn: hud.animalsAwakeGrp, func: Func.Func_AnimalsAwake, panel: Panel.Panel_AnimalsAwakeUI, also: () => AnimalsAwakeUtil.checkOpen() },
      { btn: hud.onlineGiftGrp, func: Func.Func_FuliOnlineGift, panel: Panel.Panel_FuliUI, data: () => ({ tabType: Tab_OnlineGift }), also: () => !FuliOnlineGiftMgr.ins().isGetAllGift() },
      lingbao
        ? { btn: hud.strengthenGrp, func: Func.Func_Lingbao, panel: Panel.Panel_LingbaoUI }
        : { btn: hud.strengthenGrp, func: Func.Func_Strengthen, panel: Panel.Panel_StrengthenUI },
    ];
  }

  refreshRightSysGrp(): void {
    this.refreshRankIcons();
    let x = 2;
    const entries = this.rightSysBtnInfos.map(({ btn, func, also }) => ({ btn, shows: () => FuncMgr.ins().isFuncOpen(func) && (also?.() ?? true) }));
    layoutVisible(entries, (btn, nth) => {
      if (nth && nth % ROWS === 0) x -= btn.width + 5;
      btn.x = x;
      btn.y = (nth % ROWS) * (btn.height + 2);
    });
    this.hud.repositionDots();
  }
  private refreshRankIcons(): void {
    const cfg = ActivityListCfg.ins();
    const festival = FestivalActivityUtil.getShowRankActivityId();
    if (!HIDDEN_RANKS.includes(upRank())) this.hud.kaifuRankImg.source = cfg.getMainBattleRankIconUrl(upRank());
    if (festival) this.hud.nationalRankImg.source = cfg.getMainBattleRankIconUrl(festival);
  }

  /** The function has just opened. */
  addParticleToRightSysGrp(funcId: number): void {
    addAttention(this.attentionOf(funcId));
  }
  private attentionOf(funcId: number): Attention | undefined {
    const row = attentions[funcId];
    return row && { setting: row[0], group: this.hud[row[1]], dx: row[2], dy: row[3] };
  }
  private open({ btn, func, panel, data }: SysEntry): void {
    endAttention(this.attentionOf(btn === this.hud.strengthenGrp ? Func.Func_Strengthen : func));
    openPanel(panel, data?.());
  }
}

const upRank = (): number => KaifuActivityMgr.ins().getUpRankId();
const festivalRank = (): object => ({ tabType: FestivalActivityUtil.getFestivalActivitySubLayerIds(FestivalActivityUtil.getShowRankActivityId()) });
