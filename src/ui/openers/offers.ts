/*
 * Opens the screens of offers, gifts, sign-in and VIP. Most are plain and get nothing from their
 * opener; the privilege tip, the fund tip and the recharge rewards are told through setData what
 * to show.
 */
import type { Mall } from '../../data/rows';
import { open, openOrTell, openPlain } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    ActivityFundTipsLay: { setData(tip: { content: string; mallData: Mall }): void };
    /**
     * null arrives when the opener is called without a tier. A tier of 0 stays 0, since the
     * default replaces only undefined.
     */
    ActivityRechargeRewardLay: { setData(tier: number | null): void };
    PrivilegeTipsLay: { setData(tip: { type: number }): void };
  }
}

/**
 * The screen takes an object, so the bare number is wrapped here: a call with 2 becomes setData({
 * type: 2 }).
 */
export const createPrivilegeTipsLay = (type: number) =>
  open('TQ_privilegeLay', 'privilegeTipsLay', 'PrivilegeTipsLay', screen => screen.setData({ type }));

/** A prize of a fund is there, the fund is not bought yet. */
export const createFundTipsLay = (content: string, mallData: Mall) =>
  open('HD_fundTipsLay', 'fundTipsLay', 'ActivityFundTipsLay', screen => screen.setData({ content, mallData }));

export const createActivityFreeGiftLay = () => openPlain('HD_lingyuanlibaoLay', 'activityFreeGiftLay');

/** What paying brings, at a VIP level or where the player stands. */
export const createActivityRechargeRewardLay = (tier: number | null = null) =>
  openOrTell('HD_chongzhihaoliLay', 'activityRechargeRewardLay', 'ActivityRechargeRewardLay', screen =>
    screen.setData(tier),
  );

export const createActivitySmallGiftLay = () => openPlain('HD_xyuanlibaoLay', 'activitySmallGiftLay');

export const createActivityThreeRechargeLay = () => openPlain('HD_shouChongLay', 'activityThreeRechargeLay');

export const createActivityWelfareLay = () => openPlain('HD_welfareLay', 'ActivityWelfareLay');

export const createLuckPoolLay = () => openPlain('CJ_xingyunchiLay', 'luckPoolLay');

export const createSignInLay = () => openPlain('RW_qiandaoLay', 'signInLay');

export const createVipServerLay = () => openPlain('vipLay', 'vipServerLay');

export const createWeekCardLay = () => openPlain('HD_tequankaLay', 'WeekCardLay');
