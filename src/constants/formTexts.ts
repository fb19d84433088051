/** Copy for sign-in and seller registration. */
export const textPlaceholder = {
  titleOneText: 'Connecting millions of buyers & suppliers worldwide since 32 years',
  titleSecondText: "Just share your bulk buying need, we'll handle the rest from procurement till delivery",
  titleThirdText: 'Find the best match for your product, Get genuine leads from a vast buyer database of 5.8 million+',
  titleForthText: 'Get instant quotes any time you want from verified sellers that match your requirements',
  subTitle: 'Buy and sell in bulk',
  getStarted: 'GET STARTED',
  skip: 'Skip',
  sendOtp: 'Continue to Sign In',
  submit: 'Submit',
  otp: 'OTP Verification',
  otpSend: 'We have sent an OTP to',
  weHaveSent: 'We have sent an OTP to ',
  enterFourDigit: 'Enter 4 Digit Pin',
  verifyAndProceed: 'Verify And Proceed',
  didntReceiveOtp: "Didn't receive OTP? ",
  resendNow: 'Resend now',
  verify: 'Verify Via',
  call: 'Call',
  sms: 'SMS',
  registerheader: 'Register your business',
  setuptext: 'Set Up your Company Profile',
  buyerstext: 'Buyers are more likely to connect with Verified Sellers',
  identifytext: 'Please identify your Business type',
  logisticstext: 'Do you have your own logistics?',
  selectuser: 'Select User',
  personaltext: 'Personal Details',
  companytext: 'Company Details',
  businesstext: 'Business Details',
};

/** Form field titles. Validation errors refer to their field by title. */
export const titlePlaceholders = {
  name: 'Name',
  mobileNumber: 'Enter Your Mobile Number',
  mobileNo: 'Enter mobile number',
  cName: 'Company Name',
  documentN: 'Udyam Number(Optional)',
  panN: 'CIN Number(Optional)',
  gstN: 'GST Number (Optional)',
  email: 'Email',
  emailLogin: 'Email ID',
  address: {
    title: 'Company Address',
    subTitle: {
      firstLine: 'First Line Address*',
      secondLine: 'Second Line(Optional)',
      thirdLine: 'Pincode*',
      forthLine: 'Email',
      addressFirst: 'First Line Address',
      addressSecond: 'Second Line',
      pin: 'Pincode',
      state: 'State',
      country: 'Country',
      city: 'City',
    },
  },
};

/** @public */
export const strings = { welcome: 'Welcome to Orvanta' };
