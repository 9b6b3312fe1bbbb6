/*
 * Builds, once at load, the lookup tables from emoji tokens and sticker keys to a file name and an
 * image address. The host is therefore read from AppConfig at import, and a later change of it
 * doesn't reach these addresses.
 */
import { AppConfig } from "@/core/config/AppConfig";

/**
 * Order matters: a name's place decides its number, so inserting or moving one shifts the pictures
 * after it.
 */
const names = `
  大笑 可爱 色 嘘 亲 呆 口水 汗 呲牙 鬼脸 害羞 偷笑 调皮 可怜 敲 惊讶 流感 委屈 流泪 嚎哭 惊恐 怒 酷 不说 鄙视 阿弥陀佛 奸笑 睡着 口罩 努力
  抠鼻孔 疑问 怒骂 晕 呕吐 拜一拜 惊喜 流汗 卖萌 默契眨眼 烧香拜佛 晚安 强 弱 OK 拳头 胜利 鼓掌 握手 发怒 骷髅 便便 火 溜 爱心 心碎 钟情 唇 戒指
  钻石 太阳 有时晴 多云 雷 雨 雪花 爱人 帽子 皇冠 篮球 足球 垒球 网球 台球 咖啡 啤酒 干杯 柠檬汁 餐具 汉堡 鸡腿 面条 冰淇淋 沙冰 生日蛋糕 蛋糕 糖果
  葡萄 西瓜 光碟 手机 电话 电视 声音开启 声音关闭 铃铛 锁头 放大镜 灯泡 锤头 烟 炸弹 枪 刀 药 打针 钱袋 钞票 银行卡 手柄 麻将 调色板 电影 麦克风 耳机
  音乐 吉他 火箭 飞机 火车 公交 轿车 出租车 警车 自行车
`
  .trim()
  .split(/\s+/);

/** Pictures are numbered through, but for these. */
const numbers: Record<string, number> = {
  汗: 145,
  拜一拜: 160,
  惊喜: 161,
  流汗: 162,
  卖萌: 163,
  默契眨眼: 164,
  烧香拜佛: 165,
  晚安: 166,
  握手: 200,
};

interface EmojiPicture {
  file: string;
  img: string;
}

const pictureOf = (set: string, file: string): EmojiPicture => ({
  file,
  img: `${AppConfig.getValue("emojiHost")}/webdoc/h5/emoji/${set}/${file}`,
});

function emojiSet() {
  let next = 0;
  const entries = names.map((name) => {
    // `next` moves on only for names without an entry in `numbers`: 口水 gets 6, 汗 145, then 呲牙 7.
    const number = numbers[name] ?? next++;
    const file = `emoji_${String(number).padStart(2, "0")}.png`;
    return [`[${name}]`, pictureOf("emoji", file)] as const;
  });
  return Object.fromEntries(entries);
}

const stickerSet = (set: string, count: number) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, at) => {
      // `at` 47 in `ajmd` gives `ajmd048`; the fixed 0 makes three digits up to 99 stickers.
      const key = `${set}0${String(at + 1).padStart(2, "0")}`;
      return [key, pictureOf(set, `${key}.png`)];
    }),
  );

/** The messaging service's emoji tokens and stickers, with the pictures it serves for them. */
export const Emoji = {
  emojiList: { emoji: emojiSet() },
  pinupList: { ajmd: stickerSet("ajmd", 48), xxy: stickerSet("xxy", 40), lt: stickerSet("lt", 20) },
};
