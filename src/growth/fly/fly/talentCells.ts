/*
 * Draws the talent tree: page buttons, talents and the lines between them. The cells keep no
 * state; each `refresh` reads `FlyMgr` and `FlyCfg` again, so it has to be called after every
 * change of levels or pages.
 */
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';
import { FlyUtil } from './FlyUtil';
import { canRaiseTalent } from './talents';

const GROUND = 'feishenganniu010';
const GROUND_IN_USE = 'feishenganniu011';

/** The button of a page of talents: locked, unlocked, or in use. */
export class TalentPageCell extends Component {
  declare bgImg: Image;
  declare pageLabel: Label;
  declare lockImg: Image;
  declare selImg: Image;
  declare dotImg: Image;

  refresh(page: number): void {
    const open = FlyMgr.ins().getActivePages().includes(page);
    // A page that is not open never counts as in use, so a locked button shows neither the
    // selection nor a dot.
    const inUse = open && page === FlyMgr.ins().getCurTalentPage();
    this.pageLabel.text = String(page);
    this.bgImg.source = inUse ? GROUND_IN_USE : GROUND;
    setGrey(this.bgImg, !open);
    show(!open, this.lockImg);
    show(inUse, this.selImg);
    show(inUse && FlyUtil.isTalentDotActiveByPage(page), this.dotImg);
  }
}

/** A talent in its tree. */
export class TalentCell extends Component {
  declare iconImg: Image;
  declare lvLabel: Label;
  /** Marks a talent that can be raised. */
  declare activeImg: Image;

  refresh(page: number, talentId: number): void {
    const cfg = FlyCfg.ins();
    // Only the first skill gives the icon; a talent without skills falls back to id 0.
    const [skillId = 0] = cfg.getFlySkillId(talentId);
    const active = FlyUtil.isTalentActive(page, talentId);
    [this.x, this.y] = FlyUtil.getFlySkillPosXAndY(cfg.getFlySkillPosition(talentId));
    this.iconImg.source = cfg.getTalentIconUrl(skillId);
    this.lvLabel.text = `${FlyMgr.ins().getTalentLv(page, talentId)}/${cfg.getFlySkillMaxLv(talentId)}`;
    // Raisable and active are separate questions: the mark also needs enough points left and a
    // level below the maximum.
    show(canRaiseTalent(page, talentId), this.activeImg);
    for (const part of [this.iconImg, this.lvLabel]) setGrey(part, !active);
  }
}

/** The line from a talent up to the one that it needs. */
export class TalentLineCell extends Component {
  declare lineImg: Image;

  refresh(page: number, talentId: number): void {
    const position = (id: number): number => FlyCfg.ins().getFlySkillPosition(id);
    // The needed talent is the one with the id just below. From row 3 up to row 1 the line is two
    // row heights long.
    const rows = FlyUtil.rowOfPosition(position(talentId)) - FlyUtil.rowOfPosition(position(talentId - 1));
    [this.x, this.y] = FlyUtil.getFlySkillPosXAndY(position(talentId));
    this.height = FlyUtil.SKILL_COMP_ROW_HEIGHT * rows;
    show(FlyUtil.isTalentActive(page, talentId), this.lineImg);
  }
}
