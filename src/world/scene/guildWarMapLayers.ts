/*
 * Holds the maps of the guild war, with a common base for teams, reviving and telling friends by
 * their guild id. The first map looks after its own monsters: it compares them with GuildWarMgr on
 * loading and at each cooldown push, then creates or removes them. The second only names its
 * fights. The third sets up one collection, which opens a panel when selected and isn't walked to.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import { openPanel } from '../../common/openPanel';
import { sameId } from '../../engine/ids';
import { GuildMgr } from '../../guild/GuildMgr';
import { GuildWarCfg } from '../../guild/war/GuildWarCfg';
import { GuildWarMgr } from '../../guild/war/GuildWarMgr';
import { EntityType_Collection, EntityType_Monster, EntityType_Player } from '../../ids/entityTypes';
import * as Fight from '../../ids/fightTypes';
import { LocalMsg_GUILDWAR_GotoMonster } from '../../ids/localMessages';
import { NetMsg_GUILDWAR_onGuildWarMonsterCdNty, NetMsg_GUILDWAR_Revive } from '../../ids/netMessages';
import { Panel_GuildWarShendingUI } from '../../ids/panels';
import { Revive_GuildWar } from '../../ids/reviveTypes';
import { keepStatics } from '../../platform/single';
import { Collection } from '../actor/Collection';
import { Monster } from '../actor/Monster';
import type { Player } from '../actor/Player';
import { FightMapLayer } from './FightMapLayer';
import type { Revival } from './SpecialMapLayer';

/** Guilds fight each other in teams; who is not of the own guild has a red name. */
abstract class GuildWarMapLayer extends FightMapLayer {
  protected override readonly _fight_type = Fight.FightType_GuildWar3Team;
  override readonly revival: Revival = {
    type: Revive_GuildWar,
    // The price depends on how often the role has revived so far, so it is worked out at each
    // call.
    cost: () => GuildWarCfg.ins().getNextReviveCost(GuildWarMgr.ins().getReviveCount()),
    request: NetMsg_GUILDWAR_Revive,
    countdown: () => GuildWarMgr.ins().getReviveCountdown(),
    // Used at the moment of death, so no push has to bring the countdown. A role that enters while
    // dead gets its remaining time from `countdown` instead.
    duration: () => GlobalUtil.ins().getValue('guildwar_revive_cd'),
  };

  override isDiffGuildDiffNameCol(): boolean {
    return true;
  }
  protected override isFriend(player: Player): boolean {
    return sameId(player.getGuildId(), GuildMgr.ins().getGuildId());
  }
}

/** Four monsters that come back, each at its place. */
export class GuildWar1MapLayer extends GuildWarMapLayer {
  protected readonly fights = { [EntityType_Monster]: Fight.FightType_GuildWar22, [EntityType_Player]: Fight.FightType_GuildWar25 };

  override loadMap(mapId: number): void {
    super.loadMap(mapId);
    // Without this, monsters that are already alive would be missing until the next cooldown push.
    this.refreshMonsters();
  }
  protected override regNetMsgHdlr(): void {
    super.regNetMsgHdlr();
    this.addNetMsgHdlr(NetMsg_GUILDWAR_onGuildWarMonsterCdNty, () => this.refreshMonsters());
  }
  protected override regLocalMsgListener(): void {
    super.regLocalMsgListener();
    this.addLocalMsgListener(LocalMsg_GUILDWAR_GotoMonster, ({ entity_id }) => this.walkTo(EntityType_Monster, entity_id));
  }
  /** Their numbers are their ids. */
  private refreshMonsters(): void {
    const cfg = GuildWarCfg.ins();
    for (const id of cfg.getMonsterIds()) {
      // Ids count from 1 but the manager's list from 0, so monster 1 is asked for as 0.
      const lives = GuildWarMgr.ins().isMonsterLive(id - 1);
      const pos = cfg.getMonsterPos(id);
      // Can run at any time and as often as needed: a living monster that is already there is
      // kept, not built again, and one without a configured position is left out.
      if (!lives) this.removeMonster(id);
      else if (pos && !this.getMonster(id)) this.createMonster(id, Monster.genData(id, cfg.getMonsterId(id), this._map_id, ...pos, true));
    }
  }
}

/** The dragon boss. */
export class GuildWar2MapLayer extends GuildWarMapLayer {
  protected readonly fights = { [EntityType_Monster]: Fight.FightType_GuildWar23, [EntityType_Player]: Fight.FightType_GuildWar25 };
}

const SUMMIT = 1;
const SUMMIT_LOOK = 1003;

/** The summit, and those who hold it. */
export class GuildWar3MapLayer extends GuildWarMapLayer {
  /** The finger has pointed at the summit once since the client started. */
  static HAS_SHOW_FINGER_GUIDE = false;
  /**
   * There is no entry for monsters, as only players are fought here.
   */
  protected readonly fights = { [EntityType_Player]: Fight.FightType_GuildWar25 };

  override loadMap(mapId: number): void {
    super.loadMap(mapId);
    this.createShending();
  }
  createShending(): void {
    const [x, y] = ['x', 'y'].map((axis) => GlobalUtil.ins().getValue(`guidwar_shending_position_${axis}`));
    const summit = this.createCollection(SUMMIT, Collection.genData(SUMMIT, SUMMIT_LOOK, this._map_id, x, y));
    // The summit is built at each load, the finger only the first time. The flag is static because
    // a new layer is made for a later visit.
    if (GuildWar3MapLayer.HAS_SHOW_FINGER_GUIDE) return;
    GuildWar3MapLayer.HAS_SHOW_FINGER_GUIDE = true;
    summit.createGuideFinger();
  }
  /**
   * Sets the target but starts no walk; the panel takes over from here.
   */
  protected override selectCollection(id: number): void {
    this.setTarEntity(EntityType_Collection, id);
    openPanel(Panel_GuildWarShendingUI);
  }
  /**
   * Reaching the summit starts no collecting.
   */
  protected override reachCollection(): void {}
}
keepStatics(GuildWar3MapLayer);
