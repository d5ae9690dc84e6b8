import { differenceInYears } from 'date-fns/differenceInYears';
import { toDate } from '@/helpers/dates';
import type { MacrosRecord } from '@/helpers/nutritionRecords';
import { MacroOptions } from '@/nutrition/rules/calculateMacros';

export type CalorieForm = MacrosRecord['profile'];

/** The answers of her last visit; nothing for a record that an early release kept in another form. */
export function answersOf(record: MacrosRecord | null): CalorieForm | undefined {
  const { goal, activityLevel } = record?.profile ?? {};
  if (!record || !Array.isArray(goal) || !Array.isArray(activityLevel)) return;
  const { weight, weightUnit, feet, inches } = record.profile;
  return { weight, weightUnit, feet, inches, goal, activityLevel };
}

export const isWeight = (text: string) => /^(\d+(\.\d*)?)?$/.test(text);

/** In whole years, as text; empty without a date of birth. */
export const ageOf = (dateOfBirth: string | null | undefined, now: Date | number) =>
  dateOfBirth ? String(differenceInYears(now, toDate(dateOfBirth))) : '';

const valueFor = (options: typeof MacroOptions.goals, [chosen]: string[] = []) =>
  options.find(({ label }) => label === chosen)?.value;

/** What the calculator reckons with; undefined while an answer is missing. */
export function calculatorInput(form: CalorieForm, age: string) {
  const { weight, weightUnit = 'kg' } = form;
  const [feet] = form.feet ?? [];
  const [inches] = form.inches ?? [];
  const goal = valueFor(MacroOptions.goals, form.goal);
  const activityLevel = valueFor(MacroOptions.activityLevels, form.activityLevel);
  if (!age || !weight || feet === undefined || inches === undefined) return;
  if (goal === undefined || activityLevel === undefined) return;
  return { weight, weightUnit, feet, inches, age, goal, activityLevel };
}
