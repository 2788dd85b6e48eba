import { ENV, ProfileTier, ServiceBuilder, storage, type Either } from '@zq/core';
import type { OpeningSchedule } from './openingHours';

/** One way to reach the bank. */
export type ContactBlock = {
  /** Different for each block of a file. */
  titre: string;
  texte?: string | null;
  /** "tel://0900000000", a page of the customer's site, or a whole address. */
  url?: string | null;
  horaires?: OpeningSchedule['dailyOpeningHoursWeekMap'] | null;
  joursfermes?: OpeningSchedule['closedDays'] | null;
  libelleouvert?: string | null;
  libelleferme?: string | null;
};

export type ContactFile = { blocs?: ContactBlock[] | null };

const FOLDER = '/pri/static/statiques_partenaires/themes/defaut/studio_webviews/appli_r3_mobile/json';

/** The bank publishes the file for everybody, and another one for a tier of its customers. */
export const fetchContact = (): Promise<Either<Error, ContactFile>> => {
  const variant = storage.User.utils.hasProfile(ProfileTier.PROFILE_PAD) ? '_pad' : '';
  const fetchFile = new ServiceBuilder(ENV.zqSiteBaseUrl).build<void, ContactFile>({
    method: 'GET',
    endpoint: `${FOLDER}/APPV3_Nouscontacter_Horaires${variant}.json`,
    lists: { blocs: [] },
  });
  return fetchFile();
};
