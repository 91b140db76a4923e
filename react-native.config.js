/**
 * The native code of a company's sign-in kit is only built in if the company knows the build. `services/phoneAccounts`
 * offers the sign-in by the same ids.
 */
const {
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: google,
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: googleOnIPhones,
  EXPO_PUBLIC_FACEBOOK_APP_ID: facebook,
} = process.env;

const builtIn = (android, ios) => ({
  platforms: { ...(!android && { android: null }), ...(!ios && { ios: null }) },
});

module.exports = {
  dependencies: {
    '@react-native-google-signin/google-signin': builtIn(google, google && googleOnIPhones),
    'react-native-fbsdk-next': builtIn(facebook, facebook),
  },
};
