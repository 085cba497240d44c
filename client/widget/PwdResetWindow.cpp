/*
 * Lays out the password form: frame, title, three masked fields, and buttons that confirm or
 * close. `field` makes each input, and `build` stores them in the base class's pointers, which
 * `confirm` reads. Both the button and the return key in the last field lead to `confirm`, which
 * ignores further calls while a reply is awaited.
 */
#include "client/widget/PwdResetWindow.h"

#include "client/global.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"
#include "records/skins/styles.h"

namespace {

constexpr Area board{0, 0, 510, 500};
// The controls are centred: 65 + 380 + 65 is the board's width of 510.
constexpr double inset = 65, inner = 380, nameHeight = 28;
constexpr Caption title{.key = "resetpw", .at = {70, 22, 370, 46}, .size = fontSize(26), .side = Side::Centre};

}  // namespace

void PwdResetWindow::build() {
    put(*this, popUpFrame(), board).touchable(true);
    shrinkToBox(put(*this, title));

    // The fields are 92 units apart. Each takes 28 for its name and 60 for the input, which leaves
    // a gap of 4.
    current = &field("currentpw", 72);
    fresh = &field("newpw", 164);
    repeated = &field("retypepw", 256);
    repeated->entered.connect(scope(), [this] { confirm(); });

    auto& button = make<Button>(langTranslate("confirm"));
    button.addStyleName(styles::GREEN_BUTTON);
    button.size(inner, 60);
    button.at(inset, 412);
    button.tapped.connect(scope(), [this] {
        clickSound();
        confirm();
    });

    TouchPictures close = closeButton();
    close.at = {board.width - 6 - close.up.size.width, 12};
    putButton(*this, close, [this] { dispose(); });
}

// Adds a text field with its name above it. The prompt inside the field shows the same name, but disappears when the
// player types.
TextInput& PwdResetWindow::field(std::string_view prompt, double y) {
    shrinkToBox(
        put(*this, Caption{.key = prompt, .at = {inset + 6, y, inner - 12, nameHeight}, .size = fontSize(20, 0)}));
    auto& input = make<TextInput>(langTranslate(prompt));
    input.addStyleName(styles::LOGIN_TEXT_INPUT);
    input.masked(true);
    input.size(inner, 60);
    input.at(inset, y + nameHeight);
    return input;
}
