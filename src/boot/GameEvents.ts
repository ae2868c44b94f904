/** What scenes tell those who wait for them. */
export class GameEvents {
  static readonly EVT_RETURN = 'EVT_RETURN';
  static readonly EVT_LOAD_PAGE = 'EVT_LOAD_PAGE';
  static readonly EVT_CLOSE_ABOUT = 'EVT_CLOSE_ABOUT';
  static readonly EVT_SWITCH_SCENE = 'EVT_SWITCH_SCENE';
  /** `data`: { scene_type, scene_data } */
  static readonly EVT_LOADING_SCENE_LOAD_COMPLETE = 'EVT_LOADING_SCENE_LOAD_COMPLETE';
  static readonly EVT_LOADING_WX_SCENE_LOAD_COMPLETE = 'EVT_LOADING_WX_SCENE_LOAD_COMPLETE';
  static readonly EVT_STARTSCENE_LOAD_COMPLETE = 'EVT_STARTSCENE_LOAD_COMPLETE';
}
