// Written by "npm run codegen" from the text files of this folder.
export default {
  "en": {
    "commons": {"discard":"Discard","cancel":"Cancel","done":"Done"},
    "documents": {"providerNoteRequestButtonTitle":"Request a provider note","exitFormBottomSheetTitle":"Exit form?","exitFormBottomSheetDescription":"Your information will not be saved! Are you sure you want to exit the form?","exitFormBottomSheetExitButtonTitle":"Yes, exit form","exitFormBottomSheetContinueButtonTitle":"No, continue editing"},
    "oriole": {"root":{"title":"Oriole Scheduler"},"appointments":{"title":"Book a visit","showMore":"Show more","noAppointments":"No appointments","loading":"Loading...","error":"There was an issue loading appointments. Please retry. ","retry":"Retry"}},
  },
};
