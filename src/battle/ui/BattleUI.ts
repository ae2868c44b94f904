/*
 * Ties the controls over a battle together and hands skipping, speed, boss and viewers' words to
 * separate sections that work on this panel's parts. A battle's start message resets the state,
 * fills in the texts and informs the sections; each round message then updates the round, the boss
 * and the skip button. Between messages, update follows the battle player to show or hide the
 * whole HUD, and the slower update_1s moves the event's remaining time. The sections read
 * fight_type and fight_param1 from here, so these must be set before any section is refreshed.
 */
import type { Payload } from '../../app/localPayloads';
import { SN } from '../../boot/SN';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { stageTween } from '../../common/uiMotion';
import * as Fight from '../../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_Battle_StartRound } from '../../ids/localMessages';
import { backOut, Tween } from '../../platform/Tween';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { BattlePlayer } from '../BattlePlayer';
import type { BattleRecorder_Result } from '../battleRecord';
import { fightRules } from '../fightRules';
import { FightTypeCfg } from '../FightTypeCfg';
import { PetCaptureMgr } from '../PetCaptureMgr';
import { BattleSimulator } from '../sim/BattleSimulator';
import { FIELD_FIGHTS, STAGE_FIGHTS } from '../stage/fightKinds';
import { BarrageBand } from './BarrageBand';
import { BattleHudParts } from './BattleHudParts';
import { BossBand } from './BossBand';
import { fightTitle } from './fightTitle';
import { fitBattleHud, giveWayToChat } from './fitBattleHud';
import { SkipBtn } from './SkipBtn';
import { SpeedBtn } from './SpeedBtn';
import { BOSS_EFFECT } from './values';

/** Big letters announce their boss. */
const WITH_BOSS_EFFECT: readonly number[] = [...STAGE_FIGHTS, Fight.FightType_DailyBoss, Fight.FightType_HurtRankBoss, Fight.FightType_WildBoss];

/** The controls over a battle. */
export class BattleUI extends BattleHudParts {
  readonly pskinName = 'battleUISkin';
  /**
   * The sections get the panel while it is still being built; their controls are bound later, in
   * init.
   */
  private readonly skip = new SkipBtn(this);
  private readonly speed = new SpeedBtn(this);
  private readonly boss = new BossBand(this);
  private readonly barrage = new BarrageBand(this);
  private readonly bossWords = new Image();
  /** Seconds that the event still shows. */
  private timeLeft = Infinity;

  protected override initCommon(): void {
    // A static switch: it holds for other images too, and nothing here turns it back on.
    Image.LAZY_SOURCE = false;
    fitBattleHud(this);
    this.skip.init();
    this.speed.init();
    this.bindTap(this.petCaptureBtn, () => this.capture());
    this.barrage.init();
    this.boss.init();
    // Hidden until update finds a battle in progress.
    this.visible = false;
  }
  /** The scene places it; it fits its parts itself. */
  override adaptScreen(): void {}
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, (record) => this.onLocalMsg_Battle_Start(record));
    this.addLocalMsgListener(LocalMsg_Battle_StartRound, (round) => this.onLocalMsg_Battle_StartRound(round));
  }

  override update(dt: number): void {
    super.update(dt);
    this.visible = BattlePlayer.ins().isInBattle();
    // Outside a battle neither the skip button nor the viewers' words move on.
    if (!this.visible) return;
    giveWayToChat(this);
    this.skip.update();
    this.barrage.update(dt);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // Relies on the visibility that update has set, so the time stands still outside a battle.
    if (this.visible) this.refreshTime(dt);
  }

  private onLocalMsg_Battle_Start(record: BattleRecorder_Result): void {
    // Must come first, since everything below reads the kind of fight and its parameter from the
    // fields.
    this.initData(record);
    this.refreshDesc();
    this.speed.refresh();
    // Indexes start at 0 and shown rounds at 1: a battle joined at index 2 shows round 3, one
    // without live data round 1.
    const round = (record.battle_live?.round_idx ?? 0) + 1;
    this.refreshRound(round, this.maxRound());
    if (WITH_BOSS_EFFECT.includes(this.fight_type)) this.playBossEffect();
    this.skip.onBattleStart();
    this.refreshPetCapture();
    this.boss.onBattleStart(round);
    this.barrage.refreshBarrageGrp();
  }
  private initData({ fight_type, param1 }: BattleRecorder_Result): void {
    this.fight_type = fight_type;
    this.fight_param1 = param1;
    // Infinity lets the first reading of the new event through, however much longer it is than the
    // last one.
    this.timeLeft = Infinity;
    // Words of the previous battle may still be moving. Their tween is stopped before they are
    // removed, or its steps would go on changing the image that the next announcement uses again.
    Tween.removeTweens(this.bossWords);
    this.bossWords.removeSelf();
  }
  private maxRound(): number {
    // Idle fights take the simulator's limit and a capture has a single round; other fights look
    // theirs up by kind and parameter.
    if (this.fight_type === Fight.FightType_Guaji) return BattleSimulator.DEF_MAX_ROUND;
    return this.fight_type === Fight.FightType_PetCapture ? 1 : FightTypeCfg.ins().getMaxRound(this.fight_type, this.fight_param1);
  }
  private onLocalMsg_Battle_StartRound({ curRound, maxRound, curWave }: Payload<typeof LocalMsg_Battle_StartRound>): void {
    // Before the first battle the kind is -1, and there is nothing to refresh.
    if (this.fight_type <= 0) return;
    this.refreshRound(curRound, maxRound);
    this.boss.onStartRound(curRound, maxRound);
    this.skip.onStartRound(curRound, curWave);
  }

  private refreshRound(round: number, maxRound: number): void {
    // A limit of 0 means that none is shown: "3" instead of "3/20".
    this.roundLabel.text = maxRound ? `${round}/${maxRound}` : String(round);
  }
  private refreshDesc(): void {
    this.descGrp.visible = !FIELD_FIGHTS.includes(this.fight_type);
    this.titleLabel.text = fightTitle(this.fight_type, this.fight_param1);
    this.descLabel.text = FightTypeCfg.ins().getDesc(this.fight_type);
    // Hidden first, because the refresh below shows it again only for kinds of fight that have a
    // remaining time.
    this.timeGrp.visible = false;
    this.refreshTime(0);
  }
  /** Of events that end while they are fought; it never runs backwards. */
  private refreshTime(dt: number): void {
    const { timeLeft } = fightRules(this.fight_type);
    if (!timeLeft) return;
    const left = timeLeft();
    // A reading is taken if it is not above the shown value. With 10 shown and one second passed,
    // a reading of 8 gives 8, while one of 12 is ignored and 10 counts down to 9.
    this.timeLeft = left <= this.timeLeft ? left : this.timeLeft - dt;
    // Whole seconds, and never below 0 when the event is over before the fight.
    const time = toCountDownTimeStr_Detail(Math.max(Math.floor(this.timeLeft), 0));
    this.timeLabel.htmlText = SN.GS('flytrail_remain_time').replace('TIME', time);
    this.timeGrp.visible = true;
  }

  /** A capture is paused until its button is tapped; the lifelong card captures without a tap. */
  private refreshPetCapture(): void {
    const captures = this.fight_type === Fight.FightType_PetCapture;
    // With automatic capture the button stays hidden and the pause is lifted right away, at the
    // start of the battle.
    const auto = PetCaptureMgr.ins().canAutoPetCapture();
    this.petCaptureBtn.visible = captures && !auto;
    if (captures && auto) this.capture();
  }
  private capture(): void {
    // Hidden at once, so that one capture can't be tapped twice.
    this.petCaptureBtn.visible = false;
    BattlePlayer.ins().setPause(false);
  }

  private playBossEffect(): void {
    const { bossWords: words, effectGrp } = this;
    words.source = 'resource/ui/meishuzi/shoulingjiangzhi.png';
    // The size is set before the anchor, which is computed from half of it. With the anchor in the
    // middle, the words shrink towards the centre of the group and not towards a corner.
    [words.width, words.height] = BOSS_EFFECT.size;
    withProps(words, { anchorOffsetX: words.width / 2, anchorOffsetY: words.height / 2, x: effectGrp.width / 2, y: effectGrp.height / 2 });
    // They begin invisible and at 2.4 times their size, which is where the first step of the tween
    // sets out from.
    effectGrp.addChild(withProps(words, { scaleX: 2.4, scaleY: 2.4, alpha: 0 }));
    // The words shrink to normal size while appearing, with backOut carrying them slightly past
    // it, then stay, fade and leave the group. The image itself is kept for the next battle.
    stageTween(words)
      .to({ scaleX: 1, scaleY: 1, alpha: 1 }, BOSS_EFFECT.enter, backOut)
      .wait(BOSS_EFFECT.stay)
      .to({ alpha: 0 }, BOSS_EFFECT.leave)
      .call(() => words.removeSelf());
  }
}
