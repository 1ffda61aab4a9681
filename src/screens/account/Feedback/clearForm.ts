/** The device event with which the thank-you screen empties the form below it. */
export const CLEAR_FORM = 'clearForm';
