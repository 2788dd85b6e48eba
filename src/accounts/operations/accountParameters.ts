import type { PrestationType } from '@/accounts/prestation';
import type { RouteParameters } from '@/shared/navigation/routes';

/** The account that the screen and its two tabs are about. */
export type AccountParameters = {
  idTechnique?: string;
  typePrestation?: PrestationType;
  idTechniquePourMobile?: string;
  produitPrestation?: string;
};

/** Links to an operation have a name of their own for its account. */
type LinkedAccount = AccountParameters & { idPrestaTech?: string };

/** A link names the account for the tab that it opens; the header and the other tab need it too. */
export const accountParametersOf = (
  parameters: RouteParameters['OperationsDetail'] = {},
): AccountParameters => {
  const {
    idPrestaTech,
    idTechnique = idPrestaTech,
    typePrestation,
    idTechniquePourMobile,
    produitPrestation,
  }: LinkedAccount = { ...parameters.params, ...(parameters as AccountParameters) };
  return { idTechnique, typePrestation, idTechniquePourMobile, produitPrestation };
};
