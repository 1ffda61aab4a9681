/*
 * Loads the review history on mount and checks it again whenever that slice of the store changes.
 * When a review is due and the store can show one, it fetches the crash count, waits a moment and
 * requests the prompt. A shown prompt is logged and dated in the same slice, which starts the next
 * waiting period.
 */
import { useApolloClient } from '@apollo/client/react';
import { interactionAnalytics, pause, storeReview } from '@wren/device';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { AnalyticsEvent, AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { getDaysToToday } from '#/core/dates/moments';
import { GetFeatureAppReviewEnabled } from '#/core/flags/serverFlags';
import { type AppReview, actions, selectors } from '#/core/store/appReview';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { GET_CRASH_COUNT } from './crashCount.host';

const DAYS_BETWEEN_PROMPTS = 30;
const SETTLING_TIME = 2500;

/** Two positive moments, and no prompt in the last 30 days. */
const isReviewDue = ({ isLoading, lastPrompted, ...moments }: AppReview) =>
  !isLoading &&
  (!lastPrompted || getDaysToToday(lastPrompted) >= DAYS_BETWEEN_PROMPTS) &&
  Object.values(moments).filter(Boolean).length >= 2;

/** Asks for a store review after positive moments, but never after a crash. */
export const useAppReview = () => {
  const client = useApolloClient();
  const dispatch = useThunkDispatch();
  const appReview = useSelector(selectors.appReviewSelector);
  const isWanted = GetFeatureAppReviewEnabled();
  // Stays true through the query and the pause, so further moments recorded meanwhile don't start
  // a second prompt.
  const isAsking = useRef(false);

  const ask = async () => {
    const { data } = await client.query({ query: GET_CRASH_COUNT, fetchPolicy: 'no-cache' });
    // A missing count stops the prompt too: undefined is not 0, so only a confirmed absence of
    // crashes goes on.
    if (data?.viewer?.user?.crashlytics?.errorCount !== 0) return;
    await pause(SETTLING_TIME);
    // When no prompt was requested, nothing is logged or dated, and a later moment may try again.
    if (!(await storeReview.request())) return;
    void interactionAnalytics.logEvent(AnalyticsEvent.SYSTEM_MODAL_VIEW, {
      user_flow: AnalyticsUserFlow.APP_REVIEW,
      modal_name: AnalyticsSource.MODAL_APP_REVIEW,
    });
    dispatch(actions.setLastPrompted(new Date()));
  };

  // As an effect event it sees the current flag without making it a dependency, so a change of the
  // flag alone doesn't prompt.
  const askWhenDue = useEffectEvent(async (moments: AppReview) => {
    if (!isWanted || isAsking.current || !isReviewDue(moments)) return;
    isAsking.current = true;
    try {
      if (await storeReview.isAvailable()) await ask();
    } catch (error) {
      console.error(error);
    }
    // Reached after a failure as well, because the catch swallows it; otherwise one error would
    // block prompts until a remount.
    isAsking.current = false;
  });

  useEffect(() => {
    void dispatch(actions.appReviewLoad());
  }, [dispatch]);

  useEffect(() => {
    void askWhenDue(appReview);
  }, [appReview]);
};
