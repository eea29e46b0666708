import { add_word, cut } from 'jieba-wasm';
import type { Plugin } from 'vite';
import { shownTexts } from './letters.ts';

/** Names, young words and phrases that the dictionary lacks. */
const lacking = `窦小满 沈阿蛮 苏曼丽 王秀芬 高翠兰 孙尚香 小乔 大乔 贾母 贾赦 贾政 贾敏 贾琏 贾珠 贾兰 凤姐 巧姐 黛玉 宝钗 兰儿 李治 李旦 薛绍
瑶姬 刘彦昌 太乙 哥布林 翠花 小猴 小王 小美 小丽 小白 小满 小帅 大壮 阿飘 阿香 强哥 旺财 主播 学霸 宿管 闺蜜 前任 霸总 社恐 楼长
工牌 灯牌 门卡 年卡 泳圈 红毯 发带 板鞋 网袜 牙套 美瞳 囚服 工帽 花钗 法棍 食材 硬菜 酒局 冥币 官银 红月 灯球 婚车 泡发 追剧 网购
包邮 差评 升舱 脱单 甩锅 奔现 斗歌 防骗 微辣 丝滑 高冷 同款 发量 妆容 次元壁 绝绝子 穿云箭 广场舞 抢捧花红 待不下去 脏辫
受过训练 网恋对象 手机刷脸刷八遍 拍得太好了 排队三天 我到底该穿`;
for (const word of lacking.split(/\s/)) add_word(word);

const chinese = /^\p{Script=Han}{2,}$/u;
/** Shorter texts need no second line. */
const SHORT = 5;

/** The words in the texts of a source. */
export function wordsOf(code: string): string[] {
  const texts = shownTexts(code)
    .map(({ text }) => text)
    .filter(({ length }) => length > SHORT);
  return [...new Set(texts.flatMap((text) => cut(text, false)).filter((word) => chinese.test(word)))];
}

/** Tells the game the words of each level, within which no line breaks: Chinese has no spaces between words, and not every phone can tell them apart. */
export function words(): Plugin {
  return {
    name: 'game-words',
    enforce: 'pre',
    transform(code, id) {
      const found = /\/src\/levels\/.*\.ts$/.test(id.split('?')[0] ?? '') ? wordsOf(code) : [];
      if (found.length === 0) return null;
      // On the first line, so that the lines of the source keep their numbers.
      return { code: `import { keepWhole as __keepWhole } from '/src/engine/text.ts'; __keepWhole('${found.join(' ')}'); ${code}`, map: null };
    },
  };
}
