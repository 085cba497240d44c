// Parts that all four brands for Chinese players share. These brands have two kinds of lobbies, in `personal.h` and
// `rooms.h`.
#pragma once

#include "records/skins/stacked.h"

namespace chinese {

using enum Media;
using stacked::stage;

// Without a `down` key the button shows a press by its scale alone, and only one picture is
// collected for it.
constexpr TouchPictures growingButton(std::string_view key, Extent size, Spot at, double pressedScale,
                                      std::string_view down = {}) {
    return {.up = {key, Lobby, size}, .down = down, .at = at, .pressedScale = pressedScale};
}

inline constexpr TouchPictures close{.up = {"closeBtn2", Default, {60, 60}}, .pressedScale = 1.1};
inline constexpr Picture       pageBackground{"bg2", Lobby, stage};

constexpr Caption version(Spot at) { return {.at = {at.x, at.y, 90, 20}, .size = {13}, .outlined = true}; }

// The title starts at 46 and is 159 wide, so the field begins right at its end: 46 + 159 = 205.
constexpr PasswordSkin::Row passwordRow(std::string_view title, double top, std::string_view prompt) {
    return {{{title, Lobby, {159, 52}}, {46, top}}, {205, top}, prompt};
}

// Rows stand 68 apart (96, 164, 232) and are 52 high, which leaves 16 between them. Pressed, the
// confirm button grows from 200 to 240 wide.
inline constexpr PasswordSkin passwordForm{
    .field = {"resetPassword/typing_Frame", Lobby, {350, 52}, {20, 0, 310, 0}},
    .rows = {passwordRow("resetPassword/txt_dqmm", 96, "enterpw"), passwordRow("resetPassword/txt_xmm", 164, "enternewpw"),
             passwordRow("resetPassword/txt_qrmm", 232, "repeatnewpw")},
    .confirm = growingButton("resetPassword/confirm_Btn", {200, 66}, {200, 306}, 1.2),
};

}  // namespace chinese
