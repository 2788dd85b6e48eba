import { observer } from 'mobx-react-lite';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';

const RequestAppReview = lazyPiece(() =>
  import('./RequestAppReview').then((module) => module.RequestAppReview),
);

/** Waits for a good moment to ask for a rating. */
export const AppRating = observer(() => {
  const { appRatingStore } = useStores();
  return appRatingStore.isAppRatingActive ? <RequestAppReview resetAppRating={appRatingStore.reset} /> : null;
});
