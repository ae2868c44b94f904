/*
 * Lets the player look at the role with the other sex and then asks the server for the change. The
 * fields race and sex hold the choice, preview turns them into a profession number, and each
 * choice runs refresh, which sets the buttons and redraws the figure from preview. RoleMgr is only
 * read here, so a choice that is not confirmed leaves the role as it was.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { McCompGrp } from '../../common/McCompGrp';
import { AuxType_role } from '../../ids/auxTypes';
import { NetMsg_BAG_onItemChange, NetMsg_PLAYER_ChangeCareer } from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../RoleMgr';
import { RoleUtil } from '../RoleUtil';

const FIGURE_SCALE = 1.5;
const MALE = 1;
const FEMALE = 2;

/** With a card the role changes its sex; race and stage of its profession stay. */
export class ChangeCareerNewUI extends PanelUILayer {
  readonly pskinName = 'changeCareerNewUISkin';
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare renBtn: Button;
  declare xianBtn: Button;
  declare raceSelImg: Image;
  declare boyBtn: Button;
  declare girlBtn: Button;
  declare changeBtn: Button;
  /** Cards in the bag, of the one that a change takes. */
  declare cardNumLabel?: Label;
  /** 1 ren, 2 xian. */
  private race = RoleMgr.ins().getRace();
  private sex = RoleUtil.profession2Sex(RoleMgr.ins().getProfession());
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());

  /** The profession that the player sees. */
  get preview(): number {
    // The stage is the distance between the current and the old profession, and it is carried over
    // unchanged. With sex 2, race 2 and stage 0 the result is 2 + 2 * (2 - 1) + 0 = 4; sex 1 gives
    // 3.
    const stage = RoleMgr.ins().getProfession() - RoleMgr.ins().getOldProfession();
    return this.sex + 2 * (this.race - 1) + stage;
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.figure.setNeedShenbing(false);
    this.figure.standIn(this.mcGrp, FIGURE_SCALE);
    [this.renBtn, this.xianBtn].forEach((button, i) => this.bindTap(button, () => this.choose({ race: i + 1 })));
    // Both buttons run the same toggle, so a tap on either one switches between 1 and 2.
    for (const button of [this.boyBtn, this.girlBtn]) this.bindTap(button, () => this.choose({ sex: this.sex === MALE ? FEMALE : MALE }));
    this.bindTap(this.changeBtn, () => this.change());
    for (const part of [this.renBtn, this.xianBtn, this.raceSelImg]) part.visible = false; // the race cannot be changed
  }
  protected override regNetMsgHdlrs(): void {
    // A bag change alters only the card count, so the figure is not redrawn for it.
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.refreshCards());
  }
  private refreshCards(): void {
    const cards = BagMgr.ins().getItemCountByItemId(GlobalUtil.ins().getValue('changecareer_card_item_id'));
    if (this.cardNumLabel) this.cardNumLabel.text = `${cards}/1`;
  }
  /**
   * The defaults are read at the call, so a caller names only the part that changes and the other
   * one keeps its present value.
   */
  private choose({ race = this.race, sex = this.sex }): void {
    this.race = race;
    this.sex = sex;
    this.refresh();
  }

  protected override refresh(): void {
    const [chosen, other] = this.race === 1 ? [this.renBtn, this.xianBtn] : [this.xianBtn, this.renBtn];
    chosen.enabled = false;
    chosen.currentState = 'down';
    other.enabled = true;
    other.currentState = 'up';
    this.raceSelImg.x = chosen.x;
    this.raceSelImg.y = chosen.y;
    this.boyBtn.currentState = this.sex === MALE ? 'up' : 'down';
    this.girlBtn.currentState = this.sex === MALE ? 'down' : 'up';
    this.refreshCards();
    this.figure.refresh({ [AuxType_role]: this.preview });
  }

  private change(): void {
    const newCareer = this.preview;
    // A preview equal to the current profession ends here with a message, and no request goes out.
    if (newCareer === RoleMgr.ins().getProfession()) return SN.AMTK('changecareer_same_career');
    // The panel closes in the callback and not at the tap, so it stays open while the answer is
    // outstanding.
    this.requestOnce(
      NetMsg_PLAYER_ChangeCareer,
      { newCareer },
      () => {
        SN.AMTK('changecareer_success');
        this.close();
      },
      'career',
    );
  }
}
