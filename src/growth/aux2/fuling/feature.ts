/*
 * Gathers what this feature adds to the client into one object: panel classes keyed by their panel
 * ids, one cell class and one message handler. Importing it only builds that object; nothing is
 * opened or registered here. `satisfies` checks the shape against `Feature` and still keeps the
 * exact type of each entry for importers.
 */
import type { Feature } from '../../../app/Feature';
import * as Panel from '../../../ids/panels';
import { SpiritAttrCell } from './SpiritAttrCell';
import { XingjunShenbingFulingMsgHdlr } from './XingjunShenbingFulingMsgHdlr';
import { XingjunShenbingFulingSkillUI } from './XingjunShenbingFulingSkillUI';
import { XingjunShenbingFulingStarAllUI } from './XingjunShenbingFulingStarAllUI';
import { XingjunShenbingFulingUI } from './XingjunShenbingFulingUI';
import { xingjunShenbingFulingXilianNewUI } from './xingjunShenbingFulingXilianNewUI';
import { XingjunShenbingFulingXilianUI } from './XingjunShenbingFulingXilianUI';

export const fuling = {
  panels: {
    [Panel.Panel_XingjunShenbingFulingSkillUI]: XingjunShenbingFulingSkillUI,
    [Panel.Panel_XingjunShenbingFulingStarAllUI]: XingjunShenbingFulingStarAllUI,
    [Panel.Panel_XingjunShenbingFulingUI]: XingjunShenbingFulingUI,
    [Panel.Panel_xingjunShenbingFulingXilianNewUI]: xingjunShenbingFulingXilianNewUI,
    [Panel.Panel_XingjunShenbingFulingXilianUI]: XingjunShenbingFulingXilianUI,
  },
  cells: { SpiritAttrCell },
  handlers: [XingjunShenbingFulingMsgHdlr],
} satisfies Feature;
