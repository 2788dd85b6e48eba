const changeLibrary = require('./changeLibrary');

const IS_LIVE = 'itemProvider.canLoadObject(ofClass: PHLivePhoto.self)';
const IS_WANTED = 'options.mediaTypes.contains(.livePhotos)';

/**
 * Makes the package for photos ask only for a live photo if the application wants one, which it never does. As
 * far as known, the question ends the application on iOS 27.1 when a customer chooses a photo.
 */
module.exports = (config) =>
  changeLibrary(config, {
    platform: 'ios',
    name: 'expo-image-picker',
    file: 'ios/MediaHandler.swift',
    from: `${IS_LIVE} && ${IS_WANTED}`,
    to: `${IS_WANTED} && ${IS_LIVE}`,
    question: 'whether it still asks each photo if it is a live one',
  });
