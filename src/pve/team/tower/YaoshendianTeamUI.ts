import { BattleUtil } from '../../../battle/BattleUtil';
import { MonsterCfg } from '../../../battle/MonsterCfg';
import type { BgComp } from '../../../boot/ui/BgComp';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { showcase } from '../../../common/model/showcase';
import { DEF_FRAME_RATE } from '../../../common/model/values';
import { FightType_Yaoshendian } from '../../../ids/fightTypes';
import { NetMsg_DUNGEON_onYaoshenShrinesNty } from '../../../ids/netMessages';
import { Panel_Shop } from '../../../ids/panels';
import { Shop_Yaoshendian } from '../../../ids/shops';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import { ShopTab_Yaoshendian } from '../../../shop/base/playShopTabs';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { flagOf } from '../../ChallengeClock';
import { Assist_Yaoshendian } from '../assists';
import { TeamFubenRewardItem_IR } from '../rewardItems';
import { TeamFubenMgr } from '../TeamFubenMgr';
import { TeamFubenStagePanel } from '../TeamFubenStagePanel';
import { YaoshendianCfg } from './YaoshendianCfg';
import { YaoshendianMgr } from './YaoshendianMgr';
import { YSDTeamFubenBossItem_IR } from './YSDTeamFubenBossItem_IR';

const CELLS = { ir: TeamFubenRewardItem_IR, irsn: 'reward_item27', gap: 6 };

/** One chapter of the demon shrine: its bosses, what they bring, and the way to a team. */
export class YaoshendianTeamUI extends TeamFubenStagePanel<{ big_id: number; guanqia_id?: number }> {
  readonly pskinName = 'yaoshendianTeamUISkin';
  declare bgComp: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare passImg: Image;
  declare passRewardScroller: Scroller;
  declare firstPassRewardScroller: Scroller;
  /** A link to the last fight in the stage. */
  declare reportLabel: Label;
  declare shopBtn: Button;
  protected readonly fightType = FightType_Yaoshendian;
  protected readonly bossItem = { ir: YSDTeamFubenBossItem_IR, irsn: 'yaoshendian_item02' };
  protected readonly progress = NetMsg_DUNGEON_onYaoshenShrinesNty;
  protected readonly autoJoin = flagOf(YaoshendianMgr, 'isAutoChallenge');

  protected getFubenIds(): readonly number[] {
    return YaoshendianCfg.ins().getSmallGuanqiaIds(this.data.big_id);
  }
  protected getAutoSelFubenId(): number {
    return this.data.guanqia_id || YaoshendianMgr.ins().getAutoSelGuanqiaId(this.data.big_id);
  }
  protected override initCommon(): void {
    YaoshendianMgr.ins().setViewReport(false); // one may have been broken off
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindAssist(Assist_Yaoshendian);
    this.bindLink(this.reportLabel, () => this.viewReport());
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_Yaoshendian });
  }
  protected override regDots(): void {
    this.regDot(ShopUtil.shopId2DotType(Shop_Yaoshendian), this.shopBtn);
  }
  protected refreshFuben(): void {
    const cfg = YaoshendianCfg.ins();
    const mgr = YaoshendianMgr.ins();
    const id = this.fubenId;
    const monsterId = TeamFubenMgr.ins().getCfg(this.fightType)!.getMonsterId(id);
    showcase(this.mcGrp, { model: MonsterCfg.ins().getResKey(monsterId) }, { frameRate: DEF_FRAME_RATE });
    this.nameLabel.text = cfg.getName(id);
    this.passImg.visible = mgr.hasGuanqiaPassInHistory(id);
    this.reportLabel.visible = mgr.hasReport(id);
    rewardStrip(this.passRewardScroller, cfg.getPassRewards(id), CELLS);
    rewardStrip(this.firstPassRewardScroller, cfg.getFirstPassRewards(id), CELLS);
  }
  private viewReport(): void {
    const mgr = YaoshendianMgr.ins();
    if (mgr.isViewReport()) return; // is on its way
    if (!BattleUtil.reqViewBattle(mgr.getReportId(this.fubenId), 0, null, () => mgr.setViewReport(false))) return;
    mgr.setViewReport(true);
    mgr.setViewGuanqiaId(this.fubenId);
  }
}
