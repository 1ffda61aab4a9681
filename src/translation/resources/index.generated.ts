// Written by "npm run codegen" from the text files of this folder.
export default {
  "en": {
    "base-Spinner": {"loading":"Loading"},
    "hook-useAppUpdate": {"dialog":{"appUpdate":{"title":"Update available","subtitle":"Download the latest version of My Kestrel Health + Oriole to ensure the best app experience","confirm":"Update now","cancel":"I'll do it later"}}},
    "translation": {"accessibility":{"back":"Back","close":"Close"}},
  },
};
