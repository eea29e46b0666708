/**
 * Text for the level's outcome, passed on by the template.
 */
export const help = {
  result: '真相大白，惊堂木都拍累了。',
};
