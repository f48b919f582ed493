import { reg } from '../core/registry';

/** Asks before what a union can't take back. */
export const confirm = (content: string, agreed: () => void): void =>
  reg.commonUi.createDialogInfo({
    title: reg.lang.get('GK_Tip'),
    content,
    leftData: {},
    rightData: { tone: 'red' },
    rightFun: agreed,
  });
