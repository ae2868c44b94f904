/** Helpers of the particle system: `import * as PSUtil from './PSUtil'`. */
export { createAffector, createEmitter, createRenderer } from './components';
export { randInRange, randInRangeFloat } from './math/random';
export { calcDynAttr, createDynAttr } from './PSDynAttr';
