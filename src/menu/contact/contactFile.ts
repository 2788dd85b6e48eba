import { ENV, ProfileTier, ServiceBuilder, storage, type Either } from '@zq/core';
import type { OpeningSchedule } from './openingHours';

/** Entry of the contact file: one way to reach the bank. */
export type ContactBlock = {
  /** Unique in the file. */
  titre: string;
  texte?: string | null;
  /** "tel://0900000000", a path on the bank's site, or a full address. */
  url?: string | null;
  horaires?: OpeningSchedule['dailyOpeningHoursWeekMap'] | null;
  joursfermes?: OpeningSchedule['closedDays'] | null;
  libelleouvert?: string | null;
  libelleferme?: string | null;
};

export type ContactFile = { blocs?: ContactBlock[] | null };

const FOLDER = '/pri/static/statiques_partenaires/themes/defaut/studio_webviews/appli_r3_mobile/json';

/** Fetches the contact file. One tier of customers has its own. */
export const fetchContact = (): Promise<Either<Error, ContactFile>> => {
  const variant = storage.User.utils.hasProfile(ProfileTier.PROFILE_PAD) ? '_pad' : '';
  const fetchFile = new ServiceBuilder(ENV.zqSiteBaseUrl).build<void, ContactFile>({
    method: 'GET',
    endpoint: `${FOLDER}/APPV3_Nouscontacter_Horaires${variant}.json`,
    isFile: true,
    lists: { blocs: [] },
  });
  return fetchFile();
};
