export interface Letter {
  to: string;
  subject: string;
  body: string;
}

/** The chooser's texts, for a phone with several mail apps. */
export interface MailChooser {
  title: string;
  message?: string;
  cancel: string;
}

export interface Mail {
  /** Opens a prefilled draft in a mail app. */
  write(letter: Letter, chooser: MailChooser): Promise<void>;
  /** Opens a mail app at its inbox. Rejects where the phone has none. */
  openInbox(chooser: MailChooser): Promise<void>;
}
