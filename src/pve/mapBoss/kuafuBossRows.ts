import { SN } from '../../boot/SN';
import { REWARD_COLORS } from '../../common/rank/place';
import { DescRewardRow } from '../DescRewardRow';
import { KuafuBossCfg } from './KuafuBossCfg';

/** "4" or "4-10": the places of a row of rewards, which begin behind those of the row before. */
function placesOf(ids: readonly number[], id: number): string {
  const first = (ids[ids.indexOf(id) - 1] ?? 0) + 1;
  return first === id ? String(id) : `${first}-${id}`;
}

/** What places in the ranking of the roles win. */
export class KuafuBossRankRewardItem_IR extends DescRewardRow<number> {
  override dataChanged(): void {
    const cfg = KuafuBossCfg.ins();
    const id = this.data;
    const ids = cfg.getPersonalRankRewardIds();
    const places = ids[0] === 1 || id !== ids[0] ? ` ${placesOf(ids, id)} ` : '';
    this.descLabel.text = SN.GS('kuafuboss_self_hurt_rank_reward').replace('NUM', places);
    this.showRewards(cfg.getPersonalRankRewardById(id));
  }
}

const FONT_SIZE = 22;
/** Rewards for no place, by their row. */
const special: Readonly<Record<number, string>> = {
  [KuafuBossCfg.BREAK_SHIELD]: 'kuafuboss_rewardpreview_tip1',
  [KuafuBossCfg.LAST_HIT]: 'kuafuboss_rewardpreview_tip2',
};

/** What places in the ranking of the guilds win, and what the broken shield and the final blow bring. */
export class KuafuBossPreviewRewardItem1_IR extends DescRewardRow<number> {
  override dataChanged(): void {
    const cfg = KuafuBossCfg.ins();
    const id = this.data;
    const key = special[id];
    if (key) this.descLabel.size = FONT_SIZE;
    this.descLabel.text = key ? SN.GS(key) : SN.GS('di') + placesOf(cfg.getGuildRankRewardIds(), id) + SN.GS('ming');
    this.descLabel.textColor = REWARD_COLORS[id - 1] ?? REWARD_COLORS[3];
    this.showRewards(cfg.getGuildRankRewardById(id));
  }
}
