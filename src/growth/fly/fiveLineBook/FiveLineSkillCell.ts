import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';
import { drawStars, type StarParts } from '../../aux2/stars';
import { skillKeyOf, skillLvOf } from './bookCells';
import { FiveLineBookCfg } from './FiveLineBookCfg';

/** From this level on a number stands in place of stars. */
const NUMBER_FROM = 5;

/** The skill of a worn book, with its level as stars. */
export class FiveLineSkillCell extends Component implements StarParts {
  declare iconImg: Image;
  declare starGrp: Group;
  declare starImg0: Image;
  declare starImg1: Image;
  declare starImg2: Image;
  declare starImg3: Image;
  declare starLabel: Label;

  showSkill(bookId: number): void {
    this.iconImg.source = FiveLineBookCfg.ins().getSkillIconByType(skillKeyOf(bookId));
    drawStars(this, skillLvOf(bookId), this.starGrp.width / 4, NUMBER_FROM - 1);
  }
}
