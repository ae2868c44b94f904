import { LayerUI } from './LayerUI';
import { awake, jiling, shenyuan } from './layers';

/** Awakens an artifact. */
export class ShenqiAwakeUI extends LayerUI {
  readonly pskinName = 'shenqiAwakeUISkin';
  protected readonly layer = awake;
}
/** Feeds the spirit inside an artifact. */
export class ShenqiJilingUI extends LayerUI {
  readonly pskinName = 'shenqiJilingUISkin';
  protected readonly layer = jiling;
}
/** Leads an artifact deeper into the abyss. */
export class SubShenqiShenyuanUI extends LayerUI {
  readonly pskinName = 'subShenqiShenyuanUISkin';
  protected readonly layer = shenyuan;
}
