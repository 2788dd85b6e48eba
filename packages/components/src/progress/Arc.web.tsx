/*
 * Draws the path from `drawArc` with the browser's own SVG elements, which `aria-hidden` keeps
 * from screen readers.
 */
import { drawArc, type ArcProps } from './drawArc';

export const Arc = ({ color, ...shape }: ArcProps) =>
  shape.shown === 0 ? null : (
    <svg
      aria-hidden
      viewBox={`0 0 ${shape.size} ${shape.size}`}
      style={{ position: 'absolute', width: '100%', height: '100%' }}
    >
      <path {...drawArc(shape)} fill="none" stroke={color} strokeLinecap="round" />
    </svg>
  );
