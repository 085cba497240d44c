#include "client/widget/PwdResetWindow.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/manager/signature.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/messages.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"
#include "records/skins/styles.h"

namespace {

constexpr Area board{0, 0, 510, 420};
constexpr double inset = 65, inner = 380;
constexpr Caption title{.key = "resetpw", .at = {70, 22, 370, 46}, .size = fontSize(26), .side = Side::Centre};

// Only our own rule can be put into words.
std::string objection() {
    std::string words = langTranslate("confirmpwincorrect");
    if (lobbyInfo.pwdReg == LobbyInfo{}.pwdReg) words.append(" ").append(langTranslate("pwrule"));
    return words;
}

// The next start would log in with the old password.
void forgetLogin() {
    secrets::erase("password");
    Store& store = Store::named("localData");
    for (const char* key : {"type", "username", "index"}) store.erase(key);
    store.flush();
}

}  // namespace

void PwdResetWindow::build() {
    put(*this, popUpFrame(), board).touchable(true);
    shrinkToBox(put(*this, title));

    current = &field("currentpw", 84);
    fresh = &field("newpw", 156);
    repeated = &field("retypepw", 228);
    repeated->entered.connect(scope(), [this] { confirm(); });

    auto& button = make<Button>(langTranslate("confirm"));
    button.styleName(styles::GREEN_BUTTON);
    button.size(inner, 60);
    button.at(inset, 316);
    button.tapped.connect(scope(), [this] {
        clickSound();
        confirm();
    });

    TouchPictures close = closeButton();
    close.at = {board.width - 6 - close.up.size.width, 12};
    putButton(*this, close, [this] { dispose(); });
}

TextInput& PwdResetWindow::field(std::string_view prompt, double y) {
    auto& input = make<TextInput>(langTranslate(prompt));
    input.styleName(styles::LOGIN_TEXT_INPUT);
    input.masked(true);
    input.size(inner, 60);
    input.at(inset, y);
    return input;
}

void PwdResetWindow::confirm() {
    const bool allowed = lobbyInfo.allows(fresh->text()) && lobbyInfo.allows(repeated->text());
    if (!allowed || (compares && fresh->text() != repeated->text()))
        return showMessage(langTranslate("resetpw"), objection());

    touchable(false);
    stage()->focus(nullptr);  // the return key would send it once more
    apiManager(scope()).callAPI("lobby", "updatepassword",
                                [this](const Json& reply) {
                                    touchable(true);
                                    if (textOf(::field(reply, "status")) != "ok") return;
                                    forgetLogin();
                                    showMessage(langTranslate("resetpw"), langTranslate("pwresetsuccess"));
                                    dispose();
                                },
                                {{"ptype", "pointa"},
                                 {"currentpass", sha1(current->text())},
                                 {"newpass", sha1(fresh->text())},
                                 {"confirmpass", sha1(repeated->text())}});
}
