import { reg } from '../core/registry';
import { Component, Node, Sprite } from '../engine';
import type { CooperationTemp } from '../net/records';
import { cooperationCards, getCompanyScaleGrade } from '../player/companies';
import { bind, bindUnder } from '../ui/bind';
import { rowsMoved } from '../ui/common/taps';
import { friendTimes, getCohesionTimesRes } from '../ui/features/companies';
import { speedText } from '../ui/features/speed';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { showPicture } from '../ui/showPicture';
import { fillList } from '../ui/widgets/fillList';
import { write } from '../ui/write';

/** What a list says of a company beside its name. */
interface Line {
  detail: string;
  reward: string;
  /** How close its owner is, or to whom it is offered. */
  mark?: string | undefined;
  isRecommended?: boolean;
}

/** Part of a screen that lists companies ("companies") and does something with the chosen one. */
export class CompanyChoice extends Component {
  companies: readonly CooperationTemp[] = [];
  private index = 0;
  private changed: (company: CooperationTemp | undefined) => void = () => {};
  private readonly ui = bind(this, { companies: ScrollViewEx });

  get chosen(): CooperationTemp | undefined {
    return this.companies[this.index];
  }

  /** From the load step of the screen. `changed` is told whenever another one, or none, is chosen. */
  open(lineOf: (company: CooperationTemp) => Line, changed = this.changed): void {
    this.changed = changed;
    fillList(this.ui.companies, {
      records: () => this.companies,
      fill: (row, company, index) => showRow(row, company, lineOf(company), index === this.index),
      tap: (_, index) => {
        this.index = index;
        this.draw();
      },
    });
  }

  /** The choice stays with its company. When that is gone it stays where it was, or moves up to the last one. */
  show(companies: readonly CooperationTemp[]): void {
    const { chosen } = this;
    const index = companies.findIndex(({ id, userid }) => id === chosen?.id && userid === chosen.userid);
    this.companies = companies;
    this.index = index < 0 ? Math.max(0, Math.min(this.index, companies.length - 1)) : index;
    if (chosen && index < 0) rowsMoved(this);
    this.draw();
  }

  draw(): void {
    this.ui.companies.reloadData();
    this.changed(this.chosen);
  }
}

function showRow(row: Node, { name, typeId }: CooperationTemp, line: Line, isChosen: boolean): void {
  const { detail, isRecommended = false, mark, reward } = line;
  ResMgr.changeSpf(
    `${ResMgr.investFrontPath}${reg.db.InvestCompanyDB[typeId]?.pic}-3`,
    bindUnder(row, 'signSpr', Sprite),
  );
  write(row, { nameLab: name, detailLab: detail, rewardLab: reward });
  showPicture(bindUnder(row, 'timesSpr', Sprite), mark);
  bindUnder(row, 'recommendSpr', Node).active = isRecommended;
  bindUnder(row, 'kuangSpr', Node).active = isChosen;
}

/** Fills a `CompanyCard`; without a company there is none. */
export function showCompany(card: Node, company: CooperationTemp | undefined, industry: string, fact: string): void {
  card.active = company !== undefined;
  if (!company) return;
  const { name, speed, typeId } = company;
  ResMgr.changeSpf(
    `${ResMgr.investFrontPath}${reg.db.InvestCompanyDB[typeId]?.pic}-1`,
    bindUnder(card, 'companySpr', Sprite),
  );
  write(card, { nameLab: name, industryLab: `行业：${industry}`, factLab: fact, speedLab: speedText(speed) });
}

export const industryOf = ({ typeId }: { typeId: number }): string => reg.db.InvestCompanyDB[typeId]?.name ?? '';

export const friendMark = (company: { userid: number }) => getCohesionTimesRes(friendTimes(company));

/** "奖励：餐饮战略卡X6" */
export function rewardLine(own: CooperationTemp, partner: CooperationTemp): string {
  if (!reg.db.InvestScaleDB[getCompanyScaleGrade(own.speed)]) return '';
  const count = cooperationCards(own, partner, friendTimes(partner));
  return `奖励：${reg.userMgr.getOutputExpandCardName(partner.typeId)}X${count}`;
}
