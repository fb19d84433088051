/*
 * Draws the small one-colour icons and names them by image file. Each table row becomes an entry
 * of marks whose function calls mark with the row's icon, colour and style, so nothing is drawn
 * until an image is requested. guessedMark serves names without a row: it searches the name for
 * familiar words and draws the matching icon in slate through the same mark function. The lookup
 * by path tries the named drawings first, then product illustrations, and comes to guessedMark
 * last, so a new row here takes precedence over any guess.
 */
import { circle, type Colour, icon, palette, rect, svg } from './draw';

// Small icons: file, icon, colour and style. Some styles add a background:
// disc and tile are white on the colour, pale is the colour on a tint of it, light is the colour on white.
const table = `
  addimage                 circle-plus         blue    -
  addnewimage              plus                blue    bold
  addwhiteimage            plus                white   bold
  alert                    bell-ring           orange  -
  allimage                 layout-grid         sky     pale
  allimagenewimg           globe               sky     pale
  appoentmentcalender      calendar-check      slate   -
  approveimage             check               white   bold
  arrowblack               chevron-right       slate   -
  arrowwhiteimage          arrow-right         white   -
  backarrow                arrow-left          slate   -
  backarrowwhite           arrow-left          white   -
  blackstar                star                slate   -
  blankreview              star                grey    -
  bluearrow                arrow-right         blue    -
  bluecallimage            phone               sky     light
  boldheart                heart               slate   bold
  boldmic                  mic                 slate   bold
  boldnotification         bell                slate   bold
  boldsearch               search              slate   bold
  businesspackageimage     package             grey    -
  calenderimage            calendar-days       grey    -
  callblack                phone               slate   -
  callbluecard             phone               blue    -
  callwhite                phone               white   -
  camera                   camera              blue    pale
  carbonimage              clipboard-list      orange  -
  cart                     shopping-cart       slate   -
  catalogaccountsettingimage chart-no-axes-column-increasing orange -
  catalogcircleimage       check               green   disc
  catalogurlimage          link                blue    pale
  categoryforword          chevron-right       orange  -
  chatcameraimage          camera              grey    -
  chatcatalogimage         book-open           blue    pale
  chevronrightimage        chevron-right       blue    -
  clockimage               clock               grey    -
  closeimages              x                   slate   pale
  commonnotification       bell                sky     -
  correctoval              check               orange  disc
  declineimage             x                   red     bold
  delete                   trash               slate   -
  deletes                  x                   red     disc
  devicecallimage          phone               white   -
  devicemonitorimage       monitor             blue    -
  domestic                 house               green   pale
  domesticnewimg           house               green   pale
  dotstripple              ellipsis-vertical   slate   -
  doublecheckimage         check-check         sky     -
  downarrow                chevron-down        slate   -
  downloadarrow            download            blue    -
  downwhitearrow           chevron-down        white   -
  editimages               pencil              sky     disc
  featurproductimages      badge-check         sky     -
  fileimage                image-plus          grey    -
  filternew                sliders-horizontal  slate   -
  filternewlongheader      sliders-horizontal  slate   -
  foreign                  plane               orange  pale
  foreignnewimg            plane               orange  pale
  gallery                  image               blue    pale
  greenchecknewimg         circle-check        green   -
  greennewcircleimage      check               green   disc
  greentick                circle-check        green   -
  greyclock                clock               grey    -
  greycrossimage           x                   grey    -
  hafcheck                 circle-check        green   -
  heartimagehome           heart               slate   -
  homeleadimage            hand-coins          slate   -
  houseimage               house               sky     disc
  inquiryicon              send                white   -
  issueimage               triangle-exclamation-point slate -
  largebluearrow           send-horizontal     sky     disc
  leftarrow                arrow-right         white   -
  leftarrowwhite           arrow-right         white   -
  likeimage                heart               slate   -
  location                 map-pin             grey    -
  locationimage            map-pin             grey    -
  locationwhite            map-pin             white   -
  magglass                 search              grey    -
  makecall                 phone               green   disc
  manageproductimages      package             orange  -
  mapwhite                 map-pin             white   -
  meetingimage             calendar-plus       slate   -
  missedcall               phone-missed        red     -
  missedimage              phone-missed        red     -
  msgblackstar             star                slate   -
  msgeditimage             pencil              sky     -
  msgfilter                sliders-horizontal  slate   -
  msgimage                 message-square-text sky     -
  msglocation              map-pin             slate   -
  msgorder                 indian-rupee        slate   -
  msgread                  mail                slate   -
  msgunread                mail                orange  -
  msgwhiteimage            message-square-text white   -
  mycities                 map-pin             red     pale
  mycitiesnewimg           map-pin             red     pale
  myproduct                package             slate   -
  myrecentqueries          circle-question-mark slate  -
  newaccountmanagericon    user-round          orange  light
  newbackarrow             arrow-left          slate   -
  newbookappointicon       calendar-plus       orange  light
  newbriefcaseimage        briefcase-business  blue    -
  newcalenderimage         calendar-days       blue    -
  newcallicon              phone               orange  light
  newcameradeviceimage     camera              orange  -
  newcatlogimage           book-open           blue    -
  newcrossicon             x                   slate   light
  newdocumentimage         file-text           sky     -
  newdownimage             chevron-down        slate   -
  newfilter                sliders-horizontal  slate   -
  newgallaryimage          image               green   -
  newgmailicon             mail                orange  light
  newgreencallimage        phone-incoming      green   -
  newlocationimage         map-pin             blue    -
  newlocationmap           map-pin             grey    -
  newmicimage              mic                 sky     disc
  newoutgoingcallimage     phone-outgoing      green   -
  newreportissueicon       triangle-exclamation-point orange light
  newsearch                search              grey    -
  newsearching             search              slate   -
  newshare                 share-2             slate   -
  newstarimage             star                yellow  filled
  newthreedotimage         ellipsis-vertical   slate   -
  newunitimage             scale               grey    -
  newuserimage             user-round          blue    -
  notification             bell                slate   -
  orangearrowright         arrow-right         orange  -
  pluse                    plus                orange  bold
  popularfilter            sliders-horizontal  slate   -
  populartagimage          mail                slate   -
  productlistd             house               green   pale
  productlistf             globe               sky     pale
  profileman               user-round          blue    -
  quickreplyimage          zap                 orange  -
  rating                   star                yellow  filled
  ratingreview             star                yellow  filled
  read                     mail-open           slate   -
  redarrow                 arrow-right         red     -
  redcallimage             phone-incoming      red     -
  redheartimage            heart               red     filled
  redsearch                search              red     -
  resetimagenew            rotate-ccw          slate   -
  responded                reply               slate   -
  rewardscircle            user-round-check    orange  pale
  rightarrow               chevron-right       slate   -
  rupesimage               indian-rupee        slate   -
  rupeswhite               indian-rupee        white   -
  search                   search              grey    -
  shareblackimage          share-2             slate   -
  shareimage               share-2             slate   -
  shareproduct             share-2             slate   -
  sharefrendimage          share-2             orange  pale
  shopingcartwhite         shopping-cart       white   -
  solargraphimage          chart-no-axes-combined white -
  switcharrowimage         arrow-left-right    slate   -
  tooltipcorrectimage      check               green   -
  unitsimage               scale               grey    -
  unitwhite                scale               white   -
  uparrow                  send                white   -
  uploadimage              image-up            sky     -
  usernew                  user-round          slate   -
  viewgridimage            layout-grid         slate   -
  voicerecorg              mic                 orange  -
  whitecheck               check               white   bold
  whitedelete              trash               white   -
  writenimage              pencil              slate   -
  ximage                   x                   slate   -
  accountsettings          user-round          orange  -
  assistancesettings       headset             orange  -
  filessettings            messages-square     orange  -
  popularsettings          settings            orange  -
  group_9                  phone               orange  pale
  group_10                 message-square-text orange  pale
  aboutusmessage           messages-square     orange  -
  aboutususer              users-round         orange  -
  aboutusproduct           boxes               orange  -
  aboutusrank              trophy              orange  -
`;

/** A 48 × 48 icon, with strokes thin enough for any size. */
function mark(name: string, colour: Colour, look: string) {
  // The colour arrives from the table through a cast, so the compiler doesn't check it. It has to
  // be a key of palette, or the hue would be undefined and end up in the SVG as such.
  const hue = palette[colour];
  // Centres a 24-unit icon in the 48-unit frame, with 12 units free on each side. The corners of
  // that square lie about 17 units from the centre, well inside the background circle of radius
  // 24, so no part of the icon's box is cut by the round edge. The `disc` style uses its own,
  // slightly larger box.
  const inner = { x: 12, y: 12, size: 24 };
  switch (look) {
    // The icon is white here, and the row's colour goes to the circle: `catalogcircleimage check
    // green disc` is a white check on green. Its box is 26 wide instead of 24 and starts at 11,
    // because 11 + 13 = 24 keeps it centred; a change of size needs the matching change of x and
    // y. The weight of 2.6 is the one bold icons get.
    case 'disc':
      return svg(
        48,
        48,
        circle(24, 24, 24, hue),
        icon(name, palette.white, { x: 11, y: 11, size: 26 }, { weight: 2.6 }),
      );
    // The same hue is used twice, at 13% opacity for the circle and in full for the icon, so
    // `gallery image blue pale` is a blue picture icon on a faint blue disc. The opacity is set on
    // the circle alone and so doesn't fade the icon. As the circle is translucent, whatever lies
    // behind the image shows through and affects the tint.
    case 'pale':
      return svg(48, 48, circle(24, 24, 24, hue, 'opacity=".13"'), icon(name, hue, inner));
    // The circle is opaque white, so the icon keeps its contrast on a coloured or dark surface:
    // `bluecallimage phone sky light` is a sky-coloured phone on white. A row with the colour
    // white would vanish in this style, as icon and circle would be the same.
    case 'light':
      return svg(48, 48, circle(24, 24, 24, palette.white), icon(name, hue, inner));
    // The square fills the frame to its edges, and a radius of 12, a quarter of the side, rounds
    // its corners. As with `disc`, the colour goes to the background and the icon is white.
    case 'tile':
      return svg(48, 48, rect(0, 0, 48, 48, 12, hue), icon(name, palette.white, inner));
    // Takes `-`, `bold` and `filled`, and also any other word, so a misspelt style gives a plain
    // icon rather than an error. There is no background: a white icon such as `callwhite` shows
    // only on a darker surface. The icon fills a 24-unit frame completely, while in the styles
    // above it takes about half of the 48. Displayed at equal size, it therefore looks about twice
    // as large as the same icon on a disc.
    default:
      // A row has a single style, so an icon can't be both bold and filled. `bold` gives weight
      // 2.6 without a fill, `filled` gives weight 2 with one, and `-` gives weight 2 without one.
      return svg(
        24,
        24,
        icon(name, hue, { size: 24 }, { weight: look === 'bold' ? 2.6 : 2, filled: look === 'filled' }),
      );
  }
}

/**
 * Columns are separated by runs of spaces, so no value may contain a space, and each row is
 * trimmed first because its indent would otherwise produce an empty first column. The row `alert
 * bell-ring orange -` makes marks.alert() call mark('bell-ring', 'orange', '-'). File names must
 * be in lower case, as the lookup lowers the requested name before comparing. If a file is listed
 * twice, the later row replaces the earlier one without notice.
 */
export const marks: Record<string, () => string> = Object.fromEntries(
  table
    .trim()
    .split('\n')
    .map(row => row.trim().split(/ +/))
    .map(([file, name, colour, look]) => [file, () => mark(name, colour as Colour, look)]),
);

/**
 * The first matching row wins, so order is priority: "Profile_Back" contains both "back" and
 * "profile" and gets the arrow, because arrows come first. The patterns look for parts of words,
 * with no word boundaries, so a short new word can catch longer names that happen to contain it
 * and should be placed with that in mind. They are written in lower case, as guessedMark lowers
 * the name before testing. A name that matches no row gets the `image` icon.
 */
const guesses: [words: RegExp, icon: string][] = [
  [/arrow|back|next/, 'arrow-right'],
  [/close|cross|cancel/, 'x'],
  [/search|find/, 'search'],
  [/call|phone/, 'phone'],
  [/mail|message|chat|msg/, 'message-square-text'],
  [/user|profile|account|person/, 'user-round'],
  [/location|city|map/, 'map-pin'],
  [/calend|date|appoint/, 'calendar-days'],
  [/product|package|catalog/, 'package'],
  [/setting|filter/, 'sliders-horizontal'],
  [/check|tick|success|done/, 'check'],
];

/** Fallback icon for an unknown file name. */
export const guessedMark = (file: string) =>
  mark(guesses.find(([words]) => words.test(file.toLowerCase()))?.[1] ?? 'image', 'slate', '-');
