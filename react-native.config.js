const { EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: google, EXPO_PUBLIC_FACEBOOK_APP_ID: facebook } = process.env;

/** The native code of these isn't built in: the companies don't know this build. */
const unused = [
  !google && '@react-native-google-signin/google-signin',
  !facebook && 'react-native-fbsdk-next',
].filter(Boolean);

module.exports = {
  dependencies: Object.fromEntries(unused.map((name) => [name, { platforms: { android: null, ios: null } }])),
};
