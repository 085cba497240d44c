#include "client/widget/PasswordForm.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/manager/signature.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/messages.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "engine/ui/TextInput.h"

namespace {

// States the rule for passwords only if it is the usual one: an operator's own rule is a pattern, and no text describes
// it.
std::string objection() {
    std::string words = langTranslate("confirmpwincorrect");
    if (lobbyInfo.pwdReg == LobbyInfo{}.pwdReg) words.append(" ").append(langTranslate("pwrule"));
    return words;
}

// Otherwise the next start would log in with the old password.
void forgetLogin() {
    secrets::erase("password");
    Store& store = Store::named("localData");
    for (const char* key : {"type", "username", "index"}) store.erase(key);
    store.flush();
}

}  // namespace

void PasswordForm::coverFor(Node& opener) {
    opener.visible(false);
    covered = scope().atClose(opener.scope().guard([&opener] { opener.visible(true); }));
}

void PasswordForm::confirm() {
    if (popUp.touchAsOne()) return;  // a second finger, or the return key, before the reply has come
    const bool allowed = lobbyInfo.allows(fresh->text()) && lobbyInfo.allows(repeated->text());
    if (!allowed || (compares && fresh->text() != repeated->text()))
        return showMessage(langTranslate("resetpw"), objection());

    popUp.touchAsOne(true);
    stage()->focus(nullptr);  // otherwise the return key would send the form once more
    apiManager(scope()).callAPI("lobby", "updatepassword",
                                [this](const Json& reply) {
                                    popUp.touchAsOne(false);
                                    if (!succeeded(reply)) return;
                                    forgetLogin();
                                    showMessage(langTranslate("resetpw"), langTranslate("pwresetsuccess"));
                                    changed();
                                },
                                {{"ptype", "pointa"},
                                 {"currentpass", sha1(current->text())},
                                 {"newpass", sha1(fresh->text())},
                                 {"confirmpass", sha1(repeated->text())}});
}
