import type { InvestCompany, Table } from '../../src/data/rows';

/** The ten industries one can invest in. Their numbers are also the categories of their cards in the bag. */
export const INDUSTRIES = [
  { id: 7, name: '餐饮', sign: 'cooking' },
  { id: 8, name: '服饰', sign: 't-shirt' },
  { id: 9, name: '文娱', sign: 'performing-arts' },
  { id: 10, name: '旅游', sign: 'luggage' },
  { id: 11, name: '地产', sign: 'houses' },
  { id: 12, name: '物流', sign: 'delivery-truck' },
  { id: 13, name: '医药', sign: 'pill' },
  { id: 14, name: '能源', sign: 'light-bulb' },
  { id: 15, name: '科技', sign: 'laptop' },
  { id: 16, name: '金融', sign: 'abacus' },
].map((industry, index) => ({ ...industry, card: 330001 + index }));

/** The short name closes those of companies, and some screens call the industry by it: it must be the same word. */
export const InvestCompanyDB: Table<InvestCompany> = Object.fromEntries(
  INDUSTRIES.map(({ id, name, card }) => [id, { name, shortName: name, pic: `${id}`, cardsArr: card }]),
);
