#include "client/widget/messages.h"

#include "client/global.h"
#include "engine/display/Stage.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Navigator.h"

#include <algorithm>

namespace {

bool isShown(Stage& stage, std::string_view message) {
    return std::ranges::any_of(PopUps::of(stage).children(), [&](const auto& popUp) {
        const auto* alert = dynamic_cast<const Alert*>(popUp.get());
        return alert && alert->words().message == message;
    });
}

}  // namespace

void showMessage(std::string_view title, std::string_view message) {
    Stage* stage = global.lobbyNav ? global.lobbyNav->stage() : nullptr;
    if (stage && !isShown(*stage, message))
        Alert::show(*stage, {std::string(title), std::string(message)}, {{"OK"}});
}

void showError(std::string_view code) { showMessage(langTranslate("error"), translateError(code)); }
