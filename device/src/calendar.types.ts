export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
  location?: string;
  notes?: string;
}

export interface Calendar {
  /** Opens the phone's own form for a new event, filled in; tells whether the event was kept. */
  add(event: CalendarEvent): Promise<boolean>;
}
