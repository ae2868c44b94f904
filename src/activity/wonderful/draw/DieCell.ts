import { Component, type Button, type Group } from '../../../platform/ui/controls';

/** One of the lucky dice, with the button that rolls it anew. */
export class DieCell extends Component {
  declare mcGrp: Group;
  declare touchGrp: Group;
  declare changeBtn: Button;

  constructor() {
    super();
    this.skinName = 'luckyDieSkin';
  }
}
