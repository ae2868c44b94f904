/*
 * Shows the players who can be robbed for the chosen kind, the attempts left and the time until
 * new targets come. Targets and attempts live in MineFightMgr; pushes and local messages bring
 * refresh, which draws them and asks the server if there are no targets yet. A tick each second
 * keeps the countdowns going and books attempts that have come back. A tap on a target leads to
 * the panel where the robbery is started.
 */
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { fillMarkup } from '../../../common/fillMarkup';
import { openPanel } from '../../../common/openPanel';
import { toTimeHMS } from '../../../common/timeTexts';
import { BattleCalculator } from '../../../battle/BattleCalculator';
import { FightType_MineFightRob } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_MINEFIGHT_RobRefresh } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { type Button, Component, type Group, type Label, type Parts } from '../../../platform/ui/controls';
import { showGains } from './gains';
import { MineFightCfg } from './MineFightCfg';
import { MineFightMgr } from './MineFightMgr';
import { Mine_Xiantong } from './mineKinds';
import { MineKindsUI } from './MineKindsUI';

/** Somebody who can be robbed, or a free place. */
export class RobPlaceCell extends Component {
  declare dataGrp: Group;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare defeatGrp: Group;
}

/** Five players whose carts the own teams can rob. */
export class MineFightRobUI extends MineKindsUI<{ type: number } | void> {
  readonly pskinName = 'mineFightRobUISkin';
  protected override readonly descKey = 'minefight_rob_desc';
  protected override readonly descSound = Sound_BtnTap;
  protected override readonly redrawsOn = [Net.NetMsg_MINEFIGHT_Nty30475, Net.NetMsg_MINEFIGHT_Nty30479];
  protected override readonly redrawsOnLocal = [LocalMsg_MINEFIGHT_RobRefresh];
  declare placeCompList: Parts<RobPlaceCell, 5>;
  declare costLabel: Label;
  declare searchBtn: Button;
  declare teamBtn: Button;
  declare logBtn: Button;
  declare refreshLabel: Label;
  declare timesLabel: Label;
  /**
   * Read once, while the panel is built; without data it starts with Mine_Xiantong.
   */
  protected override kind = this.data?.type ?? Mine_Xiantong;
  private readonly mgr = MineFightMgr.ins();
  /** How often the player has searched here: whom he has found may be told after the answer. */
  private searches = 0;
  /** The kind and the renewal for which the server was last asked. */
  private asked = '';

  protected override initCommon(): void {
    super.initCommon();
    this.costLabel.text = String(MineFightCfg.ins().getNeedSearchAgainCost());
    this.placeCompList.forEach((place, i) => {
      // Makes the place itself the target of a tap, wherever in it the finger lands.
      place.touchChildren = false;
      // Binds the position, not the person: rob looks up who stands there at the moment of the
      // tap, as the list may have changed since.
      this.bindTap(place, () => this.rob(i));
    });
    this.bindTap(this.searchBtn, () => this.search());
    this.bindTap(this.teamBtn, () => openPanel(Panel.Panel_MineFightInTeamUI, { type: this.kind, isDig: false }));
    this.bindPanel(this.logBtn, Panel.Panel_MineFightBeRobLogUI);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_MINEFIGHT_alertReward, (gains) => {
      if (!UILayerMgr.ins().hasUILayer(Panel.Panel_MineFightBeRobLogUI)) showGains(gains); // else the log shows them
    });
    this.addNetMsgHdlr(Net.NetMsg_BATTLE_onBattleStartNty, switchToBattleOn([FightType_MineFightRob], { compound: true }));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, ({ fight_type }) => {
      // Asks even if targets are already there, past the check in refresh, because the fight can
      // change who is defeated.
      if (BattleCalculator.calcFightType(fight_type) === FightType_MineFightRob) this.askTargets();
    });
  }

  protected override refresh(): void {
    super.refresh();
    // Kept outside the panel, so that the kind outlives it during a fight.
    MineFightMgr.robType = this.kind;
    this.refreshTimes();
    this.showTargets();
    // Keeps an empty answer from causing endless requests, since the push that follows a request
    // brings refresh again. With no targets, "1/0" is asked first; if the push sets the renewal to
    // 5000, "1/5000" is asked once more, and the next push with 5000 ends it.
    const question = `${this.kind}/${this.mgr.getRefreshTimestamp()}`;
    if (this.mgr.getRobPersonsInfoByType(this.kind).length || this.asked === question) return;
    this.asked = question;
    this.askTargets();
  }
  private askTargets(): void {
    this.requestMsg(Net.NetMsg_MINEFIGHT_RobInfo, { type: this.kind }, () => this.showTargets());
  }
  private showTargets(): void {
    const persons = this.mgr.getRobPersonsInfoByType(this.kind);
    tapMeans(this.searchBtn, this.searches, ...persons.map(({ name }) => name)); // another search replaces them
    this.placeCompList.forEach(({ dataGrp, defeatGrp, nameLabel, fcLabel }, i) => {
      // Past the end of the list this is undefined: both groups are hidden and the texts emptied.
      // A defeated player shows defeatGrp in place of dataGrp.
      const person = persons.at(i);
      defeatGrp.visible = !!person?.defeat;
      dataGrp.visible = !!person && !person.defeat;
      nameLabel.text = person ? `${person.name}.S${person.serverId}` : '';
      fcLabel.text = String(person?.fc ?? '');
    });
  }

  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshTimes();
  }
  private refreshTimes(): void {
    const now = NetTimer.ins().getServerTime();
    const max = MineFightCfg.ins().getMaxRobTimes();
    // A function and not a value, because the next line can raise the attempts and the countdown
    // must go by the new number.
    const isBelow = (): boolean => this.mgr.getCanRobTimes() < max;
    // With 1 of 5 attempts, a restore time of 1000, a span of 600 and now at 2500, floor(1500 /
    // 600) + 1 = 3 attempts come back. That makes 4 of 5, the next is due at 2800, and the
    // countdown shows 300 seconds.
    if (isBelow() && this.mgr.getNextRobTimesRestoreTime() <= now) this.mgr.setNextRobTimesRestoreTime();
    const left = isBelow() ? `(${toTimeHMS(this.mgr.getNextRobTimesRestoreTime() - now)})` : '';
    this.timesLabel.text = `${this.mgr.getCanRobTimes()}/${max}${left}`;
    this.refreshLabel.htmlText = fillMarkup(SN.GS('n_minefight_tiptxt2'), [toTimeHMS(this.mgr.getRefreshTimestamp() - now)]);
  }

  private search(): void {
    const done = (): void => {
      // Counted before refresh, which hands the number to tapMeans.
      this.searches++;
      this.refresh();
    };
    this.requestOnce(Net.NetMsg_MINEFIGHT_FindOther, { type: this.kind }, done);
  }
  private rob(place: number): void {
    // Checked before the place, so without attempts even a tap on an empty place brings the
    // message. refreshTimes has already added those that came back.
    if (this.mgr.getCanRobTimes() < 1) return SN.AMTK('当前可掠夺次数不足');
    const data = this.mgr.getRobPersonsInfoByType(this.kind).at(place);
    if (data && !data.defeat) openPanel(Panel.Panel_MineFightRobTarget, { type: this.kind, data });
  }
}
