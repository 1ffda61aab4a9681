// Written by "npm run codegen" from the text files of this folder.
export default {
  "en": {
    "commons": {"discard":"Discard","cancel":"Cancel","done":"Done"},
    "oriole": {"root":{"title":"Oriole Scheduler"},"appointments":{"title":"Book a visit","showMore":"Show more","noAppointments":"No appointments","loading":"Loading...","error":"There was an issue loading appointments. Please retry. ","retry":"Retry"}},
  },
};
