import { customSlugify } from '@zq/analytics';
import { AnalyticsService } from '@/shared/analytics';
import { useReportList } from '../useReportList';

/** Reports the result of a search when it appears, and again after another search. */
export const useReportSearch = (
  screen: 'SearchResultWithOperations' | 'SearchResultWithoutOperations',
  label: string,
  typePrestation?: string,
): void =>
  useReportList(
    { typePrestation: customSlugify(typePrestation ?? ''), nombreCaractere: String(label.length) },
    (values) => AnalyticsService.trackScreen(screen, values),
  );
