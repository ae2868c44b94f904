import { PanelUILayer } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SubLayer_RankTopThree } from '../../hud/values';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import { sameId } from '../../engine/ids';
import { LocalMsg_Battle_Start, LocalMsg_MainBattleUI_CloseRankTopThree } from '../../ids/localMessages';
import { NetMsg_RANK_Top3LoginedInfoNty } from '../../ids/netMessages';
import { Panel_FuliOfflineBenefitUI } from '../../ids/panels';
import { escapeText } from '../../platform/text/markup';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { RoleMgr } from '../../role/RoleMgr';
import { RankMgr } from './RankMgr';

/** How long the notice stays, in seconds. */
const STAYS = 5;

/** Over the field HUD: one of the three strongest has come online. */
export class RankTopThreeUI extends PanelUILayer {
  readonly pskinName = 'rankTopThreeUISkin';
  declare headImg: Image;
  declare rankImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare closeBtn: Button;
  declare detailBtn: Button;
  private roleId = 0;
  private time = STAYS;

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.end());
    this.bindTap(this.detailBtn, () => {
      this.end();
      RoleDetailUI.doOpen(this.roleId);
    });
    UILayerMgr.ins().releaseUILayerById(Panel_FuliOfflineBenefitUI);
  }
  protected override refresh(): void {
    const ranks = RankMgr.ins();
    const info = ranks.getTop3UserInfo();
    if (!info) return;
    const place = ranks.getTop3Rank();
    this.roleId = info.id;
    this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(info.career);
    this.rankImg.source = `resource/ui/meishuzi/zhanliqiansan0${place}.png`;
    this.nameLabel.text = info.name;
    this.descLabel.htmlText = SN.GS(`rank_top_three_desc${place}`).replace('NAME', () => escapeText(info.name));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_RANK_Top3LoginedInfoNty, ({ info }) => {
      if (!info || sameId(info.id, RoleMgr.ins().getRoleId())) return;
      this.time = STAYS;
      this.refresh();
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, () => this.end());
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.time > 0 && (this.time -= dt) <= 0) this.end();
  }
  private end(): void {
    SN.DLM(LocalMsg_MainBattleUI_CloseRankTopThree, { id: SubLayer_RankTopThree });
  }
}
