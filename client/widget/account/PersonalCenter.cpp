/*
 * Builds the account pop-up, in which two tabs switch between a page for portrait and nickname and
 * a page for the password. turnToTab() brings title and page in line with the selected tab, and
 * runs again whenever the page stack reports a change. The nickname field is either at rest or
 * being edited, and edit() switches between the two. saveNickname() ends the editing, sends the
 * name and puts the name that then holds back into the field.
 */
#include "client/widget/account/PersonalCenter.h"

#include "client/global.h"
#include "client/manager/changeAccount.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/account/PwdReset.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PageStack.h"
#include "engine/ui/TextInput.h"
#include "records/skins/styles.h"

PersonalCenter::PersonalCenter(const PersonalCenterSkin& skin)
    : DroppingPopUp(skin.page.background.size, Veil::none), skin(skin), tabs(scope()), editing(scope()) {}

void PersonalCenter::build() {
    title = &putPage(skin.page, skin.personal.title);
    pages = &make<PageStack>(Stage::size.width);
    const auto [x, y, width, height] = skin.page.board;
    constexpr double boardEdge = 10;
    // The pages are clipped 10 inside the board's left and right edges, so that a sliding page
    // doesn't cover the rim.
    pages->clipRect(Rect{x + boardEdge, y, width - 2 * boardEdge, height});
    buildPersonalPage(pages->addPage("center", std::make_unique<Node>()));
    pages->addPage("pwd", std::make_unique<Node>()).make<PwdReset>(skin.form).at(skin.formAt.x, skin.formAt.y);

    putTab(skin.personal);
    putTab(skin.password);
    // The tabs are already in place here, so adding them can neither click nor turn a page.
    tabs.changed.connect(scope(), [this] {
        clickSound();
        turnToTab();
    });
    // If the player has chosen another tab while the pages were sliding, they slide again.
    pages->changed.connect(scope(), [this] { turnToTab(); });
}

// The pressed look is the same as the selected one, so a tab seems chosen as soon as the finger is
// down. The order of the calls gives the tabs their index, and turnToTab() relies on the personal
// tab being 0.
void PersonalCenter::putTab(const PersonalCenterSkin::Tab& look) {
    auto& tab = add(unthemed<ToggleButton>());
    tab.look().up = skinOf(look.up);
    tab.look().down = tab.look().selected = skinOf(look.selected);
    tab.size(look.up.size.width, look.up.size.height);
    tab.at(look.at.x, look.at.y);
    tabs.add(tab);
}

// The title changes at once, while the page may still be sliding to its place.
void PersonalCenter::turnToTab() {
    const bool personal = tabs.selected() == 0;
    title->texture(skinOf((personal ? skin.personal : skin.password).title).picture);
    personal ? pages->pop() : pages->push("pwd");
}

void PersonalCenter::buildPersonalPage(Node& page) {
    auto& avatar = page.make<HeadIcon>(global.avatarid, skin.avatar);
    putAvatarList(page, skin.avatars, global.avatarid, avatar);

    nickname = &page.make<TextInput>();
    nickname->addStyleName(styles::CENTER_USER_NAME_LABEL);
    nickname->validate();
    nickname->look().text.across = Align::end;
    nickname->size(skin.nickname.width, skin.nickname.height);
    nickname->at(skin.nickname.x, skin.nickname.y);
    nickname->text(global.username);  // the whole name, even if it has characters that can't be typed here
    nickname->allowed("0-9a-zA-Z");
    nickname->longest(longestNickname);
    nickname->entered.connect(scope(), [this] { saveNickname(); });

    hint = &put(page, skin.hint);
    editBtn = &putButton(page, skin.edit, [this] { edit(true); });
    saveBtn = &putButton(page, skin.save, [this] { saveNickname(); });
    // This comes last, since edit() uses the field, the hint and both buttons.
    edit(false);
}

void PersonalCenter::edit(bool on) {
    // Renewing the scope drops a focus that still waits from an earlier edit(true). Otherwise a
    // player who saves within 0.2 seconds would get the focus back in a locked field.
    editing.renew();
    nickname->touchable(on);
    hint->visible(on);
    editBtn->visible(!on);
    saveBtn->visible(on);
    if (!on) return stage()->focus(nullptr);
    editing.clock().after(0.2, [this] {
        // The player may have turned to the other tab in the meantime, which takes the field off
        // the stage.
        if (!nickname->stage()) return;
        nickname->focus();
        // Start and end are equal, so no text is marked and the cursor goes behind the name.
        nickname->select(longestNickname, longestNickname);
    });
}

void PersonalCenter::saveNickname() {
    if (!editBtn->touchable()) return;  // the return key would send the name again
    edit(false);
    // The untouchable button also marks a request under way. The check at the top reads it, and
    // the answer resets it.
    editBtn->touchable(false);
    createLoadingMc(*this, Spot{Stage::size.width / 2, Stage::size.height / 2});
    // The name is copied when it is sent, so the one stored later is the one that the server
    // accepted, whatever the field holds by then.
    const auto saved = [wanted = nickname->text()] {
        global.username = wanted;
        lobbyInfo.updateLobbyCredit();
    };
    changeAccount(scope(), "nickname", {{"nickname", nickname->text()}}, saved, [this](bool) {
        editBtn->touchable(true);
        removeLoadingMC(*this);
        nickname->text(global.username);  // the field shows only a name that he has
    });
}
