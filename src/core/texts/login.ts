/**
 * Captions of the loading screens, the login form and the server list, whose entries take the two
 * ends of a range in {0} and {1}.
 */
export const login = {
  serverLay_List: '{0}-{1}区',
  serverLay_chooseLab: '选择服务器',
  serverLay_serverLab: '我的服务器',
  register_login_loginName_unLab: '账号：',
  register_login_serverChangeLab: '换区',
  register_login_loginBut_lab: '进入游戏',
  register_fangchenmiLab:
    '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
  register_tipLab: '正在连接中',
  register_banHouLab: '',
  startLoad_loadLay_loadLab: '正在加载资源中...',
  startLoad_loadScenePB_loadingLab: '加载资源中请稍后......',
  loadScene_reloadBtn_lab: '刷新',
  loadScene_tipLab: '首次加载可能时间稍长，请小等一会儿...',
};
