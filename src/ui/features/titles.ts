import { reg } from '../../core/registry';
import { getIndetityTotalName, isCity } from './identity';

export function getFormatIdentityName(identityId: number, place?: string | null): string {
  return reg.db.StatusDB[identityId] ? getIndetityTotalName(identityId, isCity(place) ? place : null) : '';
}

export function getMySelfIdentityName(): string {
  return getFormatIdentityName(reg.userMgr.identityId, ownTitlePlace());
}

/** It changes with each promotion into a wider circle, and when the player moves; `titleName` is that of the login. */
export const ownTitlePlace = (): string => reg.userMgr.getPlayerIdentityName(reg.userMgr.identityId, 1);
