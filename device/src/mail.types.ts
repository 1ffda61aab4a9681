export interface Letter {
  to: string;
  subject: string;
  body: string;
}

/** What the chooser says where the phone has several mail apps. */
export interface MailChooser {
  title: string;
  message?: string;
  cancel: string;
}

export interface Mail {
  /** Opens the letter in a mail app, ready to be sent. */
  write(letter: Letter, chooser: MailChooser): Promise<void>;
  /** Opens a mail app at its inbox. Rejects where the phone has none. */
  openInbox(chooser: MailChooser): Promise<void>;
}
