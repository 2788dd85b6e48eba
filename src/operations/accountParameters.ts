import type { PrestationType } from '@/accounts/prestation';
import type { RouteParameters } from '@/navigation/routes';

/** The account that the screen and its two tabs are about. */
export type AccountParameters = {
  idTechnique?: string;
  typePrestation?: PrestationType;
  idTechniquePourMobile?: string;
  produitPrestation?: string;
};

/** A link names the account for the tab that it opens; the header and the other tab need it too. */
export const accountParametersOf = (
  parameters: RouteParameters['OperationsDetail'] = {},
): AccountParameters => {
  const { idTechnique, typePrestation, idTechniquePourMobile, produitPrestation }: AccountParameters = {
    ...parameters.params,
    ...(parameters as AccountParameters),
  };
  return { idTechnique, typePrestation, idTechniquePourMobile, produitPrestation };
};
