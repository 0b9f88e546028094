/**
 * The airline may write null in the place of a value that it does not have. Everybody here tests for absence, so such
 * a field goes. An amount stays: of a price that nobody knows nothing is shown, and one without an amount is €0. It
 * changes the answer itself, which nobody has seen yet.
 */
export const dropNulls = (answer: unknown) => {
  if (typeof answer !== 'object' || answer === null) return;
  for (const [name, value] of Object.entries(answer))
    if (value !== null) dropNulls(value);
    else if (!Array.isArray(answer) && name !== 'amount') Reflect.deleteProperty(answer, name);
};
