import type { McCompGrp } from '../../common/McCompGrp';
import type { Group, Image } from '../../platform/ui/controls';

/** pending: which function is announced, and what it looks like */
export class SysForenoticeUtil {
  /** -1 for none. */
  static getSysForenoticeId(): number {
    return -1;
  }
  static hasSysForenotice(): boolean {
    return SysForenoticeUtil.getSysForenoticeId() > 0;
  }
  /** Its picture, particles or figure, in the one of the three that fits. */
  static initShow(_funcId: number, _model: McCompGrp, _image: Image, _particles: Group): void {}
}
