/*
 * Lets the player found a guild of one of two kinds. initCommon fills in the conditions and prices
 * from GuildCfg and marks the preselected kind; a tap on a group moves the mark and sets the kind.
 * create checks the name and the VIP level, has the gold paid and then sends the request, in which
 * the kind serves as the starting level. The panel closes after the success tip.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { fontTag } from '../../common/uiRichText';
import { NetMsg_GUILD_CreateGuild } from '../../ids/netMessages';
import type { Button, Group, Image, Label, Parts, TextInput } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { payGold } from '../../shop/pay';
import { GuildCfg } from '../GuildCfg';

const KINDS = [1, 2];
const CAPACITY_COLOR = '00b70d';

/** Founds a guild, which begins at the level of its kind. */
export class GuildCreateUI extends PanelUILayer {
  /** Characters, however many bytes they take. */
  static readonly NAME_MAX_BYTE = 6;
  readonly pskinName = 'guildCreateUISkin';
  declare bgComp: BgComp;
  declare nameInput: TextInput;
  declare kindGrpList: Parts<Group, 2>;
  declare vipLabelList: Parts<Label, 2>;
  declare capacityLabelList: Parts<Label, 2>;
  declare goldLabelList: Parts<Label, 2>;
  declare selImg: Image;
  declare createBtn: Button;
  /**
   * Also the position in kindGrpList plus one, so 2 preselects the second group.
   */
  private kind = 2;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const groups = this.kindGrpList;
    const vips = this.vipLabelList;
    const capacities = this.capacityLabelList;
    const prices = this.goldLabelList;
    for (const [i, kind] of KINDS.entries()) {
      const cfg = GuildCfg.ins();
      vips[i].text = SN.GS('guild_create_vip_cond').replace('LV', String(cfg.getGuildCreateVip(kind)));
      capacities[i].htmlText = SN.GS('guild_create_capacity').replace('CNT', fontTag(CAPACITY_COLOR, cfg.getGuildCapacity(kind)));
      prices[i].text = String(cfg.getGuildCreateGoldCost(kind) ?? '');
      this.bindTap(groups[i], () => this.select(kind, groups[i]));
    }
    this.bindTap(this.createBtn, () => this.create());
    this.select(this.kind, groups[this.kind - 1]);
  }
  private select(kind: number, group: Group): void {
    this.kind = kind;
    // Puts the mark in the group's upper right corner: a group at x 100 that is 200 wide and a
    // mark 40 wide give 260.
    this.selImg.x = group.x + group.width - this.selImg.width;
    this.selImg.y = group.y;
  }

  private create(): void {
    const name = this.nameInput.text;
    if (!name) return SN.AMTK('guild_please_input_name');
    // length counts UTF-16 units, so 6 plain letters pass and 7 do not, while many an emoji takes
    // two.
    if (name.length > GuildCreateUI.NAME_MAX_BYTE) return SN.AMTK('name_too_long');
    // A VIP level equal to the required one is enough. The checks stand before payGold, so a
    // failed one costs nothing.
    if (GuildCfg.ins().getGuildCreateVip(this.kind) > RoleMgr.ins().getVip()) return SN.AMTK('role_vip_not_enough');
    payGold(GuildCfg.ins().getGuildCreateGoldCost(this.kind), () =>
      this.requestOnce(
        NetMsg_GUILD_CreateGuild,
        { name, lv: this.kind },
        () => {
          SN.AMTK('guild_create_success');
          this.close();
        },
        'guild',
      ),
    );
  }
}
