import { PbUtil } from '../boot/PbUtil';
import { Pd } from '../boot/Pd';
import type { Step } from '../boot/steps';
import { single } from '../platform/single';
import { DotMgr } from './dot/DotMgr';
import { features } from './features';
import { registerFeatures, startFeatures } from './startFeatures';

/** What is left to do until the features are ready for a role. It takes the tables, and is done once, ahead of time or at the first log-in. */
export const featureSteps = single((): Step[] => [
  () => Pd.addOpcodes(PbUtil.getProtoCfgs()),
  ...features.map((feature) => () => registerFeatures([feature])),
  ...features.map((feature) => () => startFeatures([feature])),
  () => DotMgr.ins().growDotTree(), // asks the managers what there is to have badges
]);
