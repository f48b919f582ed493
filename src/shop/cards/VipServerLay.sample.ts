/*
 * Puts a contact into reg.db for the popup to show.
 */
import { reg } from '../../core/registry';

export default (): void => {
  reg.db.vipWChatNumber = '黄铜镇贵宾室';
};
