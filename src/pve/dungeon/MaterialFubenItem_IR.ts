import { Cost_AutoBuyGold } from '../../ids/costs';
import { FightType_MaterialFuben } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_DungeonCleanout } from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { payGold } from '../../shop/pay';
import { FightItem_IR, type FightLook } from '../FightItem_IR';
import { MaterialFubenCfg } from './MaterialFubenCfg';

/** A material dungeon. The first run of a day is free, others are swept for gold. */
export class MaterialFubenItem_IR extends FightItem_IR {
  declare buyGrp: Group;
  declare buyBtn: Button;
  declare costLabel: Label;
  /** On each dungeon that still has its free run, as the badge of the tab counts them. */
  declare dotImg: Image;
  protected readonly fightType = FightType_MaterialFuben;

  protected look(id: number): FightLook {
    const cfg = MaterialFubenCfg.ins();
    return { name: cfg.getName(id), title: cfg.getArtTitleUrl(id), rewards: cfg.getDisplayReward(id) };
  }
  private get cost(): number | undefined {
    return MaterialFubenCfg.ins().getBuyGoldCost(this.data.id);
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.buyBtn, () => this.buy(this.data.id));
  }
  private buy(param1: number): void {
    payGold(this.cost, () => this.requestOnce(NetMsg_DUNGEON_DungeonCleanout, { fightType: this.fightType, param1, costType: Cost_AutoBuyGold }));
  }
  override dataChanged(): void {
    super.dataChanged();
    this.dotImg.visible = this.challengeBtn.visible;
    this.buyGrp.visible = this.data.pass && this.cost !== undefined;
    this.costLabel.text = String(this.cost ?? '');
  }
}
