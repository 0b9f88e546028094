import {useCallback, useEffect} from 'react';
import {getMyProfileFromApi} from '../account/profileSlice';
import type {HomepageDTO} from '../content/pages/homepage';
import type {PageTexts} from '../content/pages/useTexts';
import {useVisit} from '../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {fetchLocation} from '../core/store/locationSlice';
import {getLowestFareForCampaign} from './campaignSlice';

/** What home asks for itself, beside its texts. Its parts ask for their own. */
export const useHomeLoads = ({data: {banners}, isLoading}: PageTexts<HomepageDTO>) => {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);

  // The flight search knows then which airports are near.
  useEffect(() => {
    dispatch(fetchLocation());
  }, [dispatch]);

  // Other banners have other fares, and so has another day.
  const hasBanners = !isLoading && banners.length > 0;
  const today = new Date().toDateString();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the operation reads the banners itself.
  useEffect(() => {
    if (hasBanners) dispatch(getLowestFareForCampaign());
  }, [dispatch, hasBanners, banners, today]);

  useVisit(
    useCallback(() => {
      if (isLoggedIn) dispatch(getMyProfileFromApi());
    }, [dispatch, isLoggedIn]),
  );
};
