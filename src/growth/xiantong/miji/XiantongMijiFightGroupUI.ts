/*
 * Draws one opponent for the plunder of a fragment, with his fighters in a row and a button that
 * starts the battle. The group receives its data in the constructor and fills itself once, so a
 * new list of opponents needs new groups. The role is put in front of the companions, and each
 * cell chooses its pictures by the kind of fighter. Before the battle starts, `fight` leaves the
 * fragment and a return mark in `MijiFightMgr` for the panels that follow.
 */
import { BattleUtil } from '../../../battle/BattleUtil';
import { RoleCfg } from '../../../boot/RoleCfg';
import { SN } from '../../../boot/SN';
import { bindTap } from '../../../boot/touch';
import { draw, initColourItem, resetFrame } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import { FightType_MijiFight } from '../../../ids/fightTypes';
import { bindList } from '../../../platform/ui/bindList';
import { ArrayCollection, type Button, Component, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { MijiFightMgr, type MijiOpponent } from './MijiFightMgr';
import { MijiFightUtil } from './MijiFightUtil';

/**
 * Stands where the other fighters have their aux type, so it must not coincide with one.
 */
const First_Role = -1;
const TIANNV = { icon: '174shouhu1', quality: 6 };
/**
 * The role takes its frame and its base from different qualities, unlike the entry above, which
 * uses 6 for both.
 */
const ROLE = { frame: 2, base: 1 };

interface Fighter {
  /** An aux type, or the role itself. */
  firstType: number;
  /** Its member; of a role the profession. */
  id: number;
}
/** One of those who defend a fragment. */
export class XiantongMijiFightGroupItem_IR extends ItemRenderer<Fighter> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;

  override dataChanged(): void {
    const { firstType, id } = this.data;
    // A cell may have shown another fighter before, and the colour treatment in `showCompanion` is
    // given only to one quality, so the frame is reset first.
    resetFrame(this);
    if (firstType === First_Role) this.show(RoleCfg.ins().getHeadUrlByProfession(id), ROLE.frame, ROLE.base);
    else if (firstType === AuxType_tiannv) this.show(TIANNV.icon, TIANNV.quality, TIANNV.quality);
    else this.showCompanion(firstType, id);
  }
  private show(icon: string, frame: number, base: number): void {
    draw(this, { icon, frame: UIUtil.getQualityImg(frame), base: UIUtil.getQualityBaseImg(base) });
  }
  private showCompanion(auxType: number, id: number): void {
    const cfg = Aux2Mgr.ins().getCfg(auxType);
    draw(this, { icon: cfg.getIconUrl(id), frame: cfg.getQualityImg(id), base: cfg.getQualityBaseImg(id) });
    if (cfg.getQuality(id) === UIUtil.COMMON_COLOUR_QUALITY) initColourItem(this);
  }
}

/** A player who has the fragment, with his line-up and the chance to win. */
export class XiantongMijiFightGroupUI extends Component {
  static readonly GROUP_HEIGHT = 149;
  static readonly GROUP_SPACE = 6;
  /**
   * The space is counted into the height: 149 + 6 = 155, so groups stacked by this number stay 6
   * apart.
   */
  readonly groupHeight = XiantongMijiFightGroupUI.GROUP_HEIGHT + XiantongMijiFightGroupUI.GROUP_SPACE;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare chanceLabel: Label;
  declare battleScroller: Scroller;
  declare battleBtn: Button;

  constructor(private readonly about: { info: MijiOpponent; itemId: number }) {
    super();
  }
  override get skinName(): string {
    return 'xiantongMijiFightGroupUISkin';
  }

  protected override onUIComplete(): void {
    const { info, itemId } = this.about;
    // Types unknown to `Aux2Mgr` are dropped, since `showCompanion` needs their configuration.
    // `AuxType_tiannv` is let through without that test because its cell is drawn from the
    // constants in `TIANNV`.
    const known = info.battles.filter(({ ck }) => ck === AuxType_tiannv || Aux2Mgr.ins().has(ck));
    // The role is not among the battles, so it is added from the career; even an opponent without
    // companions has one fighter.
    const fighters = [{ firstType: First_Role, id: info.career }, ...known.map(({ ck, cv }) => ({ firstType: ck, id: cv }))];
    const layout = new HorizontalLayout({ gap: 4 });
    const rows = { dp: new ArrayCollection(fighters), ir: XiantongMijiFightGroupItem_IR, irsn: 'xiantong_miji_fight_item', layout };
    bindList(this.battleScroller, rows);
    bindTap(this.battleBtn, () => this.fight());
    this.nameLabel.text = MijiFightUtil.whoIs(info.name, info.id);
    this.lvLabel.text = info.lv + SN.GS('ji');
    this.fcLabel.text = String(info.fc);
    this.chanceLabel.text = MijiFightUtil.winChance(info, itemId);
  }
  private fight(): void {
    // The challenge itself names only the kind of fight and the player. The win panel reads the
    // fragment from the manager to find prizes of the same quality.
    MijiFightMgr.ins().setFragItemId(this.about.itemId);
    // Lets the compose panel open at the remembered book instead of the first one.
    MijiFightMgr.ins().setIsAfterBattle(true);
    BattleUtil.challengeByHand(FightType_MijiFight, this.about.info.id);
  }
}
