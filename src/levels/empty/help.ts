export const help = {
  hint: '左边那个更好听。',
  answer: '点“成功”',
  result: '会选的人，运气都不差。',
};
