/*
 * Tells how the contest stands, lists the guilds that take part and lets an officer enroll the own
 * guild. A change of state redraws the texts and the button, while personal and guild information
 * refresh the button alone. The list of guilds runs separately: it is requested on entering the
 * tab and again after enrolling, and the answer goes straight into the collection.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { serverOf } from '../../common/rank/person';
import { askWhile } from '../../common/tip/confirm';
import { setGrey } from '../../common/uiTouch';
import { Badge } from '../../ids/badges';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Panel_GuildEliteMemDetailUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { GuildCfg } from '../GuildCfg';
import { GuildTmpMgr } from '../GuildTmpMgr';
import { State_Ended, State_Enroll, State_Opening } from './eliteStates';
import { GuildEliteCfg } from './GuildEliteCfg';
import { GuildEliteMgr } from './GuildEliteMgr';

type EnrolledGuild = Messages['GuildEliteGuildListRes']['infos'][number];
/** Rows of the table with the texts. */
const Between = 1;
const During = 2;

/** How the contest stands, and which guilds take part. */
export class SubGuildEliteRuleUI extends PanelUILayer {
  readonly pskinName = 'subGuildEliteRuleUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_GUILD_onGuildEliteInfoNty];
  declare stateLabel: Label;
  declare descLabel: Label;
  declare enrollBtn: Button;
  declare enrollImg: Image;
  declare guildScroller: Scroller;
  private readonly guilds = new ArrayCollection<EnrolledGuild>();

  protected override initCommon(): void {
    this.addDotImg(this.enrollBtn);
    this.bindTap(this.enrollBtn, () => this.onEnrollBtnTab());
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.guildScroller, { dp: this.guilds, ir: GuildEliteListItem_IR, irsn: 'guildelite_list_item01', layout });
    // Building the page counts as having seen it, so the dot for news is put out for good. The
    // test avoids closing it again on later visits.
    if (this.isDotActive(Badge.GuildEliteRuleNew)) this.closeDotForever(Badge.GuildEliteRuleNew);
  }
  protected override regNetMsgHdlrs(): void {
    // Neither message changes the texts, so the button is refreshed without a full redraw.
    for (const id of [Net.NetMsg_GUILD_onGuildElitePersonalInfoNty, Net.NetMsg_GUILD_GetGuildInfo])
      this.addNetMsgHdlr(id, () => this.refreshEnrollBtn());
  }
  override onSubTabIn(): void {
    this.reqGuilds();
  }
  private reqGuilds(): void {
    this.requestMsg(Net.NetMsg_GUILD_GuildEliteGuildList, undefined, ({ infos }) => this.guilds.replaceAll(infos));
  }

  protected override refresh(): void {
    const state = GuildEliteMgr.ins().getState();
    // Relies on the state numbers rising with the contest's progress. Everything from 21 to 51,
    // both included, takes the row During; enrolment with 11 takes Between.
    const row = state >= State_Opening && state <= State_Ended ? During : Between;
    this.stateLabel.htmlText = GuildEliteCfg.ins().getStateStr(row);
    this.descLabel.htmlText = GuildEliteCfg.ins().getDescStr(row);
    this.refreshEnrollBtn();
  }
  private refreshEnrollBtn(): void {
    const isEnroll = GuildEliteMgr.ins().isEnroll();
    const canEnroll = GuildEliteMgr.ins().canEnroll();
    // Button and picture exclude each other: an enrolled guild sees the picture in place of the
    // button.
    this.enrollBtn.visible = !isEnroll;
    this.enrollImg.visible = isEnroll;
    setGrey(this.enrollBtn, !canEnroll); // a tap still tells why not
    // The dot follows the same condition as the grey, so a greyed button doesn't call for
    // attention.
    this.switchDotImg(this.enrollBtn, canEnroll);
  }

  private onEnrollBtnTab(): void {
    const mgr = GuildEliteMgr.ins();
    // The checks run from rank over state to members, and the first that fails gives the tip. An
    // officer who taps in state 21 with nobody appointed is told about the state, not about the
    // members.
    if (!GuildTmpMgr.ins().isOfficer()) return SN.AMTK('guild_elite_sign_up_operate_tip');
    if (mgr.getState() !== State_Enroll) return SN.AMTK('guild_elite_enroll');
    if (!mgr.hasAppointMember()) return SN.AMTK('guild_elite_can_enroll_tip');
    // The list is requested again after the answer, since the enrolment can change it.
    const enroll = (): void => this.requestOnce(Net.NetMsg_GUILD_GuildEliteEnroll, undefined, () => this.reqGuilds());
    // The condition is handed over as a function, so that it can be evaluated afresh. It gives
    // undefined as soon as enrolment is over or the guild is enrolled, for instance by another
    // officer, and there is then nothing left to ask.
    askWhile(this, () =>
      mgr.getState() === State_Enroll && !mgr.isEnroll() ? { msg: SN.GS('guild_elite_sign_up_tip'), confirmFunc: enroll } : undefined,
    );
  }
}

export class GuildEliteListItem_IR extends PanelRow<EnrolledGuild> {
  declare guildLabel: Label;
  declare chairmanLabel: Label;
  declare memberLabel: Label;
  declare viewBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.viewBtn, () => {
      // Read at the tap, so the details opened belong to the guild that the row shows at that
      // moment.
      const { guildId, guildName } = this.data;
      openPanel(Panel_GuildEliteMemDetailUI, { guildId, guildName });
    });
  }
  override dataChanged(): void {
    const { guildId, guildName, lv, name, size } = this.data;
    // A guild Foo of level 5 reads Foo(LV.5). with the server taken from its id right after the
    // dot.
    this.guildLabel.text = `${guildName}(LV.${lv}).${serverOf(guildId)}`;
    this.chairmanLabel.text = name;
    // The message brings just the current size; the capacity is looked up by the guild's level.
    this.memberLabel.text = `${size}/${GuildCfg.ins().getGuildCapacity(lv)}`;
  }
}
