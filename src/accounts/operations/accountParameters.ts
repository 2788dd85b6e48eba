import type { PrestationType } from '@/accounts/prestation';
import type { RouteParameters } from '@/shared/navigation/routes';

/** Account that the screen and its two tabs show. */
export type AccountParameters = {
  idTechnique?: string;
  typePrestation?: PrestationType;
  idTechniquePourMobile?: string;
  produitPrestation?: string;
};

/** Links to an operation pass the account as `idPrestaTech`. */
type LinkedAccount = AccountParameters & { idPrestaTech?: string };

/**
 * Returns the account from the parameters of the route. A link passes it only to the tab that it opens, but
 * the header and the other tab need it, too.
 */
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
