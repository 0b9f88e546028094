/** A control that is smaller than a fingertip takes touches from this far around it, and keeps its place and look. */
export const reach = (points: number) => ({padding: points, margin: -points});
