// Written by "npm run codegen" from the text files of this folder.
export default {
  "en": {
    "base-AddressAutocompleteInput": {"placeholder":"Type to search for an address…","noResults":"No results found"},
    "base-DateInput": {"cancelTextIos":"Cancel","confirmTextIos":"Confirm"},
    "base-NativePayButton": {"buyWithGooglePay":"Buy with Google Pay","payWithApplePay":"Pay with Apple Pay"},
    "base-PickerSheet": {"accessibility":{"searchOptions":"Search options"}},
    "base-Spinner": {"loading":"Loading"},
    "form-AddressForm": {"label":{"line1":"Street address","line2":"Apartment or suite #","city":"City","state":"State","postalCode":"Zip code"},"error":{"invalidChar":"The following characters are not allowed: *&%$#@?","line1":{"required":"Street address is required"},"city":{"required":"Required"},"state":{"required":"Required"},"postalCode":{"required":"Required","format":"Zip invalid"}}},
    "hook-useAppUpdate": {"dialog":{"appUpdate":{"title":"Update available","subtitle":"Download the latest version of My Kestrel Health + Oriole to ensure the best app experience","confirm":"Update now","cancel":"I'll do it later"}}},
    "partial-AddressHeader": {"defaultTitle":"Get care near","urgentCareTitle":"Urgent care near","telehealthProvidersTitle":"Virtual urgent care for","telehealthPharmacySearch":"Choose pharmacy near","accessibility":{"changeSearchLocation":"Change search location","showFilters":"Show filters"},"noAddressSet":"No address set","allVisits":"All visits","goBack":"Go back"},
    "partial-CalendarDateFilter": {"selectDate":"Select a date","done":"Done","clear":"Clear"},
    "partial-ContactUs": {"title":"Trouble logging in?","contactUsText":"Contact Us"},
    "partial-ErrorMessage": {"somethingWentWrong":"Something went wrong","errorEncountered":"We encountered an error. Please try again later","tryAgain":"Try again"},
    "partial-OTPVerification": {"title":"Enter verification code","subTitle":"Verification code","description":"Once you receive your passcode, you'll have 60 seconds to enter it","resendTitle":"Request a new code","submitTitle":"Submit","incorrectError":"The passcode is incorrect. Please try again.","retryExceedError":"You've reached the maximum of 5 attempts. Please contact"},
    "partial-ProfileHeader": {"personalInfo":"Personal info"},
    "partial-ProviderBio": {"bio":{"title":"Bio","readMore":"Read more","close":"Close"},"qualifications":{"title":"Qualifications","professionalEducation":"Professional Education","boardCertification":"Board certification","yearsExperience":"Years of experience","year":"year","years":"years"},"languages":{"title":"Languages"}},
    "partial-SecureMessagingMessageContent": {"contentPlaceholder":"Write a message…"},
    "partial-SystemPicker": {"accessibility":{"close":"Close"}},
    "placeholder-FirstPage": {"appName":"My Kestrel Health + Oriole","guest":{"title":"Welcome","subtitle":"Sign in to see your visits, messages and health record."},"patient":{"title":"Hello, {{name}}","titleWithoutName":"Hello","signedInAs":"Signed in as {{email}}","accountError":"We couldn’t load your account.","retry":"Try again"},"signIn":"Sign in","signOut":"Sign out","outage":{"more":"More information","dismiss":"Dismiss"},"support":{"title":"Need help?","orioleAftercare":"Oriole urgent care aftercare","kestrelCallCenter":"Kestrel Health call center","call":"Call {{name}}, {{phoneNumber}}"}},
    "screen-NotificationSetting-useOSPushNotifications": {"notificationEnabled":"Notifications enabled"},
    "translation": {"accessibility":{"back":"Back","close":"Close"}},
  },
};
