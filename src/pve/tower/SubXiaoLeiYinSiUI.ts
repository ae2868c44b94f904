import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import { Badge } from '../../ids/badges';
import { FightType_XiaoLeiYinSi } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_onTempleDungeonInfoNty } from '../../ids/netMessages';
import { Panel_Shop } from '../../ids/panels';
import { RankType_XiaoLeiYinSi } from '../../ids/rankTypes';
import { Shop_XiaoLeiYinSi } from '../../ids/shops';
import type { Button, CheckBox, Label, Parts } from '../../platform/ui/controls';
import { ShopTab_XiaoLeiYinSi } from '../../shop/base/playShopTabs';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { DungeonMgr } from '../dungeon/DungeonMgr';
import { flagOf } from '../ChallengeClock';
import { TowerTab } from '../TowerTab';
import type { TempleStageCell } from './TempleStageCell';
import { XiaoLeiYinSiCfg } from './XiaoLeiYinSiCfg';

const FIRST_LOOK = 332;
/** From this layer on the temple is a difficult one. */
const DIFFICULT = 300;

/** The little thunder temple. */
export class SubXiaoLeiYinSiUI extends TowerTab {
  readonly pskinName = 'subXiaoLeiYinSiUISkin';
  declare titleLabel: Label;
  declare guanqiaCompList: Parts<TempleStageCell, 3>;
  declare autoChallengeCheck: CheckBox;
  declare shopBtn: Button;
  protected readonly fightType = FightType_XiaoLeiYinSi;
  protected readonly rankType = RankType_XiaoLeiYinSi;
  protected readonly mode = flagOf(DungeonMgr, 'isTempleAutoChallenge');

  protected get autoToggle(): CheckBox {
    return this.autoChallengeCheck;
  }
  private get passed(): number {
    return DungeonMgr.ins().getTempleCurLayer();
  }
  protected get nextStage(): number {
    return Math.min(this.passed + 1, XiaoLeiYinSiCfg.ins().getMaxId());
  }
  protected stageName(layer: number): string {
    return SN.GS('layer_num').replace('NUM', String(layer));
  }
  protected override rankValue(layer: number): string {
    return this.stageName(layer);
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_XiaoLeiYinSi });
    ShopUtil.reqDataAndCallback(Shop_XiaoLeiYinSi);
  }
  protected override challenge(): boolean {
    const asked = super.challenge();
    if (asked) this.closeDotForever(FIRST_LOOK);
    return asked;
  }

  protected override refresh(): void {
    const cells = this.guanqiaCompList;
    const cfg = XiaoLeiYinSiCfg.ins();
    const { passed } = this;
    const more = (cell: TempleStageCell, layer: number): void => cell.showRewards(cfg.getDisplayReward(layer));
    this.showStages({ cells, cfg, current: passed + 1, passed, more });
    this.titleLabel.text = UIUtil.getTitleStr(this.passed >= DIFFICULT ? 'xingxiutakunnan' : 'xingxiuta');
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_DUNGEON_onTempleDungeonInfoNty, () => this.refresh());
  }
  protected override regDots(): void {
    this.regDot(Badge.ShopXiaoLeiYinSi, this.shopBtn);
    this.regDot(FIRST_LOOK, this.challengeBtn);
  }
}
