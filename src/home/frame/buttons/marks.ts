/** What the buttons of this home screen have done once. */
export class Marks {
  /** The welfare packs were not looked at yet. */
  FirstWelfare = true;
  /** The luck pool was not looked at yet. */
  FirstLuckPool = true;
  isSendRankMsg = false;
  isSendCrossRankMsg = false;
  isSendGetRankList = false;
}

export const marks = new Marks();
