/** The telehealth vendor's secure messages of the patient who is signed in there. */
export interface TelehealthMessages {
  getUnreadMessageCount(): Promise<number>;
}
