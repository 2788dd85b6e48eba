import { customSlugify } from '@zq/analytics';
import { AnalyticsService } from '@/shared/analytics';
import { useReportList } from '../useReportList';

/** Reports what a search gave, when it comes to the front and when its label changes. */
export const useReportSearch = (
  screen: 'SearchResultWithOperations' | 'SearchResultWithoutOperations',
  label: string,
  typePrestation?: string,
): void =>
  useReportList(
    { typePrestation: customSlugify(typePrestation ?? ''), nombreCaractere: String(label.length) },
    (values) => AnalyticsService.trackScreen(screen, values),
  );
