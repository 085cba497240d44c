#include "client/widget/PasswordForm.h"

#include "client/global.h"
#include "client/manager/changeAccount.h"
#include "client/manager/signature.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/messages.h"
#include "client/widget/popUp.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "engine/ui/TextInput.h"

namespace {

// Says that the password isn't allowed. The text also states the usual rule for passwords, unless the operator has a
// rule of its own. Such a rule is only a pattern, which no text describes.
std::string objection() {
    std::string words = langTranslate("confirmpwincorrect");
    if (lobbyInfo.pwdReg == LobbyInfo{}.pwdReg) words.append(" ").append(langTranslate("pwrule"));
    return words;
}

// Deletes the stored login, since the next start of the client would use the old password.
void forgetLogin() {
    secrets::erase("password");
    Store& store = Store::named("localData");
    for (const char* key : {"type", "username", "index"}) store.erase(key);
    store.flush();
}

}  // namespace

void PasswordForm::hideOpener(Node& opener) {
    opener.visible(false);
    openerHidden = scope().atClose(opener.scope().guard([&opener] { opener.visible(true); }));
}

void PasswordForm::confirm() {
    if (waits) return;  // a second finger or the return key would send the form again
    const bool allowed = lobbyInfo.allowsPassword(fresh->text()) && lobbyInfo.allowsPassword(repeated->text());
    if (!allowed || (compares && fresh->text() != repeated->text()))
        return showMessage(langTranslate("resetpw"), objection());

    waits = true;
    createLoadingMc(*this);
    stage()->focus(nullptr);
    const auto changed = [] {
        forgetLogin();
        showMessage(langTranslate("resetpw"), langTranslate("pwresetsuccess"));
    };
    changeAccount(scope(), "updatepassword",
                  {{"currentpass", sha1(current->text())},
                   {"newpass", sha1(fresh->text())},
                   {"confirmpass", sha1(repeated->text())}},
                  changed, [this](bool accepted) {
                      waits = false;
                      removeLoadingMC(*this);
                      if (accepted) afterChange();
                  });
}
