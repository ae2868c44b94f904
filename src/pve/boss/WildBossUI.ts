/*
 * Shows one wild boss and lets the role fight it or buy another challenge. The panel keeps no copy
 * of the boss: each of the three refresh methods reads the managers again, one for the boss, one
 * for its owner and one for the challenges. Messages redraw all three, while the clock redraws
 * only the owner part and a regained challenge only the last. A tap on either challenge button
 * goes through the same checks before the battle is requested.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import { MonsterCfg } from '../../battle/MonsterCfg';
import { MonsterUtil } from '../../battle/MonsterUtil';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { rewardStrip } from '../../common/item/rewardStrip';
import { toMinuteTimeStr, toTimeStr } from '../../common/timeTexts';
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import { followLabel } from '../../common/uiLayout';
import { FightType_WildBoss } from '../../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_WILDBOSS_CntRecover } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import type { Button, Group, Image, Label, ProgressBar, Scroller } from '../../platform/ui/controls';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { type Sale, sellWhile } from '../../shop/pay';
import { showBossModel } from '../BossRow';
import { BossUtil } from './BossUtil';
import { WildBossCfg } from './WildBossCfg';
import { WildBoss_Escaped, WildBoss_Occupied, WildBoss_Owned, WildBossMgr } from './WildBossMgr';

const OWNER_COLOR = 0x11b800;
const NOBODY_COLOR = 0x864c00;
/**
 * A function, so that the setting is read when it is needed and not while the module loads.
 */
const consumeItem = (): number => GlobalUtil.ins().getValue('wild_boss_consume_item');

/** What a boss is doing, as a string key; gone bosses are told in red. */
const stateTexts: Readonly<Record<number, string>> = { [WildBoss_Owned]: 'wildboss_ownered', [WildBoss_Escaped]: 'wildboss_escaped' };

/** A wild boss: who holds it, what it has left, and what a fight costs. */
export class WildBossUI extends PanelUILayer<{ bossId: number }> {
  readonly pskinName = 'wildBossUISkin';
  /**
   * The bag is among these because the cost label shows how many items the role owns.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_WILDBOSS_onWildBossNty,
    Net.NetMsg_WILDBOSS_onWildBossStatusNty,
    Net.NetMsg_WILDBOSS_onWildBossBriefInfoNty,
    Net.NetMsg_WILDBOSS_onWildBossOwnerChangeNty,
    Net.NetMsg_DRAGONDUNGEON_BuyDungeonChallenge,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare hpBar: ProgressBar;
  declare hpLabel: Label;
  declare escapeTimeLabel: Label;
  declare stateLabel: Label;
  declare headImg: Image;
  declare ownerLabel: Label;
  declare occupyLabel: Label;
  declare rewardScroller1: Scroller;
  declare rewardScroller2: Scroller;
  declare costGrp: Group;
  declare costLabel: Label;
  declare addBtn: Button;
  declare challengeBtn: Button;
  declare buyBtn: Button;
  declare freeGrp: Group;
  declare cntLabel: Label;
  declare freeChallengeBtn: Button;
  private readonly cfg = WildBossCfg.ins();
  private readonly mgr = WildBossMgr.ins();

  /**
   * Looked up on each use, because the manager replaces an entry when the boss changes and a kept
   * one would grow stale. It is undefined for a boss that the manager does not know.
   */
  private get info(): Messages['WildBossInfo'] | undefined {
    return this.mgr.getWildBossInfo(this.data.bossId);
  }
  protected override initCommon(): void {
    const { cfg } = this;
    const { bossId } = this.data;
    this.bindFrame(this.bgComp);
    this.nameLabel.text = cfg.getName(bossId);
    this.lvLabel.text = cfg.getUnlockLv(bossId) + SN.GS('ji');
    showBossModel(this.mcGrp, MonsterCfg.ins().getResKey(cfg.getMonsterId(bossId)));
    // The first award goes to the first scroller (`i` is 0), the second to the other.
    [cfg.getAward1(bossId), cfg.getAward2(bossId)].forEach((rewards, i) =>
      rewardStrip(this[i ? 'rewardScroller2' : 'rewardScroller1'], rewards, { irsn: 'reward_item04', gap: 10, centre: [5, 84, 10] }),
    );
    this.bindTap(this.ownerLabel, () => this.info && RoleDetailUI.doOpenOther(this.info.ownerId));
    // The paid and the free group each have a button, but the handler is the same.
    for (const button of [this.challengeBtn, this.freeChallengeBtn]) this.bindTap(button, () => this.onChallengeBtnTab());
    this.bindTap(this.buyBtn, () => this.onInCDBtnTab());
    this.bindTap(this.addBtn, () => ShopUtil.openItemSrcOrBuyUI(consumeItem(), 1));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_WILDBOSS_CntRecover, () => this.refreshChallengeGrp());
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_WildBoss]));
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // The hold on the boss is the part that counts down in seconds, so the rest can wait for a
    // message.
    this.refreshOwnerGrp();
  }

  protected override refresh(): void {
    this.refreshBossGrp();
    this.refreshOwnerGrp();
    this.refreshChallengeGrp();
  }
  private refreshBossGrp(): void {
    const { hp = 0, wildBossState = 0 } = this.info ?? {};
    // The full health is worked out here from the monster and the role's own level; the boss info
    // supplies only what is left.
    const maxHp = MonsterUtil.ins().genBaseAttrs(this.cfg.getMonsterId(this.data.bossId), [RoleMgr.ins().getLv()], 1).hp;
    // At least 1, since the percentage below divides by it.
    this.hpBar.maximum = Math.max(maxHp, 1);
    // A killed boss shows an empty bar whatever health its info still holds.
    this.hpBar.value = wildBossState === WildBoss_Owned ? 0 : Math.max(hp, 0);
    // Rounded up, so that a boss with a little health left never reads 0%: 50 of 20,000 is 0.25
    // and shows as 1%.
    this.hpLabel.text = `${Math.ceil((this.hpBar.value * 100) / this.hpBar.maximum)}%`;
    this.escapeTimeLabel.text = toTimeStr(...BossUtil.getWildBossEscapeTime());
    // Undefined for a boss that is still there, occupied or not, which gives the green default
    // text.
    const gone = stateTexts[wildBossState];
    this.stateLabel.text = SN.GS(gone ?? 'wildboss_refreshed');
    this.stateLabel.textColor = gone ? RED_COLOR1 : GREEN_COLOR1;
  }
  private refreshOwnerGrp(): void {
    // Without info the defaults describe a boss that nobody holds.
    const { ownerId = 0, ownerName = '', ownerCarrer = 0, occupyTick = 0, wildBossState = 0 } = this.info ?? {};
    const isOwned = ownerId > 0;
    this.ownerLabel.text = isOwned ? ownerName : SN.GS('wu');
    this.ownerLabel.textColor = isOwned ? OWNER_COLOR : NOBODY_COLOR;
    // Only a real owner can be tapped, which opens that role's details.
    this.ownerLabel.underline = this.ownerLabel.touchEnabled = isOwned;
    this.headImg.source = isOwned && ownerCarrer > 0 ? RoleCfg.ins().getHeadUrlByProfession(ownerCarrer) : '';
    // Whole seconds, never below 0: a tick of 130 at server time 100.6 gives 29. In the last
    // second this is already 0 and the label hides.
    const seconds = Math.max(Math.floor(occupyTick - NetTimer.ins().getServerTime()), 0);
    this.occupyLabel.visible = wildBossState === WildBoss_Occupied && seconds > 0;
    this.occupyLabel.text = `(${seconds}s)`;
    // Comes after the name is set, as the label's place depends on it.
    followLabel(this.ownerLabel, this.occupyLabel);
  }
  /**
   * `need` picks the group with the item cost or the free one, while `left` decides between
   * fighting and buying. With 7 items in the bag and 2 needed the cost reads 7/2.
   */
  private refreshChallengeGrp(): void {
    const need = this.cfg.getConsume(this.data.bossId);
    const left = this.mgr.getCurrentAvaiableCount();
    this.costGrp.visible = need > 0;
    this.freeGrp.visible = !need;
    this.costLabel.text = `${BagMgr.ins().getItemCountByItemId(consumeItem())}/${need}`;
    this.cntLabel.text = String(left);
    this.challengeBtn.visible = left > 0;
    this.buyBtn.visible = left <= 0;
  }

  private onChallengeBtnTab(): void {
    // The checks run from the boss to the role: an unknown boss is ignored, then an escaped or
    // killed one is refused with a message, and last comes a role that holds another boss.
    const { info } = this;
    if (!info) return;
    if (info.wildBossState === WildBoss_Escaped) return SN.AMTK('wildboss_already_escaped');
    if (info.wildBossState === WildBoss_Owned) return SN.AMTK('wildboss_already_ownered');
    const held = this.mgr.getOccupingBossId();
    // `held` is -1 when the role holds nothing. Holding this very boss is no obstacle, so the role
    // may go back to it.
    if (held > 0 && held !== info.bossId) return SN.AMT(SN.GS('wildboss_has_occuping_boss').replace('NAME', this.cfg.getName(held)));
    BattleUtil.challengeByHand(FightType_WildBoss, info.bossId);
  }
  private onInCDBtnTab(): void {
    // Measured once at the tap; the offer quotes this wait even if its text is built again later.
    const wait = Math.max(Math.floor(this.mgr.getRecoveryTick() - NetTimer.ins().getServerTime()), 0);
    sellWhile(this, () => this.nextChallenge(wait));
  }
  /** Offers the next challenge for gold; without that it comes by itself after `wait` seconds. */
  private nextChallenge(wait: number): Sale | void {
    // No offer is made once a challenge is there, for instance one that came back in the meantime.
    if (this.mgr.getCurrentAvaiableCount() > 0) return;
    const price = GlobalUtil.ins().getPrice('wild_boss_reset_cd_gold');
    const ask = SN.GS('wildboss_buy_challenge_cnt')
      .replace('GOLD', String(price ?? ''))
      .replace('TIME', toMinuteTimeStr(wait));
    // The request names the fight type, which tells for which kind of fight the challenge is
    // bought.
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_DRAGONDUNGEON_BuyDungeonChallenge, { fightType: FightType_WildBoss }) };
  }
}
