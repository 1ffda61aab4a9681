// Written by "npm run codegen" from the text files of this folder.
export default {
  "en": {
    "commons": {"discard":"Discard","cancel":"Cancel","done":"Done"},
  },
};
