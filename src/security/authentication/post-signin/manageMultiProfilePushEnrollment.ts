import {
  ENV,
  Either,
  FORM_CONTENT_TYPE,
  RequestFlag,
  isIOS,
  serviceBuilder,
  storage,
  type ServerAnswer,
  type ServiceBuilder,
} from '@zq/core';
import { getAllProfiles, getProfileCount, isPresent, type SerializedProfile } from '@zq/multi-profile';
import { crashlytics, engagement } from '@zq/platform';
import { secureTokenService } from './secureTokenService';

type Enrolment = { a50_osName: 'IOS' | 'AND'; b64_installId: string; b64_customIds: string[] };

/** Builds the service that enrols customers, so that the bank's pushes reach them on this device. */
export const multiProfilePushEnrollment = (builder: ServiceBuilder) =>
  builder.build<Enrolment, ServerAnswer>({
    method: 'POST',
    endpoint: '/abm/peps/v2/peps_push_enrollment.json',
    contentType: FORM_CONTENT_TYPE,
    requestFlags: RequestFlag.UNASKED,
    handleFetchUIErrors: false,
  });

/**
 * Enrols all customers of the device for pushes. Each sign-in tries again until the bank has confirmed it.
 */
export const manageMultiProfilePushEnrollment = async (): Promise<void> => {
  if (getProfileCount() > 0 && storage.Global.getItem('shouldEnrollUsersPush', true)) {
    // The sign-in goes on, whatever fails here.
    const isEnrolled = await enrol().catch((error: Error) => {
      crashlytics.recordError(error, 'manageMultiProfilePushEnrollment');
      return false;
    });
    storage.Global.setItem('shouldEnrollUsersPush', !isEnrolled);
  }
};

/** Returns true if the bank has confirmed the enrolment. */
const enrol = async (): Promise<boolean> => {
  const profiles = await getAllProfiles(ENV.zqSiteBaseUrl);
  const installation = await engagement.getInstallationId();
  const secured = await secureTokenService(serviceBuilder)({ a50_installId: installation });
  const token = Either.isRight(secured) ? secured.right.donnees?.token : undefined;
  if (!token) {
    return false;
  }
  const [, suffix = ''] = token.split('@');
  const customers = new Set(profiles.map(readStatisticsId).filter(isPresent));
  const answer = await multiProfilePushEnrollment(serviceBuilder)({
    a50_osName: isIOS ? 'IOS' : 'AND',
    b64_installId: installation,
    b64_customIds: [...customers].map((id) => `${id}@${suffix}`),
  });
  return Either.isRight(answer) && answer.right.commun?.statut === 'ok';
};

const readStatisticsId = ({ serializedUserStorage }: SerializedProfile): string | undefined =>
  (JSON.parse(serializedUserStorage) as { idStat?: string }).idStat || undefined;
