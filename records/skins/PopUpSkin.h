// The frame of pop-ups, which stretches to their size, and their close button.
#pragma once

#include "records/skins/Picture.h"
#include "records/skins/styles.h"

// Until the pack of these pictures has been loaded, pictures of the default media replace them.
struct PopUpSkin {
    Picture       frame = {};
    TouchPictures close = {};
};

inline constexpr Picture shippedFrame{"popupBg", Media::Default, {178, 178}, {50, 50, 78, 78}};

inline constexpr TouchPictures commonClose{
    .up = {"common/closeBtn", Media::Lobby, {60, 60}}, .down = "common/closeBtn_Down", .mayEndOutside = false};

// The theme's button with a cross, for themes that have such a button.
inline constexpr TouchPictures closeIconButton{.themed = {64, 64}, .style = styles::CLOSE_ICON_BUTTON};

inline constexpr Picture titlePlate{"titleBg", Media::Lobby, {440, 63}, {60, 0, 320, 0}};

// A clip that turns while the client waits for a reply.
inline constexpr ClipArt spinner{"icon_loading_", Media::Lobby, 12_fps, {64, 64}};
