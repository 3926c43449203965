/** Splits a table such as "US United States;GB United Kingdom" into rows with a code and a name. */
function rows(table: string): [code: string, name: string][] {
  return table.split(/;\n?/).map((row) => [row.slice(0, 2), row.slice(3)]);
}

/** The countries of address forms: first the six that people choose most often, then the others by name. */
export const countries =
  rows(`US United States;GB United Kingdom;CA Canada;ES Spain;MX Mexico;BR Brazil;AF Afghanistan;
AX Åland Islands;AL Albania;DZ Algeria;AS American Samoa;AD AndorrA;AO Angola;AI Anguilla;AQ Antarctica;
AG Antigua and Barbuda;AR Argentina;AM Armenia;AW Aruba;AU Australia;AT Austria;AZ Azerbaijan;BS Bahamas;
BH Bahrain;BD Bangladesh;BB Barbados;BY Belarus;BE Belgium;BZ Belize;BJ Benin;BM Bermuda;BT Bhutan;
BO Bolivia;BA Bosnia and Herzegovina;BW Botswana;BV Bouvet Island;IO British Indian Ocean Territory;
BN Brunei Darussalam;BG Bulgaria;BF Burkina Faso;BI Burundi;KH Cambodia;CM Cameroon;CV Cape Verde;
KY Cayman Islands;CF Central African Republic;TD Chad;CL Chile;CN China;CX Christmas Island;
CC Cocos (Keeling) Islands;CO Colombia;KM Comoros;CG Congo;CD Congo, The Democratic Republic of the;
CK Cook Islands;CR Costa Rica;CI Cote D'Ivoire;HR Croatia;CU Cuba;CY Cyprus;CZ Czech Republic;DK Denmark;
DJ Djibouti;DM Dominica;DO Dominican Republic;EC Ecuador;EG Egypt;SV El Salvador;GQ Equatorial Guinea;
ER Eritrea;EE Estonia;ET Ethiopia;FK Falkland Islands (Malvinas);FO Faroe Islands;FJ Fiji;FI Finland;
FR France;GF French Guiana;PF French Polynesia;TF French Southern Territories;GA Gabon;GM Gambia;
GE Georgia;DE Germany;GH Ghana;GI Gibraltar;GR Greece;GL Greenland;GD Grenada;GP Guadeloupe;GU Guam;
GT Guatemala;GG Guernsey;GN Guinea;GW Guinea-Bissau;GY Guyana;HT Haiti;
HM Heard Island and Mcdonald Islands;VA Holy See (Vatican City State);HN Honduras;HK Hong Kong;
HU Hungary;IS Iceland;IN India;ID Indonesia;IR Iran, Islamic Republic Of;IQ Iraq;IE Ireland;
IM Isle of Man;IL Israel;IT Italy;JM Jamaica;JP Japan;JE Jersey;JO Jordan;KZ Kazakhstan;KE Kenya;
KI Kiribati;KP Korea, Democratic People'S Republic of;KR Korea, Republic of;KW Kuwait;KG Kyrgyzstan;
LA Lao People'S Democratic Republic;LV Latvia;LB Lebanon;LS Lesotho;LR Liberia;LY Libyan Arab Jamahiriya;
LI Liechtenstein;LT Lithuania;LU Luxembourg;MO Macao;MK Macedonia, The Former Yugoslav Republic of;
MG Madagascar;MW Malawi;MY Malaysia;MV Maldives;ML Mali;MT Malta;MH Marshall Islands;MQ Martinique;
MR Mauritania;MU Mauritius;YT Mayotte;FM Micronesia, Federated States of;MD Moldova, Republic of;
MC Monaco;MN Mongolia;ME Montenegro;MS Montserrat;MA Morocco;MZ Mozambique;MM Myanmar;NA Namibia;
NR Nauru;NP Nepal;NL Netherlands;AN Netherlands Antilles;NC New Caledonia;NZ New Zealand;NI Nicaragua;
NE Niger;NG Nigeria;NU Niue;NF Norfolk Island;MP Northern Mariana Islands;NO Norway;OM Oman;PK Pakistan;
PW Palau;PS Palestinian Territory, Occupied;PA Panama;PG Papua New Guinea;PY Paraguay;PE Peru;
PH Philippines;PN Pitcairn;PL Poland;PT Portugal;PR Puerto Rico;QA Qatar;RE Reunion;RO Romania;
RU Russian Federation;RW RWANDA;SH Saint Helena;KN Saint Kitts and Nevis;LC Saint Lucia;
PM Saint Pierre and Miquelon;VC Saint Vincent and the Grenadines;WS Samoa;SM San Marino;
ST Sao Tome and Principe;SA Saudi Arabia;SN Senegal;RS Serbia;SC Seychelles;SL Sierra Leone;SG Singapore;
SK Slovakia;SI Slovenia;SB Solomon Islands;SO Somalia;ZA South Africa;
GS South Georgia and the South Sandwich Islands;LK Sri Lanka;SD Sudan;SR Suriname;
SJ Svalbard and Jan Mayen;SZ Swaziland;SE Sweden;CH Switzerland;SY Syrian Arab Republic;
TW Taiwan, Province of China;TJ Tajikistan;TZ Tanzania, United Republic of;TH Thailand;TL Timor-Leste;
TG Togo;TK Tokelau;TO Tonga;TT Trinidad and Tobago;TN Tunisia;TR Turkey;TM Turkmenistan;
TC Turks and Caicos Islands;TV Tuvalu;UG Uganda;UA Ukraine;AE United Arab Emirates;
UM United States Minor Outlying Islands;UY Uruguay;UZ Uzbekistan;VU Vanuatu;VE Venezuela;VN Viet Nam;
VG Virgin Islands, British;VI Virgin Islands, U.S.;WF Wallis and Futuna;EH Western Sahara;YE Yemen;
ZM Zambia;ZW Zimbabwe`);

/** The states of the United States, with the District of Columbia and Puerto Rico, by name. */
export const states =
  rows(`AL Alabama;AK Alaska;AZ Arizona;AR Arkansas;CA California;CO Colorado;CT Connecticut;DE Delaware;
DC District of Columbia;FL Florida;GA Georgia;HI Hawaii;ID Idaho;IL Illinois;IN Indiana;IA Iowa;
KS Kansas;KY Kentucky;LA Louisiana;ME Maine;MD Maryland;MA Massachusetts;MI Michigan;MN Minnesota;
MS Mississippi;MO Missouri;MT Montana;NE Nebraska;NV Nevada;NH New Hampshire;NJ New Jersey;NM New Mexico;
NY New York;NC North Carolina;ND North Dakota;OH Ohio;OK Oklahoma;OR Oregon;PA Pennsylvania;
PR Puerto Rico;RI Rhode Island;SC South Carolina;SD South Dakota;TN Tennessee;TX Texas;UT Utah;
VT Vermont;VA Virginia;WA Washington;WV West Virginia;WI Wisconsin;WY Wyoming`);

/** Names that the registration form spells differently, and two countries that only the registration form offers. */
const selectNames =
  rows(`AD Andorra;CD Congo, The Democratic Republic Of The;CI Côte D'Ivoire;HM Heard and McDonald Islands;
KP Korea, Democratic People's Republic Of;LA Lao People's Democratic Republic;
MK Macedonia, the Former Yugoslav Republic Of;FM Micronesia, Federated States Of;RW Rwanda;RE Réunion;
KN Saint Kitts And Nevis;PM Saint Pierre And Miquelon;VC Saint Vincent And The Grenedines;
SJ Svalbard And Jan Mayen;TW Taiwan, Province Of China;VE Venezuela, Bolivarian Republic of;
BL Saint Barthélemy;MF Saint Martin`);

/** Returns the name without accents, so that "Åland Islands" is sorted as "Aland Islands". */
const sortKey = ([, name]: [string, string]): string => name.normalize('NFD').replace(/\p{M}/gu, '');

/** Returns the countries of the registration form: first the six most frequent ones, then all countries by name. */
export function selectCountries(): [code: string, name: string][] {
  const all = [...new Map([...countries, ...selectNames])];
  return [...countries.slice(0, 6), ...all.sort((a, b) => (sortKey(a) < sortKey(b) ? -1 : 1))];
}
