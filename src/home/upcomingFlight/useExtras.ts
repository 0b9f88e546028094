import type {AncillaryRecommendationDTO} from '../../content/pages/recommendations';
import {useAppSelector} from '../../core/store/hooks';
import type {AncillaryOfferDTO} from '../nextBestAction/convertRecommendations';

const NO_EXTRAS: readonly AncillaryRecommendationDTO[] = [];
const NO_OFFERS: readonly AncillaryOfferDTO[] = [];

/** What goes well with the next flight. Its texts come after the flight: until then only the number of extras is known. */
export const useExtras = () => {
  const offers = useAppSelector(({nextBestAction}) => nextBestAction.data.ancillaryOffers) ?? NO_OFFERS;
  const {data, isLoading} = useAppSelector(({kontentAI}) => kontentAI.ancillaryRecommendation);
  // Those of another flight may still be there.
  const areTheirs =
    data.length === offers.length &&
    offers.every(({contentItemId}, index) => data[index]?.code === contentItemId);
  return {extras: areTheirs ? data : NO_EXTRAS, expected: !areTheirs && isLoading ? offers.length : 0};
};
