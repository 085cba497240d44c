#include "client/assets.h"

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
    return assetsManager;
}

void Assets::purge() {
    for (AssetManager* manager :
         {&assetsManager, &lobbyAssetsManager, &gameAssetsManager, &bonusAssetsManager, &fourD_AssetsManager})
        manager->purge();
}

Texture texture(const Picture& picture) { return assets.of(picture.pack).texture(picture.key); }
