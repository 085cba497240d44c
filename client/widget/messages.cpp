#include "client/widget/messages.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "engine/display/Stage.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Navigator.h"

namespace {

Stage* stage() { return global.lobbyNav ? global.lobbyNav->stage() : nullptr; }

// The pop-up that shows this message, or null. Each child of `PopUps` holds a pop-up and its veil.
Alert* openMessage(std::string_view message) {
    for (const auto& popUp : PopUps::of(*stage()).children())
        for (const auto& part : popUp->children())
            if (auto* alert = dynamic_cast<Alert*>(part.get()))
                if ((alert->words().message + "\n").starts_with(std::string(message) + "\n"))
                    return alert;  // the open message may have further lines
    return nullptr;
}

void loginAgain() {
    if (global.lobbyNav->shownId() != Enviroment::brand().loginId) backToLogin();
}

}  // namespace

void showNewMessage(std::string_view title, std::string_view message, Fn confirmed) {
    if (stage()) Alert::show(*stage(), {std::string(title), std::string(message)}, {{"OK", std::move(confirmed)}});
}

void showMessage(std::string_view title, std::string_view message, Fn confirmed) {
    if (stage() && !openMessage(message)) showNewMessage(title, message, std::move(confirmed));
}

void closeMessage(std::string_view message) {
    Alert* outdated = openMessage(message);
    if (!outdated) return;
    stage()->shield(*outdated);  // the player may be about to tap OK, and mustn't hit what comes up there
    outdated->dispose();
}

void showError(std::string_view code) { showMessage(langTranslate("error"), translateError(code), afterError(code)); }

Fn afterError(std::string_view code) { return code == "unknown_session" ? loginAgain : Fn(); }
