/*
 * Builds the table of remote pictures that screens look up by key. Keys are listed per server
 * folder as plain words; `words` splits them at run time, while `Words` gives the matching type,
 * so keys and type come from one list. `fileOf` turns a key into a file name, with `otherFiles`
 * holding the exceptions, and the address is joined from host, folder and file. The host loses a
 * closing slash first, because the paths added to it begin with one.
 */
import { settings } from './settings';
import { words, type Words } from './words';

/** Scheme and host of the picture server. */
export const imageHost = settings.pictureHost.replace(/\/$/, '');

// Each word is a key; its file bears the same name with a small first letter.
const folders = {
  homeImages: `
    AccessoriesNewImage ActiveImage ActiveKeywordImage AddCompanyLogo addImage AddNewImage AddWhiteImage Alert
    AllImage ApparelNewImage AppoentmentCalender ApproveImage ArrowBlack backArrow backArrowOutline
    BackArrowWhite BackgroundColorImage BestSelling bitmap BlackRectangleArrow BlackStar BlueArrow BoldHeart
    BoldMic BoldNotification BoldSearch BusinessPackageImage BuyLeadBuyerImage BuyRequirementImage CallBlack
    callBlueCard CalllogImage callWhite camera CamerLogo CancelImage CarbonImage cart check ChevronRightImage
    ClockImage CommonNotification ContactBookImage CurveLeftImage CurveRightImage CustomerSupportImage
    DeclineImage DefaultProductImage Delete DeleteBox DeosBathProducts Domestic dotsTripple downarrow
    DownloadArrow DownloadCartImage DownWhiteArrow dummyPhoto EditImages ElectricalNewImage ErrorNewImage
    FeaturProductImages FileImage FindDistributorImage FoodProductsFlavoredSyrups Foreign FreeBuyerImage gallery
    GetDomainImage GetLoanImage GifBuyLeadImage GifGoogleBusinessListing GifOvPayImage GifPbrNew GifSellOnNew
    GifSuscriptionPlan HafCheck HalfCrausel HeaderGreadient HeartImageHome HomeLeadImage HomeTextilesFurnishings
    HouseImage industryLeaders InfoImage inquiryIcon interiorImage IssueImage KredoraImage LearnAddProduct
    LearnBuyLead LearnHomeAccount LEARNING LearningAccount LearningAccountProfile LearningAdd LearningAddProduct
    LearningAddProductAccount LearningBuyLead LearningBuyLeadGrp LearningCallLog LearningCallLogGrp
    LearningCategory LearningCollectionAccount LearningContackBookGrp LearningInquires LearningMessage
    LearningMyProductAccount LearningMyProductNew LearningMyRequirementAccount LearningNotification
    LearningOvAssistanceGrp LearningPbr LearningRequirements LearningSearch LearningThreeDot
    LearningWishlistAccount LearnInquiry LearnOvService Ledgora LeftArrow LeftArrowWhite likeImage
    ListingPbrImage locationImage LotteryBag MakeCall ManageProductImages MapWhite MeetingImage MissedCall
    MissedImage MyCities myproduct myRecentQueries NewAccountManagerIcon NewBackArrow NewBookAppointIcon
    NewBriefcaseImage NewCalenderImage NewCallIcon NewCrossIcon NewDownImage NewGif NewGmailIcon
    NewGreenCallImage NewOvVenzoImage NewReportIssueIcon NewSearch NewSearching NewShare NewStarImage
    NewSuccessImage NewThreeDotImage NewUnitImage NewUserImage NewWhatsaapIcon NoAppointmentImage NoBuyLeadImage
    NoChatImage NoCollectionImage NoEnquieryReciveImage NoProductImage NoSellerImage notification
    NotificationImage OffImage OnBordingFirstImage OnBordingForthImage OnBordingOvLogo OnBordingSecondImage
    OnBordingThirdImage OrangeArrowRight Oval oval OvLogoNewUpdated PbrNewDesign PbrNewImage PopularFilter
    PopularTagImage Popup_yellow_design profile ProfileMan ProgressOval Read RecondedLogo RedArrow RedHeartImage
    RedSearch Responded RiceListCard RightArrow rupesImage RupesWhite SalesTeamImage SellerNewDashboard
    SellerTusted SellNewImage setting ShareBlackImage shareImage ShareProduct ShopingCartWhite
    SkincareBathProducts SuccessImage SummerFootwear SunShadesUmbrellas suplierImage SwichAsBuyer SwichAsSeller
    SwitchArrowImage ThreeBox TradeShowImage unitsImage UnitWhite UpArrow user UserBlankCircle UserNew
    ViewGridImage WellDoneImage WhislistDataImage WhiteDelete WidgetImage workinprogress WritenImage`,
  searchImages: `
    AboutUsMessage AboutUsProduct AboutUsRank AboutUsUser AboutUsVoiceDefault AboutUsVoiceForthImage
    AboutUsVoicePayment AboutUsVoiceSurgedImage ArrowWhiteImage blankReview BlueCallImage CalenderImage Camera
    CatalogAccountSettingImage CatalogCircleImage CatalogLine CatalogUrlImage CategoryForword CategoryLeader
    ChatCameraImage ChatCatalogImage ChatProfile CloseImages CorrectOval Deletes DeviceCallImage
    DeviceMobileImage DeviceMonitorImage DoubleCheckImage filterNew filterNewLongHeader GreenCheckNewImg
    GreenNewCircleImage GreenOval GreenTick GreenTrusted GreyClock GreyCrossImage GreyOval GstVerifyImg
    IndiaNewImage IndustrialLeader KeyWordsBanar LargeBlueArrow Location LocationBanar LocationWhite
    LogoWhiteWhatsaap MagGlass MoqsBanar MsgBlackStar MsgEditImage MsgFilter MsgImage MsgListImage MsgLocation
    MsgOrder MsgRead MsgUnRead MsgWhiteImage NewCameraDeviceImage NewCategoryImage NewCatlogImage
    NewDocumentImage NewFilter NewGallaryImage NewIndustryLeader NewLocationImage NewLocationMap NewMicImage
    NewOutgoingCallImage NewSponesarImage NoInternetImage Pluse PremiumSellerImage ProductListD ProductListF
    QuickReplyImage rating ratingReview RedCallImage ReplyWhatsapImg ResetImageNew RewardMainImage RewardsCircle
    RewardsCoin RewardsModalPopupImage SellerBannerBG ShareFreindImage SolarGraphImage SponsoredListing
    SuperPravellaImage superPremiumImage superSellerImage TooltipCorrectImage UploadImage voiceRecorg WhatsaapN
    WhiteCheck Ximage`,
  authImages: `
    AllImageNewImg call DomesticNewImg FirstImageLogin ForeignNewImg ForthImageLogin lock MyCitiesNewImg
    SecondImageLogin sms ThirdImageLogin`,
  accountImages: `
    accountSetting assistanceSetting filesSetting popularSetting`,
  commonImages: 'search',
} as const;

/**
 * Union of the keys in all the folders, so a misspelt key fails to compile. It depends on the `as
 * const` above: without it the lists would be typed as plain strings and the single keys would be
 * lost. A new picture needs only its word in the right folder's list, plus an entry in
 * `otherFiles` if its file name doesn't follow the rule.
 */
export type ImageKey = Words<(typeof folders)[keyof typeof folders]>;

/** What an image view takes as its source. */
export type Picture = { uri: string };

/**
 * File names that can't be derived from the key: a different spelling, or a type other than .png.
 * An entry replaces the whole file name, ending included, but not the folder, so `sms` leads to
 * authImages/group_10.png. A .gif must be listed here, since the general rule would look for
 * `NewGif` in newGif.png. Two keys may share a file, as `user` and `UserNew` do.
 */
const otherFiles: Partial<Record<ImageKey, string>> = {
  AboutUsVoiceSurgedImage: 'aboutUsSurgedImage.png',
  accountSetting: 'accountSettings.png',
  assistanceSetting: 'assistanceSettings.png',
  backArrowOutline: 'backArrow.png',
  call: 'group_9.png',
  filesSetting: 'filesSettings.png',
  NewGif: 'newGif.gif',
  popularSetting: 'popularSettings.png',
  RecondedLogo: 'recomndaedLogo.png',
  RewardMainImage: 'rewardsMainImage.png',
  RewardsModalPopupImage: 'rewardsModalPopup.png',
  SellerNewDashboard: 'sellerNewDashboard.gif',
  setting: 'myproduct.png',
  ShareFreindImage: 'shareFrendImage.png',
  sms: 'group_10.png',
  SwichAsBuyer: 'newExploreBuyernew.gif',
  SwichAsSeller: 'switchasSeller.gif',
  user: 'userNew.png',
};

/**
 * An entry in `otherFiles` wins; otherwise only the first letter is made small and .png added.
 * `AboutUsRank` becomes aboutUsRank.png, `cart` stays cart.png, and `LEARNING` becomes
 * lEARNING.png. Keys that differ only in the case of that letter get the same file name, so `Oval`
 * and `oval`, both in homeImages, show one picture.
 */
const fileOf = (key: ImageKey) => otherFiles[key] ?? `${key[0].toLowerCase()}${key.slice(1)}.png`;

/**
 * Goes through each folder, makes a key and source pair for each of its words, and flattens the
 * pairs into one object. `AboutUsRank` gets the path /resources/img/searchImages/aboutUsRank.png
 * after the host. The folder isn't part of the key, so keys must be unique across folders: with a
 * repeated key the later folder would win silently. The cast is needed because
 * `Object.fromEntries` doesn't keep the key names in its type.
 */
export const images = Object.fromEntries(
  Object.entries(folders).flatMap(([folder, keys]) =>
    words(keys).map(key => [key, { uri: `${imageHost}/resources/img/${folder}/${fileOf(key)}` }]),
  ),
) as Record<ImageKey, Picture>;

/** Completed by a category's `cat_id` and ".jpg". */
export const categoryImgBaseUri = `${imageHost}/categoryimg/v1/`;
/** Completed by a main category's `main_cat_id` and ".png". */
export const categoryImgBaseUriNew = `${imageHost}/new_website1/categories/images/small/catid-`;
