/*
 * Builds the promotion for the skin's kind, places it in the middle of the stage and shows it
 * through the lobby's pop-ups. A static link remembers the open promotion between calls, so a
 * second call ignores its own arguments. Kinds other than wheel and draw get a
 * TreasureMultiBoxBonus.
 */
#include "client/widget/bonus/openBonus.h"

#include "client/global.h"
#include "client/widget/bonus/DrawBonus.h"
#include "client/widget/bonus/TreasureMultiBoxBonus.h"
#include "client/widget/bonus/WheelluckCashBonus.h"
#include "engine/display/Stage.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/PopUps.h"

#include <utility>

namespace {

std::unique_ptr<BonusGame> makeBonus(const BonusSkin& skin) {
    if (skin.kind == BonusSkin::Kind::wheel) return std::make_unique<WheelluckCashBonus>(skin);
    if (skin.kind == BonusSkin::Kind::draw) return std::make_unique<DrawBonus>(skin);
    return std::make_unique<TreasureMultiBoxBonus>(skin);
}

}  // namespace

Node& openBonus(const BonusSkin& skin, Scope& owner) {
    static NodeLink open;
    if (Node* shown = open.get()) return *shown;

    auto bonus = makeBonus(skin);
    bonus->at((Stage::size.width - bonusArt::size.width) / 2, (Stage::size.height - bonusArt::size.height) / 2);
    open = NodeLink(bonus.get());

    PopUps& popUps = PopUps::of(*global.lobbyNav->stage());
    const auto usual = popUps.makeVeil;
    // The factory belongs to the shared pop-ups, so it is replaced only while show runs.
    if (skin.kind == BonusSkin::Kind::chests) popUps.makeVeil = TreasureMultiBoxBonus::overlayFactory;
    Node& shown = popUps.show(std::move(bonus), owner, {.centred = false});
    popUps.makeVeil = usual;
    return shown;
}
