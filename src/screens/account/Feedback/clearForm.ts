/** The event that the thank-you screen emits to reset the form beneath it. */
export const CLEAR_FORM = 'clearForm';
