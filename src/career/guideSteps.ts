/** What a step of a guide wants; its screen must be on top before it is shown. */
export interface GuideStep {
  type: string;
  /** Node name of its screen. */
  targetLayName: string;
  /** Rich text for the speech bubble. */
  content: string;
  /** Names from the root node down to the target. */
  compPath: string;
  /** Where the bubble goes: across from the middle of the screen, and up from the finger. */
  disX: number;
  disY: number;
  /** On its screen, in place of a target. */
  rect: { x: number; y: number; w: number; h: number } | null;
  /** While that screen is open, there is no need for the step. */
  showTargetLayName: string;
  /** Under which the publishing channel counts who has come this far. */
  reportId: number;
}

export const stepType = { TALK: '1', TARGET: '2', RECT: '3', UNLESS: '4' };

const EMPTY = { content: '', compPath: '', disX: 0, disY: 0, rect: null, showTargetLayName: '' };

/** What the fields after the first say, by the type of the step. */
const FIELDS: Record<string, (fields: string[]) => Partial<GuideStep>> = {
  [stepType.TALK]: ([targetLayName, content]) => ({ targetLayName, content }),
  [stepType.TARGET]: ([targetLayName, compPath, words = '', shift = '']) => {
    const [disX = 0, disY = 0] = shift.split('|').map(Number);
    return { targetLayName, compPath, content: words.split('|')[0], disX, disY };
  },
  [stepType.RECT]: ([targetLayName, area = '']) => {
    const [x = 0, y = 0, w = 0, h = 0] = area.split(',').map(Number);
    return { targetLayName, rect: { x, y, w, h } };
  },
  [stepType.UNLESS]: ([showTargetLayName, targetLayName, compPath, content]) => ({
    showTargetLayName,
    targetLayName,
    compPath,
    content,
  }),
};

/** "type^screen^..." joined by "&". An empty part is no step, but counts for the reports. */
export function parseSteps(guideId: number, data: string): GuideStep[] {
  return data.split('&').flatMap((text, index) => {
    const [type = '', ...fields] = text.split('^');
    const known = FIELDS[type];
    if (!known) return [];
    return [{ ...EMPTY, type, targetLayName: '', ...known(fields), reportId: 100 * guideId + index + 1 }];
  });
}
