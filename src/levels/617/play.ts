/*
 * Scripts a win and a loss: both drag the phone onto gebulin's rect, then tap one ware per panel,
 * a pick's index naming its panel.
 */
import { type Player, plays } from '../toolkit/play/Player';
import type { Pick } from './lines';

const become = (picks: readonly Pick[]) => async (player: Player) => {
  await player.drag('shouji', 'gebulin/rect');
  for (const [i, pick] of picks.entries()) await player.tap(`choositem/panel${i}/${pick}`);
};

export default plays({
  win: become(['niulai', 'niupai', 'shouzhang', 'qiaokeli', 'xizhuang']),
  // A suit alone does not make a gentleman.
  lose: become(['cafe', 'hanbao', 'mifeng', 'dian', 'xizhuang']),
});
