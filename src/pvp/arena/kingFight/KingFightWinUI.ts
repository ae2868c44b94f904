/*
 * Shows the result of a fight: rewards, win or loss, and an animated change of the standing. The
 * standing before and after comes from the numbered extras of the gain notice; without them the
 * badge and stars are hidden and the rewards move up. Otherwise the badge and the stars run on
 * separate timers that start together and are matched to each other, so a delay changed in one
 * must be checked against the other. The rewards are announced when the panel is left.
 */
import type { GainTipsNty } from '../../../battle/battleRecord';
import { BattleReward2RewardList } from '../../../battle/battleRewards';
import { BattleResultUI } from '../../../battle/ui/BattleResultUI';
import { CommonRewardItem3_IR } from '../../../common/item/CommonRewardItem3_IR';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { lettering } from '../../../common/picture';
import { addParticleToGrp } from '../../../common/uiEffect';
import { refreshKingFightStarComp, refreshKingFightStarComp1 } from '../../../common/uiStars';
import { Sound_RewardPanel } from '../../../ids/sounds';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import { GainTipsNty2Reward, onNotifyReward } from '../../../role/GainReward';
import { KingFightCfg } from './KingFightCfg';
import { KingFightUtil } from './KingFightUtil';
import { showStanding, starsOf, type StandingParts } from './standing';

interface KingFightResult {
  fightType: number;
  param1?: number;
  win: boolean;
  gainTipsNty?: GainTipsNty | null;
}
/** A number before and after the fight. */
type Change = readonly [before: number, after: number];
interface StandingChange {
  segment: Change;
  grade: Change;
  star: Change;
}
const looks = {
  won: { light: 'resource/ui/bg/guang1.png', title: 'tiaozhanchenggong', titleBg: 'jiesuan4', side: 'jiesuan1' },
  lost: { light: 'resource/ui/bg/guang2.png', title: 'tiaozhanshibai', titleBg: 'jiesuan3', side: 'jiesuan2' },
};
const Star_Won = 'UI_123';
const Star_Lost = 'UI_124';
const Segment_Won = 'UI_125';
const Segment_Lost = 'UI_126';
/** Milliseconds: the last star of a grade is won before the next grade shows, and delays the badge. */
const FILLS_ROW = 800;
const DELAYS_BADGE = 500;
/** Pixels from the left edge of a star to its middle. */
const STAR_MIDDLE = 16;
/** The notice's key of the fights that were won in a row. */
const Key_Winning = 7;

/** How a fight for a standing ended: its rewards, and the stars, the grade and the segment that it has changed. */
export class KingFightWinUI extends BattleResultUI<KingFightResult> implements StandingParts {
  readonly pskinName = 'kingFightWinUISkin';
  declare closeBtn: Button;
  declare lightImg: Image;
  declare titleBgImg: Image;
  declare titleImg: Image;
  declare sideImg1: Image;
  declare sideImg2: Image;
  declare winStarGrp: Group;
  declare failLabel: Label;
  /** The badge of the segment. */
  declare lvGrp: Group;
  declare lvBgImg: Image;
  declare lvImg: Image;
  declare lvNameImg: Image;
  declare gradeImg: Image;
  declare starComp: Group;
  declare windowImg: Image;
  /** The rewards, and the button below them. */
  declare rewardGrp: Group;
  declare rewardScroller: Scroller;
  protected override readonly exitKey = 'battle_result_draw_reward';
  protected override readonly openSound = Sound_RewardPanel;
  /**
   * Worked out while the object is built, so the base class must have set the data by then. It is
   * undefined when the fight brought no notice.
   */
  private readonly reward = this.data.gainTipsNty ? GainTipsNty2Reward(this.data.gainTipsNty) : undefined;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.closeBtn, () => this.leave());
    this.showRewards();
    this.showOutcome();
    const change = changeIn(this.reward?.extraKvs);
    this.lvGrp.visible = this.starComp.visible = !!change;
    if (!change) return this.closeGap();
    this.showSegment(change);
    this.playStars(change);
  }
  /** Moves the rewards up where no standing is shown. */
  private closeGap(): void {
    // The gap reaches from the top of the badge to the bottom of the stars. With the badge at 100
    // and stars at 180 that are 30 high, it is 110. It is subtracted from the present values, so
    // this may run only once for a panel.
    const gap = this.starComp.y + this.starComp.height - this.lvGrp.y;
    this.rewardGrp.y -= gap;
    this.windowImg.height -= gap;
  }
  /** Bound gold and points are told as tips only. */
  private showRewards(): void {
    // The fields are blanked in a copy, because the whole reward is still needed for the notice on
    // leaving.
    const listed = this.reward && { ...this.reward, goldBind: 0, guildContribute: 0, attr_type_reward: [] };
    const rewards = listed ? BattleReward2RewardList(listed) : [];
    rewardStrip(this.rewardScroller, rewards, { ir: CommonRewardItem3_IR, irsn: 'reward_item30', gap: 16, centre: [3, 104, 0] });
  }
  private showOutcome(): void {
    const { light, title, titleBg, side } = this.data.win ? looks.won : looks.lost;
    this.lightImg.source = light;
    this.titleImg.source = lettering(title);
    this.titleBgImg.source = titleBg;
    this.sideImg1.source = this.sideImg2.source = side;
    const winning = this.reward?.extraKvs[Key_Winning] ?? 0;
    this.winStarGrp.visible = this.data.win && winning > 0;
    refreshKingFightStarComp1(this.winStarGrp, winning);
    this.failLabel.visible = !this.data.win;
  }

  private showSegment({ segment: [before, after], grade, star }: StandingChange): void {
    const { win } = this.data;
    showStanding(this, after, grade[1]);
    // A win animates the badge only if the segment rose, and a loss only if it fell; otherwise the
    // new standing stays as it was just drawn.
    if (win ? after <= before : after >= before) return;
    // When the last missing star is filled first, the badge waits for it. The effect then starts
    // at 900 instead of 400 and the badge changes at 1200 instead of 700, after the old row was
    // completed at 700.
    const delay = win && fillsRow(before, star[0]) ? DELAYS_BADGE : 0;
    // The new standing is already drawn, so the badge alone is set back to the old segment until
    // the timer swaps it.
    this.lvImg.source = KingFightUtil.lv2LvImgUrl(before);
    this.after(400 + delay, () => addParticleToGrp(this.lvGrp, win ? Segment_Won : Segment_Lost));
    this.after(700 + delay, () => (this.lvImg.source = KingFightUtil.lv2LvImgUrl(after)));
  }

  private playStars(change: StandingChange): void {
    const { segment, grade } = change;
    if (grade[0] === grade[1]) return this.playSameGrade(change);
    // A higher segment is a rise whatever the grade, and within a segment a lower grade is one:
    // grade 3 to 2 rises, while segment 3 to 2 falls even if the grade number drops.
    if (segment[1] > segment[0] || (segment[1] === segment[0] && grade[1] < grade[0])) return this.playRise(change);
    this.playFall(change);
  }
  private playSameGrade({ segment: [segment], star: [had, has] }: StandingChange): void {
    refreshKingFightStarComp(this.starComp, had, segment);
    // The smaller count comes first for win and loss alike: 2 to 3 and 3 to 2 both light the star
    // at index 2. With equal counts the range is empty and nothing sparkles.
    this.after(400, () => this.sparkle(Math.min(had, has), Math.max(had, has), has > had ? Star_Won : Star_Lost));
    this.after(700, () => refreshKingFightStarComp(this.starComp, has, segment));
  }
  private playRise({ segment: [from, to], star: [had, has] }: StandingChange): void {
    const showNew = (): void => {
      refreshKingFightStarComp(this.starComp, 0, to);
      this.after(400, () => this.sparkle(0, has, Star_Won));
      this.after(700, () => refreshKingFightStarComp(this.starComp, has, to));
    };
    // Unless exactly one star was missing, there is no last star to fill, and the new row starts
    // at once.
    if (!fillsRow(from, had)) return showNew();
    refreshKingFightStarComp(this.starComp, had, from);
    this.after(400, () => this.sparkle(had, had + 1, Star_Won));
    this.after(700, () => refreshKingFightStarComp(this.starComp, had + 1, from));
    // Must come after the step at 700, which would otherwise draw the old row over the new one.
    // The timers of the new row count from here, so its stars sparkle at 1200 and are filled at
    // 1500.
    this.after(FILLS_ROW, showNew);
  }
  private playFall({ segment: [from, to], star: [had, has] }: StandingChange): void {
    refreshKingFightStarComp(this.starComp, had, from);
    this.after(300, () => {
      if (has > 0) this.sparkle(0, 1, Star_Lost);
    });
    // The old row stays up to this point; then stars and segment change together to the lower
    // standing.
    this.after(600, () => refreshKingFightStarComp(this.starComp, has, to));
  }
  /** Lets the stars from `first` up to `end` sparkle, counted from 0. */
  private sparkle(first: number, end: number, particle: string): void {
    // Hidden stars are dropped before the range is cut, so the indexes count only the stars that
    // are visible.
    const shown = starsOf(this.starComp).filter(({ visible }) => visible);
    // Turns the left edge of the star into a distance from the middle of the group: in a group 200
    // wide, a star at 0 gives 0 + 16 - 100 = -84.
    for (const { x } of shown.slice(first, end)) addParticleToGrp(this.starComp, particle, x + STAR_MIDDLE - this.starComp.width / 2);
  }

  protected override onLeave(): void {
    // Comes before the base class leaves, and is skipped when there was no notice.
    if (this.reward) onNotifyReward({ reward: this.reward });
    super.onLeave();
  }
}

/** One more star completes the grade. */
const fillsRow = (segment: number, stars: number): boolean => stars === KingFightCfg.ins().getMaxStarNum(segment) - 1;

/** The standing before and after the fight, from the keys of the notice; nothing for a fight that changes none. */
function changeIn(kvs: Readonly<Record<number, number>> = {}): StandingChange | undefined {
  // Segments count from 1, so a missing key and a 0 both mean that this fight changed no standing.
  // Missing grades or stars merely become 0.
  if (!kvs[1] || !kvs[2]) return undefined;
  return { segment: [kvs[1], kvs[2]], grade: [kvs[3] ?? 0, kvs[4] ?? 0], star: [kvs[5] ?? 0, kvs[6] ?? 0] };
}
