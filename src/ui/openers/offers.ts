import type { Mall } from '../../data/rows';
import { open } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    ActivityFundTipsLay: { setData(tip: { content: string; mallData: Mall }): void };
    PrivilegeTipsLay: { setData(tip: { type: number }): void };
  }
}

export const createPrivilegeTipsLay = (type: number) =>
  open('TQ_privilegeLay', 'privilegeTipsLay', 'PrivilegeTipsLay', screen => screen.setData({ type }));

/** A prize of a fund is there, the fund is not bought yet. */
export const createFundTipsLay = (content: string, mallData: Mall) =>
  open('HD_fundTipsLay', 'fundTipsLay', 'ActivityFundTipsLay', screen => screen.setData({ content, mallData }));
