/**
 * Captions of the mailbox, with its buttons for deleting read mails and claiming everything.
 */
export const mail = {
  YJ_youjianLay_biaotiLab: '邮  件',
  YJ_youjianLay_youjianLab: '系统补偿',
  YJ_youjianLay_shijianLab: '2018-06-01',
  YJ_youjianLay_Lab: '未读邮件',
  YJ_youjianLay_shanchuBut_shanchuLab: '删除已读',
  YJ_youjianLay_lingquBut_lingquLab: '一键领取',
};
