// The asset managers and the sound manager that all screens share.
#pragma once

#include "client/manager/SoundManager.h"
#include "engine/assets/AssetManager.h"
#include "records/skins/Picture.h"

struct Assets {
    AssetManager assetsManager;        // the default media, which stay until the client ends
    AssetManager lobbyAssetsManager;   // until logout
    AssetManager gameAssetsManager;    // until the player leaves the game
    AssetManager bonusAssetsManager;   // until the promotion's pop-up closes
    AssetManager fourD_AssetsManager;  // until the player leaves the lottery
    SoundManager soundManager;

    Voice bgMusicChannel;  // plays `global.currSound`

    AssetManager& of(Media);
    void purge();  // drops everything; to be called before the graphics context ends
};

inline Assets assets;

Texture texture(const Picture&);
double secondsOf(std::string_view sound);  // the length of a sound of the open game; 0: there is no such sound

// A text in the player's language from a pack's own table of words, where each key has a list of texts for the
// languages in `order`. Returns the key if there is no such text.
std::string wordOfPack(const AssetManager&, std::string_view table, std::string_view key,
                       std::span<const std::string_view> order);
