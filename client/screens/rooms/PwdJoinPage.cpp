/*
 * Lays out a keypad and collects the typed digits as text, which becomes a number when the player
 * enters it. Changes to `entry` go through `show`, so the display stays in step with it.
 */
#include "client/screens/rooms/PwdJoinPage.h"

#include "client/widget/put.h"
#include "client/widget/Score.h"

PwdJoinPage::PwdJoinPage(const KeypadSkin& skin) : RoomPage(skin.page), skin(skin), display(make<Score>(skin.digits)) {
    for (int place = 0; const auto& [name, picture] : skin.keys) {
        // Keys fill the rows from left to right: with three columns, place 5 is row 1, column 2.
        const int row = place / KeypadSkin::columns, column = place % KeypadSkin::columns;
        const Spot at{skin.keysAt.x + column * (picture.size.width + skin.gap),
                      skin.keysAt.y + row * (picture.size.height + skin.gap)};
        putButton(*this, {.up = picture, .at = at, .pressedScale = 1.02}, [this, key = name] { press(key); });
        ++place;
    }
}

void PwdJoinPage::press(int key) {
    // A ninth digit is cut off. Eight digits also fit into an `int`, so `std::stoi` can't
    // overflow.
    constexpr std::size_t mostDigits = 8;
    if (key < 10) return show((entry + char('0' + key)).substr(0, mostDigits));
    // Nothing can be erased or entered here, and `std::stoi` would throw on an empty text.
    if (entry.empty()) return;
    if (key == KeypadSkin::erase) return show(entry.substr(0, entry.size() - 1));
    if (!startEntering()) return;
    openDirectory("private", "table");
    directory->enter(std::stoi(entry));
}

void PwdJoinPage::show(std::string digits) {
    entry = std::move(digits);
    display.setStrValue(entry);
    const auto [x, y, width, height] = skin.display;
    display.centreAt({x + width / 2, y + height / 2}, width);
}
