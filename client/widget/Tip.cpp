/*
 * Opens three kinds of message box: a passive tip, a message found by its key, and a question
 * before leaving. The tip and the question are tied to the scope `until`; the message is not.
 */
#include "client/widget/Tip.h"

#include "client/global.h"
#include "client/widget/messages.h"
#include "engine/display/Stage.h"
#include "engine/ui/Alert.h"

void Tip::show(Stage& stage, Scope& until, std::string_view text, std::string_view title) {
    auto box =
        std::make_unique<Alert>(Alert::Words{std::string(title), std::string(text)}, std::vector<Alert::Choice>{});
    box->touchable(false);
    PopUps::of(stage).show(std::move(box), until, {.modal = false, .centred = true});
}

void Tip::showOK(std::string_view key, std::string_view title) {
    const std::string text = langText(key);
    // A key without a text of its own is taken as an error.
    showMessage(title, text.empty() ? translateError(key) : text);
}

Node& Tip::confirmExit(Stage& stage, Scope& until, std::string question, std::string yes, std::string no,
                       Fn confirmed) {
    // Only the first choice has an action; the second just answers no.
    return Alert::show(stage, {langTranslate("systemmsg"), std::move(question)},
                       {{std::move(yes), std::move(confirmed)}, {std::move(no)}}, &until);
}
