// The shared asset managers, the one sound manager, and the voices of sounds that screens play directly.
#pragma once

#include "client/manager/SoundManager.h"
#include "engine/assets/AssetManager.h"
#include "records/skins/Picture.h"

struct Assets {
    AssetManager assetsManager;        // the default media; never purged while the client runs
    AssetManager lobbyAssetsManager;   // until logout
    AssetManager gameAssetsManager;    // until the player leaves the game
    AssetManager bonusAssetsManager;   // until the promotion's pop-up goes
    AssetManager fourD_AssetsManager;  // until the lottery screen goes
    SoundManager soundManager;

    Voice bgMusicChannel;  // of the lobby's music, where that is one repeated sound

    AssetManager& of(Media);
    void purge();  // drops everything, before the graphics context goes
};

inline Assets assets;

Texture texture(const Picture&);
double secondsOf(std::string_view sound);  // of a sound of the open game; 0 where it is missing

// A text from a pack's own table of words, whose lists hold the languages in `order`; without one, the key itself.
std::string wordOfPack(const AssetManager&, std::string_view table, std::string_view key,
                       std::span<const std::string_view> order);
