// The frame that pop-ups stretch to their size, and the button that closes them.
#pragma once

#include "records/skins/Picture.h"
#include "records/skins/styles.h"

// What lies in a pack is replaced by the default media's until that pack is loaded.
struct PopUpSkin {
    Picture       frame = {};
    TouchPictures close = {};
};

inline constexpr Picture shippedFrame{"popupBg", Media::Default, {178, 178}, {50, 50, 78, 78}};

inline constexpr TouchPictures commonClose{
    .up = {"common/closeBtn", Media::Lobby, {60, 60}}, .down = "common/closeBtn_Down", .endsAnywhere = false};

// The theme's button with a cross, for themes that have one.
inline constexpr TouchPictures closeIconButton{.themed = {64, 64}, .style = styles::CLOSE_ICON_BUTTON};

inline constexpr Picture titlePlate{"titleBg", Media::Lobby, {440, 63}, {60, 0, 320, 0}};

// Turns in the middle of whatever waits for an answer.
inline constexpr ClipArt spinner{"icon_loading_", Media::Lobby, 12_fps, {64, 64}};
