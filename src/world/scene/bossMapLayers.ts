/*
 * Defines boss maps that supply BossMapLayer with a manager, the fight type for each kind of
 * opponent, the local messages and the terms for reviving. SpecialMapLayer uses those terms: it
 * shows the manager's countdown when the role dies, and again when the push brings a newer one.
 * The Jindi map adds a second kind of opponent, the boss's owner, who is reached by selecting him
 * or by a local message.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import { sameId } from '../../engine/ids';
import { GuildBossMgr } from '../../guild/boss/GuildBossMgr';
import { EntityType_Monster, EntityType_Player } from '../../ids/entityTypes';
import * as Fight from '../../ids/fightTypes';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Revive_GuildBoss, Revive_JindiBoss, Revive_KuafuBoss, Revive_LingjieBoss } from '../../ids/reviveTypes';
import { JindiBossMgr } from '../../pve/mapBoss/JindiBossMgr';
import { KuafuBossMgr } from '../../pve/mapBoss/KuafuBossMgr';
import { LingjieBossMgr } from '../../pve/mapBoss/LingjieBossMgr';
import { BossMapLayer } from './BossMapLayer';
import type { Revival } from './SpecialMapLayer';

/**
 * Returns a function, so the price is looked up when somebody asks and not when the layer is
 * built.
 */
const price = (key: string) => (): number | undefined => GlobalUtil.ins().getPrice(key);

export class KuafuBossMapLayer extends BossMapLayer {
  protected readonly mgr = KuafuBossMgr.ins();
  protected readonly fights = { [EntityType_Monster]: Fight.FightType_KuafuBoss };
  protected readonly messages = {
    hideBoss: Local.LocalMsg_KUAFUBOSS_HideBossChange,
    hidePlayer: Local.LocalMsg_KUAFUBOSS_HidePlayerChange,
    cancelAutoRevive: Local.LocalMsg_KUAFUBOSS_CancelAutoRevive,
  };
  /**
   * Without a `duration`, a death shows what the manager's countdown says at that moment. If that
   * is still 0 and the push then brings 30, onReviveCountdown sends the death message again with
   * 30, provided the role is still dead.
   */
  override readonly revival: Revival = {
    type: Revive_KuafuBoss,
    cost: price('kuafu_boss_revive_cost'),
    request: Net.NetMsg_KUAFUBOSS_KFBossRevive,
    countdown: () => this.mgr.getReviveCountdown(),
    countdownPush: Net.NetMsg_KUAFUBOSS_onKFBossInfoNty,
  };
}

export class GuildBossMapLayer extends BossMapLayer {
  protected readonly mgr = GuildBossMgr.ins();
  protected readonly fights = { [EntityType_Monster]: Fight.FightType_GuildBoss };
  protected readonly messages = {
    hideBoss: Local.LocalMsg_GUILDBOSS_HideBossChange,
    hidePlayer: Local.LocalMsg_GUILDBOSS_HidePlayerChange,
  };
  override readonly revival: Revival = {
    type: Revive_GuildBoss,
    cost: price('guild_boss_revive_cost'),
    request: Net.NetMsg_GUILDBOSS_GuildBossRevive,
    countdown: () => this.mgr.getReviveCountdown(),
    countdownPush: Net.NetMsg_GUILDBOSS_onGuildBossInfoNty,
  };
  /**
   * SpecialMapLayer answers true for its maps, so this one has to say no itself.
   */
  override isKuafuMap(): boolean {
    return false;
  }
}

export class LingjieBossMapLayer extends BossMapLayer {
  protected readonly mgr = LingjieBossMgr.ins();
  protected readonly fights = { [EntityType_Monster]: Fight.FightType_LingjieBoss };
  protected readonly messages = {
    hideBoss: Local.LocalMsg_LINGJIEBOSS_HideBossChange,
    hidePlayer: Local.LocalMsg_LINGJIEBOSS_HidePlayerChange,
  };
  override readonly revival: Revival = {
    type: Revive_LingjieBoss,
    cost: price('lingjie_boss_revive_cost'),
    request: Net.NetMsg_LINGJIEBOSS_LingjieBossRevive,
    countdown: () => this.mgr.getReviveCountdown(),
    countdownPush: Net.NetMsg_LINGJIEBOSS_onLingjieBossPersonalInfoNty,
  };
}

/** Whoever owns the boss can be challenged for it. */
export class JindiBossMapLayer extends BossMapLayer {
  protected readonly mgr = JindiBossMgr.ins();
  /**
   * Any fight type but 0 makes SpecialMapLayer take the team's members from that type's manager.
   */
  protected override readonly _fight_type = Fight.FightType_JindiBoss46;
  /**
   * The kind of the target picks the fight: the boss leads to one type, its owner to the other.
   */
  protected readonly fights = {
    [EntityType_Monster]: Fight.FightType_JindiBoss46,
    [EntityType_Player]: Fight.FightType_JindiBoss47,
  };
  protected readonly messages = {
    hideBoss: Local.LocalMsg_JINDIBOSS_HideBossChange,
    hidePlayer: Local.LocalMsg_JINDIBOSS_HidePlayerChange,
  };
  override readonly revival: Revival = {
    type: Revive_JindiBoss,
    cost: price('jindi_boss_revive_cost'),
    request: Net.NetMsg_JINDIBOSS_JindiBossRevive,
    countdown: () => this.mgr.getReviveCountdown(),
    countdownPush: Net.NetMsg_JINDIBOSS_onJindiBossPersonalInfoNty,
  };

  protected override regLocalMsgListener(): void {
    super.regLocalMsgListener();
    this.addLocalMsgListener(Local.LocalMsg_JINDIBOSS_ChallengeOwner, ({ entity_id }) => this.challengeOwner(entity_id));
  }
  private challengeOwner(roleId: number): void {
    // The own role may be the owner and can't challenge itself. A role that isn't found on the map
    // counts as somebody else.
    if (!this.getPlayer(roleId)?.mainPlayer) this.walkTo(EntityType_Player, roleId);
  }
  protected override selectOpponent(entityType: number, entityId: number): void {
    // Selecting a player who doesn't own the boss does nothing, not even set a target. The owner
    // is asked for at each selection, since he can change during the fight.
    if (entityType === EntityType_Monster || sameId(entityId, this.mgr.getOwnerRoleId())) super.selectOpponent(entityType, entityId);
  }
}
