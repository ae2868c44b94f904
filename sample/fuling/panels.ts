/*
 * Shows five panels, all on the state that playXingjun prepares; they differ only in the data they
 * open with.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { playXingjun as prepare } from '../xingjun/panels';

/**
 * The panels name their choice differently: 8001 goes in as xingjunId or as auxIdSel.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_XingjunShenbingFulingSkillUI]: { data: { id: 1, attrType: 1, starNum: 4 }, prepare },
  [Panel.Panel_XingjunShenbingFulingStarAllUI]: { data: { xingjunId: 8001 }, prepare },
  [Panel.Panel_XingjunShenbingFulingUI]: { data: { auxIdSel: 8001 }, prepare },
  [Panel.Panel_xingjunShenbingFulingXilianNewUI]: { data: { xingjunId: 8001, partType: 2 }, prepare },
  [Panel.Panel_XingjunShenbingFulingXilianUI]: { data: { xingjunId: 8001, partType: 1 }, prepare },
};
