/*
 * Prepares friends and companies, or nothing for the empty list.
 */
import { answerWithCompanies, makeFriends } from './companies.sample';

export default (): void => {
  makeFriends();
  answerWithCompanies();
};

export const empty = (): void => {};
