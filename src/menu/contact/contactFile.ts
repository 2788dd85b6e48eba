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

export type ContactFileName = 'APPV3_Nouscontacter_Horaires' | 'APPV3_Nouscontacter_Horaires_pad';

/** Returns the name of the customer's contact file. One tier of customers has its own. */
export const getContactFileName = (): ContactFileName =>
  storage.User.utils.hasProfile(ProfileTier.PROFILE_PAD)
    ? 'APPV3_Nouscontacter_Horaires_pad'
    : 'APPV3_Nouscontacter_Horaires';

export const fetchContact = (name: ContactFileName): Promise<Either<Error, ContactFile>> => {
  const fetchFile = new ServiceBuilder(ENV.zqSiteBaseUrl).build<void, ContactFile>({
    method: 'GET',
    endpoint: `${FOLDER}/${name}.json`,
    lists: { blocs: [] },
  });
  return fetchFile();
};
