/*
 * Finds the asset manager for a kind of media, and gets pictures, the lengths of sounds and
 * translated words out of such managers.
 */
#include "client/assets.h"

#include "client/global.h"

AssetManager& Assets::of(Media media) {
    switch (media) {
        case Media::Lobby:
            return lobbyAssetsManager;
        case Media::Game:
            return gameAssetsManager;
        case Media::Bonus:
            return bonusAssetsManager;
        case Media::FourD:
            return fourD_AssetsManager;
        case Media::Default:
            break;
    }
    // Without a `default` label, compilers can warn when a new `Media` lacks a case. Such a value
    // would end up here, with the default media.
    return assetsManager;
}

void Assets::purge() {
    for (AssetManager* manager :
         {&assetsManager, &lobbyAssetsManager, &gameAssetsManager, &bonusAssetsManager, &fourD_AssetsManager})
        manager->purge();
}

Texture texture(const Picture& picture) { return assets.of(picture.pack).texture(picture.key); }

double secondsOf(std::string_view sound) { return assets.gameAssetsManager.sound(sound).lengthMs() / 1000.; }

std::string wordOfPack(const AssetManager& pack, std::string_view table, std::string_view key,
                       std::span<const std::string_view> order) {
    const Json* words = pack.json(table);
    const auto place = std::size_t(std::ranges::find(order, global.lang) - order.begin());
    // A language missing from `order` gives `place` the size of `order`, which fails this test.
    // The shorter of the two lists sets the limit: with three languages but two texts, the third
    // language gets the key. `words` is tested first, since `field` dereferences it.
    if (!words || place >= std::min(order.size(), listOf(field(*words, key)).size())) return std::string(key);
    return textOf(field(*words, key)[place], key);
}
