/*
 * Connects the questionnaire engine to the outside: resolvers for the app, a web page for the flow
 * that is handled elsewhere, and a control with which tests inspect sessions. The resolvers only
 * unpack their arguments and the request's world, and leave the rules to the engine.
 */
import { html } from 'hono/html';
import type { Control, Resolvers, Routes } from '../capability';
import { page } from '../page';
import { flows } from './data';
import {
  abandon,
  answerPage,
  type PageAnswers,
  type Start,
  sessionsOf,
  start,
  statusOf,
  stepBack,
} from './engine';

type SessionId = { flowSessionId: string };

export const host = {
  Query: {
    // The outside page's path is appended to the world's address. For the other flows the URL
    // stays undefined and the flag is false.
    decisionSupportFlows: (_, __, { address }) =>
      flows.map(({ id, title, outsidePage }) => ({
        id,
        title,
        experianUrl: outsidePage && address + outsidePage,
        useExperianUrl: Boolean(outsidePage),
      })),
  },
  Mutation: {
    // The only mutation that passes the patient on; the session remembers what it needs.
    startDecisionSupport: (_, { input }: { input: Start }, { world, patient }) =>
      start(world, input, patient),
    continueDecisionSupport: (_, { input }: { input: PageAnswers }, { world }) => answerPage(world, input),
    previousDecisionSupport: (_, { flowSessionId }: SessionId, { world }) => stepBack(world, flowSessionId),
    abandonDecisionSupport: (_, { flowSessionId }: SessionId, { world }) => abandon(world, flowSessionId),
  },
} satisfies Resolvers;

/**
 * This path must equal the outside page of the therapy flow, or its link leads nowhere.
 */
export const routes = {
  'GET /pages/physical-therapy': (_, c) =>
    c.html(
      page(
        'Schedule physical therapy',
        html`<p>Our therapists keep their own calendar. Call <a href="tel:4805550180">480-555-0180</a> for your first visit.</p>`,
        'Desert Motion Therapy',
      ),
    ),
} satisfies Routes;

export const control = {
  /** The state of each flow session, oldest first. */
  sessions: world =>
    [...sessionsOf(world).values()].map(session => ({
      flowId: session.flow.id,
      step: session.step,
      status: statusOf(session),
    })),
} satisfies Control;
