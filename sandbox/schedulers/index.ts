/*
 * Maps the two booking sites' URLs to their handlers: Oriole has one page that books by script,
 * while Wren leads from a reason to a time.
 */
import type { Routes } from '../capability';
import { bookAtOriole, showOrioleScheduler } from './orioleScheduler';
import { bookAtWren, chooseReason, chooseTime, namePatient } from './wrnScheduler';

export const routes = {
  'GET /pages/oriole-scheduler': showOrioleScheduler,
  'POST /pages/oriole-scheduler/visits': bookAtOriole,
  'GET /pages/wrn-scheduler': chooseReason,
  'GET /pages/wrn-scheduler/times': chooseTime,
  'GET /pages/wrn-scheduler/patient': namePatient,
  'POST /pages/wrn-scheduler/visits': bookAtWren,
} satisfies Routes;
