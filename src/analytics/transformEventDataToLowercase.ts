const transform = (value: unknown): unknown => {
  if (typeof value === 'string') return value.toLowerCase();
  if (Array.isArray(value)) return value.map(transform);
  return value && typeof value === 'object' ? transformEventDataToLowercase(value) : value;
};

/** Collectors know their texts in small letters, and events by their exact names. */
export const transformEventDataToLowercase = <Data extends object>(data: Data) =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [key, key === 'event' ? value : transform(value)]),
  ) as Data;
