/* The stories of this folder, in the order in which the gallery lists them. */
import './Alert.stories';
import './BackButtonHeader.stories';
import './BottomButtons.stories';
import './CtaCard.stories';
import './CustomLoader.stories';
import './DashboardCard.stories';
import './EmptyStateCta.stories';
import './ErrorMessage.stories';
import './FilterItem.stories';
import './NotFoundCta.stories';
import './OTPVerification.stories';
import './PharmacyListItem.stories';
import './ProfileCard.stories';
import './ProfileHeader.stories';
import './ToastProvider.stories';
// Beyond those that always stood here, one for each component that had none.
import './AddressForm.stories';
import './AnimationLottie.stories';
import './CalendarDateFilter.stories';
import './Contact.stories';
import './Headers.stories';
import './HoursOfOperation.stories';
import './PdfViewer.stories';
import './Provider.stories';
import './SecureMessagingMessageContent.stories';
import './SystemPicker.stories';
import './TabBar.stories';
