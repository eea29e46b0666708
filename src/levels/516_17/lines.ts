import { line } from '../toolkit/lines';

/** What each dancer says, in the bubble that circles with him. */
export const lines = [
  '我这老腰，装了弹簧？',
  '闪开！广场领舞来了！',
  '不是我抖，是作业抖！',
  '妈，地板咬我的脚！',
  '喵！今晚谁也别睡！',
  '腿正麻着，抖抖更爽！',
  '面膜能掉，节奏不能掉！',
  '三年没出门，一出就蹦！',
  '观众朋友，我跳出来了！',
  '我是来修隔音墙的……',
].map((text, i) => line(i, text));
