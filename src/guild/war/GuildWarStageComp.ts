/*
 * Declares the skin parts of the stage bar; their numbered names must stay, since GuildWarUtil
 * builds them from the stage number.
 */
import { Component, type Image, type ProgressBar } from '../../platform/ui/controls';
import type { StageBar } from './GuildWarUtil';

/** How far the war has come. */
export class GuildWarStageComp extends Component implements StageBar {
  declare activityBar: ProgressBar;
  declare progressImg1: Image;
  declare progressImg2: Image;
  declare progressImg3: Image;
  declare progressImg4: Image;
  declare guanqiaImg1: Image;
  declare guanqiaImg2: Image;
  declare guanqiaImg3: Image;
  declare guanqiaImg4: Image;
}
