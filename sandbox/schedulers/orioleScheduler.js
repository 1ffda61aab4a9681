// Runs in the urgent-care scheduler's page, and posts the booking to the embedding app.
const SLOTS = '../care-engine/orl-ny-jfk/kestreloriolepractice/athena/appointments/open';
/**
 * Counts today: the choices run from today to six days ahead.
 */
const DAYS_AHEAD = 7;
/** The app leaves the page as soon as it hears of the booking, so the patient may read about it first. */
const READING_TIME = 5000;

/**
 * The names are the data attributes in the page's markup, so the two must change together.
 */
const find = name => document.querySelector(`[data-${name}]`);
const write = (name, text) => {
  find(name).textContent = text;
};

/**
 * In a native web view the message goes over its bridge; in a browser it goes to the parent frame,
 * and only if that has the same origin.
 */
const tell = type => {
  const message = JSON.stringify({ type });
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  else parent.postMessage(message, location.origin);
};

/**
 * setDate carries over the end of a month: January 30 plus 3 days is February 2.
 */
const dayAhead = days => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
};
/**
 * MM/DD/YYYY serves as the option's value, the slot query's date and the booking's date, so all
 * three must keep one format.
 */
const written = date =>
  date.toLocaleDateString('en-US', { month: '2-digit', day: '2-digit', year: 'numeric' });
/**
 * "00:15" becomes "12:15 AM" and "13:30" becomes "1:30 PM"; the remainder 0 stands for 12.
 */
const spoken = time => {
  const [hour, minutes] = time.split(':');
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`;
};

/**
 * Set when the app injects its data, before the form appears; showTimes and book depend on it.
 */
let handedOver;

/**
 * What the app hears on leaving: a plain close, until a booking succeeds.
 */
let outcome = 'AuthOriole.Close';
const leave = () => tell(outcome);

/**
 * Reloads the day's free times and preselects the chosen one if it is still free. Without an
 * argument it selects nothing and clears the problem text.
 */
const showTimes = async chosen => {
  const { location: centre } = handedOver;
  const date = find('day').value;
  const query = new URLSearchParams({
    appointmenttypeid: '2851',
    departmentid: centre.ehrLocationIds?.[0] ?? centre.id,
    startdate: date,
    enddate: date,
  });
  const { appointments } = await (await fetch(`${SLOTS}?${query}`)).json();
  // Several providers can be free at the same time; the patient sees each time once.
  const times = [...new Set(appointments.map(slot => slot.starttime))];
  find('times').replaceChildren(
    ...times.map(time => {
      const label = document.createElement('label');
      const input = Object.assign(document.createElement('input'), {
        type: 'radio',
        name: 'time',
        value: time,
        required: true,
        checked: time === chosen,
      });
      label.append(input, spoken(time));
      return label;
    }),
  );
  find('no-times').hidden = times.length > 0;
  write(
    'problem',
    chosen && !times.includes(chosen)
      ? `${spoken(chosen)} has just been taken. Please choose another time.`
      : '',
  );
  // Replacing the radio buttons fires no change event, so the summary is refreshed here.
  showChosen();
};

/** The chosen day and time, in words. */
const chosenTime = () => {
  const time = document.querySelector('[name=time]:checked')?.value;
  return time ? `${find('day').selectedOptions[0].text}, ${spoken(time)}` : '';
};
const showChosen = () => write('chosen', chosenTime());

const book = async event => {
  event.preventDefault();
  // The day's select has no name, so the form data lacks it and the day is read separately below.
  const { time } = Object.fromEntries(new FormData(event.target));
  const { auth, location: centre } = handedOver;
  const answer = await fetch('oriole-scheduler/visits', {
    method: 'POST',
    headers: { authorization: `Bearer ${auth.accessToken}` },
    body: JSON.stringify({
      departmentid: String(centre.ehrLocationIds?.[0] ?? centre.id),
      date: find('day').value,
      starttime: time,
    }),
  });
  // Someone else took the slot: passing the time on makes showTimes name it in its message and
  // offer the rest.
  if (answer.status === 409) return showTimes(time);
  if (!answer.ok)
    return write('problem', 'We couldn’t book your visit. Please close this page and try again.');
  write('state', `Your visit is booked for ${chosenTime()}.`);
  find('form').hidden = true;
  find('done').hidden = false;
  // Set before the timer starts, so the Done button and the timer both report a booking.
  outcome = 'AuthOriole.AppointmentBooked';
  setTimeout(leave, READING_TIME);
};

document.addEventListener('AuthOriole.DataInjected', ({ detail }) => {
  handedOver = detail;
  const { location: centre, patient, appointment } = detail;
  const { line1, city, state, postalCode } = centre.address ?? {};
  write('centre', centre.facilityNameLong);
  write('address', [line1, city, `${state} ${postalCode}`].join(', '));
  write('patient', `${patient.firstName} ${patient.lastName}`);
  write('state', '');
  find('visit').hidden = false;
  find('form').hidden = false;
  // Assigning a value selects only an existing option, so the app's date must be written like the
  // options and fall within the days offered.
  find('day').value = appointment?.date ?? written(new Date());
  showTimes(appointment?.time);
});

find('day').append(
  ...Array.from({ length: DAYS_AHEAD }, (_, days) => {
    const date = dayAhead(days);
    const name = date.toLocaleDateString('en-US', { weekday: 'long', month: 'long', day: 'numeric' });
    return new Option(name, written(date));
  }),
);
// The wrapper keeps the event from being passed as the chosen time.
find('day').addEventListener('change', () => showTimes());
find('times').addEventListener('change', showChosen);
find('form').addEventListener('submit', book);
find('directions').addEventListener('click', () => tell('AuthOriole.LocationDirections'));
for (const name of ['close', 'done']) find(name).addEventListener('click', leave);
