// Written by "npm run codegen" from the text files of this folder.
export default {
  "en": {
    "commons": {"discard":"Discard","cancel":"Cancel","done":"Done"},
    "documents": {"providerNoteRequestButtonTitle":"Request a provider note","exitFormBottomSheetTitle":"Exit form?","exitFormBottomSheetDescription":"Your information will not be saved! Are you sure you want to exit the form?","exitFormBottomSheetExitButtonTitle":"Yes, exit form","exitFormBottomSheetContinueButtonTitle":"No, continue editing"},
    "errorScreen": {"somethingWentWrong":"Something went wrong...","weAreWorkingToFixTheProblem":"We are working on fixing the problem.","pleaseTryAgainLater":"Please try again later."},
    "oriole": {"root":{"title":"Oriole Scheduler"},"appointments":{"title":"Book a visit","showMore":"Show more","noAppointments":"No appointments","loading":"Loading...","error":"There was an issue loading appointments. Please retry. ","retry":"Retry"}},
  },
  "es": {
    "documents": {"documents":"Documentos","noDocuments":"Sin documentos","noDocumentsDescription":"Comuníquese con un miembro de su equipo de atención si le falta algo que debería estar aquí."},
    "profile": {"profile":"Perfil","description":"Si necesita actualizar su información, por favor contacte a nuestro ","callCenter":"centro de llamadas","firstName":"Nombre de pila","lastName":"Apellido","dateOfBirth":"Fecha de nacimiento"},
  },
};
