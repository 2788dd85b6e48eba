/*
 * Changes whether an existing permanent transfer has an end. Choosing no end sends the update at
 * once, with `dt10_endDate` undefined. Choosing a date sends nothing yet and passes the same route
 * params to the date step.
 */
import { Routes } from '@/shared/navigation/routes';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { EndDateOptionsSuccess } from './EndDateOptionsSuccess';

export const EndDateOptionsUpdatingScreen = (props: OrderStepProps) => (
  <OrderStep isList {...props}>
    {(_, update) => (
      <EndDateOptionsSuccess
        onPressUntilFurtherNotice={() => update({ dt10_endDate: undefined })}
        onChooseEndDate={() =>
          props.navigation.navigate(Routes.UpdatePermanentTransferEndDate, props.route.params)
        }
      />
    )}
  </OrderStep>
);
