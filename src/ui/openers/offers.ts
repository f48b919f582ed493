import { open } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    PrivilegeTipsLay: { setData(tip: { type: number }): void };
  }
}

export const createPrivilegeTipsLay = (type: number) =>
  open('TQ_privilegeLay', 'privilegeTipsLay', 'PrivilegeTipsLay', screen => screen.setData({ type }));
