/*
 * Collects the records of the games against a banker and works out which pictures and sounds each
 * one needs. `assetsOf` first adds what the games have in common, such as background, buttons and
 * chips, and then lets the record's `game` variant choose the `addOwn` for blackjack or for
 * dominoes.
 */
#include "records/banker/BankerSpec.h"

#include "records/Cards.h"
#include "records/Dominoes.h"
#include "records/tables/prizeScenery.h"

#include <algorithm>

namespace banker {

// games.list is included twice, with two meanings of `EACH`: here it declares a function for each
// game, and in `all` it calls each function and takes the address of its record.
#define EACH(game) const BankerSpec& game();
#include "records/banker/games.list"
#undef EACH

const std::vector<const BankerSpec*>& all() {
    static const std::vector<const BankerSpec*> specs{
#define EACH(game) &game(),
#include "records/banker/games.list"
#undef EACH
    };
    return specs;
}

std::string named(Name key, Name name) { return tables::keyOf({{key}}, name); }

// The record must list a button for `act`; blackjack has none for `call`, for example.
const BankerButton& buttonOf(const BankerSpec& spec, ButtonAct act) { return *std::ranges::find(spec.buttons, act, &BankerButton::act); }

namespace {

void addOwn(AssetList& assets, const BlackjackSpec& game) {
    for (const Art& art : {game.spot, game.litSpot, game.total, backcover}) assets.add(art);
    for (const Name verdict : game.verdicts)
        assets.add({named(game.verdict.key, verdict), game.verdict.width, game.verdict.height});
    for (const Placed& placed : {game.insuranceLight, game.shoe, game.discardTray})
        assets.add(placed.picture);
    for (const std::string& card : allCards()) assets.add({card, backcover.width, backcover.height});
    // Two twos make 4, and a hand above 21 is bust, so 18 sounds cover the totals.
    for (int total = 4; total <= 21; ++total) assets.add(Asset::sound, numbered("sound_#", total));
    for (const Name sound : {"card_flip", "sound_bust", "sound_insurance", "sound_blackjack", "sound_push"})
        assets.add(Asset::sound, sound);
}

void addOwn(AssetList& assets, const DominoSpec& game) {
    addDominoes(assets);
    for (const Art& art : {game.ante, game.litAnte, game.call, game.litCall, game.setValue, game.won, game.lost, game.folded})
        assets.add(art);
    for (const Name bonus : game.bonuses) {
        assets.add(Asset::picture, named(game.paytable.picture.key, bonus), game.paytable.picture.size);
        // The first bonus means none, so it gets a paytable picture but no sign. The five entries
        // of casino_domino lead to five paytables and four signs.
        if (bonus != game.bonuses.front()) assets.add({named(game.bonus.key, bonus), game.bonus.width, game.bonus.height});
    }
    for (const Name sound : {"tile_place", "sound_bonus"}) assets.add(Asset::sound, sound);
}

}  // namespace

std::vector<Asset> assetsOf(const BankerSpec& spec) {
    AssetList assets;
    assets.add(spec.background);
    assets.add(frame);
    assets.add(Asset::picture, tables::prizeScenery.backdrop.key, tables::prizeScenery.backdrop.size);
    for (const BankerButton& button : spec.buttons) assets.addButton(button.picture);
    addAssets(assets, spec.host);
    tables::addChipAssets(assets);
    addAssets(assets, spec.guide);
    std::visit([&](const auto& game) { addOwn(assets, game); }, spec.game);
    for (const Name sound : {"click", "chip_call", "move_chip_long", "sound_playerwin", "sound_dealerwin"})
        assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace banker
