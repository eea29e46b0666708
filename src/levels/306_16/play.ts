import { knocking } from '../toolkit/families/knocking';

export default knocking(
  [
    { visitor: 'female', finds: [1, 2, 3, 4, 5] },
    { visitor: 'male', finds: [7, 6, 8, 9] },
    { visitor: 'old', finds: [11, 10, 12, 13] },
  ],
  0,
  (player) => player.tap('doorNode/door'),
);
