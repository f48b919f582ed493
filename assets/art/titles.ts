/** Words that stand in pictures. All others are texts of the screens. */
export const TITLES = {
  quality: ['百里挑一', '千载难逢', '万年难遇', '一代传奇', '旷世奇才'],
  unionPosts: ['会长', '副会长', '精英', '成员'],
  battle: { won: '胜利', lost: '失败', passed: '通关成功' },
} as const;
