/*
 * Lets the player change the nickname in place. The pane switches between two states through
 * `edit`: at rest it shows the name and the edit button, in editing an active field, the save
 * button and the rule. `save` sends a new name to the server and leaves the editing state only
 * when the name is accepted. Until then `global.username` keeps the old name, which `save` also
 * uses to restore an emptied field.
 */
#include "client/widget/RenamePane.h"

#include "client/global.h"
#include "client/manager/changeAccount.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/text/Utf8.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"

// Cuts the text to the longest nickname, counted in bytes. So a Chinese character counts as three letters, which are
// about as wide.
static void shorten(TextInput& input) {
    const std::string typed = input.text();
    std::size_t fits = 0;
    for (std::string_view rest = typed; !rest.empty();) {
        takeCharacter(rest);
        // Only ends of whole characters are noted, so the cut never splits one. With a limit of 7
        // bytes and three characters of 3 bytes, the ends are 3, 6 and 9; `fits` stays at 6 and
        // two characters remain.
        if (typed.size() - rest.size() <= longestNickname) fits = typed.size() - rest.size();
    }
    if (fits < typed.size()) input.text(typed.substr(0, fits));
}

void RenamePane::build() {
    constexpr double gap = 10;
    const double buttonWidth = skin.edit ? skin.edit.size.width : 130;
    at(skin.at.x, skin.at.y);
    buildField(skin.at.width - buttonWidth - gap);

    const Area place{skin.at.width - buttonWidth, 0, buttonWidth, skin.at.height};
    // Both buttons take the same place, and `edit` makes just one of them visible.
    editBtn = &putNameButton(skin.edit, "edit", place, [this] { edit(true); });
    saveBtn = &putNameButton(skin.save, "save", place, [this] { save(); });
    const Area below{0, skin.at.height + 14, skin.at.width, 32};
    rule = &put(*this, Caption{skin.chinese ? "chinesenicknamerule" : "nicknamerule", below, fontSize(22), 0xdbd498,
                               Side::Centre});
    shrinkToBox(*rule);
    // Must come last, since `edit` uses the field, both buttons and the rule made above.
    edit(false);
}

void RenamePane::buildField(double width) {
    name = &make<TextInput>();
    name->size(width, skin.at.height);
    name->text(global.username);  // the whole name, even if it has characters that can't be typed here
    name->allowed(skin.chinese ? "0-9a-zA-Z\u4e00-\u9fff" : "0-9a-zA-Z");
    name->longest(longestNickname);
    name->entered.connect(scope(), [this] { save(); });
    if (skin.chinese) name->changed.connect(scope(), [this] { shorten(*name); });
    if (!skin.field) return;
    name->validate();
    name->look().focused = {};
    name->look().text.across = Align::start;
    name->look().padding.top = name->look().padding.bottom = 0;
    name->leastSize({});
}

Node& RenamePane::putNameButton(const Picture& picture, std::string_view label, const Area& place, Fn tapped) {
    // The edit picture decides for both buttons: with it, each is a plain picture; without it,
    // each is a themed button with a translated label.
    if (skin.edit)
        return putButton(*this, {.up = picture, .at = {place.x, place.y}, .pressedScale = 1.1}, std::move(tapped));
    auto& button = make<Button>(langTranslate(label));
    button.validate();
    button.look().padding = Padding::all(4);
    button.look().label.size = fontSize(24).in(global.lang);
    if (picture) button.look().up = button.look().down = skinOf(picture);
    button.size(place.width, place.height);
    button.at(place.x, place.y);
    button.tapped.connect(scope(), clickSound);
    button.tapped.connect(scope(), std::move(tapped));
    return button;
}

void RenamePane::edit(bool on) {
    editBtn->visible(!on);
    saveBtn->visible(on);
    name->touchable(on);
    rule->visible(on);
    // A skin with its own field picture shows it only during editing, so at rest the name stands
    // without a frame.
    if (skin.field) name->look().up = skinOf(on ? skin.field : Picture{});
    if (hidesInEditing) hidesInEditing->visible(!on);
    if (!on) return stage()->focus(nullptr);
    name->focus();
    name->selectAll();
}

// An empty field or the old name means that the player doesn't want a new name. Then nothing is sent.
void RenamePane::save() {
    const std::string wanted = name->text();
    if (wanted.empty() || wanted == global.username) {
        name->text(global.username);
        return edit(false);
    }
    // Keeps the field and the buttons from taking touches of their own while the reply is awaited;
    // the callback below undoes it.
    touchAsOne(true);
    stage()->focus(nullptr);  // otherwise the return key would send the name once more
    createLoadingMc(*this);
    // Holds its own copy of the name, because `save` has returned by the time the reply comes.
    const auto saved = [wanted] {
        global.username = wanted;
        lobbyInfo.updateLobbyCredit();
    };
    changeAccount(scope(), "nickname", {{"nickname", wanted}}, saved, [this](bool accepted) {
        removeLoadingMC(*this);
        touchAsOne(false);
        // After a refusal the pane stays in editing with the typed name, so the player can correct
        // it.
        if (accepted) edit(false);
    });
}
