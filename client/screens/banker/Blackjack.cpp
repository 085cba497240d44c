/*
 * Plays blackjack on the table by comparing what the server has reported with the cards already
 * shown. decode and decodeDraw store a reply only if it can be read whole, and the methods that
 * show something then work from latest, openCard and drawn, so decoding must come first. Those
 * methods start their timers and return a length in seconds, which the caller waits for before it
 * starts the next animation. A split hand counts as a hand of its own, with its own turn, stake
 * and outcome.
 */
#include "client/screens/banker/Blackjack.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"

#include <algorithm>

namespace banker {

namespace {

constexpr double nextCard = 0.5, totalAfterCard = 0.4;

// Hand "1" splits off "10", and mainOf turns both back into "1", so the id of a main hand must be
// a single character.
std::string splitOf(Name hand) { return std::string(hand) + "0"; }
Name mainOf(Name hand) { return hand.substr(0, 1); }

}  // namespace

Blackjack::Blackjack(const BlackjackSpec& game, Table table) : clock(table.clock) {
    insuranceLight = &put(table.cloth, game.insuranceLight);
    insuranceLight->visible(false);
    put(table.cloth, game.shoe);
    // A hand joins its split hand only if that one exists already: "10" finds no "100" and gets a
    // new node, then "1" finds "10" and shares its node. So the spec must list the split hand
    // first.
    for (const HandPlace& place : game.hands) {
        // The two hands of a box are children of one node, so that either can be raised above the other.
        const auto split = boxes.find(splitOf(place.id));
        Node& pair = split == boxes.end() ? table.cloth.make<Node>() : *split->second->parent();
        boxes[std::string(place.id)] = &pair.make<HandBox>(table.context, game, place);
    }
    put(table.cloth, game.discardTray);
    pile = &table.cloth.make<DiscardPile>();
}

// ---- replies

bool Blackjack::decode(const Json& reply, ButtonAct asked, Name hand) {
    // The work is done on a copy, so an unreadable reply leaves playerList as it was. The split
    // hand goes right behind its origin and therefore plays next.
    HandIds ids = playerList;
    if (asked == ButtonAct::split) ids.insert(std::ranges::find(ids, hand) + 1, splitOf(hand));
    const auto hands = cardHandsOf(reply, ids);
    const auto open = asked == ButtonAct::deal ? openCardOf(reply) : openCard;
    if (!hands || !open || (asked == ButtonAct::insure && hands->find(hand)->second.insurance == 0)) return false;
    playerList = ids;
    latest = *hands;
    openCard = *open;
    return true;
}

bool Blackjack::decodeDraw(const Json& reply) {
    const auto draw = cardDrawOf(reply, playerList);
    if (draw) drawn = *draw;
    return draw.has_value();
}

// ---- the deal

double Blackjack::deal(Name hand) {
    box(hand).spawnCard(latestOf(hand).cards.front());
    // The timer outlasts this call, so it gets its own string. The second card comes at 0.5
    // seconds and the total at 0.9, before the deal ends at 1.
    clock.after(nextCard, [this, id = std::string(hand)] { dealRest(id); });
    return 2 * nextCard;
}

double Blackjack::dealBanker() {
    box(bankerId).spawnCard(openCard);
    clock.after(nextCard, [this] { box(bankerId).spawnFaceDown(); });
    return 2 * nextCard;
}

void Blackjack::dealRest(Name hand) {
    // The number of cards shown decides where to go on, so this serves the deal, a hit, a double
    // and a split. With 2 shown and 3 in the reply, only the third is dealt.
    HandBox& into = box(hand);
    const CardHand& whole = latestOf(hand);
    while (into.cards().size() < whole.cards.size()) into.spawnCard(whole.cards[into.cards().size()]);
    clock.after(totalAfterCard, [&into, total = whole.total] { into.showTotal(total); });
}

// ---- turns

std::vector<ButtonAct> Blackjack::offered(Name id) const {
    const CardHand& hand = latestOf(id);
    // Without a hit there is no other move either, and the empty list makes the table end the
    // turn.
    if (!hand.mayHit) return {};
    std::vector<ButtonAct> acts{ButtonAct::hit, ButtonAct::stand};
    if (hand.mayDouble) acts.push_back(ButtonAct::doubleDown);
    // The table has no place for a second split.
    if (hand.maySplit && !latest.contains(splitOf(mainOf(id)))) acts.push_back(ButtonAct::split);
    if (hand.mayInsure) acts.push_back(ButtonAct::insure);
    return acts;
}

void Blackjack::beginTurn(Name hand) {
    // A turn is begun again after each move that leaves the hand more moves, so a hand that has
    // grown isn't enlarged once more.
    if (box(hand).cards().size() == 2) box(hand).enlarge(true);
    putOnTop(hand, true);
    box(mainOf(hand)).showCurrentTurn(true);
    insuranceLight->visible(latestOf(hand).mayInsure);
    if (latestOf(hand).mayInsure) tables::playSound("sound_insurance");
}

void Blackjack::endTurn(Name hand) {
    box(hand).enlarge(false);
    if (latestOf(hand).total > 21) box(hand).darken();
    putOnTop(hand, false);
    box(mainOf(hand)).showCurrentTurn(false);
}

// Raising the main hand is what puts the split hand back beneath it.
void Blackjack::putOnTop(Name hand, bool on) { box(on ? hand : mainOf(hand)).raise(); }

std::optional<Json> Blackjack::requestFields(ButtonAct act, Name hand, Money balance) {
    const Money stake = latestOf(hand).stake;
    if ((act == ButtonAct::doubleDown || act == ButtonAct::split) && balance < stake)
        return refused("insufficient_fund");
    // Insurance needs half the stake. Doubling the balance avoids rounding: for a stake of 25, a
    // balance of 12 gives 24 and is refused, while 13 is enough.
    if (act == ButtonAct::insure && 2 * balance < stake) return refused("insufficient_fund");
    // With two cards in the hand this is hit 1, with three it is hit 2.
    if (act == ButtonAct::hit) return Json{{"hit_times", box(hand).cards().size() - 1}};
    return Json::object();
}

double Blackjack::showMove(ButtonAct act, Name hand) {
    if (act == ButtonAct::stand) return 0;
    if (act == ButtonAct::split) return splitCard(hand);
    if (act == ButtonAct::insure) {
        raised(hand, latestOf(hand).insurance);
        box(hand).insuranceBet().show(latestOf(hand).insurance);
        return 0;
    }
    if (act == ButtonAct::doubleDown) {
        // The latest stake is already doubled, so only half of it is new: from 100 to 200, the
        // raise is 100.
        raised(hand, latestOf(hand).stake / 2);
        box(hand).mainBet().show(latestOf(hand).stake);
    }
    dealRest(hand);
    return nextCard;
}

double Blackjack::splitCard(Name hand) {
    const std::string second = splitOf(hand);
    raised(second, latestOf(second).stake);
    box(hand).splitInto(box(second));
    box(second).mainBet().show(latestOf(second).stake);
    dealRest(hand);
    clock.after(nextCard, [this, second] { dealRest(second); });
    return 2 * nextCard;
}

// ---- the end of a round

double Blackjack::reveal() {
    HandBox& banker = box(bankerId);
    // The draw must have at least two cards: the first lies open already, and the second is the
    // hole card. With four, the others come at 0.5 and 1 second, the total at 1.4, and the reveal
    // lasts 2.3.
    banker.openHoleCard(drawn.banker[1]);
    double last = 0;
    for (const std::string& card : std::span(drawn.banker).subspan(2))
        clock.after(last += nextCard, [&banker, card] { banker.spawnCard(card); });
    clock.after(last + totalAfterCard, [&banker, total = drawn.total] { banker.showTotal(total); });
    return last + nextCard + 0.8;
}

double Blackjack::settle(Name hand) {
    putOnTop(hand, true);
    const double seconds = box(hand).settle(drawn.outcomes.find(hand)->second);
    clock.after(seconds, [this, id = std::string(hand)] { putOnTop(id, false); });
    return seconds;
}

void Blackjack::reset() {
    for (const auto& [id, hand] : boxes) hand->resetTable();
}

}  // namespace banker
