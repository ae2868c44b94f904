import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { tapMeans } from '../../boot/tapMeans';
import { GuajiCfg } from '../../battle/GuajiCfg';
import { GuanqiaCfg } from '../../battle/GuanqiaCfg';
import { Func_FuliCashTree } from '../../ids/functions';
import { Item_Gold } from '../../ids/moneyItems';
import { NetMsg_BAG_onItemChange, NetMsg_COIN_EXCHANGE_CoinExchangeNty, NetMsg_COINEXCHANGE_CoinExchange } from '../../ids/netMessages';
import { Panel_FuliUI } from '../../ids/panels';
import { Privilege_CoinExchange } from '../../ids/privileges';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { RechargeVipCfg } from '../../shop/recharge/RechargeVipCfg';
import { VipPrivilegeCfg } from '../../shop/recharge/VipPrivilegeCfg';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { Tab_CashTree } from '../../shop/fuli/tabIds';
import { CalcEval } from '../../common/CalcEval';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { openPanel } from '../../common/openPanel';
import { CoinExchangeMgr } from './CoinExchangeMgr';

/** One exchange is worth so many rewards of the idle fight. */
const IDLE_REWARDS = 480;

/** Trades a ticket or gold for coins, as often a day as the VIP level allows. */
export class CoinExchangeUI extends PanelUILayer {
  readonly pskinName = 'coinExchangeUISkin';
  protected override readonly redrawsOn = [NetMsg_COIN_EXCHANGE_CoinExchangeNty, NetMsg_BAG_onItemChange];
  declare bgComp: BgComp;
  declare toMoneyTreeLabel: Label;
  declare exchangeBtn: Button;
  declare coinNumLabel: Label;
  declare costIconImg: Image;
  declare costNumLabel: Label;
  declare leftTimesLabel: Label;
  declare nextVipDescLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.toMoneyTreeLabel, () => this.toMoneyTree(), false);
    this.bindTap(this.exchangeBtn, () => this.exchange());
  }

  protected override refresh(): void {
    this.coinNumLabel.text = String(coinsOfOneExchange());
    this.refreshCost();
    this.refreshTimes();
  }
  private refreshTimes(): void {
    const vip = RoleMgr.ins().getVip();
    const limit = VipUtil.getPrivilegeParam(Privilege_CoinExchange);
    this.leftTimesLabel.text = SN.GS('剩余 NUM 次').replace('NUM', String(Math.max(limit - CoinExchangeMgr.ins().getTimes(), 0)));
    const more = VipPrivilegeCfg.ins().getPrivilegeParam(Privilege_CoinExchange, vip + 1) - limit;
    this.nextVipDescLabel.visible = vip < RechargeVipCfg.ins().getMaxVip();
    this.nextVipDescLabel.text = StrUtil.ins().GPS('VIPPARAM1每天可多购买PARAM2次', vip + 1, more);
  }
  private get ticketId(): number {
    return GlobalUtil.ins().getValue('coin_exchange_ticket_id');
  }
  private get tickets(): number {
    return BagMgr.ins().getItemCountByItemId(this.ticketId);
  }
  private refreshCost(): void {
    const { ticketId, tickets } = this;
    tapMeans(this.exchangeBtn, tickets > 0);
    this.costIconImg.source = BagCfg.ins().getMoneyIconUrl(tickets > 0 ? ticketId : Item_Gold);
    this.costNumLabel.text = tickets > 0 ? `${tickets}/1` : `x ${GlobalUtil.ins().getValue('coin_exchange_gold_cost')}`;
  }

  private exchange(): void {
    const { tickets } = this;
    const done = (): void => {
      this.refresh();
      tapMeans(this.exchangeBtn, tickets > 1); // the bag may be told later
    };
    this.requestOnce(NetMsg_COINEXCHANGE_CoinExchange, undefined, done);
  }
  private toMoneyTree(): void {
    if (FuncUtil.checkFuncOpen(Func_FuliCashTree)) openPanel(Panel_FuliUI, { tabType: Tab_CashTree });
  }
}

/** By the idle reward of the stage that the role has reached. */
function coinsOfOneExchange(): number {
  const stage = DungeonMgr.ins().getCurGuanQiaId();
  const cfg = GuanqiaCfg.ins();
  const rewardId = cfg.getNorGuanQiaRewardId(GuajiCfg.ins().getGuajiMineMonId(cfg.getMapId(stage)));
  const formula: string = SN.CNFVAL('normal_reward', rewardId, 'coin_formula') ?? '';
  const coins = CalcEval.complexEval(formula.replace('LV', String(cfg.getGuanqia1(stage))).replace('ring', String(cfg.getGuanqia2(stage))));
  return Number.isFinite(coins) ? Math.round(IDLE_REWARDS * coins) : 0;
}
