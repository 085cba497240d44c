#include "client/widget/messages.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "engine/display/Stage.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Navigator.h"

namespace {

// Whether a pop-up shows this message. Each child of `PopUps` holds a pop-up and its veil.
bool isShown(Stage& stage, std::string_view message) {
    for (const auto& popUp : PopUps::of(stage).children())
        for (const auto& part : popUp->children())
            if (const auto* alert = dynamic_cast<const Alert*>(part.get()))
                if ((alert->words().message + "\n").starts_with(std::string(message) + "\n"))
                    return true;  // the open message may have further lines
    return false;
}

Stage* stage() { return global.lobbyNav ? global.lobbyNav->stage() : nullptr; }

void loginAgain() {
    if (global.lobbyNav->shownId() != Enviroment::brand().loginId) backToLogin();
}

}  // namespace

void showNewMessage(std::string_view title, std::string_view message, Fn confirmed) {
    if (stage()) Alert::show(*stage(), {std::string(title), std::string(message)}, {{"OK", std::move(confirmed)}});
}

void showMessage(std::string_view title, std::string_view message, Fn confirmed) {
    if (stage() && !isShown(*stage(), message)) showNewMessage(title, message, std::move(confirmed));
}

void showError(std::string_view code) { showMessage(langTranslate("error"), translateError(code), afterError(code)); }

Fn afterError(std::string_view code) { return code == "unknown_session" ? loginAgain : Fn(); }
