/**
 * Gives the answer, the button marked “成功”, and a closing remark.
 */
export const help = {
  answer: '点“成功”',
  result: '会选的人，运气都不差。',
};
