/** What was measured, and whether it keeps its limit. */
export interface Result {
  name: string;
  value: number;
  unit: string;
  limit: number;
  holds: boolean;
}

export const atMost = (limit: number, name: string, value: number, unit: string): Result => ({
  name,
  value,
  unit,
  limit,
  holds: value <= limit,
});

export const atLeast = (limit: number, name: string, value: number, unit: string): Result => ({
  ...atMost(limit, name, value, unit),
  holds: value >= limit,
});
