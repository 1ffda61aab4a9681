/** By the first word of the provider's last name: gender, skin, hair, background. */
const looks: Record<string, string | undefined> = {
  lindqvist: 'woman #8d5b3c #2b1d16 #d7e8ee',
  okonkwo: 'man #5c3a28 #17110e #e7e0f1',
  whitfield: 'man #f0c8a8 #b98a4a #dcebd9',
  marchetti: 'woman #e9bd98 #8d8580 #f3e3d3',
  villanueva: 'man #c68f65 #2b1d16 #d7e8ee',
  haddad: 'man #cf9d74 #17110e #f3e3d3',
  ferreira: 'woman #d8a47c #4a2a1a #dcebd9',
  zhang: 'man #eec39e #17110e #e7e0f1',
  raman: 'woman #a8714b #17110e #e7e0f1',
  oyelaran: 'man #4d3022 #17110e #dcebd9',
  hartwell: 'man #f0c8a8 #a3522b #d7e8ee',
  ibarra: 'man #c68f65 #17110e #f3e3d3',
  rosenthal: 'woman #f0c8a8 #6b3a1f #d7e8ee',
  liang: 'man #eec39e #2b1d16 #dcebd9',
  pell: 'man #edbf9f #b5b0ab #e7e0f1',
};

export const portraitAddress = (lastName: string, address: string) =>
  `${address}/pictures/providers/${lastName.split('-')[0].toLowerCase()}.svg`;

const longHair = 'M24 64c-4-20-2-50 21-50s25 30 21 50z';
const fringe = 'M30 38c6 0 15-4 19-11 2 6 6 10 11 11-1-13-6-20-15-20s-14 7-15 20z';
const shortHair = 'M29 40c-4-16 4-26 16-26s20 10 16 26c-1-6-3-9-5-12-7 2-15 2-22 0-2 3-4 6-5 12z';

/** An illustrated portrait that fits the provider; undefined for an unknown one. */
export const portraitOf = (name: string) => {
  const look = looks[name];
  if (!look) return undefined;
  const [gender, skin, hair, background] = look.split(' ');
  const isWoman = gender === 'woman';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="180" height="180" viewBox="0 0 90 90">
  <rect width="90" height="90" fill="${background}"/>
  ${isWoman ? `<path d="${longHair}" fill="${hair}"/>` : ''}
  <path d="M10 90c0-19 14-29 35-29s35 10 35 29z" fill="#f7fafb"/>
  <path d="M37 52h16v13c0 5-16 5-16 0z" fill="${skin}"/>
  <path d="M34 62l11 14 11-14 4 3-13 22h-4L30 65z" fill="#2355ec"/>
  <ellipse cx="45" cy="40" rx="${isWoman ? 14 : 15}" ry="17" fill="${skin}"/>
  <path d="${isWoman ? fringe : shortHair}" fill="${hair}"/>
</svg>`;
};

/** An urgent-care centre from the street. */
export const urgentCareCentre = `<svg xmlns="http://www.w3.org/2000/svg" width="716" height="422" viewBox="0 0 358 211">
  <rect width="358" height="211" fill="#cfe6f2"/>
  <circle cx="300" cy="44" r="20" fill="#fbe3a6"/>
  <path d="M0 150l60-52 46 34 62-58 74 62 48-30 68 44v61H0z" fill="#b4d3d0"/>
  <rect y="172" width="358" height="39" fill="#8fa3ad"/>
  <rect y="166" width="358" height="8" fill="#dfe6ea"/>
  <rect x="62" y="82" width="234" height="86" rx="2" fill="#fff"/>
  <rect x="54" y="72" width="250" height="14" rx="2" fill="#d80032"/>
  <rect x="76" y="108" width="58" height="40" rx="2" fill="#7fb6cc"/>
  <rect x="224" y="108" width="58" height="40" rx="2" fill="#7fb6cc"/>
  <rect x="156" y="106" width="46" height="62" fill="#4f8da6"/>
  <rect x="178" y="106" width="2" height="62" fill="#fff"/>
  <circle cx="179" cy="79" r="17" fill="#fff"/>
  <path d="M175 69h8v6h6v8h-6v6h-8v-6h-6v-8h6z" fill="#d80032"/>
  <path d="M24 168v-30m310 30v-26" stroke="#6b4b32" stroke-width="5"/>
  <circle cx="24" cy="126" r="19" fill="#5f9a6c"/>
  <circle cx="334" cy="132" r="16" fill="#5f9a6c"/>
</svg>`;
