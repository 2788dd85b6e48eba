/** Arc inside a square. Angles are in radians, clockwise from the top. */
export type ArcShape = { size: number; strokeWidth: number; startAngle: number; endAngle: number };

export type ArcProps = ArcShape & {
  color: string;
  /** Share of the arc to draw, counted from its start, from 0 to 1. */
  shown?: number;
};

/** Returns the path of an arc, with dashes that hide everything except the shown part. */
export const drawArc = ({ size, strokeWidth, startAngle, endAngle, shown = 1 }: Omit<ArcProps, 'color'>) => {
  const radius = (size - strokeWidth) / 2;
  const point = (angle: number) =>
    `${round(size / 2 + radius * Math.sin(angle))} ${round(size / 2 - radius * Math.cos(angle))}`;
  const turn = `A${radius} ${radius} 0 0 ${endAngle < startAngle ? 0 : 1} `;
  const length = radius * Math.abs(endAngle - startAngle);
  return {
    // Two halves, because one arc of a path can't be a full circle.
    d: `M${point(startAngle)}${turn}${point((startAngle + endAngle) / 2)}${turn}${point(endAngle)}`,
    strokeWidth,
    strokeDasharray: `${round(shown * length)} ${round(length + strokeWidth)}`,
  };
};

const round = (value: number) => Math.round(value * 100) / 100;
