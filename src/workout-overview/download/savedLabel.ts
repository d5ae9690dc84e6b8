/** What stands under the name of a saved workout: the list that it was opened from, as "Week 3 - W3 ". */
export function savedLabel(group = '') {
  const number = group.includes('Week') ? group.replace(/\D/g, '') : '';
  return number ? `${group} - W${number} ` : group;
}
