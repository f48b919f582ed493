import { reg } from '../../core/registry';

const ICONS = [19, 21, 22, 18, 20];

/** The sign of a profession, from 1 on. */
export const professionIcon = (type: number): string => `myGui/talent/icon_talent_${ICONS[type - 1]}`;

/** "运动员" */
export const professionName = (type: number): string => reg.lang.get(`talentLay_btnSpr${type + 1}_lab`);

/** What tabs by profession are called, all of them first. Tab n shows profession n. */
export const PROFESSION_TABS = [1, 2, 3, 4, 5, 6].map(button => `talentLay_btnSpr${button}_lab`);
