/*
 * Calls its children as a function with the countries once the request has succeeded, and until
 * then shows a skeleton, or after a failure an error whose button runs the request again.
 */
import { RemoteCommonError, StyledReverseScrollView, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { useGetCountries } from '../beneficiaries/useGetCountries';
import type { Countries } from '../services/beneficiaries';

/** Loads the list of countries, which every step needs, before it shows the step. */
export const CountriesFrame = observer(({ children }: { children: (data: Countries) => ReactNode }) => {
  const [countries, reload] = useGetCountries();
  if (RemoteData.isSuccess(countries)) {
    return children(countries.value);
  }
  // Any state other than success or failure falls through to the skeleton, so the children never
  // have to handle missing countries.
  return (
    <StyledReverseScrollView>
      {RemoteData.isFailure(countries) ? (
        <Wrapper marginVertical={24}>
          <RemoteCommonError onPress={reload} />
        </Wrapper>
      ) : (
        <TransfersSkeletonLoader />
      )}
    </StyledReverseScrollView>
  );
});
