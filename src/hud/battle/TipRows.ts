import { Activity_PlayActivity30004 } from '../../ids/activities';
import { LocalMsg_FiveTimesRchgTipsUI_SetPosY, LocalMsg_JIEBAI_FORMAL_CHECK } from '../../ids/localMessages';
import { PlayActState_Running } from '../../ids/playActStates';
import { SN } from '../../boot/SN';
import { GuildMgr } from '../../guild/GuildMgr';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { inRow, layoutVisible } from '../layoutVisible';
import { HudSection } from './HudSection';
import { onJieBaiFormalGrpTab } from './jieBaiCeremony';
import { MainBattleUI } from './MainBattleUI';
import { createTipBtns1, createTipBtns2, type TipBtn } from './tipBtns';
import { RAISE_ABOVE_TASK, TIP_STEP } from './values';

/** Two rows of small buttons above the chat. */
export class TipRows extends HudSection {
  private tipBtnInfos1: readonly TipBtn[] = [];
  private tipBtnInfos2: readonly TipBtn[] = [];
  private tipBtnGrpOriY1 = 0;
  private tipBtnGrpOriY2 = 0;

  initTipBtnGrp(): void {
    const { hud } = this;
    this.tipBtnGrpOriY1 = hud.tipBtnGrp1.y;
    this.tipBtnGrpOriY2 = hud.tipBtnGrp2.y;
    this.repositionTipBtnGrp();
    const guildBoss = { wanted: () => !MainBattleUI.isGuildBossBtnTab, enter: () => this.enterGuildBoss() };
    this.tipBtnInfos1 = createTipBtns1(hud, hud.petCapture);
    this.tipBtnInfos2 = createTipBtns2(hud, () => onJieBaiFormalGrpTab(hud), guildBoss);
    for (const { btn, tap } of [...this.tipBtnInfos1, ...this.tipBtnInfos2]) hud.bindTap(btn, tap);
  }
  /** Once used, the button stays hidden until the next guild boss. */
  private enterGuildBoss(): void {
    MainBattleUI.isGuildBossBtnTab = GuildMgr.ins().hasGuild(); // without one the tap leads to the guilds
    this.refreshTipBtnGrp2();
    PlayActivityUtil.enter(Activity_PlayActivity30004);
  }

  refreshTipBtnGrp(): void {
    this.refreshTipBtnGrp1();
    this.refreshTipBtnGrp2();
  }
  refreshTipBtnGrp1(): void {
    this.refreshRow(this.tipBtnInfos1);
  }
  refreshTipBtnGrp2(): void {
    if (PlayActivityUtil.getActivityState(Activity_PlayActivity30004) !== PlayActState_Running) MainBattleUI.isGuildBossBtnTab = false;
    if (!GuildMgr.ins().isInDoubleCallTime()) GuildMgr.ins().setIsShowCallBtn(true); // for the next time
    this.refreshRow(this.tipBtnInfos2);
  }
  private refreshRow(row: readonly TipBtn[]): void {
    for (const { label, text } of row) if (label && text) label.text = text();
    layoutVisible(row, inRow(TIP_STEP));
    this.hud.repositionDots();
  }

  /** The open chat strip covers the task, so the rows move up by less than it does. */
  repositionTipBtnGrp(): void {
    const raise = this.hud.chat.chatExpandFlag ? RAISE_ABOVE_TASK : 0;
    this.hud.tipBtnGrp1.y = this.tipBtnGrpOriY1 - raise;
    this.hud.tipBtnGrp2.y = this.tipBtnGrpOriY2 - raise;
    MainBattleUI.FIVETIMES_TIPS_POS_Y = this.hud.tipBtnGrp1.y;
    SN.DLM(LocalMsg_FiveTimesRchgTipsUI_SetPosY);
  }

  override listen(): void {
    this.hud.addLocalMsgListener(LocalMsg_JIEBAI_FORMAL_CHECK, () => this.refreshTipBtnGrp2());
  }
}
