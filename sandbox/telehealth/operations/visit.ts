/*
 * Takes a visit from preparation to its end. A context is created, filled in by the setters and
 * priced by `buildVisit`; `joinWaitingRoom` then checks payment and provider and turns it into the
 * open visit. The helpers at the top refuse a call that comes too early, such as asking for the
 * cost before the visit is built. For a first available visit, `findFirstAvailable` has to supply
 * the provider before joining.
 */
import { type Account, practiceOf } from '../account';
import { type Call, type Handlers, refuse, type SimulatorFile, type VisitOperations } from '../contract';
import { raise, visitEvent } from '../events';
import { endVisit, newVisit, openVisit } from '../openVisit';
import { pageAddress } from '../pages';
import { coupons, plans, selfPay } from '../samples/payment';
import { tenDigitsOf } from './patient';
import { paymentMethodOf } from './payment';
import { providersIn, providerWithId, summaryOf } from './providers';

/**
 * In milliseconds.
 */
const SEARCH_TIME = 3000;
const MOST_GUESTS = 4;

const contextOf = ({ visitContext }: Account) =>
  visitContext ?? refuse('NO_VISIT_CONTEXT', 'No visit is being prepared.');

/**
 * The cost's presence is the sign that the visit has been built, which is why coupons, payment and
 * joining depend on it.
 */
const costOf = (account: Account) =>
  contextOf(account).cost ?? refuse('VISIT_NOT_BUILT', 'The visit hasn’t been built.');

const openVisitOf = (account: Account) => account.openVisit ?? refuse('NO_ACTIVE_VISIT', 'No visit is open.');

/**
 * Runs on building and again on joining, as the provider may have gone offline in between. A first
 * available visit without a found provider is refused by `providerWithId`.
 */
const checkProvider = ({ world, account }: Call) => {
  if (providerWithId(world, contextOf(account).providerId).availability === 'OFFLINE')
    refuse('PROVIDER_OFFLINE', 'The provider is no longer available.');
};

/**
 * Comparing with `false` covers two cases: no card, where the value is undefined, and an expired
 * one. A visit that costs 0 needs a card only if billing is deferred.
 */
const checkPayment = (account: Account) => {
  const { expectedCost, isBillingDeferred } = costOf(account);
  if ((expectedCost > 0 || isBillingDeferred) && paymentMethodOf(account)?.isExpired !== false)
    refuse('PAYMENT_METHOD_REQUIRED', 'The visit needs a valid card.');
};

/**
 * Takes the first match in the list's order, whatever the length of the waiting room.
 */
const firstAvailable = ({ world, account }: Call) =>
  practiceOf(world).searchFindsNobody
    ? undefined
    : providersIn(world, account.state).find(({ availability }) => availability !== 'OFFLINE');

/**
 * Works for joining and rejoining alike, since it looks only at the open visit.
 */
const showVisit = async (call: Call) => {
  const visit = openVisitOf(call.account);
  call.response.page = await pageAddress(call, visit);
  if (!visit.hasProviderJoined) call.response.events = [visitEvent({ eventName: 'viewWaitingRoom' })];
};

type Operations = Omit<VisitOperations, 'uploadAttachment' | 'closeVisitScreens'> & {
  uploadAttachment(file: SimulatorFile): Promise<void>;
};

export const visitOperations: Handlers<Operations> = {
  // Depends on an earlier `getProviderDetail`; without one the lookup refuses. Any context already
  // being prepared is replaced.
  createVisitContext: ({ world, account }) => {
    account.visitContext = newVisit(providerWithId(world, account.lastDetailedProviderId).sourceId);
  },
  createVisitContextFFA: ({ account }) => {
    account.visitContext = newVisit();
  },
  setReasonForVisit: ({ account }, reason) => {
    contextOf(account).reason = reason;
  },
  uploadAttachment: ({ account }, file) => {
    contextOf(account).attachments.push(file);
  },
  setShareHealthSummary: ({ account }, isShared) => {
    contextOf(account).sharesHealthSummary = isShared;
  },
  acceptNoticeOfPrivacyPractices: ({ account }) => {
    contextOf(account).hasAcceptedPrivacyNotice = true;
  },
  updateCallbackNumber: ({ account }, phoneNumber) => {
    contextOf(account).callbackNumber = tenDigitsOf(phoneNumber);
  },
  // An empty value clears the guests. The list is replaced as a whole, and one malformed address
  // refuses all of it.
  setGuestInvitationEmails: ({ account }, emails) => {
    const guests = emails ? emails.split(',') : [];
    if (guests.length > MOST_GUESTS || guests.some(email => !/^\S+@\S+\.\S+$/.test(email)))
      refuse('INVALID_GUESTS', 'The guests’ addresses aren’t valid.');
    contextOf(account).guests = guests;
  },
  buildVisit: call => {
    const visit = contextOf(call.account);
    // Cleared first, so that a rebuild refused for its provider doesn't leave the old cost usable.
    visit.cost = undefined;
    if (!visit.isFirstAvailable) checkProvider(call);
    const plan = plans.find(
      ({ qualifier }) => qualifier === call.account.subscription?.healthPlan?.qualifier,
    );
    // The plan's values override those for paying oneself. The result is a new object, so a coupon
    // applied to it doesn't change the samples.
    visit.cost = { ...selfPay, ...plan?.cost };
    // Comes after the cost is set, so the visit counts as built even though the app is told of the
    // refusal.
    if (plan?.refusal) refuse(plan.refusal, 'The plan’s eligibility couldn’t be confirmed.');
  },
  getVisitCost: ({ account }) => costOf(account),
  applyCouponCode: ({ account }, code) => {
    const cost = costOf(account);
    const couponCode = code.trim().toUpperCase();
    // Applying it again, as after a lost response, takes nothing more off.
    if (cost.couponCode === couponCode) return;
    const discount = coupons.get(couponCode) ?? refuse('INVALID_COUPON', 'The coupon isn’t known.');
    // One coupon per visit: a second, different code is refused.
    if (!cost.canApplyCouponCode || cost.couponCode)
      refuse('COUPON_NOT_ALLOWED', 'This visit takes no coupon.');
    // The cost stops at 0: a discount of 30 on a cost of 20 gives 0, not -10.
    Object.assign(cost, { couponCode, expectedCost: Math.max(0, cost.expectedCost - discount) });
  },
  joinWaitingRoom: call => {
    const { world, account } = call;
    // With no context left and a visit already open, this is a repeated or resumed join, so the
    // checks are skipped and the same visit is shown. A new context takes precedence and replaces
    // the open visit.
    if (account.visitContext || !account.openVisit) {
      checkPayment(account);
      checkProvider(call);
      openVisit(world, account, contextOf(account));
    }
    return showVisit(call);
  },
  findFirstAvailable: call => {
    checkPayment(call.account);
    const visit = contextOf(call.account);
    if (!visit.isFirstAvailable) refuse('PROVIDER_CHOSEN', 'This visit already has a provider.');
    // The call is answered at once and the outcome follows as an event through the log. `unref`
    // keeps a waiting timer from holding up the process's exit.
    setTimeout(() => {
      // Writes to the context captured above, even if the account has moved on to another one
      // meanwhile. When nobody is found the ID becomes undefined and `providerFound` is "false".
      visit.providerId = firstAvailable(call)?.sourceId;
      const providerFound = String(Boolean(visit.providerId));
      raise(call.patient, visitEvent({ eventName: 'findFirstAvailable', providerFound }));
    }, SEARCH_TIME).unref();
  },
  findActiveVisit: call => {
    // Refuses before the context is cleared, so a patient without an open visit keeps what was
    // being prepared.
    const { providerId, hasProviderJoined } = openVisitOf(call.account);
    // `joinWaitingRoom` must now lead into this visit, not open one that was half prepared before the app's restart.
    call.account.visitContext = undefined;
    const provider = providerWithId(call.world, providerId);
    return {
      disposition: hasProviderJoined ? 'InProgress' : 'PreVisitScreening',
      numPatientsAhead: hasProviderJoined ? 0 : provider.waitingRoomCount,
      provider: summaryOf(call, provider),
    };
  },
  rejoinVisit: showVisit,
  cancelVisit: ({ world, account, response }) => {
    // Called for its refusal alone, since `endVisit` would silently accept that no visit is open.
    openVisitOf(account);
    endVisit(world, account, { eventName: 'canceled' });
    response.page = '';
    return true;
  },
};
