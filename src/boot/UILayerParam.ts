import { keepStatics } from '../platform/single';

/** Values of `SCALE_MODE`: in which direction the screen differs from the design. */
export const ScaleMode_None = 0;
export const ScaleMode_Wider = 1;
export const ScaleMode_Taller = 2;

/** How the logical screen differs from the design; set once at the start and read by every layout. */
export class UILayerParam {
  static ADAPT_SCREEN = true;
  static SCALE_MODE = ScaleMode_None;
  static DEF_LOGIC_WIDTH = 640;
  static DEF_LOGIC_HEIGHT = 1136;
  static LOGIC_WIDTH = 640;
  static LOGIC_HEIGHT = 1136;
  static LOGIC_WIDTH_LT_DEF = false;
  static LOGIC_HEIGHT_LT_DEF = false;
  /** For backgrounds that fill the screen, about the centre of the design. */
  static LOGIC_SCALE = 1;
  /** The same while the root is moved down. */
  static LOGIC_SCALE2 = 1;
  /** How far the root is moved, to the middle of a screen that is too wide, or below what covers its top. */
  static SCREEN_OFFSET_X = 0;
  static SCREEN_OFFSET_Y = 0;
  /** A phone as wide as 4:3; what a stage has beyond it stays black. */
  static readonly MAX_LOGIC_WIDTH = 852;
  /** Of the whole stage, with what the root's offset leaves free. */
  static STAGE_HEIGHT = 1136;
  static DEF_STAGE_HEIGHT = 1136;
  static DEF_PANEL_HEIGHT = 1136;
}
keepStatics(UILayerParam);

/** How much the screen is taller than the design, where that counts. */
export const extraHeight = (): number => {
  const { ADAPT_SCREEN, SCALE_MODE, LOGIC_HEIGHT, DEF_LOGIC_HEIGHT } = UILayerParam;
  return ADAPT_SCREEN && SCALE_MODE === ScaleMode_Taller ? LOGIC_HEIGHT - DEF_LOGIC_HEIGHT : 0;
};
