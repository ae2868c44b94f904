import type { Button, Group, Image, Label, ProgressBar } from '../../platform/ui/controls';
import { HudPanel } from '../HudPanel';

/** What the skin of the bar is made of, by which the guide also finds it. */
export abstract class BarParts extends HudPanel {
  // money, over the whole width
  declare moneyGrp: Group;
  declare moneyGrpBgImg: Image;
  declare coinGrp: Group;
  declare coinBgImg: Image;
  declare coinAddImg: Image;
  declare coinLabel: Label;
  declare goldGrp: Group;
  declare goldBgImg: Image;
  declare goldAddImg: Image;
  declare goldLabel: Label;
  declare goldbindGrp: Group;
  declare goldbindBgImg: Image;
  declare goldbindLabel: Label;

  // the role
  declare roleGrp: Group;
  declare roleImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare vipBtnGrp: Group;
  declare vipLabel: Label;
  declare rankBtnGrp: Group;
  declare rechargeBtn: Button;
  declare buffGrp: Group;
  declare marryBuffImg: Image;
  declare sanbeifanliBuffImg: Image;
  declare changeBuffImg: Image;

  // experience
  declare expGrp: Group;
  declare expBar: ProgressBar;
  declare expLabel: Label;

  // the ways into the game's systems
  declare bottomSysGrp: Group;
  declare bottomSysGrpBgImg: Image;
  declare bottomSysCenterGrp: Group;
  declare roleBtnGrp: Group;
  declare roleBtnActImg: Image;
  declare equipBtn: Button;
  declare partnerBtnGrp: Group;
  declare partnerBtnActImg: Image;
  declare partnerBtnActImg2: Image;
  declare petBtnGrp: Group;
  declare petBtnActImg: Image;
  declare petBtnActImg2: Image;
  declare battleSceneBtn: Button;
  declare townBtn: Button;
}
