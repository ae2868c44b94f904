/*
 * Shows the roles that hold the summit and starts a fight against them. Each holders push redraws
 * the strip from GuildWarMgr, and the button checks the same list before it challenges.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { rewardStrip } from '../../common/item/rewardStrip';
import { fillRole, serverName } from '../../common/rank/person';
import { sameId } from '../../engine/ids';
import { FightType_GuildWar24 } from '../../ids/fightTypes';
import type { Messages } from '../../ids/messages';
import { NetMsg_GUILDWAR_onGuildWarShenDingInfoNty } from '../../ids/netMessages';
import { type Button, type Image, ItemRenderer, type Label, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { GuildWarMgr } from './GuildWarMgr';

/**
 * Width and gap go to the strip for centring: three cells take 3 × 176 + 2 × 3 = 534. They have to
 * match the skin of the row.
 */
const ROLE_ITEM_W = 176;
const ROLE_ITEM_GAP = 3;
const VISIBLE = 3;
const SUMMIT = 1;

/** Who holds the summit, and the challenge to them. */
export class GuildWarShendingUI extends PanelUILayer {
  readonly pskinName = 'guildWarShendingUISkin';
  protected override readonly redrawsOn = [NetMsg_GUILDWAR_onGuildWarShenDingInfoNty];
  declare bgComp: BgComp;
  declare roleScroller: Scroller;
  declare battleBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.battleBtn, () => this.onBattleBtnTab());
  }
  protected override refresh(): void {
    rewardStrip(this.roleScroller, GuildWarMgr.ins().getShendingUserInfos(), {
      ir: GuildWarRoleItem_IR,
      irsn: 'guildwar_role_item01',
      gap: ROLE_ITEM_GAP,
      centre: [VISIBLE, ROLE_ITEM_W, ROLE_ITEM_GAP],
    });
  }
  private onBattleBtnTab(): void {
    const own = RoleMgr.ins().getRoleId();
    // A role that is among the holders gets a tip instead of a fight. Ids are compared with
    // sameId, not with ===.
    if (
      GuildWarMgr.ins()
        .getShendingUserInfos()
        .some(({ id }) => sameId(id, own))
    )
      return SN.AMTK('guild_war_shending_tip');
    // Reached only by a role that holds no place; the panel closes before the challenge starts.
    this.close();
    BattleUtil.challengeByHand(FightType_GuildWar24, SUMMIT, null);
  }
}

export class GuildWarRoleItem_IR extends ItemRenderer<Messages['GuildWarHolder']> {
  declare hpBar: ProgressBar;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare headImg: Image;

  override dataChanged(): void {
    const { id, name, lv, hp, maxHp, fighting: fc, career } = this.data;
    // The bar takes a percentage: 30 of 120 gives 25. Without the test, a maxHp of 0 would divide
    // 0 by 0 and give NaN.
    this.hpBar.value = maxHp > 0 ? (hp / maxHp) * 100 : 0;
    // The row sets only the bar itself and hands its other parts to fillRole, which is why it
    // passes this; fighting is renamed to the fc expected there.
    fillRole(this, { name: serverName(name, id), lv, fc, career }, { lv: 'Lv.', fc: 'digits' });
  }
}
