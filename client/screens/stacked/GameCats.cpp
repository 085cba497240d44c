#include "client/screens/stacked/GameCats.h"

#include <algorithm>

namespace GameCats {

namespace {

// A wallet that this client doesn't know is shown as something to come.
std::vector<Placing> fromServer(const HomeSkin& skin, const std::vector<std::string>& wallets) {
    std::vector<Placing> buttons;
    for (const std::string& wallet : wallets) {
        auto category = std::ranges::find(skin.categories, wallet, &WalletCategory::wallet);
        if (category == skin.categories.end())
            category = std::ranges::find(skin.categories, "", &WalletCategory::wallet);
        buttons.push_back({&*category, skin.places[buttons.size()]});
    }
    return buttons;
}

// One that the list doesn't name keeps its place, even if another comes there.
std::vector<Placing> fixed(const HomeSkin& skin, const std::vector<std::string>& wallets) {
    std::vector<Placing> buttons;
    for (const WalletCategory& category : skin.categories) {
        std::size_t place = buttons.size();
        for (std::size_t i = 0; i < wallets.size(); ++i)
            if (wallets[i] == (category.wallet.empty() ? "coming_soon" : category.wallet)) place = i;
        buttons.push_back({&category, skin.places[place]});
    }
    // What takes no touches mustn't hide a way into games.
    std::ranges::stable_partition(buttons, [](const Placing& button) { return button.category->wallet.empty(); });
    return buttons;
}

}  // namespace

std::vector<Placing> layoutGameCatBtns(const HomeSkin& skin, const Json& wallets) {
    std::vector<std::string> names;
    for (const Json& wallet : listOf(wallets))
        if (names.size() < skin.places.size()) names.push_back(textOf(wallet));
    return skin.rule == HomeSkin::fixed ? fixed(skin, names) : fromServer(skin, names);
}

}  // namespace GameCats
