/*
 * Turns the client's records into lists of assets; nothing is drawn here. The lists for a brand or
 * a promotion are gathered in an AssetList, while a game's list comes whole from its spec. Each
 * picture of a brand carries the pack that it belongs to, so the shipped media and the lobby pack
 * go through the same filter and differ in the value that they pass.
 */
#include "media/packs/contents.h"

#include "media/sound/Sounds.h"
#include "records/banker/BankerSpec.h"
#include "records/boards/BoardSpec.h"
#include "records/catalogue.h"
#include "records/fourd/FourDSkin.h"
#include "records/multiplayer/MultiplayerSpec.h"
#include "records/poker/PokerSpec.h"
#include "records/skins/pictures.h"
#include "records/slots/SlotSpec.h"
#include "records/tables/TableSpec.h"

#include <algorithm>

namespace {

void addPictures(AssetList& assets, const Brand& brand, Media pack) {
    const BrandPictures all = picturesOf(*brand.skins);
    for (const Picture& picture : all.pictures)
        if (picture.pack == pack) assets.add(Asset::picture, picture.key, picture.size);
    // A clip is one asset for all its frames: its key is the prefix of their names, and its size
    // holds for each frame.
    for (const ClipArt& clip : all.clips)
        if (clip.pack == pack) assets.add(Asset::clip, clip.prefix, clip.size);
    for (const DigitArt& digits : all.digits)
        if (digits.pack == pack) addDigits(assets, digits);
}

void addSounds(AssetList& assets, const std::string& pack) {
    for (const std::string& sound : soundsOf(pack)) assets.add(Asset::sound, sound);
}

}  // namespace

std::vector<Asset> shippedMedia(const Brand& brand) {
    AssetList assets;
    addPictures(assets, brand, Media::Default);
    for (const Picture& picture : {tables::amountFrame, tables::cardBar})
        assets.add(Asset::picture, picture.key, picture.size);
    addSounds(assets, "default");
    for (const char* font : {"chineseFont", "vietnamFont", "thaiFont"}) assets.add(Asset::font, font);
    return assets.list;
}

const std::vector<std::string_view>& tiledGames() {
    // Built on the first call; other threads that call meanwhile wait until it is done. Records
    // with a FourDSkin are skipped because the single id at the front stands for all of them.
    static const auto games = [] {
        std::vector<std::string_view> ids{fourd::gameId};
        for (const GameRecord& game : catalogue())
            if (!std::holds_alternative<const fourd::FourDSkin*>(game.spec)) ids.push_back(game.id);
        return ids;
    }();
    return games;
}

Asset tileOf(std::string_view game) { return {Asset::picture, std::string(game), {180, 180}}; }

std::vector<Asset> lobbyPack(const Brand& brand) {
    AssetList assets;
    addPictures(assets, brand, Media::Lobby);
    if (!brand.skins->roomLobby)  // the records of a room lobby name its buttons themselves
        for (const std::string_view game : tiledGames()) assets.add(Asset::picture, game, tileOf(game).size);
    // A brand without a table picker gives null here and adds no titles. Otherwise the key is the
    // folder followed directly by the game, so the folder must bring its own separator.
    if (const TablePickerSkin* picker = brand.skins->tablePicker())
        for (const GameTitleOption& option : picker->gameTitles)
            assets.add(Asset::picture, std::string(picker->titleFolder).append(option.game), picker->titleSize);
    addSounds(assets, "lobby");
    for (const char* font : {"jp_digital", "jp_digital2"}) assets.add(Asset::font, font);
    return assets.list;
}

std::vector<Asset> bonusPack(const BonusSkin& bonus) {
    AssetList assets{assetsOf(bonus)};
    addSounds(assets, std::string(bonus.id));
    return assets.list;
}

std::vector<Asset> gamePack(std::string_view pack) {
    const GameRecord* game = gameOfPack(pack);
    // The lambda gets the spec in its own type, so the matching assetsOf is chosen when this is
    // compiled. A pack that belongs to no game gives an empty list, not an error.
    return game ? game->visit([](const auto& spec) { return assetsOf(spec); }) : std::vector<Asset>{};
}
