/** Conversions that every feature shares: `import * as CommonUtil from '../common/CommonUtil'`. */
export * from './attrs';
export * from './cnfRows';
export * from './dateTexts';
export * from './gameObjects';
export * from './idSets';
export * from './numerals';
export * from './planRows';
export * from './roleLooks';
export * from './timeTexts';
export * from './words';
