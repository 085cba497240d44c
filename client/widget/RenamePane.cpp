#include "client/widget/RenamePane.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"

void RenamePane::build() {
    constexpr double buttonWidth = 130, gap = 10;
    constexpr int longestName = 12;
    at(skin.at.x, skin.at.y);

    name = &make<TextInput>();
    name->size(skin.at.width - buttonWidth - gap, skin.at.height);
    name->text(global.username);  // whole, whatever may be typed
    name->allowed("0-9a-zA-Z");
    name->longest(longestName);
    name->entered.connect(scope(), [this] { save(); });

    const auto button = [&](std::string_view label, Fn tapped) {
        auto& made = make<Button>(langTranslate(label));
        made.validate();
        made.look().padding = Padding::all(4);
        made.look().label.size = fontSize(24).in(global.lang);
        made.size(buttonWidth, skin.at.height);
        made.x(skin.at.width - buttonWidth);
        made.tapped.connect(scope(), [tapped = std::move(tapped)] {
            clickSound();
            tapped();
        });
        return &made;
    };
    editBtn = button("edit", [this] { edit(true); });
    saveBtn = button("save", [this] { save(); });
    saveBtn->look().up = saveBtn->look().down = skinOf(skin.save);
    edit(false);
}

void RenamePane::edit(bool on) {
    editBtn->visible(!on);
    saveBtn->visible(on);
    name->touchable(on);
    if (hidesInEditing) hidesInEditing->visible(!on);
    if (!on) return stage()->focus(nullptr);
    name->focus();
    name->selectAll();
}

// An empty field, or the old name, is how the player changes his mind.
void RenamePane::save() {
    const std::string wanted = name->text();
    if (wanted.empty() || wanted == global.username) {
        name->text(global.username);
        return edit(false);
    }
    touchable(false);
    stage()->focus(nullptr);  // the return key would send it once more
    createLoadingMc(*this);
    const auto saved = [this, wanted](const Json& reply) {
        removeLoadingMC(*this);
        touchable(true);
        if (textOf(field(reply, "status")) != "ok") return;
        global.username = wanted;
        if (lobbyInfo.updateLobbyCredit) lobbyInfo.updateLobbyCredit(0, 0);
        edit(false);
    };
    apiManager(scope()).callAPI("lobby", "nickname", saved, {{"ptype", "pointa"}, {"nickname", wanted}});
}
