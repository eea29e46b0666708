/**
 * Gives the level's closing remark as plain text under one key.
 */
export const help = {
  result: '笑到最后的人，肚子最疼。',
};
