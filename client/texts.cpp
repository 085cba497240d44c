// Texts in the player's language.
#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "engine/storage/Store.h"

#include <fstream>
#include <pugixml.hpp>

namespace {

// Blanks inside the text stay. A text of blanks alone is caught first, because `substr` would
// throw at `npos`.
std::string trimmed(std::string_view text) {
    constexpr std::string_view blanks = " \t\r\n";
    const auto from = text.find_first_not_of(blanks);
    return from == text.npos ? "" : std::string(text.substr(from, text.find_last_not_of(blanks) - from + 1));
}

}  // namespace

std::string langText(std::string_view key) {
    // A language or key that the file lacks yields an empty node, whose value pugixml reads as an
    // empty text, so no step needs a test.
    const auto language = assets.assetsManager.xml("lang").find_child_by_attribute("lang", "name", global.lang.c_str());
    return trimmed(language.child(std::string(key).c_str()).child_value());
}

std::string langTranslate(std::string_view key) {
    std::string text = langText(key);
    return text.empty() ? std::string(key) : text;
}

std::string translateError(std::string_view error) {
    // The error's own text asks the player to top up. But he may have enough money in another of his wallets.
    if (error == "insufficient_fund" && lobbyInfo.multiwallet) return langText("insufficientfunds");
    // An error without a text in `errorObj` comes back as its code.
    std::string text = textOf(field(global.errorObj, error));
    return text.empty() ? std::string(error) : text;
}

void loadErrors(std::string_view language) {
    const auto file = folders::find("media/errmsg_" + std::string(language) + ".txt");
    if (!file) return;
    // With `false` a broken file throws nothing and yields a value that is no object. Then, as
    // with a missing file, the texts loaded before stay in use.
    Json texts = Json::parse(std::ifstream(*file), nullptr, false);
    if (texts.is_object()) global.errorObj = std::move(texts);
}

std::string shownMoney(std::optional<Money> amount) { return currencyFormat(amount, Enviroment::moneyRule()); }
