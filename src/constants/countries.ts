/*
 * Holds the country data for the app in two shapes. A packed text is parsed once, at load, into
 * `countryList`, whose records carry the dial code and flag picture, and the default country is
 * picked from that list. The drop-down rows are then derived from the same list, with one country
 * added and string ids numbered by position. Because of that numbering, adding, removing or moving
 * a row in the text changes the ids of the rows after it.
 */
import { imageHost, type Picture } from './images';

export interface CountryRecord {
  /** Two capital letters. */
  country: string;
  /**
   * The name as written in the packed text, which may hold spaces, brackets or an apostrophe.
   */
  countryFullName: string;
  /** Dial code, with its plus sign. */
  code: string;
  /**
   * Built from the country letters, so it needs no entry of its own in the packed text.
   */
  flagImage: Picture;
}

/**
 * Each row is two letters, a space, the name, a space and the dial code with its plus sign. Rows
 * are parted by a semicolon and white space, so a name must not contain that pair. The last row
 * has no semicolon; one there would end up in its code, as '+263;'. Codes repeat: +1 belongs to
 * both Canada and the United States, so a code alone doesn't identify a country.
 */
const packed = `
AF Afghanistan +93; AL Albania +355; DZ Algeria +213; AS American Samoa +684; AD Andorra +376; AO Angola +244;
AI Anguilla +1264; AQ Antarctica +0; AG Antigua And Barbuda +1268; AR Argentina +54; AM Armenia +374; AW Aruba +297;
AU Australia +61; AT Austria +43; AZ Azerbaijan +994; BS Bahamas The +1; BH Bahrain +973; BD Bangladesh +880;
BB Barbados +1; BY Belarus +375; BE Belgium +32; BZ Belize +501; BJ Benin +229; BM Bermuda +1441; BT Bhutan +975;
BO Bolivia +591; BA Bosnia and Herzegovina +387; BW Botswana +267; BV Bouvet Island +0; BR Brazil +55;
IO British Indian Ocean Territory +246; BN Brunei +673; BG Bulgaria +359; BF Burkina Faso +226; BI Burundi +257;
KH Cambodia +855; CM Cameroon +237; CA Canada +1; CV Cape Verde +238; KY Cayman Islands +1;
CF Central African Republic +236; TD Chad +235; CL Chile +56; CN China +86; CX Christmas Island +61;
CC Cocos (Keeling) Islands +0; CO Colombia +57; KM Comoros +269; CG Congo +242;
CD Congo The Democratic Republic Of The +243; CK Cook Islands +682; CR Costa Rica +506;
CI Cote D'Ivoire (Ivory Coast) +225; HR Croatia (Hrvatska) +385; CU Cuba +53; CY Cyprus +357; CZ Czech Republic +420;
DK Denmark +45; DJ Djibouti +253; DM Dominica +1; DO Dominican Republic +1; TP East Timor +670; EC Ecuador +593;
EG Egypt +20; SV El Salvador +503; GQ Equatorial Guinea +240; ER Eritrea +291; EE Estonia +372; ET Ethiopia +251;
XA External Territories of Australia +672; FK Falkland Islands +500; FO Faroe Islands +298; FJ Fiji Islands +679;
FI Finland +358; FR France +33; GF French Guiana +594; PF French Polynesia +689; TF French Southern Territories +0;
GA Gabon +241; GM Gambia The +220; GE Georgia +995; DE Germany +49; GH Ghana +233; GI Gibraltar +350; GR Greece +30;
GL Greenland +299; GD Grenada +1; GP Guadeloupe +590; GU Guam +671; GT Guatemala +502; XU Guernsey and Alderney +0;
GN Guinea +224; GW Guinea-Bissau +245; GY Guyana +592; HT Haiti +509; HM Heard and McDonald Islands +0;
HN Honduras +504; HK Hong Kong S.A.R. +852; HU Hungary +36; IS Iceland +354; IN India +91; ID Indonesia +62;
IR Iran +98; IQ Iraq +964; IE Ireland +353; IL Israel +972; IT Italy +39; JM Jamaica +1; JP Japan +81; XJ Jersey +0;
JO Jordan +962; KZ Kazakhstan +7; KE Kenya +254; KI Kiribati +686; KP Korea North +850; KR Korea South +82;
KW Kuwait +965; KG Kyrgyzstan +996; LA Laos +856; LV Latvia +371; LB Lebanon +961; LS Lesotho +266; LR Liberia +231;
LY Libya +218; LI Liechtenstein +423; LT Lithuania +370; LU Luxembourg +352; MO Macau S.A.R. +853; MK Macedonia +389;
MG Madagascar +261; MW Malawi +265; MY Malaysia +60; MV Maldives +960; ML Mali +223; MT Malta +356;
XM Man (Isle of) +0; MH Marshall Islands +692; MQ Martinique +596; MR Mauritania +222; MU Mauritius +230;
YT Mayotte +269; MX Mexico +52; FM Micronesia +691; MD Moldova +373; MC Monaco +377; MN Mongolia +976;
MS Montserrat +1664; MA Morocco +212; MZ Mozambique +258; MM Myanmar +95; NA Namibia +264; NR Nauru +674;
NP Nepal +977; AN Netherlands Antilles +599; NL Netherlands The +31; NC New Caledonia +687; NZ New Zealand +64;
NI Nicaragua +505; NE Niger +227; NG Nigeria +234; NU Niue +683; NF Norfolk Island +0;
MP Northern Mariana Islands +1; NO Norway +47; OM Oman +968; PW Palau +680; PS Palestinian Territory Occupied +0;
PA Panama +507; PG Papua new Guinea +675; PY Paraguay +595; PE Peru +51; PH Philippines +63; PN Pitcairn Island +0;
PL Poland +48; PT Portugal +351; PR Puerto Rico +1; QA Qatar +974; RE Reunion +262; RO Romania +40; RU Russia +7;
RW Rwanda +250; SH Saint Helena +290; KN Saint Kitts And Nevis +1; LC Saint Lucia +1;
PM Saint Pierre and Miquelon +508; VC Saint Vincent And The Grenadines +1; WS Samoa +685; SM San Marino +378;
ST Sao Tome and Principe +239; SA Saudi Arabia +966; SN Senegal +221; RS Serbia +381; SC Seychelles +248;
SL Sierra Leone +232; SG Singapore +65; SK Slovakia +421; SI Slovenia +386; XG Smaller Territories of the UK +0;
SB Solomon Islands +677; SO Somalia +252; ZA South Africa +27; GS South Georgia +0; SS South Sudan +211;
ES Spain +34; LK Sri Lanka +94; SD Sudan +249; SR Suriname +597; SJ Svalbard And Jan Mayen Islands +0;
SZ Swaziland +268; SE Sweden +46; CH Switzerland +41; SY Syria +963; TW Taiwan +886; TJ Tajikistan +992;
TZ Tanzania +255; TH Thailand +66; TG Togo +228; TK Tokelau +690; TO Tonga +676; TT Trinidad And Tobago +1;
TN Tunisia +216; TM Turkmenistan +993; TC Turks And Caicos Islands +1; TV Tuvalu +688; UG Uganda +256;
UA Ukraine +380; AE United Arab Emirates +971; GB United Kingdom +44; US United States +1;
UM United States Minor Outlying Islands +0; UY Uruguay +598; UZ Uzbekistan +998; VU Vanuatu +678;
VA Vatican City State (Holy See) +379; VE Venezuela +58; VN Vietnam +84; VG Virgin Islands (British) +1;
VI Virgin Islands (US) +1; WF Wallis And Futuna Islands +681; EH Western Sahara +0; YE Yemen +967;
YU Yugoslavia +381; ZM Zambia +260; ZW Zimbabwe +263`;

/**
 * Trimming comes first because the text opens with a line break, which would otherwise become the
 * first character of the first row and shift its letters.
 */
export const countryList: CountryRecord[] = packed
  .trim()
  .split(/;\s+/)
  .map(row => {
    // Fixed positions: the letters fill 0 and 1, a space is at 2, and the name starts at 3.
    const country = row.slice(0, 2);
    // The code is found from the end because names contain spaces. In 'AF Afghanistan +93' this
    // gives 14, so the name is characters 3 to 13 and the code, from 15, is '+93'.
    const plus = row.lastIndexOf(' +');
    return {
      country,
      countryFullName: row.slice(3, plus),
      code: row.slice(plus + 1),
      flagImage: { uri: `${imageHost}/resources/img/countryFlags/${country.toLowerCase()}.jpg` },
    };
  });

/**
 * India, the one row with this code. The cast hides the undefined that `find` would return if the
 * row were removed or its code written without the plus sign.
 */
export const defaultCountry = countryList.find(row => row.code === '+91') as CountryRecord;

/**
 * New objects in a new array, so the row inserted next doesn't reach `countryList`.
 */
const names = countryList.map(row => ({ country: row.country, label: row.countryFullName }));
// Puts Turkey just before Turkmenistan. The packed text has no TR row, so this entry exists only
// in the drop-down and has no dial code or flag here.
names.splice(
  names.findIndex(row => row.country === 'TM'),
  0,
  { country: 'TR', label: 'Turkey' },
);
/**
 * Looked up after the insertion, so it is a position in the finished list. Without a PW row it
 * would be -1 and each id would move up by one.
 */
const palau = names.findIndex(row => row.country === 'PW');

/** Rows of the country drop-down. The ids have a gap before Palau. */
export const countryFullName = names.map((row, index) => {
  // Oman, at index 164, gets '165', and Palau, at 165, gets '167'; no row has '166'. Closing the
  // gap would renumber Palau and the rows after it.
  const id = String(index < palau ? index + 1 : index + 2);
  return { _id: id, ...row, value: id };
});
