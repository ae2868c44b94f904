/*
 * Draws the band of the battle display that shows a boss with its hurt ranking, a town wall or a
 * row of stars, picked by fight type. The battle start decides which groups are visible and gives
 * them their first values; a round start then redraws the wall or the stars, while boss HP and
 * ranking follow local messages. Nothing is remembered here but the display itself: the numbers
 * are read again at each redraw. Boss and wall share one group and one HP bar.
 */
import { lettering } from '../../common/picture';
import * as UIUtil from '../../common/UIUtil';
import { FightType_BLCX, FightType_LongWang } from '../../ids/fightTypes';
import { LocalMsg_Battle_RefreshBossHp, LocalMsg_Battle_RefreshBossHurtRank } from '../../ids/localMessages';
import type { ProgressBar } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { fightRules } from '../fightRules';
import { FightTypeCfg } from '../FightTypeCfg';
import { BattleStatistics } from '../stage/BattleStatistics';
import { RANKED_FIGHTS } from '../stage/fightKinds';
import type { BattleHudParts } from './BattleHudParts';

/**
 * Each number is the suffix of a label's name and, less one, the index in the ranking. The literal
 * types let the names built from it be checked against the fields of the display.
 */
const ROWS = [1, 2, 3, 4, 5] as const;
/** What a round takes off the star bar. */
const STAR_BAR_STEP = 10;
/** A star goes out after so many rounds. */
const STARS = [
  ['starImg1', 4],
  ['starImg2', 4],
  ['starImg3', 4],
  ['starImg4', 7],
  ['starImg5', 7],
  ['starImg6', 10],
] as const;

/** The boss and who hurts it most, the wall of a town, or the stars that a quick win brings. */
export class BossBand {
  constructor(private readonly hud: BattleHudParts) {}
  init(): void {
    // The fight type is tested at each message, since the listener outlives one battle. Outside
    // ranked fights the bar may hold the HP of a wall, which the boss's numbers would overwrite.
    this.hud.addLocalMsgListener(LocalMsg_Battle_RefreshBossHp, () => this.isRanked && this.refreshBossHpBar());
    this.hud.addLocalMsgListener(LocalMsg_Battle_RefreshBossHurtRank, () => this.isRanked && this.refreshRankGrp());
  }
  private get isRanked(): boolean {
    return RANKED_FIGHTS.includes(this.hud.fight_type);
  }

  onBattleStart(round: number): void {
    const { rankGrp, bossGrp, starGrp, bossImg, townNameImg, fight_type } = this.hud;
    rankGrp.visible = bossGrp.visible = bossImg.visible = this.isRanked;
    // The wall's name stays hidden until a round start brings the limit of rounds that refreshWall
    // needs.
    townNameImg.visible = false;
    starGrp.visible = fight_type === FightType_LongWang;
    if (starGrp.visible) this.refreshStarGrp(round);
    if (!this.isRanked) return;
    this.refreshBossHpBar();
    this.refreshRankGrp();
  }
  onStartRound(round: number, maxRound: number): void {
    if (this.hud.fight_type === FightType_BLCX) this.refreshWall(maxRound);
    if (this.hud.fight_type === FightType_LongWang) this.refreshStarGrp(round);
  }

  private refreshBossHpBar(): void {
    fill(this.hud.bossHpBar, BattleStatistics.ins().getBossHp(), BattleStatistics.ins().getBossMaxHp());
  }
  private refreshRankGrp(): void {
    const { hud } = this;
    for (const row of ROWS) {
      const info = BattleStatistics.ins().getHurtRankInfoByIndex(row - 1);
      // A place that nobody holds is blanked, or a name from the battle before would stay.
      hud[`rankNameLabel${row}`].text = info ? `${row}.${info.name}` : '';
      hud[`rankHurtLabel${row}`].text = info ? UIUtil.getValueStr(info.hurt) : '';
    }
    // A kind of fight may supply its own figures; without that rule, or when it gives nothing, the
    // battle's statistics count.
    const { hurt, rank } = fightRules(hud.fight_type).ownHurt?.() ?? ownHurt();
    hud.selfHurtLabel.text = hurt;
    hud.selfRankLabel.text = String(rank);
  }

  private refreshStarGrp(round: number): void {
    const maxRound = FightTypeCfg.ins().getMaxRound(FightType_LongWang);
    // With a limit of 10, round 3 fills 70 of 100. The star comparison is strict: the first three
    // change in round 5, not in round 4.
    fill(this.hud.starBar, STAR_BAR_STEP * (maxRound - round), STAR_BAR_STEP * maxRound);
    for (const [star, rounds] of STARS) this.hud[star].source = round > rounds ? '02tiaozhanxingji1' : '02tiaozhanxingji';
  }

  /** Fights between players have another limit of rounds, and no wall. */
  private refreshWall(maxRound: number): void {
    const { bossGrp, townNameImg, bossImg } = this.hud;
    const wall = maxRound === FightTypeCfg.ins().getMaxRound(FightType_BLCX) ? fightRules(FightType_BLCX).wall?.() : undefined;
    bossImg.visible = false;
    // Set again each round, as the same group shows the boss in other fights.
    bossGrp.visible = townNameImg.visible = !!wall;
    if (!wall) return;
    townNameImg.source = lettering(wall.picture);
    fill(this.hud.bossHpBar, wall.hp, wall.maxHp);
  }
}

const ownHurt = (): { hurt: string; rank: number } => ({
  hurt: String(BattleStatistics.ins().getSelfHurt()),
  rank: BattleStatistics.ins().getSelfHurtRank(),
});
function fill(bar: ProgressBar, value: number, maximum: number): void {
  withProps(bar, { minimum: 0, maximum, value });
}
