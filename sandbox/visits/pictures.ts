const looks = [
  { ground: '#d7e8ee', coat: '#f7fafb', skin: '#8d5b3c', hair: '#2b1d16', isShort: true },
  { ground: '#e7e0f1', coat: '#f7fafb', skin: '#e7b48e', hair: '#6b3a1f', isShort: true },
  { ground: '#f3e3d3', coat: '#dfeef2', skin: '#5c3a28', hair: '#17110e', isShort: true },
  { ground: '#dcebd9', coat: '#f7fafb', skin: '#f0c8a8', hair: '#b98a4a', isShort: false },
];

/** An illustrated portrait that varies by provider id. */
export const portraitOf = (providerId: number) => {
  const { ground, coat, skin, hair, isShort } = looks[(providerId || 0) % looks.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="180" height="180" viewBox="0 0 90 90">
  <rect width="90" height="90" fill="${ground}"/>
  <path d="M10 90c0-19 14-29 35-29s35 10 35 29z" fill="${coat}"/>
  <path d="M37 52h16v13c0 5-16 5-16 0z" fill="${skin}"/>
  <path d="M34 62l11 14 11-14 4 3-13 22h-4L30 65z" fill="#0b4f6c"/>
  <path d="M26 38c0-16 8-24 19-24s19 8 19 24c0 ${isShort ? '-1-1 1-3 1H29c-2 0-3-1-3-1' : '6-1 9-3 11H29c-2-2-3-5-3-11'}z" fill="${hair}"/>
  <ellipse cx="45" cy="40" rx="14" ry="17" fill="${skin}"/>
  <path d="M30 35c6 0 14-3 18-9 2 5 7 8 12 9-1-11-7-17-15-17s-14 6-15 17z" fill="${hair}"/>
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
