import { StrUtil } from '../../../boot/StrUtil';
import { attrName } from '../../../common/uiFormat';
import { TheKunCfg } from './TheKunCfg';

/** What the passive skill of a kun does at a level of its ability. */
export function skillText(kunId: number, lv: number): string {
  const [attrType, value] = TheKunCfg.ins().getSkillAttr(kunId, lv);
  return attrType ? StrUtil.ins().getParamStr('the_kun_add_role_attr_desc', value, attrName(attrType)) : '';
}
