/*
 * Plays dominoes on the table, from the three tiles of each hand to the comparison with the
 * banker's sets. Replies are checked as they are decoded, so the animations can take the tiles
 * they need from latest without testing for them. What the player has done with the tiles, such as
 * their order or a fold, is held by the boxes, and offered, requestFields and decodeDraw read it
 * there. The methods that show something return their length in seconds for the caller to wait.
 */
#include "client/screens/banker/Domino.h"

#include "client/assets.h"
#include "client/widget/put.h"
#include "rules/domino/hands.h"

#include <algorithm>

namespace banker {

namespace {

constexpr double nextTile = 0.5;

Image& putPaytable(Node& into, const DominoSpec& spec) {
    Placed plain = spec.paytable;
    // The key is changed in a copy, so spec keeps the one from which highlightBonus forms the
    // picture for another bonus.
    const std::string key = named(plain.picture.key, spec.bonuses.front());
    plain.picture.key = key;
    return put(into, plain);
}

}  // namespace

Domino::Domino(const DominoSpec& spec, Table table)
    : spec(spec), clock(table.clock), paytable(putPaytable(table.cloth, spec)) {
    for (const TilePlace& place : spec.boxes)
        boxes[std::string(place.id)] = &table.cloth.make<TileBox>(table.context, spec, place);
}

// ---- replies

bool Domino::decode(const Json& reply, ButtonAct asked, Name hand) {
    // A deal is read without the stored hands, since they belong to the round before.
    const auto hands = tileHandsOf(spec, reply, playerList, asked == ButtonAct::deal ? ByHand<TileHand>{} : latest);
    if (!hands) return false;
    // deal uses tiles 0 to 2 and showMove the fourth one without a test, so a reply that lacks
    // them must fail here, before it replaces latest.
    const auto whole = [](const auto& entry) { return entry.second.tiles.size() == 3 && entry.second.callCost > 0; };
    if (asked == ButtonAct::deal && !std::ranges::all_of(*hands, whole)) return false;
    if (asked == ButtonAct::call && !hands->find(hand)->second.fourth) return false;
    latest = *hands;
    return true;
}

bool Domino::decodeDraw(const Json& reply) {
    HandIds called = playerList;
    // A folded hand is out of the round, so the draw is read without it.
    std::erase_if(called, [this](Name id) { return box(id).folded(); });
    const auto draw = tileDrawOf(spec, reply, called);
    if (draw) drawn = *draw;
    return draw.has_value();
}

// ---- the deal

double Domino::deal(Name hand) {
    TileBox& into = box(hand);
    const auto& tiles = latestOf(hand).tiles;
    // The tiles come at 0, 0.5 and 1 second, and the value is counted at 1.4, just before the deal
    // ends at 1.5.
    into.spawnCard(tiles[0]);
    for (const std::size_t i : {1, 2})
        clock.after(double(i) * nextTile, [&into, tile = tiles[i]] { into.spawnCard(tile); });
    clock.after(1.4, [&into] {
        into.countValue();
        into.tiles().canDrag(true);
    });
    return 3 * nextTile;
}

double Domino::dealBanker() {
    box(bankerId).spawnFaceDown();
    clock.after(
        nextTile, [this] { box(bankerId).spawnFaceDown(); }, 2);
    return 3 * nextTile;
}

// ---- turns

std::vector<ButtonAct> Domino::offered(Name id) const {
    const TileHand& hand = latestOf(id);
    TileBox& place = *boxes.find(id)->second;
    if ((!hand.mayFold && !hand.mayConfirm) || place.folded()) return {};
    // The tiles on the table decide: after a call showMove has laid the fourth, so only READY is
    // left.
    if (hand.mayCall && place.tiles().tiles().size() == 3) return {ButtonAct::call, ButtonAct::fold};
    return {ButtonAct::ready};
}

// The tiles can be dragged even in a hand with a bonus, since READY works only if the higher set lies first.
void Domino::beginTurn(Name hand) {
    TileBox& playing = box(hand);
    playing.enlarge(true);
    playing.showCurrentTurn(true);
    playing.raise();
    playing.tiles().canDrag(true);
}

void Domino::endTurn(Name hand) {
    box(hand).enlarge(false);
    box(hand).showCurrentTurn(false);
    box(hand).tiles().canDrag(false);
}

std::optional<Json> Domino::requestFields(ButtonAct act, Name hand, Money balance) {
    TileRow& row = box(hand).tiles();
    const rules::domino::Tiles tiles = row.faces();
    if (act != ButtonAct::fold && !inOrder(tiles)) return refused("lower_set_first");
    if (act == ButtonAct::call && balance < 2 * latestOf(hand).callCost) return refused("insufficient_fund");
    // The lock comes after the checks, so the player can still correct a refused order. If the
    // server refuses the move, beginTurn frees the tiles again.
    row.canDrag(false);

    Json fields = Json::object();
    const auto index = findArrangement(latestOf(hand).combinations, tiles);
    if (index) fields["combination"] = *index;
    // Tiles 0 and 1 form the first set, 2 and 3 the second, which has a single tile before a call.
    // READY with an arrangement that isn't among the combinations sends neither field.
    if (index || act != ButtonAct::ready)
        for (std::size_t i = 0; i < tiles.size(); ++i) fields["combination_card"][i / 2].push_back(nameOf(tiles[i]));
    return fields;
}

double Domino::showMove(ButtonAct act, Name hand) {
    TileBox& playing = box(hand);
    if (act == ButtonAct::ready) return 0;
    if (act == ButtonAct::fold) return playing.fold();
    const TileHand& called = latestOf(hand);
    raised(hand, called.callCost);
    playing.callBet().show(called.callCost);
    playing.spawnCard(*called.fourth);
    clock.after(nextTile, [&playing, bonus = called.bonus] {
        playing.countValue();
        playing.showBonus(bonus);
    });
    return nextTile;
}

// ---- the end of a round

double Domino::reveal() {
    TileBox& banker = box(bankerId);
    banker.spawnFaceDown();
    // Each tile gets its face before its flip, and i grows only after both have used it. Four
    // tiles flip at 0.5, 0.7, 0.9 and 1.1 seconds, the sets follow at 1.3 and the bonus at 1.8.
    for (std::size_t i = 0; Tile * tile : banker.tiles().tiles()) {
        tile->createCard(drawn.banker[i]);
        clock.after(nextTile + 0.2 * double(i++), [tile] { tile->flipCard(); });
    }
    clock.after(nextTile + 0.8, [&banker, sets = drawn.sets] { banker.showSets(sets[0], sets[1]); });
    clock.after(nextTile + 1.3, [&banker, bonus = drawn.bonus] { banker.showBonus(bonus); });
    return nextTile + 1.3;
}

double Domino::settle(Name hand) {
    const auto outcome = drawn.outcomes.find(hand);
    // This can be a folded hand, and 0 lets the queue go on at once.
    if (outcome == drawn.outcomes.end()) return 0;
    highlightBonus(outcome->second.bonus);
    box(hand).raise();
    return box(hand).settle(outcome->second);
}

void Domino::highlightBonus(Name bonus) {
    paytable.texture(assets.gameAssetsManager.texture(named(spec.paytable.picture.key, bonus)));
}

void Domino::reset() {
    for (const auto& [id, place] : boxes) place->resetTable();
    // The first bonus is also the one whose picture the constructor puts up.
    highlightBonus(spec.bonuses.front());
}

}  // namespace banker
