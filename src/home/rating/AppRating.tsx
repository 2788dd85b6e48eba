import { observer } from 'mobx-react-lite';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';

const RequestAppReview = lazyPiece(() =>
  import('./RequestAppReview').then((module) => module.RequestAppReview),
);

/** Asks for a rating once `appRatingStore` reports a good moment. */
export const AppRating = observer(() => {
  const { appRatingStore } = useStores();
  return appRatingStore.isAppRatingActive ? <RequestAppReview resetAppRating={appRatingStore.reset} /> : null;
});
