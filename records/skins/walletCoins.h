// The coin of each wallet, which shows where the balance comes from.
#pragma once

#include "records/skins/Picture.h"

inline constexpr Extent coinSize{84, 84};

inline constexpr Picture walletCoins[] = {
    {"icons/mainCoin", Media::Lobby, coinSize},          {"icons/singleplayer_gamesCoin", Media::Lobby, coinSize},
    {"icons/online_casinoCoin", Media::Lobby, coinSize}, {"icons/multiplayer_p2pCoin", Media::Lobby, coinSize},
    {"icons/online_gamesCoin", Media::Lobby, coinSize},  {"icons/number_gamesCoin", Media::Lobby, coinSize},
};

inline constexpr ClipArt coinLight{"icons/CoinLight", Media::Lobby, 12_fps, coinSize};

constexpr std::string_view walletOfCoin(const Picture& coin) {
    constexpr std::string_view before = "icons/", after = "Coin";
    return coin.key.substr(before.size(), coin.key.size() - before.size() - after.size());
}

// Returns the main wallet's coin if the wallet has none of its own.
constexpr const Picture& walletCoin(std::string_view wallet) {
    for (const Picture& coin : walletCoins)
        if (walletOfCoin(coin) == wallet) return coin;
    return walletCoins[0];
}
