import { getPartnerQualityColor2 } from '../../../common/uiQuality';
import { KunChoice_IR } from './KunChoice_IR';
import { canMakeSome } from './lines';
import { picture } from '../../../common/picture';
import { StrangeFireCfg } from './StrangeFireCfg';

/** The names of all kinds have the colour of this quality. */
const QUALITY = 4;

/** A kind of fire to choose what to make of it. */
export class StrangeFireClassItem_IR extends KunChoice_IR {
  protected look(fireId: number): ReturnType<KunChoice_IR['look']> {
    const cfg = StrangeFireCfg.ins();
    return {
      icon: picture('yihuo', cfg.getFireIconByFireId(fireId)),
      base: '65wupinzhidi',
      frame: '65wupinzhidikuang',
      name: cfg.getFireNameByFireId(fireId),
      nameColor: getPartnerQualityColor2(QUALITY),
      lit: canMakeSome(fireId),
    };
  }
}
