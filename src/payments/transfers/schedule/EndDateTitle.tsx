/*
 * Shared title of the end date steps, with a spoken label without the line break.
 */
import { TitleWithLine } from '@zq/components';

export const EndDateTitle = () => (
  <TitleWithLine accessibilityLabel="Jusqu'à quelle date">{"Jusqu'à\nquelle date ?"}</TitleWithLine>
);
