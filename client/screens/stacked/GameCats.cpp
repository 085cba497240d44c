#include "client/screens/stacked/GameCats.h"

#include <algorithm>

namespace GameCats {

namespace {

// If the server lists a wallet that this client doesn't know, its button is the one for games that are still to come.
std::vector<PlacedCategory> fromServer(const HomeSkin& skin, const std::vector<std::string>& wallets) {
    std::vector<PlacedCategory> buttons;
    for (const std::string& wallet : wallets) {
        auto category = std::ranges::find(skin.categories, wallet, &WalletCategory::wallet);
        if (category == skin.categories.end())
            category = std::ranges::find(skin.categories, "", &WalletCategory::wallet);
        buttons.push_back({&*category, skin.places[buttons.size()]});
    }
    return buttons;
}

// A category that isn't in the server's list keeps its place, even if another category is put there.
std::vector<PlacedCategory> fixed(const HomeSkin& skin, const std::vector<std::string>& wallets) {
    std::vector<PlacedCategory> buttons;
    for (const WalletCategory& category : skin.categories) {
        std::size_t place = buttons.size();
        for (std::size_t i = 0; i < wallets.size(); ++i)
            if (wallets[i] == (category.wallet.empty() ? "coming_soon" : category.wallet)) place = i;
        buttons.push_back({&category, skin.places[place]});
    }
    // Buttons that take no touches lie behind the others, so that they cover none of them.
    std::ranges::stable_partition(buttons,
                                  [](const PlacedCategory& button) { return button.category->wallet.empty(); });
    return buttons;
}

std::vector<PlacedCategory> reordered(const HomeSkin& skin, const std::vector<std::string>& wallets) {
    std::vector<PlacedCategory> buttons;
    for (const WalletCategory& category : skin.categories) buttons.push_back({&category, {}});
    for (std::size_t i = 0; i < wallets.size(); ++i) {
        const auto named =
            std::ranges::find(buttons, wallets[i], [](const PlacedCategory& b) { return b.category->wallet; });
        if (wallets[i].empty() || named == buttons.end()) continue;
        const PlacedCategory button = *named;
        buttons.erase(named);
        buttons.insert(buttons.begin() + std::ptrdiff_t(i), button);
    }
    for (std::size_t i = 0; i < buttons.size(); ++i) buttons[i].at = skin.places[i];
    return buttons;
}

}  // namespace

std::vector<PlacedCategory> layoutGameCatBtns(const HomeSkin& skin, std::span<const std::string> wallets) {
    const auto placed = wallets.first(std::min(wallets.size(), skin.places.size()));
    const std::vector<std::string> names(placed.begin(), placed.end());
    if (skin.rule == HomeSkin::reordered) return reordered(skin, names);
    return skin.rule == HomeSkin::fixed ? fixed(skin, names) : fromServer(skin, names);
}

}  // namespace GameCats
