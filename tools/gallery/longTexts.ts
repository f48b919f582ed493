/** Fills what is shown with names as wide and sums as long as they ever get. */
import { engine, Label, type Node, RichText } from '../../src/engine';

/** Twelve places are the most for a player or a union, eight for a company. */
const [NAME, COMPANY] = ['W'.repeat(12), 'W'.repeat(8)];

/** Who is met in the samples, and in the town. */
const PEOPLE = [
  '沈大掌柜|苏半夏|江百川|顾知行|林家.宝|温以宁|程野|裴景|周慕言|许春山|许小满|苏半城|林小鱼|领舞金姐|夜猫子',
  '数钱数到困|下午茶公爵|铜铃铛|码头小霸王|豆浆不加糖|..的(?:阿福|老柳|阿珍|船长|掌柜|木匠|小满|三叔|裁缝|邮差)',
  '一起发财|早市|算盘|三点钟|夜航船|长廊|顺风|百味',
].join('|');

const LONGER: [RegExp, string][] = [
  [new RegExp(PEOPLE, 'g'), NAME],
  // A union's address and its words to others and to its own.
  [/shendazhanggui|618033988/g, 'W'.repeat(15)],
  [/今日事今日毕，今日钱今日赚。|今晚八点打副本，谁也别迟到！/g, '赚'.repeat(42)],
  [/\S{2,4} (?=(餐饮|地产|文娱|旅游|服饰|物流|科技|能源|医药|金融)(?!类))/g, `${COMPANY} `],
  [/\d+,[\d,.]*[万亿]+/g, '99,999.9万亿'],
  [/(?<![\d,])\d+(\.\d+)?[万亿]+/g, '9999.9万亿'],
  [/\d+天\d+(?=小?时)/g, '29天23'],
  // Figures gain a digit; dates, clocks and rates stay as they are.
  [/(?<![\d:.\-#=/,])\d{2,4}(?![\d:.,\-%年月日天小时分秒点~区万亿])/g, '$&8'],
];

let isLong = false;

function lengthened(text: string): string {
  if (!isLong) return text;
  const parts = text.split(/(<[^>]*>)/);
  return parts
    .map(part => (part[0] === '<' ? part : LONGER.reduce((long, [some, more]) => long.replace(some, more), part)))
    .join('');
}

const { get: written } = Object.getOwnPropertyDescriptor(Label.prototype, 'written')!;
Object.defineProperty(Label.prototype, 'written', {
  get(this: Label) {
    return lengthened(written!.call(this));
  },
});

const { onMeasure } = RichText.prototype;
RichText.prototype.onMeasure = function (this: RichText & { _text: string | number }) {
  const own = this.text;
  this._text = lengthened(`${own}`);
  onMeasure.call(this);
  this._text = own;
};

/** From now on, until it is called again. */
export function showLongTexts(wanted: boolean): void {
  isLong = wanted;
  const nodes: Node[] = [engine.scene];
  for (const node of nodes) {
    if (node.get(Label) || node.get(RichText)) node.unsettle();
    nodes.push(...node.children);
  }
}
