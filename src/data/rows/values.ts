/** A number that may outgrow what a plain number holds exactly; the big-number service takes both forms. */
export type Amount = number | string;

/** "type=count" pairs joined by ";", for instance "100001=500;370032=2". */
export type Prize = string;

/** Fields joined by ";". */
export type List = string;

/** Where a "go there" button leads: a navigation id, or "id:hint" with the number of a finger hint. 0 is nowhere. */
export type Way = number | string;

/** 0 or 1, as the tables have it. */
export type Flag = number;
