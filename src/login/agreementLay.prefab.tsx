/*
 * Builds the agreement popup by joining the paragraphs into one rich text for `Letter`, whose
 * scroll view holds it whole.
 */
import { prefab } from '../engine';
import { color } from '../ui/kit';
import { AgreementLay } from './AgreementLay';
import { Letter } from './Letter';

const heading = (text = '') => `<size=30><color=${color.brass.edge}>${text}</color></size>`;

/**
 * Pairs of heading and body. The heading gets its own size and colour, the body follows on the
 * next line, and a blank line parts the pairs.
 */
const PARAGRAPHS = [
  ['一、欢迎', '感谢您来到 Brassmoor。登录游戏，即表示您已阅读并同意以下内容。'],
  ['二、账号', '账号由您本人使用和保管。请不要把账号借给他人，也不要冒用他人的账号。'],
  ['三、公平', '请用正常的方式经营您的产业。使用外挂、恶意刷取资源或干扰他人游戏的账号，可能会被暂停使用。'],
  ['四、言行', '昵称、聊天和公告请保持友善，不发布违法、辱骂或侵犯他人权益的内容。'],
  [
    '五、信息',
    '我们保存您的账号、昵称、所在城市、聊天、充值记录和游戏进度，以及用于排查故障的设备信息。其他玩家看得到您的昵称和所在城市。',
  ],
  ['六、消费', '游戏可以免费体验。付费购买的道具只能在游戏内使用，请理性消费。'],
  ['七、未成年人', '未成年人请在监护人的同意和陪伴下游戏，并遵守游戏时长的规定。'],
  ['八、变更', '本协议更新时，我们会在登录页面公告。继续游戏即表示同意更新后的内容。'],
];

export default prefab('prefabs/agreementLay', () => (
  <Letter
    component={AgreementLay}
    title="用户协议"
    date="2019年10月9日起生效"
    text={PARAGRAPHS.map(([title, text]) => `${heading(title)}\n${text}`).join('\n\n')}
  />
));
