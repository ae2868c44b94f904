/*
 * Draws one tower, picked by the big_id in the panel data, on top of a shared stage panel that
 * reads this class's fields and overrides. The stage list and the preselected stage both come from
 * that big_id, while whatever concerns a single stage goes by fubenId, the selected one. Static
 * texts and rewards come from YaowangtaCfg, and the role's progress comes from YaowangtaMgr.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { FightType_Yaowangta } from '../../../ids/fightTypes';
import { NetMsg_DUNGEON_onYaowangtaNty } from '../../../ids/netMessages';
import { Panel_Play2ShopUI, Panel_YaowangtaTipUI } from '../../../ids/panels';
import { Shop_Yaowangta } from '../../../ids/shops';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { flagOf } from '../../ChallengeClock';
import { Assist_Yaowangta } from '../assists';
import { ladderSweep } from '../ladderSweep';
import { TeamFubenRewardItem_IR } from '../rewardItems';
import { TeamFubenStagePanel } from '../TeamFubenStagePanel';
import { YaowangtaCfg } from './YaowangtaCfg';
import { YaowangtaMgr } from './YaowangtaMgr';
import { YWTTeamFubenBossItem_IR } from './YWTTeamFubenBossItem_IR';

/** One tower of the demon kings: its stages and the way to a team. */
export class YaowangtaTeamUI extends TeamFubenStagePanel<{ big_id: number }> {
  readonly pskinName = 'yaowangtaTeamUISkin';
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare rewardScroller: Scroller;
  declare shopBtn: Button;
  /** A link to advice on how the stage can be won. */
  declare passTipLabel: Label;
  protected readonly fightType = FightType_Yaowangta;
  protected readonly bossItem = { ir: YWTTeamFubenBossItem_IR, irsn: 'yaowangta_bossitem01' };
  protected readonly progress = NetMsg_DUNGEON_onYaowangtaNty;
  /**
   * Names the static by class and key instead of copying its value; feature.ts names the same
   * pair, so both mean one switch.
   */
  protected readonly autoJoin = flagOf(YaowangtaMgr, 'isAutoChallenge');
  /**
   * The stage goes in as a function because the selection can change after this field is set.
   */
  protected override readonly sweep = ladderSweep(FightType_Yaowangta, YaowangtaMgr.ins(), () => this.fubenId);

  protected getFubenIds(): readonly number[] {
    return YaowangtaCfg.ins().getSmallGuanqiaIds(this.data.big_id);
  }
  protected getAutoSelFubenId(): number {
    return YaowangtaMgr.ins().getAutoSelGuanqiaId(this.data.big_id);
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.titleLabel.text = YaowangtaCfg.ins().getBigGuanqiaName(this.data.big_id);
    this.bindAssist(Assist_Yaowangta);
    // The parameters are built on the tap, so the tip opens for the stage selected at that moment.
    this.bindLink(this.passTipLabel, () => openPanel(Panel_YaowangtaTipUI, { id: this.fubenId }));
    this.bindPanel(this.shopBtn, Panel_Play2ShopUI, { shopId: Shop_Yaowangta });
  }
  protected override regDots(): void {
    this.regDot(ShopUtil.shopId2DotType(Shop_Yaowangta), this.shopBtn);
  }
  protected refreshFuben(): void {
    const cfg = YaowangtaCfg.ins();
    const id = this.fubenId;
    // Any earlier win counts here, not just one of today: a stage won before lists its repeat
    // rewards, a new one its first-win rewards.
    const rewards = YaowangtaMgr.ins().hasGuanqiaPassInHistory(id) ? cfg.getDisplayPassRewards(id) : cfg.getFirstPassRewards(id);
    rewardStrip(this.rewardScroller, rewards, { ir: TeamFubenRewardItem_IR, irsn: 'reward_item05', gap: 8 });
  }
}
