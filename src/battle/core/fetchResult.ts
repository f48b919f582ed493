import { ResMgr } from '../../ui/ResMgr';

/** The result's screen comes while they fight: asked for at the end, it would keep the victory waiting. */
export const fetchResult = (prefab = 'COMMON_battleResultLay') => ResMgr.loadPre(`prefabs/${prefab}`, () => {});
