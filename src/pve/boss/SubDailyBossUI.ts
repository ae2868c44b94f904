/*
 * Lists the daily bosses in the order in which they are worth fighting. Each redraw builds fresh
 * entries from the config, the role's level and the beaten flags of `DungeonMgr`, sorts them and
 * hands them to the bound list, whose rows only draw what an entry and the config tell. Nothing is
 * kept between redraws but the collection that the list is bound to.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { sortBy } from '../../common/lists/sortBy';
import { Badge } from '../../ids/badges';
import { FightType_DailyBoss } from '../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../ids/localMessages';
import { NetMsg_DUNGEON_DungeonCleanout, NetMsg_DUNGEON_onPersonalBossInfoNty } from '../../ids/netMessages';
import { Panel_Shop } from '../../ids/panels';
import { Shop_DailyBoss } from '../../ids/shops';
import { ArrayCollection, type Button, type Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopTab_DailyBoss } from '../../shop/base/playShopTabs';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { DungeonMgr } from '../dungeon/DungeonMgr';
import { DailyBossCfg } from './DailyBossCfg';
import { type DailyBossEntry, DailyBossItem_IR } from './DailyBossItem_IR';

/** Beaten bosses stand behind the others, the locked one behind them all. */
const PASSED = 10_000;
/**
 * Both weights must stay far above the unlock levels that they are added to, or the groups would
 * mix.
 */
const LOCKED = 100_000;

/** The daily bosses. */
export class SubDailyBossUI extends PanelUILayer {
  readonly pskinName = 'subDailyBossUISkin';
  protected override readonly redrawsOn = [NetMsg_DUNGEON_DungeonCleanout, NetMsg_DUNGEON_onPersonalBossInfoNty];
  declare bossScroller: Scroller;
  declare shopBtn: Button;
  private readonly entries = new ArrayCollection<DailyBossEntry>();

  protected override initCommon(): void {
    this.bindList(this.bossScroller, { dp: this.entries, ir: DailyBossItem_IR, irsn: 'dailyboss_item01' });
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_DailyBoss });
    ShopUtil.reqDataAndCallback(Shop_DailyBoss);
  }
  _getBossDatas(): DailyBossEntry[] {
    const cfg = DailyBossCfg.ins();
    const entries = cfg.getDisplayBossIds().map((id) => {
      const unlock_lv = cfg.getUnlockLv(id);
      const pass = DungeonMgr.ins().isPersionalBossPass(id);
      // Within a group the lower unlock level has the lower weight. For a role of level 55, an
      // open boss of level 50 weighs 50, a beaten one of level 30 weighs 10,030, and a locked one
      // of level 60 weighs 100,060.
      const order = unlock_lv + (pass ? PASSED : 0) + (unlock_lv > RoleMgr.ins().getLv() ? LOCKED : 0);
      return { id, unlock_lv, sweep_lv: cfg.getSweepLv(id), pass, order };
    });
    // The index is given after sorting, so that it is the place in the shown list and not in the
    // table.
    return sortBy(entries, ({ order }) => order).map((entry, index) => ({ ...entry, index }));
  }

  protected override refresh(): void {
    this.entries.replaceAll(this._getBossDatas());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_DailyBoss]));
  }
  protected override regDots(): void {
    this.regDot(Badge.ShopDailyBoss, this.shopBtn);
  }
}
