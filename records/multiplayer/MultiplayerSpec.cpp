/*
 * Turns the names in games.list into a table of pointers to the games' records, finds a record by
 * its id, and gathers the assets that a table's pack needs. assetsOf puts the shared pictures,
 * sounds and texts first and the record's own moreAssets last. Those are filled earlier, while the
 * record itself is initialised, in many games through withCards, which appends the card back and
 * the faces.
 */
#include "records/multiplayer/MultiplayerSpec.h"

#include "records/Cards.h"

#include <algorithm>

namespace multiplayer {

#define EACH(game) extern const MultiplayerSpec game##_Screen;
#include "records/multiplayer/games.list"
#undef EACH

const std::vector<const MultiplayerSpec*>& all() {
    // Built at the first call. It stores only addresses, so it can be built before the records are
    // initialised, but find reads their ids and needs them complete.
    static const std::vector<const MultiplayerSpec*> specs = {
#define EACH(game) &game##_Screen,
#include "records/multiplayer/games.list"
#undef EACH
    };
    return specs;
}

const MultiplayerSpec* find(std::string_view id) {
    const auto found = std::ranges::find(all(), id, &MultiplayerSpec::id);
    return found == all().end() ? nullptr : *found;
}

std::vector<Asset> assetsOf(const MultiplayerSpec& spec) {
    AssetList assets;
    assets.add(Asset::picture, spec.background, spec.extent());
    for (const Picture& one : {seatPlate, ownPlate, emptySeat, clockBar, clockTip, alarmClock, tablePanel, tableTag, titleRibbon, incomeBoard, triumphRays, winLight})
        assets.add(one);
    assets.addNumbered(Asset::picture, face.key, faces, {double(face.width), double(face.height)});
    // A companion without a picture means that nobody watches, so nothing is added.
    if (spec.companion.place.picture) addAssets(assets, spec.companion);
    for (const Art& button : hueButtons) assets.addButton(button);
    for (const Art& button : {backButton, rulesButton, settingButton}) assets.addButton(button);
    for (const std::string_view sound : {spec.music, sfx::click, sfx::deal, sfx::play, sfx::chips, sfx::turn, sfx::hurry, sfx::won, sfx::lost})
        assets.add(Asset::sound, sound);
    assets.add(Asset::json, tableWords);
    for (const auto& [kind, key, size] : spec.moreAssets) assets.add(kind, key, size);
    return assets.list;
}

std::string cardPicture(std::string_view name) { return std::string("cards/").append(name); }

std::vector<Asset> withCards(std::vector<Asset> own) {
    AssetList assets{std::move(own)};
    assets.add(cardBack);
    for (const std::string& name : allCards()) assets.add({cardPicture(name), cardBack.width, cardBack.height});
    return assets.list;
}

}  // namespace multiplayer
