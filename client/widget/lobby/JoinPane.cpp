/*
 * Builds the form with the table's id, which can't be edited, and a masked password. The button
 * and the return key both lead to `confirm`, which locks the form and passes the password to
 * `join`; `enabledSelf` undoes the lock for another try.
 */
#include "client/widget/lobby/JoinPane.h"

#include "client/global.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/TextInput.h"

namespace {

constexpr Area joinBoard{0, 0, 450, 322}, joinColumn{85, 0, 280, 52};

}  // namespace

void JoinPane::build() {
    put(form, popUpFrame(), joinBoard).touchable(true);

    TextInput& id = putField("ID", 20);
    id.text(tableid);
    id.touchable(false);
    password = &putField(langTranslate("password"), 120);
    password->masked(true);
    password->entered.connect(scope(), [this] { confirm(); });

    putButton(form, {.at = {joinColumn.x, 228}, .themed = {joinColumn.width, 66}, .label = "confirm"},
              [this] { confirm(); });
    TouchPictures close = closeButton();
    close.at = {joinBoard.width - close.up.size.width - 10, 10};
    // The close button belongs to the pane and not to the form, so it still works while the form
    // is locked.
    putButton(*this, close, [this] { dispose(); });
}

TextInput& JoinPane::putField(const std::string& caption, double top) {
    constexpr double captionHeight = 34, gap = 4;
    const Area above{joinColumn.x, top, joinColumn.width, captionHeight};
    put(form, {.at = above, .size = fontSize(26), .side = Side::Centre}, caption);
    auto& input = form.make<TextInput>();
    input.size(joinColumn.width, joinColumn.height);
    // The password's caption starts at 120, so its input starts at 120 + 34 + 4 = 158 and ends at
    // 210, above the button at 228.
    input.at(joinColumn.x, top + captionHeight + gap);
    return input;
}

void JoinPane::confirm() {
    form.touchable(false);
    stage()->focus(nullptr);  // otherwise the return key would send the password once more
    createLoadingMc(*this, Spot{joinBoard.width / 2, joinBoard.height / 2});
    join(password->text());
}

void JoinPane::enabledSelf() {
    removeLoadingMC(*this);
    form.touchable(true);
}
